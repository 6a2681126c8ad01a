import { fromWallClock } from 'attendee-common';

/** The instant at which a clock in the zone shows this date and time. */
export const formatDateAndTimeToUtc = (date?: string, time?: string, zone?: string): Date | undefined =>
  date && time && zone ? fromWallClock(`${date}T${time}`, zone) : undefined;
