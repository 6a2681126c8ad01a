import type { ScreenText } from 'attendee-common';

/** How many events a collection has ahead, as its card and its page say it. */
export function upcomingEventsText(t: ScreenText, count = 0): string {
  if (count === 0) return t('No upcoming events');
  if (count === 1) return t('1 upcoming event');
  return t('{count} upcoming events', { count });
}
