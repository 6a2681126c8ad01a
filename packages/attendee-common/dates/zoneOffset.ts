import { dateFormatter } from './dateFormatter';

const WEEK = 7 * 24 * 60 * 60 * 1000;

/** By zone and week; undefined for a week in which the zone's clocks change. */
const offsets = new Map<string, number | undefined>();

/**
 * How far the zone's clocks are ahead of UTC at the instant, in milliseconds; not a number for an unknown zone.
 * Cached by week: a lookup goes through `Intl`, which is slow on phones, and a list's events share a few weeks.
 */
export function zoneOffset(zone: string, time: number): number {
  const week = Math.floor(time / WEEK);
  const key = `${zone} ${week}`;
  if (!offsets.has(key)) {
    const offset = readOffset(zone, week * WEEK);
    offsets.set(key, offset === readOffset(zone, (week + 1) * WEEK) ? offset : undefined);
  }
  return offsets.get(key) ?? readOffset(zone, time);
}

function readOffset(zone: string, time: number): number {
  try {
    const clock = dateFormatter('en-US', { ...NUMERIC, timeZone: zone }).format(time);
    const [month = 0, day, year = 0, hour = 0, minute, second] = (clock.match(/\d+/g) ?? []).map(Number);
    // Midnight is hour 24 in some engines. An iPhone may write "7:30 PM" in spite of `hour12`, once its user has turned
    // "24-Hour Time" off.
    const hours = clock.includes('PM') ? (hour % 12) + 12 : hour % (clock.includes('AM') ? 12 : 24);
    return Date.UTC(year, month - 1, day, hours, minute, second) - Math.floor(time / 1000) * 1000;
  } catch {
    return Number.NaN;
  }
}

const NUMERIC = {
  year: 'numeric',
  month: 'numeric',
  day: 'numeric',
  hour: 'numeric',
  minute: 'numeric',
  second: 'numeric',
  hour12: false,
} as const;
