import type { QVLocation } from './QVLocation';
import { UserLocation } from './UserLocation';

/** Stores what makes a location, and nothing else that the given record may carry. */
export function setSelectedLocation(chosen: QVLocation): Promise<void> {
  const { place_id, name, location_slug, coordinates, timezone, location_type } = chosen;
  return UserLocation.set({ place_id, name, location_slug, coordinates, timezone, location_type });
}
