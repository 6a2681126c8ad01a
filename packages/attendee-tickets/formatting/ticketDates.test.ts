/*
 * Pins the texts made from a date, with the user's zone and the current time both held fixed. The
 * sample evening falls on different days in New York and Berlin, so reading the wrong clock
 * changes the day as well as the hour.
 */
import { locales } from 'attendee-common';
import {
  daysUntillDate,
  getFormattedDate,
  getFormattedDateFromUtcString,
  getFormattedOrderCreatedTime,
  refundRequestDeadline,
} from './ticketDates';

/**
 * One moment written twice: New York is four hours behind UTC in September, so 23:30 there reads
 * 19:30.
 */
const evening = {
  utc: '2025-09-14T23:30:00Z',
  local: '2025-09-14T19:30:00',
  timezone: 'America/New_York',
};
const timeZone = jest.spyOn(locales, 'timeZone');

// Set anew each time, because a test below replaces the zone.
beforeEach(() => {
  timeZone.mockReturnValue('Europe/Berlin');
  jest.setSystemTime(new Date('2025-08-01T12:00:00Z'));
});

it('writes the moment in every form', () => {
  expect(getFormattedDate(evening)).toEqual({
    day12FormatWithPeriod: '7:30pm',
    time: '7:30pm',
    fullDate: 'September 14, 2025 · 7:30 PM',
    year: '2025',
    shortenedFullDate: 'Sun, Sep 14, 2025',
    dateTruncated: 'September 14, 2025',
    dateTruncatedWithShortMonth: 'Sep 14, 2025',
    dayMonth: 'September 14',
    dayShortMonth: 'Sep 14',
  });
});

it.each([
  ['19:00', '7pm', '7:00pm'],
  ['10:05', '10:05am', '10:05am'],
  ['00:00', '12am', '12:00am'],
])('writes %s as %s, or with its period as %s', (clock, time, day12FormatWithPeriod) => {
  // Only the local time changes: for an event on site, `utc` just has to be readable, and the
  // texts come from `local`.
  expect(getFormattedDate({ ...evening, local: `2025-09-14T${clock}:00` })).toMatchObject({
    time,
    day12FormatWithPeriod,
  });
});

// This tells something only where the process runs in a zone that jumps over 02:15 that night, as
// New Zealand does; a plain local date would then move to another hour.
it("shows an event in the hour that the phone's own clock skips", () => {
  const night = { utc: '2026-09-27T06:15:00Z', local: '2026-09-27T02:15:00', timezone: 'America/New_York' };
  expect(getFormattedDate(night).fullDate).toBe('September 27, 2026 · 2:15 AM');
  expect(getFormattedDateFromUtcString(night.utc, night.timezone).day12FormatWithPeriod).toBe('2:15am');
});

it.each([
  ['Europe/Berlin', 'September 15, 2025 · 1:30 AM'],
  ['America/New_York', 'September 14, 2025 · 7:30 PM'],
  ['', 'September 14, 2025 · 7:30 PM'],
])("shows an online event on the user's clock in %s", (zone, fullDate) => {
  timeZone.mockReturnValue(zone);
  expect(getFormattedDate(evening, true).fullDate).toBe(fullDate);
});

it.each([
  null,
  undefined,
  { ...evening, utc: '' },
  { ...evening, utc: 'soon' },
  { ...evening, local: 'soon' },
])('leaves the texts of %j empty', date => {
  // `Object.values` reads every getter, and the set folds the nine texts into one member if all
  // are empty.
  expect(new Set(Object.values(getFormattedDate(date)))).toEqual(new Set(['']));
});

// 22:00 UTC is 18:00 in New York and midnight in Berlin, the user's zone here.
it.each([
  ['2025-09-14T22:00:00Z', false, '6:00pm'],
  ['2025-09-14T22:00:00Z', true, '12:00am'],
  ['soon', false, ''],
  [null, true, ''],
])('writes the time of %s (online: %s) as "%s"', (utc, isOnline, text) => {
  expect(getFormattedDateFromUtcString(utc, 'America/New_York', isOnline)).toEqual({
    day12FormatWithPeriod: text,
  });
});

it('counts the refund deadline back at the event, and names the year of another year', () => {
  // The clock stands in 2025, so September 7 needs no year, while 300 days back lands in 2024.
  expect(refundRequestDeadline(evening, 7)).toBe('Sep 7');
  expect(refundRequestDeadline(evening, 300)).toBe('Nov 18, 2024');
  expect(refundRequestDeadline(evening, Number.NaN)).toBe('');
  // So many days leave the range that a `Date` can hold, and the invalid result becomes an empty
  // text.
  expect(refundRequestDeadline(evening, 1e12)).toBe('');
  expect(refundRequestDeadline({ ...evening, local: '' }, 7)).toBe('');
});

it("shows when an order was made by the device's clock", () => {
  expect(getFormattedOrderCreatedTime('2025-05-01T21:15:00Z').fullDate).toBe('May 1, 2025 · 11:15 PM');
  expect(getFormattedOrderCreatedTime(undefined).fullDate).toBe('');
});

// Counted from noon on August 1: one minute short of two days is 1, and 47 hours ago is -1, since
// parts of a day are cut off towards zero.
it.each([
  ['2025-08-03T11:59:00Z', 1],
  ['2025-08-03T12:00:00Z', 2],
  ['2025-07-30T13:00:00Z', -1],
  ['soon', 0],
])('counts the whole days until %s: %i', (utc, days) => {
  expect(daysUntillDate({ ...evening, utc })).toBe(days);
});
