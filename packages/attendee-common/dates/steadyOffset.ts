import { getTimezoneOffset } from 'date-fns-tz/getTimezoneOffset';

const DAY = 24 * 60 * 60 * 1000;
const WEEK = 7 * DAY;
/** Covers the difference between any two zones, so the time may be an instant or a local time. */
const MARGIN = 2 * DAY;

const offsets = new Map<string, number | undefined>();

/**
 * The zone's offset from UTC in milliseconds, or undefined near a clock change and for an unknown zone.
 * Cached by week: a lookup goes through `Intl`, which is slow on phones, and a list's events share a few weeks.
 */
export function steadyOffset(zone: string, time: number): number | undefined {
  const weekStart = Math.floor(time / WEEK) * WEEK;
  const key = `${zone} ${weekStart}`;
  if (!offsets.has(key)) {
    const before = getTimezoneOffset(zone, new Date(weekStart - MARGIN));
    const after = getTimezoneOffset(zone, new Date(weekStart + WEEK + MARGIN));
    offsets.set(key, before === after ? before : undefined);
  }
  return offsets.get(key);
}
