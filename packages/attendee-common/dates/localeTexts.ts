import { USER_CURRENT_LOCALE } from './deviceValues';

/** "Fri, Mar 14, 2025", in the device's locale and time zone. */
export const formatLocalDate = (date: Date): string =>
  capitalize(format(date, { weekday: 'short', month: 'short', day: 'numeric', year: 'numeric' }));

/** "7:30 PM", in the device's locale and time zone. */
export const formatLocalTime = (date: Date): string => format(date, { hour: 'numeric', minute: '2-digit' });

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);

/** A kept formatter would stay in the old zone when the phone moves to another. */
const format = (date: Date, options: Intl.DateTimeFormatOptions) =>
  new Intl.DateTimeFormat(USER_CURRENT_LOCALE, {
    ...options,
    // A `wallClock` is shown by its own fields.
    timeZone: date.getTimezoneOffset() === 0 ? 'UTC' : undefined,
  }).format(date);
