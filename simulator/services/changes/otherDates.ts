import { addDays, format, parseISO } from 'date-fns';
import type { EventRecord } from '../events/eventRecord';

export interface OtherDate {
  id: string;
  name: string;
  /** At the venue, as "2026-05-10" and "19:30". */
  day: string;
  time: string;
  capacity: number;
}

const SESSIONS = [
  { title: 'Morning', time: '10:00' },
  { title: 'Matinee', time: '14:30' },
  { title: 'Late', time: '20:30' },
];

/** Every event runs on for nine more days, three times a day. Every seventh of those sessions is sold out. */
export function otherDatesOf({ id, name, start }: EventRecord): OtherDate[] {
  return Array.from({ length: 9 }, (_, index) => addDays(parseISO(start.local), index + 1))
    .flatMap(day => SESSIONS.map(session => ({ day, ...session })))
    .map(({ day, title, time }, index) => ({
      id: `${id}${String(index + 1).padStart(2, '0')}`,
      name: `${title}: ${name.text}`,
      day: format(day, 'yyyy-MM-dd'),
      time,
      capacity: index % 7 === 6 ? 0 : 40,
    }));
}
