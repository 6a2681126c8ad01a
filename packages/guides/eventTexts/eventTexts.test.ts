/*
 * Checks the texts that the adapters write for prices, dates, places and gaps in an event. It uses
 * the real translation function, so the expected strings are the finished English texts. The clock
 * is fixed, because the current year and the current time both show in results.
 */
import { Logger, locales, type ScreenText, t as translate } from 'attendee-common';
import type { GuideEvent } from '../data/model/Guide';
import { mockEvents1 } from '../data/model/mockGuides';
import { ImmersiveEventAdapter } from './ImmersiveEventAdapter';
import { InfoSummaryAdapter } from './InfoSummaryAdapter';
import { PriceAdapter } from './PriceAdapter';

const t = translate as ScreenText;
const LA = 'America/Los_Angeles';

// With the year fixed at 2025, dates of that year are written without it, and those of 2024 and
// 2026 with it.
beforeEach(() => jest.setSystemTime(new Date('2025-06-15T12:00:00Z')));
afterEach(() => jest.restoreAllMocks());

// The amounts are hundredths in each currency, yen included: 2500 gives ¥25.00. A missing currency
// code gives the dollar sign.
it.each([
  [undefined, 'See event for price'],
  [{ isFree: true, minPriceAmount: 2500 }, 'Free'],
  [{ isFree: false, minPriceAmount: 0 }, 'See event for price'],
  [{ minPriceAmount: 52 }, 'From $0.52'],
  [{ minPriceAmount: 2500, currencyCode: 'CAD' }, 'From $25.00'],
  [{ minPriceAmount: 123400, currencyCode: 'GBP' }, 'From £1234.00'],
  [{ minPriceAmount: 2500, currencyCode: 'JPY' }, 'From ¥25.00'],
])('writes the pricing %j as %p', (pricing, text) => {
  expect(PriceAdapter(t, pricing)).toBe(text);
});

// 14:00 UTC is 19:30 in Kolkata, 5:30 ahead. 11:00 UTC on December 31 is midnight in Auckland, 13
// hours ahead, so the day and the year both change.
it.each([
  ['2025-05-30T23:22:25+0000', LA, 'Fri, May 30 • 4:22 pm', 'Fri, May 30 • 16:22'],
  ['2024-03-12T19:00:00+0000', LA, 'Tue, Mar 12, 2024 • 12 pm', 'Tue, Mar 12, 2024 • 12:00'],
  ['2025-05-30T14:00:00+0000', 'Asia/Kolkata', 'Fri, May 30 • 7:30 pm', 'Fri, May 30 • 19:30'],
  ['2025-12-31T11:00:00+0000', 'Pacific/Auckland', 'Thu, Jan 1, 2026 • 12 am', 'Thu, Jan 1, 2026 • 00:00'],
])('writes %s in %s by the clock at the venue', (start, zone, twelveHours, twentyFourHours) => {
  expect(InfoSummaryAdapter(t, start, zone)).toEqual([twelveHours]);
  // The same start is written again under a 24-hour clock, which must be read at each call for the
  // second text to differ.
  jest.spyOn(locales, 'uses24HourClock').mockReturnValue(true);
  expect(InfoSummaryAdapter(t, start, zone)).toEqual([twentyFourHours]);
});

// A missing start gets a hint, whereas an unreadable start or an unknown zone leaves the date out.
// An empty venue name gives way to the address.
it.each([
  ['no start', undefined, LA, { name: 'The Hall' }, ['See event for time', 'The Hall']],
  ['an unreadable start', 'soon', LA, { name: '', localizedAddress: '1 Main St' }, ['1 Main St']],
  ['an unknown zone and no place', '2025-05-30T23:22:25+0000', 'Mars/Olympus', undefined, []],
])('summarises an event with %s', (_case, start, zone, location, texts) => {
  jest.spyOn(Logger, 'log').mockImplementation();
  expect(InfoSummaryAdapter(t, start, zone, location)).toEqual(texts);
});

// Without a start, the date sent to analytics is the fixed current time. The status sold_out is
// dropped because it is not among the known signals.
it('fills the gaps of an event for its page', () => {
  const event = { ...mockEvents1[0], location: {}, startDateTime: {}, statuses: ['sold_out', 'new'] };
  expect(ImmersiveEventAdapter(event as GuideEvent, t)).toMatchObject({
    date: '2025-06-15T12:00:00.000Z',
    location: '',
    venueName: '',
    venueAddress: '',
    infoSummary: ['See event for time'],
    statuses: ['new'],
  });
});
