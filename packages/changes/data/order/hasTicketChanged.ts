import type { OriginalTicket } from './ChangesOrder';
import type { LoadOptions } from './fetchOrder';
import { refreshOrder } from './useOrderDetails';

/** Whether the ticket has been refunded, cancelled or changed since the user has seen it. False if nobody can tell. */
export async function hasTicketChanged(
  { order: orderId, attendee, event, type }: OriginalTicket,
  options?: LoadOptions,
) {
  const order = await refreshOrder(orderId, options);
  if (!order) return false;
  const ticket = order.items.find(({ id }) => id === attendee);
  return String(order.event.id) !== String(event) || ticket?.type !== type;
}
