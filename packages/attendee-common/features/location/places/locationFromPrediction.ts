import { LocationType, type QVLocation } from '../QVLocation';
import { fetchPlaceFromGeoHierarchyByCoordinates, type HierarchyPlace } from './geoHierarchy';
import { type GooglePlace, placeFromGooglePlaceId } from './placeFromGooglePlaceId';

/** The location behind a suggestion of the place search; nothing where the platform knows no place. */
export async function locationFromPrediction(googlePlaceId: string): Promise<QVLocation | undefined> {
  const { place, latitude, longitude } = await placeFromGooglePlaceId(googlePlaceId);
  if (place) return googlePlaceToQVLocation(place);
  if (!latitude || !longitude)
    throw new Error('Failed to fetch place from Google Place ID: No place or coordinates available');
  const near = await fetchPlaceFromGeoHierarchyByCoordinates(String(latitude), String(longitude));
  return near ? gpsLocationToQVLocation(near) : undefined;
}

const googlePlaceToQVLocation = (place: GooglePlace): QVLocation => ({
  place_id: place.id,
  name: place.name,
  coordinates: { latitude: place.latitude, longitude: place.longitude },
  location_slug: place.location_slug ?? undefined,
  location_type: LocationType.google_place_selection,
});

/** For a place that was picked in the search and found by its coordinates, not by the device's. */
const gpsLocationToQVLocation = (place: HierarchyPlace): QVLocation => ({
  place_id: place.place_id,
  name: place.name,
  coordinates: place.coordinates,
  location_slug: place.location_slug,
  location_type: LocationType.google_place_selection,
});
