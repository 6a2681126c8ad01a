type Side = 'top' | 'bottom' | 'left' | 'right';

/** A side of the trigger and, after a space, the edge that both share; without one their middles meet. */
export type Placement =
  Side | `${'top' | 'bottom'} ${'left' | 'right'}` | `${'left' | 'right'} ${'top' | 'bottom'}`;

export interface Wish {
  placement: Placement;
  /** The distance from the trigger. */
  offset: number;
}

export interface Size {
  width: number;
  height: number;
}

export interface Rect extends Size {
  x: number;
  y: number;
}

const lengths = { x: 'width', y: 'height' } as const;

/** Where a box stands beside its trigger: on the other side if it only fits there, and always within bounds. */
export function placeBeside(trigger: Rect, size: Size, bounds: Rect, wish: Wish) {
  const [side, edge] = wish.placement.split(' ') as [Side, Side?];
  const main = side === 'top' || side === 'bottom' ? 'y' : 'x';
  const cross = main === 'y' ? 'x' : 'y';

  const before = trigger[main] - wish.offset - size[lengths[main]];
  const after = trigger[main] + trigger[lengths[main]] + wish.offset;
  const fitsBefore = before >= bounds[main];
  const fitsAfter = after + size[lengths[main]] <= bounds[main] + bounds[lengths[main]];
  const isBefore = side === 'top' || side === 'left' ? fitsBefore || !fitsAfter : fitsBefore && !fitsAfter;

  const spare = trigger[lengths[cross]] - size[lengths[cross]];
  const share = { none: 0.5, left: 0, top: 0, right: 1, bottom: 1 }[edge ?? 'none'];
  const place = {
    [main]: isBefore ? before : after,
    [cross]: trigger[cross] + spare * share,
  } as Record<'x' | 'y', number>;

  const within = (axis: 'x' | 'y') =>
    Math.max(bounds[axis], Math.min(place[axis], bounds[axis] + bounds[lengths[axis]] - size[lengths[axis]]));
  return { left: within('x'), top: within('y') };
}
