import { isValid } from 'date-fns/isValid';
import { lightFormat } from 'date-fns/lightFormat';
import { parseISO } from 'date-fns/parseISO';
import { fromZonedTime } from 'date-fns-tz/fromZonedTime';
import { toZonedTime } from 'date-fns-tz/toZonedTime';
import { USER_CURRENT_TIMEZONE } from './deviceValues';
import { steadyOffset } from './steadyOffset';

/** An ISO 8601 text as a date, or nothing when it is none. The phone's own parser refuses an offset like "+0000". */
export function readDate(text: string | Date | null | undefined): Date | undefined {
  return valid(typeof text === 'string' ? (parsePlainUtc(text) ?? parseISO(text)) : text);
}

/** What a clock in the zone shows at the instant, as a date whose own fields read so on this device. */
export const toWallClock = (instant: Date, zone = USER_CURRENT_TIMEZONE): Date | undefined =>
  valid(toZonedTime(instant, zone));

/** The instant at which a clock in the zone shows this local date and time, such as "2026-06-14T19:30". */
export function fromWallClock(local: string | Date, zone = USER_CURRENT_TIMEZONE): Date | undefined {
  const asUtc = typeof local === 'string' ? parsePlainUtc(`${local}Z`) : undefined;
  const offset = asUtc && zone ? steadyOffset(zone, asUtc.getTime()) : undefined;
  return asUtc && offset !== undefined
    ? new Date(asUtc.getTime() - offset)
    : valid(fromZonedTime(local, zone));
}

/** The day in the zone on which the instant falls, as "2026-06-14". */
export const toDay = (instant: Date, zone = USER_CURRENT_TIMEZONE): string =>
  formatInZone(instant, zone, 'yyyy-MM-dd');

/** For numeric patterns. `formatInTimeZone` of date-fns-tz would pull all of date-fns into the bundle. */
export const formatInZone = (instant: Date, zone: string, pattern: string): string =>
  lightFormat(toZonedTime(instant, zone), pattern);

const PLAIN_UTC = /^\d{4}-\d\d-\d\dT\d\d:\d\d(:\d\d)?Z$/;

/** The services' usual form, which the engine parses much faster than the library does. */
function parsePlainUtc(text: string): Date | undefined {
  if (!PLAIN_UTC.test(text)) return undefined;
  const date = new Date(text);
  // The engine may turn February 30 into a day in March.
  return date.getUTCDate() === Number(text.slice(8, 10)) ? date : undefined;
}

const valid = (date: Date | null | undefined) => (date && isValid(date) ? date : undefined);
