import { phoneTimeZone, USER_CURRENT_LOCALE } from './deviceValues';

/** "Fri, Mar 14, 2025", in the device's locale and time zone. A `wallClock` is shown as it reads. */
export const formatLocalDate = (date: Date): string =>
  capitalize(
    date.toLocaleDateString(USER_CURRENT_LOCALE, {
      weekday: 'short',
      month: 'short',
      day: 'numeric',
      year: 'numeric',
      timeZone: phoneTimeZone(),
    }),
  );

/** "7:30 PM", likewise. */
export const formatLocalTime = (date: Date): string =>
  date.toLocaleTimeString(USER_CURRENT_LOCALE, {
    hour: 'numeric',
    minute: '2-digit',
    timeZone: phoneTimeZone(),
  });

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
