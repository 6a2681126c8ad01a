/*
 * Prices the upgrades for a ticket, and at another event also its own type at no extra cost, so
 * that a mere change of date is possible.
 */
import type { AttendeeRecord } from '../orders/OrderRecord';

/** The ticket types that a ticket can become. Its own type is on offer only at another event. */
export function transferTickets(
  { ticket_class_id, ticket_class_name }: AttendeeRecord,
  isSameEvent: boolean,
) {
  const upgrades = [
    ticket('89000001', 'Front of stage', 10),
    ticket('89000002', 'Backstage pass', 40, { shipping: 5 }),
    ticket('89000003', 'Reserved box', 25, { isSeated: true }),
  ];
  return isSameEvent ? upgrades : [...upgrades, ticket(ticket_class_id, ticket_class_name, 0)];
}

/**
 * Fee and tax follow from the price difference, but not from shipping. A backstage pass costs 40 +
 * 3.20 + 5 + 4.80, so "53.00" is owed. The id must be numeric text, or `id` becomes NaN.
 */
function ticket(id: string, name: string, difference: number, { shipping = 0, isSeated = false } = {}) {
  const fee = difference * 0.08;
  const tax = difference * 0.12;
  return {
    id: Number(id),
    ticket_type: name,
    amount_owed: (difference + fee + shipping + tax).toFixed(2),
    price_difference: difference.toFixed(2),
    qv_fee: fee.toFixed(2),
    shipping: shipping.toFixed(2),
    tax: tax.toFixed(2),
    id_with_discount_id: `${id}_0`,
    discount_id: null,
    transfer_fee: '0.00',
    is_reserved_seating: isSeated,
  };
}
