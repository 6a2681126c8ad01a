import { differenceInCalendarDays } from 'date-fns';
import { toZonedTime } from 'date-fns-tz';

/** Kept and reset with the state of the services. */
export const calendar: { state: { firstStart?: number } } = { state: {} };

/**
 * When the phone was started for the first time: the dates of all events count from then, so they come and go. It is set
 * by the first look at it, because component tests set their clock after the services have started.
 */
export function firstStart() {
  calendar.state.firstStart ??= Date.now();
  return new Date(calendar.state.firstStart);
}

/** Midnights since the first start, by the clock of a place. */
export const daysPassed = (zone: string) =>
  differenceInCalendarDays(toZonedTime(new Date(), zone), toZonedTime(firstStart(), zone));
