/*
 * Looks up coordinates through the shared function of the same name, adds this package's failure
 * report and turns the answer into a `Place`.
 */
import { fetchPlaceFromGeoHierarchyByCoordinates as fetchHierarchyPlace } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import { type Place, readPlace } from './readPlace';
import { reportFailedLookup } from './reportFailedLookup';

/** The town at the coordinates, else the last place that the platform names there. Never fails. */
export async function fetchPlaceFromGeoHierarchyByCoordinates(
  latitude: string,
  longitude: string,
  { hasFallback = false } = {},
): Promise<Place | null | undefined> {
  const place = await fetchHierarchyPlace(latitude, longitude, {
    hasFallback,
    // The request's parameters are stripped of private fields before they are logged.
    onFailure: ({ error, url, params }) =>
      reportFailedLookup(LogActions.GEO_HIERARCHY_FROM_COORDINATES, {
        error,
        requestBody: withoutPrivateFields(params),
        url,
      }),
  });
  // An empty answer is passed on as it came, so callers must expect both null and undefined.
  return (
    place &&
    readPlace({
      id: place.place_id,
      name: place.name,
      slug: place.location_slug,
      position: place.coordinates,
    })
  );
}
