import { readDate, toDay, toWallClock } from 'attendee-common';
import { lightFormat } from 'date-fns/lightFormat';

/** Days as "yyyy-MM-dd". */
export interface DateRange {
  from: string;
  to: string;
}

/**
 * The day on which the instant falls in the zone. By default that is its day on the phone's clock, not in the zone that
 * was read at the app's start, which is out of date after a trip.
 */
export const formatUTCtoAPI = (instant: Date, zone?: string): string =>
  zone ? toDay(instant, zone) : lightFormat(instant, 'yyyy-MM-dd');

export const getDateRangeFromDates = (start: Date, end?: Date | null, zone?: string): DateRange => ({
  from: formatUTCtoAPI(start, zone),
  to: formatUTCtoAPI(end ?? start, zone),
});

/** For date pickers: a date whose local fields show the value in the zone. Undefined if the text is not a date. */
export function formatAPItoDate(value: string | Date, zone?: string): Date | undefined {
  const date = readDate(value);
  return date && zone ? toWallClock(date, zone) : date;
}
