import { capitalize, formatLocalDate, formatLocalTime, readWallClock } from 'attendee-common';

/** "Fri, Mar 14, 2025", for an instant in the device's time zone or a day such as "2025-03-14"; empty for no date. */
export function formatDate(value: string | Date): string {
  const date = typeof value === 'string' ? readWallClock(value) : value;
  return date ? formatLocalDate(date) : '';
}

/** "19:30" as "7:30 PM". */
export function formatTime(time: string): string {
  const date = readWallClock(`1970-01-01T${time}`);
  return date ? capitalize(formatLocalTime(date)) : '';
}
