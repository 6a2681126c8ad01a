/**
 * The snap point at which a released sheet settles. Positions are the hidden fraction of its height: 0 is fully
 * open, 1 is closed. The velocity is in heights per millisecond.
 */
export function nearestSnapPoint(position: number, velocity: number, snapPoints: readonly number[]) {
  const projected = position + velocity * PROJECTION_MS;
  return [...snapPoints, 1].reduce((best, snapPoint) =>
    Math.abs(snapPoint - projected) < Math.abs(best - projected) ? snapPoint : best,
  );
}

const PROJECTION_MS = 150;
