import { formatMoney } from 'attendee-common';
import type { RefundInfo } from 'refunds';
import type { ClientAttendee, ClientOrder } from '../../data/orders/ClientOrder';

/** What the buyer paid for these tickets, as the refund flow shows it. */
export function toRefundInfo(order: ClientOrder, attendeeIds: readonly string[]): RefundInfo {
  const attendees = order.attendees.filter(({ id }) => attendeeIds.includes(id));
  const { currency } = order.costs.basePrice;
  const subtotal = sumOf(attendees, 'basePrice');
  const fee = sumOf(attendees, 'quorviaFee');
  return {
    types: typesOf(attendees),
    subtotal: display(subtotal, currency),
    fee: fee === 0 ? '' : display(fee, currency),
    total: display(subtotal + fee, currency),
  };
}

function typesOf(attendees: readonly ClientAttendee[]): RefundInfo['types'] {
  const classes = new Map<string, [ClientAttendee, ...ClientAttendee[]]>();
  for (const attendee of attendees) {
    const others = classes.get(attendee.ticketClassId);
    if (others) others.push(attendee);
    else classes.set(attendee.ticketClassId, [attendee]);
  }
  return Object.fromEntries(
    [...classes].map(([id, members]) => {
      const [{ ticketClassName, costs }] = members;
      const total = display(sumOf(members, 'basePrice'), costs.basePrice.currency);
      return [id, { name: ticketClassName, number: members.length, total }];
    }),
  );
}

const sumOf = (attendees: readonly ClientAttendee[], cost: 'basePrice' | 'quorviaFee') =>
  attendees.reduce((sum, { costs }) => sum + (costs[cost].value ?? 0), 0);

const display = (value: number, currency: string) => formatMoney(value, currency, { locale: 'en-US' });
