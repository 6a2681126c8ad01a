/*
 * Gives filterAndSortOrders one set of orders around a fixed moment and checks which ids land in
 * each list, and in what order.
 */
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import { filterAndSortOrders } from './orderLists';

const now = Date.parse('2026-06-10T12:00:00Z');
const hours = (count: number) => new Date(now + count * 3_600_000).toISOString();

function order(id: string, start: string, end: string) {
  const mapped = mapOrderResponseToClientData(buildOrder({ id }));
  const time = (utc: string) => ({ utc, local: utc, timezone: 'UTC' });
  return { ...mapped, event: { ...mapped.event, start: time(start), end: time(end) } };
}

it('divides the orders by the end of their events, and sorts them by the start', () => {
  // Set before filtering, because the function takes its default for now from the clock.
  jest.setSystemTime(now);
  const orders = [
    order('next week', hours(170), hours(172)),
    order('under way', hours(-1), hours(20)),
    order('ends now', hours(-2), hours(0)),
    order('over since an hour', hours(-20), hours(-1)),
    order('long over', hours(-900), hours(-899)),
    order('begun, without an end', hours(-1), ''),
    order('with an unreadable start', 'soon', hours(5)),
    order('with an offset', '2026-06-10T16:00:00+0200', ''),
    order('without an end, bought last week', hours(3), hours(-170)),
    order('without times', '', 'soon'),
  ];
  const ids = (orderType: 'past' | 'upcoming') => filterAndSortOrders(orders, orderType).map(({ id }) => id);
  // An unreadable start sorts as 0 and so comes first; the two such orders keep their input order.
  // An end equal to now is not yet past. 16:00 at +0200 is 14:00 UTC, two hours ahead, between the
  // starts at -1 and +3 hours.
  expect(ids('upcoming')).toEqual([
    'with an unreadable start',
    'without times',
    'ends now',
    'under way',
    'with an offset',
    'without an end, bought last week',
    'next week',
  ]);
  // Latest start first: -1, -20, then -900 hours.
  expect(ids('past')).toEqual(['begun, without an end', 'over since an hour', 'long over']);
});
