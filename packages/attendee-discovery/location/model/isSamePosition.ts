/*
 * Exact equality without tolerance; a missing position equals nothing, not even another missing
 * one.
 */
import type { Position } from 'attendee-common';

export const isSamePosition = (a: Position | undefined, b: Position | undefined) =>
  Boolean(a && b && a.latitude === b.latitude && a.longitude === b.longitude);
