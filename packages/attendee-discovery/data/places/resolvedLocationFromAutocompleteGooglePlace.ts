/*
 * Carries a chosen prediction through to the search location. The place is looked up by its id, or
 * failing that by its coordinates, then handed to the callback, saved among the recent locations
 * and stored if no location is known yet.
 */
import { LocationType, Logger, type QVLocation } from 'attendee-common';
import { saveLocationQueryToStorage } from '../recents/recentLocations';
import { fetchPlaceFromGeoHierarchyByCoordinates } from './fetchPlaceFromGeoHierarchyByCoordinates';
import { persistLocationIfUndefined } from './persistLocation';
import { placeFromGooglePlaceId } from './placeFromGooglePlaceId';
import { ifSearchable, readPlace } from './readPlace';

export interface AutocompleteChoice {
  google_place_id: string;
  /** The prediction's description, shortened by `removeAfterLastComma`. */
  name: string;
}

/** Turns a chosen prediction into the search location and remembers it, unless aborted meanwhile. Never fails. */
export async function resolvedLocationFromAutocompleteGooglePlace(
  { google_place_id, name }: AutocompleteChoice,
  setLocation: (location: QVLocation) => void,
  signal?: AbortSignal,
): Promise<void> {
  try {
    const place = await findPlace(google_place_id);
    // The signal is checked only here; an abort after the selection no longer stops the saving.
    if (signal?.aborted || !place || !ifSearchable(place)) return;
    // The prediction's name comes after the spread and so replaces the platform's.
    const location = { ...place, name, location_type: LocationType.google_place_selection };
    // Selected before anything is saved, so the user doesn't wait for the storage and a failure
    // there can't undo the choice.
    setLocation(location);
    await saveLocationQueryToStorage(location);
    persistLocationIfUndefined(location);
  } catch (error) {
    Logger.log('Logger', 'Failed to fetch place from Google Place ID:', error);
  }
}

async function findPlace(googlePlaceId: string) {
  const { place, latitude, longitude } = await placeFromGooglePlaceId(googlePlaceId);
  if (place) return readPlace({ id: place.id, name: place.name, slug: place.location_slug, position: place });
  if (latitude && longitude) return fetchPlaceFromGeoHierarchyByCoordinates(`${latitude}`, `${longitude}`);
  // A single usable coordinate ends quietly without a selection, whereas having neither throws and
  // is logged by the caller.
  if (latitude || longitude) return undefined;
  throw new Error('Failed to fetch place from Google Place ID: No place or coordinates available');
}
