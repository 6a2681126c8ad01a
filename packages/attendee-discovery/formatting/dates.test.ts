/*
 * Checks how days turn into dates and back, and which date criteria a search request carries.
 */
import { getDateObjectForAPIRequests } from '../search/getDateObjectForAPIRequests';
import { formatAPItoDate, formatUTCtoAPI } from './apiDays';

it('reads a day as local midnight, and writes the day of an instant in a zone', () => {
  expect(formatAPItoDate('2026-06-14')).toEqual(new Date(2026, 5, 14));
  expect(formatUTCtoAPI(new Date(2026, 5, 14))).toBe('2026-06-14');
  expect(formatUTCtoAPI(new Date(2026, 5, 14, 23, 30))).toBe('2026-06-14');
  // 23:30 at -07:00 is 06:30 UTC on the 15th, which is 15:30 on the 15th in Tokyo.
  expect(formatUTCtoAPI(new Date('2026-06-14T23:30-07:00'), 'Asia/Tokyo')).toBe('2026-06-15');
  expect(formatAPItoDate('soon')).toBeUndefined();
});

const start = new Date(2026, 5, 14);
const end = new Date(2026, 5, 16);

// A range needs both `choose_a_date` and a start. Without an end it is one day, from the start to
// the start.
it.each([
  ['choose_a_date', start, end, { from: '2026-06-14', to: '2026-06-16' }],
  ['choose_a_date', start, undefined, { from: '2026-06-14', to: '2026-06-14' }],
  ['choose_a_date', undefined, end, undefined],
  ['today', start, end, undefined],
] as const)('makes the date criteria for %s, case %#', (dates, from, to, date_range) => {
  expect(getDateObjectForAPIRequests(dates, from, to)).toEqual({ dates, date_range });
});
