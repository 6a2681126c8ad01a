import { calculateDistance } from '../../events/model/distance';
import type { SelectedLocation } from '../LocationProvider';

/** Roughly a town. */
const PLACE_SIZE_KM = 20;

type Location = SelectedLocation | null | undefined;

/** Each position fix, and each of the host's location events, is a new record, often of the same place. */
export function isSamePlace(a: Location, b: Location): boolean {
  if (!a || !b) return !a && !b;
  if (a.isMapPoint || b.isMapPoint) return a === b;
  if (a.place_id && b.place_id) return a.place_id === b.place_id;
  if (a.location_slug && b.location_slug) return a.location_slug === b.location_slug;
  // Many towns share a name, so it decides only where a position is unknown.
  if (!a.coordinates || !b.coordinates) return a.name === b.name;
  const [from, to] = [a.coordinates, b.coordinates];
  return calculateDistance(from.latitude, from.longitude, to.latitude, to.longitude) <= PLACE_SIZE_KM;
}
