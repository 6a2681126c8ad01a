import {
  capitalize,
  formatLocalDate,
  formatLocalTime,
  readDate,
  readWallClock,
  wallClock,
} from 'attendee-common';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';
import type { ChangesEvent, EventStart } from '../data/order/ChangesOrder';

export const formatEventDate = ({ start, online }: ChangesEvent) => formatFullDate(start, online);

/** Such as "Tue, Mar 4, 2025 · 7:30 PM"; empty for a start that can't be read. */
export function formatFullDate(start: EventStart, online: boolean): string {
  const date = getDateObject(start, online);
  return date ? formatDateAndTime(date) : '';
}

/** An online event starts on the device's clock, any other on the venue's. */
export const getDateObject = ({ local, utc }: EventStart, online: boolean) =>
  online ? readDate(utc) : readWallClock(local);

/** Formats the transfer service's English start text. One that can't be read is shown as it came. */
export function fromEventStartDate(text: string): string {
  const date = parse(text, 'MMMM d, yyyy h:mm a', wallClock(0));
  return isValid(date) ? formatDateAndTime(date) : text;
}

/** The bounds are days such as "2026-05-10". */
export const formatDateRange = (from: string, to: string) => formatRange([from, to], formatLocalDate);

/** The bounds are times of day such as "08:00". */
export const formatTimeRange = (from: string, to: string) =>
  capitalize(formatRange([`1970-01-01T${from}`, `1970-01-01T${to}`], formatLocalTime));

function formatRange(bounds: string[], format: (date: Date) => string): string {
  return bounds
    .flatMap(bound => readWallClock(bound) ?? [])
    .map(date => format(date))
    .join(' - ');
}

const formatDateAndTime = (date: Date) => `${formatLocalDate(date)} · ${formatLocalTime(date)}`;
