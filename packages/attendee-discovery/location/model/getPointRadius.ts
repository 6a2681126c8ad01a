import type { Position } from 'attendee-common';

export const DEFAULT_RADIUS_KM = 80;

interface PointRadius extends Position {
  /** Such as "80km". */
  radius: string;
}

/** The `point_radius` field of a search. The platform reports unknown coordinates as 0. */
export function getPointRadius(
  coordinates: Partial<Position> | null | undefined,
  radiusKm: number = DEFAULT_RADIUS_KM,
): PointRadius | undefined {
  if (!coordinates?.latitude || !coordinates.longitude) return undefined;
  return { latitude: coordinates.latitude, longitude: coordinates.longitude, radius: `${radiusKm}km` };
}
