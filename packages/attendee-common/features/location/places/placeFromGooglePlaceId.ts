import { Logger } from '../../../logger/Logger';
import { platformApi } from '../../../requests/platformApi';
import type { LookupOptions } from './LookupOptions';

interface GooglePlace {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
  location_slug?: string | null;
}

/** Where the platform has no place of its own, it answers with the coordinates alone. */
interface GooglePlaceAnswer {
  place?: GooglePlace | null;
  latitude?: number | null;
  longitude?: number | null;
}

/** The platform's place for an id of the place search. */
export async function placeFromGooglePlaceId(
  google_place_id: string,
  { onFailure }: Pick<LookupOptions, 'onFailure'> = {},
): Promise<GooglePlaceAnswer> {
  const url = '/geo/place_from_google_place_id/';
  const params = { google_place_id, enable_neighborhoods_and_boroughs: 'true' };
  try {
    return await platformApi.get<GooglePlaceAnswer>(url, params);
  } catch (error) {
    Logger.error('Error in placeFromGooglePlaceId:', error);
    onFailure?.({ error, url, params });
    throw error;
  }
}
