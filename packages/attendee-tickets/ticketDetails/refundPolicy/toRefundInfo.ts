/*
 * Sums up chosen tickets of an order for the refund flow: overall and per ticket class. Amounts
 * are added as numbers and turned into text last, so rounding can't creep in. Two tickets at 2500
 * with a fee of 200 each give 5000, 400 and 5400.
 */
import { formatMoney } from 'attendee-common';
import type { RefundInfo } from 'refunds';
import type { ClientAttendee, ClientOrder } from '../../data/orders/ClientOrder';

/** What the buyer paid for these tickets, as the refund flow shows it. */
export function toRefundInfo(order: ClientOrder, attendeeIds: readonly string[]): RefundInfo {
  // Ids that the order lacks are dropped silently.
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
  const types = new Map<string, RefundInfo['types'][string]>();
  for (const { ticketClassId, ticketClassName, costs } of attendees) {
    // The first ticket of a class has already counted the whole group.
    if (types.has(ticketClassId)) continue;
    const group = attendees.filter(attendee => attendee.ticketClassId === ticketClassId);
    const total = display(sumOf(group, 'basePrice'), costs.basePrice.currency);
    types.set(ticketClassId, { name: ticketClassName, number: group.length, total });
  }
  return Object.fromEntries(types);
}

/**
 * A missing amount counts as 0, so callers must check the price beforehand.
 */
const sumOf = (attendees: readonly ClientAttendee[], cost: 'basePrice' | 'quorviaFee') =>
  attendees.reduce((sum, { costs }) => sum + (costs[cost].value ?? 0), 0);

const display = (value: number, currency: string) => formatMoney(value, currency, { locale: 'en-US' });
