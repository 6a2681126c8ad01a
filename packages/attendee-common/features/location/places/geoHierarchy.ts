import { USER_CURRENT_LOCALE } from '../../../dates/deviceValues';
import { platformApi } from '../../../requests/platformApi';
import type { LookupOptions } from './FailedLookup';

/** One of the platform's places that contain a point. */
export interface HierarchyPlace {
  place_id: string;
  name: string;
  coordinates: { latitude: number; longitude: number };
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
    if (Array.isArray(answer)) {
      console.error('Invalid response format or empty places array');
      return null;
    }
    const places = answer.places.map(toHierarchyPlace);
    return places.find(place => place.place_type === 'locality') ?? places.at(-1);
  } catch (error) {
    console.error('Error fetching place from coordinates:', error);
    return null;
  }
}

interface HierarchyAnswer {
  places: {
    id: string;
    name: string;
    latitude: number;
    longitude: number;
    location_slug?: string | null;
    place_type?: string | null;
  }[];
}

/** An empty list stands for a failure. */
async function getPlacesFromHierarchyRequest(
  params: { locale: string; latitude: string; longitude: string },
  { onFailure }: LookupOptions = {},
): Promise<HierarchyAnswer | never[]> {
  const url = '/geo/hierarchy_from_coordinates/';
  try {
    return await platformApi.get<HierarchyAnswer>(url, params);
  } catch (error) {
    console.error('Error fetching data:', error);
    onFailure?.({ error, url, params });
    return [];
  }
}

const toHierarchyPlace = (place: HierarchyAnswer['places'][number]): HierarchyPlace => ({
  place_id: place.id,
  name: place.name,
  coordinates: { latitude: place.latitude, longitude: place.longitude },
  location_slug: place.location_slug || undefined,
  place_type: place.place_type || undefined,
});
