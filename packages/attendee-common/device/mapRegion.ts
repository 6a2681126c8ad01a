import type { Position } from './position';

export interface MapRegion extends Position {
  latitudeDelta: number;
  longitudeDelta: number;
}

const KM_PER_DEGREE = 111.2;
/** The room around the circle. */
const MARGIN = 1.25;
/** A share of the visible span: about five points on a phone. */
const SMALLEST_MOVE = 0.02;

/** The region that shows the whole circle. */
export function regionAround({ latitude, longitude }: Position, radiusKm: number): MapRegion {
  const latitudeDelta = (2 * radiusKm * MARGIN) / KM_PER_DEGREE;
  // Degrees of longitude shrink towards the poles.
  const longitudeDelta = Math.min(180, latitudeDelta / Math.cos((latitude * Math.PI) / 180));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

/** A map never reports exactly the centre that it was given: iOS rounds to pixels, Android averages its bounds. */
export const hasMovedFrom = (center: Position, region: MapRegion) =>
  Math.abs(region.latitude - center.latitude) > region.latitudeDelta * SMALLEST_MOVE ||
  Math.abs(region.longitude - center.longitude) > region.longitudeDelta * SMALLEST_MOVE;
