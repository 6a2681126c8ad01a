/*
 * Finds the platform's place for a pair of coordinates and reads places out of the platform's
 * answers. The request helper turns a failure into an empty list, which the exported lookup tells
 * apart from a real answer and reports as null. `readPlace` checks each entry, and also serves
 * other lookups whose answers describe a place in the same way.
 */
import { USER_CURRENT_LOCALE } from '../../../dates/deviceValues';
import { Logger } from '../../../logger/Logger';
import { asList, asRecord, asText, asTextOrDigits, required } from '../../../outsideData/readers';
import { platformApi } from '../../../requests/platformApi';
import type { LookupOptions } from './LookupOptions';

/** One of the platform's places that contain a point. */
export interface HierarchyPlace {
  place_id: string;
  name: string;
  coordinates?: { latitude: number; longitude: number };
  location_slug?: string;
  /** Such as "locality" or "region". */
  place_type?: string;
}

/** The town at the coordinates, else the last place that the platform names there. Never fails. */
export async function fetchPlaceFromGeoHierarchyByCoordinates(
  latitude: string,
  longitude: string,
  options?: LookupOptions,
): Promise<HierarchyPlace | null | undefined> {
  try {
    const params = { locale: USER_CURRENT_LOCALE, latitude, longitude };
    const answer = await getPlacesFromHierarchyRequest(params, options);
    // A real answer is an object with `places`, so an array can only be the helper's sign of
    // failure.
    if (Array.isArray(answer)) {
      console.error('Invalid response format or empty places array');
      return null;
    }
    const places = required(asList(answer.places, readPlace), 'places');
    // Of region, locality and county this takes the locality; of county and region, the region, as
    // the last. An empty list gives undefined, while a failure gives null.
    return places.find(place => place.place_type === 'locality') ?? places.at(-1);
  } catch (error) {
    Logger.error('Error fetching place from coordinates:', error);
    return null;
  }
}

interface HierarchyAnswer {
  places?: unknown;
}

/** An empty list stands for a failure. */
async function getPlacesFromHierarchyRequest(
  params: { locale: string; latitude: string; longitude: string },
  { onFailure, hasFallback }: LookupOptions = {},
): Promise<HierarchyAnswer | never[]> {
  const url = '/geo/hierarchy_from_coordinates/';
  try {
    return await platformApi.get<HierarchyAnswer>(url, params, { hasFallback });
  } catch (error) {
    Logger.error('Error fetching data:', error);
    // Reports failed requests only; an answer that can't be read is just logged by the caller.
    onFailure?.({ error, url, params });
    return [];
  }
}

/** Both of the platform's lookups describe a place in this way. */
export function readPlace(value: unknown): HierarchyPlace | undefined {
  // The id may come as a number: 85940195 is read as '85940195'. Without an id or a name there is
  // no place.
  const place = asRecord(value);
  const place_id = asTextOrDigits(place?.id);
  const name = asText(place?.name);
  if (!place_id || !name) return undefined;
  // A missing coordinate becomes NaN, and so does the sum below, so both are dropped unless both
  // are numbers. Zero is kept here.
  const latitude = Number.parseFloat(asTextOrDigits(place?.latitude) ?? '');
  const longitude = Number.parseFloat(asTextOrDigits(place?.longitude) ?? '');
  return {
    place_id,
    name,
    coordinates: Number.isFinite(latitude + longitude) ? { latitude, longitude } : undefined,
    location_slug: asText(place?.location_slug) || undefined,
    place_type: asText(place?.place_type) || undefined,
  };
}
