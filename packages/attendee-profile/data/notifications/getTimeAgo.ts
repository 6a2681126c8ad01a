import { USER_CURRENT_LOCALE } from 'attendee-common';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const UNITS = [
  ['years', 365 * DAY],
  ['months', 30 * DAY],
  ['weeks', 7 * DAY],
  ['days', DAY],
  ['hours', HOUR],
  ['minutes', MINUTE],
  ['seconds', SECOND],
] as const;

// One for all: Hermes takes long to create a formatter.
const numbers = new Intl.NumberFormat(USER_CURRENT_LOCALE);

/** In the largest unit of which at least two have passed. The words are the same in every language. */
export function getTimeAgo(created: Date, now: Date): string {
  // The phone's clock may be behind the platform's.
  const elapsed = Math.max(0, now.getTime() - created.getTime());
  const [unit, length] = UNITS.find(([, each]) => elapsed >= 2 * each) ?? ['seconds', SECOND];
  return `${numbers.format(Math.round(elapsed / length))} ${unit} ago`;
}
