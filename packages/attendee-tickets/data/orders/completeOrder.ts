import type { ClientOrder } from './ClientOrder';
import { hasValidBarcode } from './mapOrderResponseToClientData';
import type { OrderResponse } from './OrderResponse';

/*
 * The platform now and then leaves out an order's event or its attendees. Taken as it is, the ticket would move to the
 * past list, or ask to be claimed. So those parts are kept from another copy, and only those. With former attendees an
 * order is as old as they are: it must not pass for newer than a copy with the codes that were issued since.
 */

export async function completeResponse(
  response: OrderResponse,
  readSaved: (orderId: string) => Promise<OrderResponse | null>,
): Promise<OrderResponse> {
  if (!response?.id || (response.event && response.attendees)) return response;
  const saved = await readSaved(response.id);
  if (!saved) return response;
  const { attendees, changed } = response.attendees ? response : saved;
  return { ...response, changed, attendees, event: response.event ?? saved.event };
}

/** The same for an order that has been mapped. */
export function completeOrder(order: ClientOrder, other: ClientOrder | null | undefined): ClientOrder {
  if (!other || !hasMissingPart(other, order)) return order;
  const { attendees, isGiftedTicket, changed } = order.isGiftedTicket ? other : order;
  return {
    ...order,
    changed,
    isGiftedTicket,
    attendees,
    event: {
      ...(lacksEvent(order) ? other : order).event,
      numberOfBarcodes: attendees.filter(hasValidBarcode).length,
      shouldShowOrderForm: order.isPendingOrderForm === true,
    },
  };
}

const hasMissingPart = (other: ClientOrder, order: ClientOrder) =>
  (order.isGiftedTicket && !other.isGiftedTicket) || (lacksEvent(order) && !lacksEvent(other));

export const isComplete = (order: ClientOrder) => !order.isGiftedTicket && !lacksEvent(order);

/** Only a missing event has no refund policy. */
const lacksEvent = ({ event }: ClientOrder) => event.refundPolicy === null;
