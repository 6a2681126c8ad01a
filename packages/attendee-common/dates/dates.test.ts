/*
 * Runs the formatters and zone conversions on known instants and compares them with written-out
 * texts, so a slip in an offset, a locale or a clock change shows as a wrong string. The system
 * time is set before each test, because a start shows its year only when that differs from the
 * current one. Values that depend on the device are replaced by spies on `locales`, which each
 * test restores itself.
 */
import { fromZonedTime } from 'date-fns-tz/fromZonedTime';
import { locales } from '../device/locales';
import { formatEventDateTime } from './formatEventDateTime';
import { dateLocale, formatPattern } from './formatPattern';
import { formatDateAndTimeToUtc, readDate, toDay, toWallClock } from './instants';

const june = '2026-06-15T02:30:00Z';

beforeEach(() => jest.setSystemTime(new Date(2026, 5, 1)));

// 02:30 UTC is 8:00 in Kolkata, 5:30 ahead, and a full hour loses its minutes unless they are
// asked for.
it.each([
  ['in the zone of the venue', june, 'Asia/Kolkata', {}, 'Mon, Jun 15 • 8 am'],
  ['with all minutes', '2026-06-14T19:00:00+0000', 'UTC', { minutes: 'always' }, 'Sun, Jun 14 • 7:00 pm'],
  ['not at all without a zone', june, '', { isOnline: true }, undefined],
  ['not at all without a readable start', 'soon', 'UTC', {}, undefined],
] as const)('shows a start %s', (_case, start, zone, options, text) => {
  expect(formatEventDateTime(start, zone, options)).toBe(text);
});

it('follows the calendar and the journeys of its user while the app runs', () => {
  // In New York this is still 22:00 on December 31, 2025. The year to compare is therefore the one
  // on the zone's clock, not the one in UTC.
  const newYear = '2026-01-01T03:00:00Z';
  jest.setSystemTime(new Date(2025, 11, 31));
  expect(formatEventDateTime(june, 'America/New_York')).toBe('Sun, Jun 14, 2026 • 10:30 pm');
  expect(formatEventDateTime(newYear, 'America/New_York')).toBe('Wed, Dec 31 • 10 pm');
  jest.setSystemTime(new Date(2026, 0, 1));
  expect(formatEventDateTime(june, 'America/New_York')).toBe('Sun, Jun 14 • 10:30 pm');

  expect(formatEventDateTime(june, 'Asia/Kolkata', { isOnline: true })).toBe('Mon, Jun 15 • 2:30 pm');
  // The online time moves from 2:30 pm to 11:30 am within one run, which works only while
  // `phoneTimeZone` asks the device at each call.
  const zone = jest.spyOn(locales, 'timeZone').mockReturnValue('Asia/Tokyo');
  expect(formatEventDateTime(june, 'Asia/Kolkata', { isOnline: true })).toBe('Mon, Jun 15 • 11:30 am');
  zone.mockRestore();
});

it.each([
  ['from midnight on', '2026-06-14T00:00:00Z', 'Sun, Jun 14 • 00:00'],
  ["in the hour that the phone's own clock skips", '2026-09-27T02:15:00Z', 'Sun, Sep 27 • 02:15'],
])('follows a 24-hour clock %s', (_case, start, text) => {
  const clock = jest.spyOn(locales, 'uses24HourClock').mockReturnValue(true);
  expect(formatEventDateTime(start, 'UTC')).toBe(text);
  clock.mockRestore();
});

// German and Swedish take the path through `formatInZone`, British English the one through `Intl`;
// both have to agree on 12 at noon and midnight.
it.each(['en-GB', 'de-DE', 'sv-SE'])('calls noon 12 pm and midnight 12 am in %s', locale => {
  expect(formatEventDateTime('2026-06-14T12:30:00Z', 'UTC', { locale })).toMatch(/ • 12:30 pm$/);
  expect(formatEventDateTime('2026-06-14T00:00:00Z', 'UTC', { locale })).toMatch(/ • 12 am$/);
  expect(formatPattern(new Date(2026, 5, 14, 0), 'h:mma', locale)).toMatch(/^12:00am$/i);
  expect(formatPattern(new Date(2026, 5, 14, 18), 'h:mma', locale)).toMatch(/^6:00pm$/i);
});

// The unknown zone gives an offset that is not a number, and then `Intl` throws while the day is
// formatted. The caller gets the empty text, not the exception.
it('leaves the text empty for a zone that does not exist', () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  expect(formatEventDateTime(june, 'Mars/Olympus')).toBe('');
  expect(log).toHaveBeenCalledWith('Error when formatting datetime', expect.anything());
  log.mockRestore();
});

// For 03:30 in Berlin, the offset of the day before (+1) gives 02:30 UTC, where the clocks are
// already at +2. So the offset of the day after is taken, which gives 01:30 UTC. At 01:30 the
// first guess, 00:30 UTC, still has +1 and stands.
it.each([
  ['2026-06-14', '19:30', 'America/Los_Angeles', '2026-06-15T02:30:00.000Z'],
  ['2026-01-10', '19:00:00', 'Europe/London', '2026-01-10T19:00:00.000Z'],
  // In Berlin the clocks go forward at 2:00 that day.
  ['2026-03-29', '01:30', 'Europe/Berlin', '2026-03-29T00:30:00.000Z'],
  ['2026-03-29', '03:30', 'Europe/Berlin', '2026-03-29T01:30:00.000Z'],
  ['2026-06-14', undefined, 'UTC', undefined],
  ['2026-06-14', 'evening', 'UTC', undefined],
  ['2026-06-14', '19:00', 'Mars/Olympus', undefined],
])('finds the instant of %s at %s in %s', (day, time, zone, instant) => {
  expect(formatDateAndTimeToUtc(day, time, zone)?.toISOString()).toBe(instant);
});

it.each(['America/Los_Angeles', 'Australia/Lord_Howe', 'Africa/Casablanca', 'Pacific/Kiritimati'])(
  'uses no cached offset across a clock change in %s',
  zone => {
    // 1250 steps of 7 hours span nearly all of 2026. As 7 and 24 share no divisor, the steps reach
    // each hour of the day, in weeks with a clock change and in those whose offset is cached.
    const everySevenHours = Array.from(
      { length: 1250 },
      (_, step) => new Date(Date.UTC(2026, 0, 1, step * 7, 30)),
    );
    const wrong = everySevenHours.filter(date => {
      const local = date.toISOString().slice(0, 16);
      const [day, time] = local.split('T');
      const clock = toWallClock(date, zone)?.toISOString().slice(0, 19).replace('T', ' ');
      return (
        formatDateAndTimeToUtc(day, time, zone)?.getTime() !== fromZonedTime(local, zone).getTime() ||
        clock !== date.toLocaleString('sv', { timeZone: zone })
      );
    });
    expect(wrong).toEqual([]);
  },
);

it('reads the clocks of other zones on a phone that insists on AM and PM', () => {
  // Kept before the spy replaces it, as the mock would otherwise call itself without end.
  const { DateTimeFormat } = Intl;
  const insisting = jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((locale, options) => new DateTimeFormat(locale, { ...options, hour12: true }));
  let clocks: string[] = [];
  // Fresh modules start with empty caches. Formatters and offsets kept from earlier tests would
  // bypass the mocked constructor.
  jest.isolateModules(() => {
    const { formatInZone } = require('./instants') as typeof import('./instants');
    // At the start of a week in UTC, for which offsets are kept, these have an evening, midnight and noon.
    clocks = ['America/Bogota', 'UTC', 'Pacific/Fiji'].map(zone =>
      formatInZone(new Date(june), zone, 'dd HH:mm'),
    );
  });
  insisting.mockRestore();
  expect(clocks).toEqual(['14 21:30', '15 02:30', '15 14:30']);
});

// An engine may read February 30 as March 2; the day then differs from the text, and the library's
// stricter parser refuses it as well.
it.each(['2026-02-30T10:00', '2026-13-01T10:00', '2026-02-03T25:00'])('refuses %s', local => {
  const [day, time] = local.split('T');
  expect(formatDateAndTimeToUtc(day, time, 'UTC')).toBeUndefined();
  expect(readDate(`${local}:00Z`)).toBeUndefined();
});

it('reads a clock and a calendar in another zone', () => {
  const instant = readDate(june) as Date;
  expect(toWallClock(instant, 'Asia/Tokyo')?.getHours()).toBe(11);
  expect(toDay(instant, 'America/Los_Angeles')).toBe('2026-06-14');
});

// A region without an entry falls back to its language, as `es_419` does to `es`, and a language
// without one to US English.
it.each([
  ['pt_PT', 'domingo, 14 de junho'],
  ['pt-BR', 'domingo, 14 de junho'],
  ['es_419', 'domingo, 14 de junio'],
  ['nl_BE', 'zondag, 14 de juni'],
  ['sv_SE', 'söndag, 14 de juni'],
  ['ja_JP', 'Sunday, 14 de June'],
  [undefined, 'Sunday, 14 de June'],
])('names days and months for %s', (language, text) => {
  expect(formatPattern(new Date(2026, 5, 14), "eeee, d 'de' MMMM", language)).toBe(text);
});

it('tells apart the languages of two countries', () => {
  const codes = ['pt_BR', 'pt_PT', 'en_GB', 'en_CA', 'en_AU', 'de_CH'].map(
    language => dateLocale(language).code,
  );
  expect(codes).toEqual(['pt-BR', 'pt', 'en-GB', 'en-US', 'en-AU', 'de']);
});
