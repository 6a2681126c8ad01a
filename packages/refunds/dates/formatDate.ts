import { readDate, USER_CURRENT_LOCALE } from 'attendee-common';

/** "Fri, Mar 14, 2025", in the device's locale and time zone; empty for what is not a date. */
export const formatDate = (date: string | Date): string =>
  format(readDate(date), { weekday: 'short', month: 'short', day: 'numeric', year: 'numeric' });

/** "19:30" as "7:30 PM". */
export const formatTime = (time: string): string =>
  format(readDate(`1970-01-01T${time}`), { hour: 'numeric', minute: '2-digit' });

function format(date: Date | undefined, options: Intl.DateTimeFormatOptions): string {
  const text = date ? new Intl.DateTimeFormat(USER_CURRENT_LOCALE, options).format(date) : '';
  return text.charAt(0).toUpperCase() + text.slice(1);
}
