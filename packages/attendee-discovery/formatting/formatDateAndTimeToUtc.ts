import { fromWallClock } from 'attendee-common';

/** The instant of a local day and time, with the offset that the event's own zone has at that time. */
export function formatDateAndTimeToUtc(day?: string, time?: string, zone?: string): Date | undefined {
  return day && time && zone ? fromWallClock(`${day}T${time}`, zone) : undefined;
}
