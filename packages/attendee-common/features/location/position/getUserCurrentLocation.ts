/*
 * Turns the device's position into a place that the app can show: first the coordinates, which may
 * bring up the permission question, then a lookup of the place around them. Either step can come
 * back empty, and the result is then undefined.
 */
import { Logger } from '../../../logger/Logger';
import { fetchPlaceFromGeoHierarchyByCoordinates } from '../places/geoHierarchy';
import { LocationType, type QVLocation } from '../QVLocation';
import { getLocationCoordinates } from './getLocationCoordinates';
import type { LocationPermissionOptions } from './requestLocationPermission';

/** The place around the device. Never fails. */
export async function getUserCurrentLocation(
  options?: LocationPermissionOptions,
): Promise<QVLocation | undefined> {
  const coordinates = await getLocationCoordinates(options);
  if (!coordinates) {
    Logger.log('Logger', 'Unable to fetch coordinates');
    return undefined;
  }
  const { latitude, longitude } = coordinates;
  const place = await fetchPlaceFromGeoHierarchyByCoordinates(String(latitude), String(longitude), {
    hasFallback: true,
  });
  if (!place) {
    Logger.log('Logger', 'Unable to fetch location');
    return undefined;
  }
  // The coordinates are the place's, not the device's: a fix at 41.9, -87.6 gives Chicago's
  // 41.881832, -87.623177.
  return {
    place_id: place.place_id,
    name: place.name,
    coordinates: place.coordinates,
    location_slug: place.location_slug,
    location_type: LocationType.gps,
  };
}
