import { readDate, toDay, toWallClock } from 'attendee-common';

/** Days as "yyyy-MM-dd". */
export interface DateRange {
  from: string;
  to: string;
}

/** The day on which the instant falls in the zone, by default the device's. */
export const formatUTCtoAPI = (instant: Date, zone?: string): string => toDay(instant, zone);

export const getDateRangeFromDates = (start: Date, end?: Date | null, zone?: string): DateRange => ({
  from: formatUTCtoAPI(start, zone),
  to: formatUTCtoAPI(end ?? start, zone),
});

/** For date pickers: a date whose local fields show the value in the zone. Undefined if the text is not a date. */
export function formatAPItoDate(value: string | Date, zone?: string): Date | undefined {
  const date = readDate(value);
  return date && zone ? toWallClock(date, zone) : date;
}
