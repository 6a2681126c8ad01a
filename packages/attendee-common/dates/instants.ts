import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import { phoneTimeZone } from './deviceValues';
import { wallClock } from './wallClock';
import { zoneOffset } from './zoneOffset';

const DAY = 24 * 60 * 60 * 1000;

/** An ISO 8601 text as a date, or nothing when it is none. The phone's own parser refuses an offset like "+0000". */
export function readDate(text: string | Date | null | undefined): Date | undefined {
  return valid(typeof text === 'string' ? (parsePlainUtc(text) ?? parseISO(text)) : text);
}

/** The date and time of an event's own clock, such as "2026-06-14T19:30:00", as a date whose own fields read so. */
export function readWallClock(local: string | null | undefined): Date | undefined {
  const asUtc = readDate(`${local}Z`);
  return asUtc && wallClock(asUtc);
}

/** What a clock in the zone shows at the instant, as a date whose own fields read so. */
export const toWallClock = (instant: Date, zone = phoneTimeZone()): Date | undefined =>
  valid(wallClock(instant.getTime() + zoneOffset(zone, instant.getTime())));

/** The instant at which a clock in the zone shows the day and time, such as "2026-06-14" and "19:30". */
export function formatDateAndTimeToUtc(day?: string, time?: string, zone?: string): Date | undefined {
  const local = readDate(`${day}T${time}Z`)?.getTime();
  if (local === undefined || !zone) return undefined;
  const before = zoneOffset(zone, local - DAY);
  const instant = local - before;
  const hasChanged = zoneOffset(zone, instant) !== before;
  return valid(new Date(hasChanged ? local - zoneOffset(zone, local + DAY) : instant));
}

/** The day in the zone on which the instant falls, as "2026-06-14". */
export const toDay = (instant: Date, zone = phoneTimeZone()): string =>
  formatInZone(instant, zone, 'yyyy-MM-dd');

/** For numeric patterns. Throws for a zone that the phone does not know. */
export const formatInZone = (instant: Date, zone: string, pattern: string): string =>
  lightFormat(toWallClock(instant, zone) ?? Number.NaN, pattern);

const PLAIN_UTC = /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d)?Z$/;

/** The services' usual form, which the engine parses much faster than the library does. */
function parsePlainUtc(text: string): Date | undefined {
  if (!PLAIN_UTC.test(text)) return undefined;
  const date = new Date(text);
  // The engine may turn February 30 into a day in March.
  return date.getUTCDate() === Number(text.slice(8, 10)) ? date : undefined;
}

const valid = (date: Date | null | undefined) => (date && isValid(date) ? date : undefined);
