import type { HostPlace } from '../../host';
import { LocationType, type QVLocation } from './QVLocation';

export function convertToQVLocation({ place }: { place: Partial<HostPlace> }): QVLocation {
  return {
    place_id: place.id ?? undefined,
    name: place.name ?? '',
    location_slug: place.locationSlug ?? undefined,
    coordinates: readCoordinates(place),
    timezone: place.timezone ?? undefined,
    // The host may know further types; they are kept as they come.
    location_type: (place.locationType || LocationType.unknown) as LocationType,
  };
}

/** Hosts write zero for a place whose position they don't know. */
function readCoordinates(place: Partial<HostPlace>) {
  const latitude = Number.parseFloat(place.latitude ?? '');
  const longitude = Number.parseFloat(place.longitude ?? '');
  return latitude && longitude ? { latitude, longitude } : undefined;
}
