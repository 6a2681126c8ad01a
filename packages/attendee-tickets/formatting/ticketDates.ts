import { formatPattern, locales, readDate, readWallClock, toWallClock, wallClock } from 'attendee-common';
import { differenceInDays } from 'date-fns/differenceInDays';
import { getYear } from 'date-fns/getYear';
import { subDays } from 'date-fns/subDays';
import type { DateRecord } from '../data/orders/OrderResponse';

type MaybeDate = DateRecord | null | undefined;

/** One moment in each way that the ticket screens write it; all texts are empty where there is no moment. */
type FormattedDate = ReturnType<typeof formatWallClock>;

export const getFormattedDate = (date: MaybeDate, isOnlineEvent = false): FormattedDate =>
  formatWallClock(getLocalizedDate(date, isOnlineEvent));

/** What a clock shows at the moment, as a date whose own fields read so: the user's clock for an online event. */
function getLocalizedDate(date: MaybeDate, isOnlineEvent: boolean): Date | undefined {
  const instant = readDate(date?.utc);
  if (!date || !instant) return undefined;
  const userTimezone = locales.timeZone();
  return shouldShowDateInAttendeeTimezone(isOnlineEvent, userTimezone)
    ? toWallClock(instant, userTimezone)
    : readWallClock(date.local);
}

/** "GMT+2" for the clock on which `getFormattedDate` shows an online event. */
export function utcOffsetOfOnlineEvent(date: MaybeDate): string {
  const instant = readDate(date?.utc);
  const shown = getLocalizedDate(date, true);
  if (!instant || !shown) return '';
  const offset = shown.getTime() - instant.getTime();
  const hours = formatPattern(wallClock(Math.abs(offset)), 'H:mm').replace(':00', '');
  return `GMT${offset < 0 ? '-' : '+'}${hours}`;
}

const shouldShowDateInAttendeeTimezone = (isOnlineEvent: boolean, userTimezone: string | undefined) =>
  isOnlineEvent && Boolean(userTimezone);

/** For moments that come as an instant alone, such as when the doors open. */
export function getFormattedDateFromUtcString(
  dateUtc: string | null | undefined,
  eventZone: string,
  isOnlineEvent = false,
): Pick<FormattedDate, 'day12FormatWithPeriod'> {
  const instant = readDate(dateUtc);
  const userTimezone = locales.timeZone();
  const zone = shouldShowDateInAttendeeTimezone(isOnlineEvent, userTimezone) ? userTimezone : eventZone;
  const { day12FormatWithPeriod } = formatWallClock(instant && toWallClock(instant, zone));
  return { day12FormatWithPeriod };
}

/** The last day on which a refund can be asked for; the days are counted at the event, online or not. */
export function refundRequestDeadline(start: MaybeDate, validityDays: number): string {
  const eventStart = readWallClock(start?.local);
  if (!eventStart) return '';
  const deadline = subDays(eventStart, validityDays);
  if (Number.isNaN(deadline.getTime())) return '';
  const { dayShortMonth, dateTruncatedWithShortMonth } = formatWallClock(deadline);
  return getYear(deadline) === getYear(new Date()) ? dayShortMonth : dateTruncatedWithShortMonth;
}

/** An order was made when the buyer's clock said so, wherever the event is. */
export function getFormattedOrderCreatedTime(created: string | undefined): FormattedDate {
  const instant = readDate(created);
  return formatWallClock(instant && toWallClock(instant));
}

/** Whole days until the moment; negative once it has passed, and 0 where there is none. */
export function daysUntillDate(date: MaybeDate): number {
  const instant = readDate(date?.utc);
  return instant ? differenceInDays(instant, new Date()) : 0;
}

/** Each text is made when it is read: a card in a long list needs few of them. */
function formatWallClock(date: Date | undefined) {
  const write = (pattern: string) => (date ? formatPattern(date, pattern) : '');
  return {
    /** 7:00pm */
    get day12FormatWithPeriod() {
      return write('h:mma').toLowerCase();
    },
    /** 7pm, 7:30pm */
    get time() {
      return write('h:mma').replace(':00', '').toLowerCase();
    },
    /** September 14, 2025 · 7:00 PM */
    get fullDate() {
      return write('MMMM d, yyyy · h:mm a');
    },
    get year() {
      return write('yyyy');
    },
    /** Sun, Sep 14, 2025 */
    get shortenedFullDate() {
      return write('eee, MMM d, yyyy');
    },
    /** September 14, 2025 */
    get dateTruncated() {
      return write('MMMM d, yyyy');
    },
    /** Sep 14, 2025 */
    get dateTruncatedWithShortMonth() {
      return write('MMM d, yyyy');
    },
    /** September 14 */
    get dayMonth() {
      return write('MMMM d');
    },
    /** Sep 14 */
    get dayShortMonth() {
      return write('MMM d');
    },
  };
}
