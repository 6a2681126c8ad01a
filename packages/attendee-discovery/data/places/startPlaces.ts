import { asRecord, type PlatformParams, platformApi } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { ifSearchable, type Place, readPlace } from './readPlace';
import { reportFailedLookup } from './reportFailedLookup';

/** The place of a link's slug. Never fails. */
export async function getPlaceFromLocationSlug(location_slug: string): Promise<Place | null> {
  const place = await fetchPlace(LogActions.GEO_PLACE_FROM_LOCATION_SLUG, '/geo/place_from_location_slug/', {
    location_slug,
  });
  return (
    place &&
    ifSearchable(readPlace({ id: place.id, name: place.name, slug: place.location_slug, position: place }))
  );
}

/** The platform's guess, from where the request comes from. Never fails. */
export async function getPlaceFromRequest(): Promise<Place | null> {
  const place = await fetchPlace(LogActions.GEO_PLACE_FROM_REQUEST, '/geo/place_from_request/', {});
  return (
    place &&
    ifSearchable(
      readPlace({ id: place.place_id, name: place.current_place, slug: place.slug, position: place }),
    )
  );
}

async function fetchPlace(action: string, url: string, params: PlatformParams) {
  try {
    const response = asRecord<{ place: unknown }>(await platformApi.get(url, params));
    const place = asRecord<Record<string, unknown>>(response?.place);
    if (!place) console.error('Place data is missing from the response.');
    return place ?? null;
  } catch (error) {
    reportFailedLookup(action, { error, url });
    return null;
  }
}
