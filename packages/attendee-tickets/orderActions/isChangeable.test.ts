/*
 * Checks `isChangeable` on orders that the simulator builds and the app's own mapping converts, so
 * a change in the mapping can fail these tests, too.
 */
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from '../data/orders/mapOrderResponseToClientData';
import { isChangeable } from './isChangeable';

/**
 * In capitals, because the check for donations must ignore case.
 */
const donation = { ticket_class_name: 'A DONATION for the choir' };
const seat = { assigned_unit: { unit_id: '1', description: 'Row 1', titles: [], labels: [], pairs: [] } };
/**
 * Counted back from now, so that an event which ended a minute ago stays just over whenever the
 * tests run.
 */
const minutesAgo = (count: number) => {
  const utc = new Date(Date.now() - count * 60_000).toISOString();
  return { utc, local: utc, timezone: 'UTC' };
};

it.each([
  ['a ticket that was paid for', {}, true],
  ['one among donations and seats', { attendees: [donation, seat, {}] }, true],
  ['donations and seats alone', { attendees: [donation, seat] }, false],
  ['what is refunded or cancelled', { attendees: [{ refunded: true }, { cancelled: true }, seat] }, false],
  ['an event that is over', { event: { start: minutesAgo(90), end: minutesAgo(1) } }, false],
  ['an event without an end', { event: { end: undefined } }, true],
])('tells whether %s can be exchanged', (_, fields, changeable) => {
  expect(isChangeable(mapOrderResponseToClientData(buildOrder(fields)))).toBe(changeable);
});

// The price is set after the mapping. A gross value of 0 decides before the dates or attendees are
// looked at.
it('leaves free orders as they are', () => {
  const order = mapOrderResponseToClientData(buildOrder());
  order.costs.gross.value = 0;
  expect(isChangeable(order)).toBe(false);
});
