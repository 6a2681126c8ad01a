import { dateFormatter } from './dateFormatter';
import { phoneTimeZone, USER_CURRENT_LOCALE } from './deviceValues';
import { isWallClock } from './wallClock';

/** "Fri, Mar 14, 2025", in the device's locale and time zone. A `wallClock` is shown as it reads. */
export const formatLocalDate = (date: Date): string =>
  capitalize(formatLocal(date, { weekday: 'short', month: 'short', day: 'numeric', year: 'numeric' }));

/** "7:30 PM", likewise. */
export const formatLocalTime = (date: Date): string =>
  formatLocal(date, { hour: 'numeric', minute: '2-digit' });

function formatLocal(date: Date, options: Intl.DateTimeFormatOptions): string {
  const timeZone = isWallClock(date) ? 'UTC' : phoneTimeZone();
  return dateFormatter(USER_CURRENT_LOCALE, { ...options, timeZone }).format(date);
}

export const capitalize = (text: string): string => text.charAt(0).toUpperCase() + text.slice(1);
