/*
 * Asks the platform where the request comes from and turns the answer into a location of type ip.
 * A failed request and an answer without a place both end as undefined, so callers need no error
 * handling, only a check.
 */
import {
  asRecord,
  asText,
  asTextOrDigits,
  LocationType,
  Logger,
  platformApi,
  type QVLocation,
} from 'attendee-common';

/** The place from which the platform sees the request come. Never fails. */
export async function getLocationFromIP(): Promise<QVLocation | undefined> {
  try {
    const response = asRecord<{ place: IPPlace }>(
      await platformApi.get('/geo/place_from_request/', {}, { hasFallback: true }),
    );
    const place = asRecord<IPPlace>(response?.place);
    if (!place) console.error('Place data is missing from the response.');
    return place && mapToQVLocation(place);
  } catch (error) {
    Logger.error('Error in getLocationFromIP:', error);
    return undefined;
  }
}

interface IPPlace {
  place_id: unknown;
  current_place: unknown;
  latitude: unknown;
  longitude: unknown;
  slug: unknown;
}

function mapToQVLocation(place: Partial<IPPlace>): QVLocation {
  // Texts become numbers, such as '41.9' to 41.9. A value that is missing ends up falsy like a
  // zero, and either half is enough to drop the pair.
  const latitude = Number(asTextOrDigits(place.latitude));
  const longitude = Number(asTextOrDigits(place.longitude));
  return {
    place_id: asTextOrDigits(place.place_id),
    name: asText(place.current_place) ?? '',
    // The platform writes zero for a position that it doesn't know.
    coordinates: latitude && longitude ? { latitude, longitude } : undefined,
    location_slug: asText(place.slug),
    location_type: LocationType.ip,
  };
}
