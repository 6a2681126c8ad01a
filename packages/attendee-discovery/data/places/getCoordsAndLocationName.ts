import { LocationType, type Position, type QVLocation, timeLimits } from 'attendee-common';
import { getLocationCoordinates } from '../../location/position/getLocationCoordinates';
import { fetchPlaceFromGeoHierarchyByCoordinates } from './fetchPlaceFromGeoHierarchyByCoordinates';

/** The waits between the three attempts to name a position. None follows an attempt that has timed out. */
const RETRY_DELAYS_MS = [2000, 3000];

/** The named place at the coordinates, by default the device's. Never prompts for the permission, never fails. */
export async function getCoordsAndLocationName(
  given?: Position,
  signal?: AbortSignal,
): Promise<QVLocation | undefined> {
  if (signal?.aborted) return undefined;
  const position = given ?? (await getLocationCoordinates());
  if (!position) return undefined;
  const { latitude, longitude } = position;

  for (let attempt = 0; !signal?.aborted; attempt += 1) {
    const start = Date.now();
    const place = await fetchPlaceFromGeoHierarchyByCoordinates(String(latitude), String(longitude), {
      // The point that the user has chosen on the map has none.
      hasFallback: !given,
    });
    if (signal?.aborted) break;
    if (place?.place_id) {
      return { ...place, coordinates: { latitude, longitude }, location_type: LocationType.gps };
    }
    const delay = RETRY_DELAYS_MS[attempt];
    if (delay === undefined || Date.now() - start >= timeLimits.request) break;
    await waitUnlessAborted(delay, signal);
  }
  return undefined;
}

function waitUnlessAborted(delayMs: number, signal: AbortSignal | undefined) {
  return new Promise<void>(resolve => {
    const timer = setTimeout(end, delayMs);
    signal?.addEventListener('abort', end);

    function end() {
      clearTimeout(timer);
      signal?.removeEventListener('abort', end);
      resolve();
    }
  });
}
