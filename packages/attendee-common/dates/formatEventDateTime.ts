import { locales } from '../device/locales';
import { Logger } from '../logger/Logger';
import { dateFormatter } from './dateFormatter';
import { phoneTimeZone, USER_CURRENT_LOCALE } from './deviceValues';
import { needsAmAndPm } from './formatPattern';
import { formatInZone, readDate, toWallClock } from './instants';

interface EventDateTimeStyle {
  /** An online event shows the user's time, any other the time at the venue. */
  isOnline?: boolean;
  locale?: string;
  /** Whether 7 o'clock reads "7 pm" or "7:00 pm". On a 24-hour clock it is always "19:00". */
  minutes?: 'always' | 'unlessZero';
}

/**
 * When an event starts, as "Sun, Jun 14 • 7:30 pm". Nothing without a start or a zone, and the empty text for a
 * zone that the phone does not know.
 */
export function formatEventDateTime(
  start: string | Date | null | undefined,
  eventZone: string | null | undefined,
  { isOnline = false, locale = USER_CURRENT_LOCALE, minutes = 'unlessZero' }: EventDateTimeStyle = {},
): string | undefined {
  const instant = readDate(start);
  if (!instant || !eventZone) return undefined;
  const zone = isOnline ? phoneTimeZone() : eventZone;
  try {
    const wallClock = toWallClock(instant, zone);
    const showsYear = wallClock?.getFullYear() !== new Date().getFullYear();
    const showsMinutes = minutes === 'always' || wallClock?.getMinutes() !== 0;
    const day = formatDay(instant, zone, locale, showsYear);
    const time = locales.uses24HourClock()
      ? formatInZone(instant, zone, 'HH:mm')
      : format12HourTime(instant, zone, locale, showsMinutes);
    return `${day} • ${time}`;
  } catch (error) {
    Logger.log('Error when formatting datetime', error, instant, zone, locale);
    return '';
  }
}

function formatDay(instant: Date, zone: string, locale: string, showsYear: boolean): string {
  return dateFormatter(locale, {
    weekday: 'short',
    month: 'short',
    day: 'numeric',
    year: showsYear ? 'numeric' : undefined,
    timeZone: zone,
  }).format(instant);
}

function format12HourTime(instant: Date, zone: string, locale: string, showsMinutes: boolean): string {
  if (needsAmAndPm(locale)) {
    return formatInZone(instant, zone, showsMinutes ? 'h:mm a' : 'h a').toLowerCase();
  }
  return dateFormatter(locale, {
    hour: 'numeric',
    minute: showsMinutes ? '2-digit' : undefined,
    // `hour12` would call noon "0 pm" in countries that use 24 hours.
    hourCycle: 'h12',
    timeZone: zone,
  })
    .format(instant)
    .replace(NARROW_SPACE, ' ')
    .toLowerCase();
}

/** Only some phones' locale data sets it before the day period. */
const NARROW_SPACE = '\u202f';
