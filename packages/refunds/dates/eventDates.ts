import { readDate } from 'attendee-common';
import { parse } from 'date-fns/parse';
import { formatDate, formatTime } from './formatDate';

export function formatEventDateTime({ local }: { local: string }): string {
  const [date = '', time = ''] = local.split('T');
  return `${formatDate(date)} · ${formatTime(time)}`;
}

export const formatDateRange = (start: string, end: string) => `${formatDate(start)} - ${formatDate(end)}`;

export const formatTimeRange = (start: string, end: string) => `${formatTime(start)} - ${formatTime(end)}`;

/** Reads "March 4, 2025 7:30 PM" as local time and shows that instant in UTC. */
export function fromEventStartDateTime(text: string): string {
  const start = readDate(parse(text, 'MMMM d, yyyy h:mm a', new Date()));
  return start ? formatEventDateTime({ local: start.toISOString().slice(0, 19) }) : '';
}
