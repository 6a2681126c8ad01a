/*
 * Turns orders into the bodies of the refund endpoints. `refundableAttendees` decides which
 * tickets are offered, and since `RefundService` validates against the same function, a ticket
 * that was not offered cannot be requested.
 */
import type { CostsRecord } from '../money/buildCosts';
import type { AttendeeRecord, OrderRecord, RefundRequestRecord } from '../orders/OrderRecord';
import { refundReasons } from './refundReasons';

/**
 * Free tickets are left out along with refunded and cancelled ones, as there is nothing to pay
 * back.
 */
export const refundableAttendees = ({ attendees = [] }: OrderRecord) =>
  attendees.filter(({ refunded, cancelled, costs }) => !refunded && !cancelled && costs.gross.value > 0);

export const orderResponse = (order: OrderRecord) => ({
  id: order.id,
  displaySummary: true,
  isLos: false,
  items: refundableAttendees(order).map(({ id, ticket_class_id, ticket_class_name, profile, costs }) => ({
    attendeeId: id,
    ticketClassId: ticket_class_id,
    ticketName: ticket_class_name,
    attendeeName: profile.name,
    tentativeRefundableAmount: money(costs.base_price),
    totalFees: money(costs.quorvia_fee),
  })),
});

export function detailsResponse(
  order: OrderRecord,
  request: RefundRequestRecord,
  attendees: AttendeeRecord[],
) {
  const types: Record<string, { name: string; number: number; total: number }> = {};
  let subtotal = 0;
  let fee = 0;
  for (const { ticket_class_id, ticket_class_name, costs } of attendees) {
    // The first ticket of a class starts from 0, later ones add to it: two tickets of 1500 give
    // number 2 and total 3000.
    const { number = 0, total = 0 } = types[ticket_class_id] ?? {};
    types[ticket_class_id] = {
      name: ticket_class_name,
      number: number + 1,
      total: total + costs.base_price.value,
    };
    subtotal += costs.base_price.value;
    fee += costs.quorvia_fee.value;
  }
  // The outer `total` counts all attendees of the order, the one in `summary` is an amount for the
  // concerned attendees only.
  return {
    request: request.id,
    order: order.id,
    total: order.attendees?.length ?? 0,
    status: request.status,
    reason: refundReasons.find(({ id }) => id === request.reason)?.description ?? request.reason,
    message: request.message,
    payment: order.name,
    email: order.email,
    displaySummary: true,
    summary: { types, currency: order.costs.base_price.currency, subtotal, fee, total: subtotal + fee },
  };
}

/**
 * The precision is the number of digits after the point: "25.00" gives 2, and "2500", without a
 * point, gives 0.
 */
const money = ({ value, currency, major_value }: CostsRecord['base_price']) => ({
  amount: value,
  currency,
  currencyPrecision: major_value.split('.')[1]?.length ?? 0,
});
