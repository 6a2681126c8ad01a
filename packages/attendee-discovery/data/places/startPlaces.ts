/*
 * Finds the place to start from, either by a link's slug or by the platform's guess. Both ways
 * share one request function that reports a failure and throws it again, and each caller then
 * decides what the failure means.
 */
import { asRecord, type PlatformParams, platformApi, statusOf } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { ifSearchable, type Place, readPlace } from './readPlace';
import { reportFailedLookup } from './reportFailedLookup';

/** The place of a link's slug, or null if there is none. Rejects when the platform couldn't tell. */
export async function getPlaceFromLocationSlug(location_slug: string): Promise<Place | null> {
  const place = await fetchPlace(LogActions.GEO_PLACE_FROM_LOCATION_SLUG, '/geo/place_from_location_slug/', {
    location_slug,
  }).catch(nullIfRefused);
  return (
    place &&
    ifSearchable(readPlace({ id: place.id, name: place.name, slug: place.location_slug, position: place }))
  );
}

/** The platform's guess, from where the request comes from. Never fails. */
export async function getPlaceFromRequest(): Promise<Place | null> {
  const place = await fetchPlace(LogActions.GEO_PLACE_FROM_REQUEST, '/geo/place_from_request/', {}).catch(
    () => null,
  );
  // This endpoint uses other field names than the one for slugs, such as `current_place` for the
  // name.
  return (
    place &&
    ifSearchable(
      readPlace({ id: place.place_id, name: place.current_place, slug: place.slug, position: place }),
    )
  );
}

async function fetchPlace(action: string, url: string, params: PlatformParams) {
  try {
    const response = asRecord<{ place: unknown }>(await platformApi.get(url, params, { hasFallback: true }));
    const place = asRecord<Record<string, unknown>>(response?.place);
    // An answer without a place isn't a failure: it yields null and no failure report.
    if (!place) console.error('Place data is missing from the response.');
    return place ?? null;
  } catch (error) {
    reportFailedLookup(action, { error, url });
    throw error;
  }
}

/**
 * A 400 or 404 means that there is no such place. Any other error, such as a 503 or one without a
 * status, is thrown on, so that callers can tell "none" from "unknown".
 */
function nullIfRefused(error: unknown) {
  if ([400, 404].includes(Number(statusOf(error)))) return null;
  throw error;
}
