import { addDays, addHours, format } from 'date-fns';
import { formatInTimeZone, fromZonedTime, toZonedTime } from 'date-fns-tz';
import { firstStart } from './calendar';

/** A moment as the platform writes it: in UTC, and on the clock of the event's place. */
export interface DateRecord {
  utc: string;
  local: string;
  timezone: string;
}

interface Schedule {
  zone: string;
  /** Days from the phone's first start on the calendar of the event's place; negative for the time before. */
  day: number;
  /** The hour on the clock of the event's place, as in "19:30". */
  at: string;
  hours: number;
}

export function eventTimes({ zone, day, at, hours }: Schedule) {
  const date = format(addDays(toZonedTime(firstStart(), zone), day), 'yyyy-MM-dd');
  const start = fromZonedTime(`${date}T${at}:00`, zone);
  return { start: dateRecord(start, zone), end: dateRecord(addHours(start, hours), zone) };
}

export const dateRecord = (moment: Date, zone: string): DateRecord => ({
  utc: utcText(moment),
  local: formatInTimeZone(moment, zone, "yyyy-MM-dd'T'HH:mm:ss"),
  timezone: zone,
});

export const utcText = (moment: Date) => `${moment.toISOString().slice(0, 19)}Z`;
