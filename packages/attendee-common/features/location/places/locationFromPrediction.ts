import { LocationType, type QVLocation } from '../QVLocation';
import { fetchPlaceFromGeoHierarchyByCoordinates, type HierarchyPlace, readPlace } from './geoHierarchy';
import { placeFromGooglePlaceId } from './placeFromGooglePlaceId';

/** The location behind a suggestion of the place search; nothing where the platform knows no place. */
export async function locationFromPrediction(googlePlaceId: string): Promise<QVLocation | undefined> {
  const { place, latitude, longitude } = await placeFromGooglePlaceId(googlePlaceId);
  const known = readPlace(place);
  if (known) return googlePlaceToQVLocation(known);
  if (!latitude || !longitude)
    throw new Error('Failed to fetch place from Google Place ID: No place or coordinates available');
  const near = await fetchPlaceFromGeoHierarchyByCoordinates(String(latitude), String(longitude));
  return near ? googlePlaceToQVLocation(near) : undefined;
}

/** Also for a place that was found by its coordinates: they are not the device's. */
const googlePlaceToQVLocation = ({
  place_id,
  name,
  coordinates,
  location_slug,
}: HierarchyPlace): QVLocation => ({
  place_id,
  name,
  coordinates,
  location_slug,
  location_type: LocationType.google_place_selection,
});
