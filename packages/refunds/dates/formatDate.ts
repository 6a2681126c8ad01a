import { capitalize, formatLocalDate, formatLocalTime, readDate, readWallClock } from 'attendee-common';

/** "Fri, Mar 14, 2025", in the device's locale and time zone; empty for what is not a date. */
export function formatDate(value: string | Date): string {
  const date = readDate(value);
  return date ? formatLocalDate(date) : '';
}

/** "19:30" as "7:30 PM". */
export function formatTime(time: string): string {
  const date = readWallClock(`1970-01-01T${time}`);
  return date ? capitalize(formatLocalTime(date)) : '';
}
