/*
 * Checks the date and price texts: which clock an event's start is read on, what happens to input
 * that can't be read, and that date formatters are reused until the time zone changes. The
 * expected texts are US English.
 */
import { locales } from 'attendee-common';
import { formatFullDate, fromEventStartDate, getDateObject } from './dateTexts';
import { formatPrice } from './formatPrice';

/**
 * Intl may put a no-break space before AM or PM, so any whitespace is made a plain space before
 * comparing.
 */
const plain = (text: string) => text.replace(/\s/g, ' ');

it("shows the venue's clock, and the device's for an online event", () => {
  const start = { local: '2031-03-04T19:30:00', utc: '2031-03-04T13:45:00Z' };
  expect(plain(formatFullDate(start, false))).toBe('Tue, Mar 4, 2031 · 7:30 PM');
  // Compares the moment rather than a text, so the result doesn't depend on the zone of the
  // machine that runs the test.
  expect(getDateObject(start, true)).toEqual(new Date(start.utc));
  expect(plain(formatFullDate({ local: '2026-09-27T02:15:00' }, false))).toBe('Sun, Sep 27, 2026 · 2:15 AM');
  expect(formatFullDate({ local: 'soon' }, false)).toBe('');
});

// The German text doesn't fit the English pattern and comes back unchanged, and so does the empty
// one.
it.each([
  ['March 4, 2025 12:05 AM', 'Tue, Mar 4, 2025 · 12:05 AM'],
  // An hour that the phone's own clock skips.
  ['September 27, 2026 2:15 AM', 'Sun, Sep 27, 2026 · 2:15 AM'],
  ['4. März 2025 19:30', '4. März 2025 19:30'],
  ['', ''],
])('shows the start "%s" as "%s"', (text, shown) => {
  expect(plain(fromEventStartDate(text))).toBe(shown);
});

// The two calls before the spies fill the formatters for both kinds of date. Spying any earlier
// would record their creation and fail the check for no calls.
it('makes formatters for the first date of a list alone, and anew after a flight', () => {
  const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('UTC');
  const online = (utc: string) => plain(formatFullDate({ local: '', utc }, true));
  fromEventStartDate('March 4, 2031 7:30 PM');
  online('2031-03-04T13:45:00Z');

  const makers = [
    jest.spyOn(Intl, 'DateTimeFormat'),
    jest.spyOn(Date.prototype, 'toLocaleDateString'),
    jest.spyOn(Date.prototype, 'toLocaleTimeString'),
  ];
  expect(plain(fromEventStartDate('March 5, 2031 7:30 PM'))).toBe('Wed, Mar 5, 2031 · 7:30 PM');
  expect(online('2031-03-05T13:45:00Z')).toBe('Wed, Mar 5, 2031 · 1:45 PM');
  expect(makers.flatMap(maker => maker.mock.calls)).toEqual([]);
  for (const maker of makers) maker.mockRestore();

  // Tokyo is nine hours ahead of UTC, so 13:45 becomes 10:45 PM. A formatter kept from before the
  // switch would still say 1:45 PM.
  clock.mockReturnValue('Asia/Tokyo');
  expect(online('2031-03-05T13:45:00Z')).toBe('Wed, Mar 5, 2031 · 10:45 PM');
  clock.mockRestore();
});

// Yen have no decimals, so "1500.00" loses them. The empty text must not count as 0, nor "12
// dollars" as 12; both give the notice instead of a price.
it.each([
  [12.5, 'USD', '$12.50'],
  ['1500.00', 'JPY', '¥1,500'],
  ['', 'USD', 'Sorry! Pricing unavailable'],
  ['12 dollars', 'USD', 'Sorry! Pricing unavailable'],
])('formats %j in %s as %s', (amount, currency, text) => {
  expect(formatPrice(amount, currency)).toBe(text);
});
