import type { ClientOrder } from './ClientOrder';
import { hasValidBarcode } from './mapOrderResponseToClientData';
import type { OrderResponse } from './OrderResponse';

/*
 * The platform now and then leaves out an order's event or its attendees. Taken as it is, the ticket would move to the
 * past list, or ask to be claimed. So those parts are kept from the saved copy, and only those.
 */

export async function completeResponse(
  response: OrderResponse,
  readSaved: (orderId: string) => Promise<OrderResponse | null>,
): Promise<OrderResponse> {
  if (!response?.id || (response.event && response.attendees)) return response;
  const saved = await readSaved(response.id);
  return {
    ...response,
    event: response.event ?? saved?.event,
    attendees: response.attendees ?? saved?.attendees,
  };
}

/** The same for an order that has been mapped. */
export async function completeOrder(
  order: ClientOrder,
  readSaved: (orderId: string) => Promise<ClientOrder | null>,
): Promise<ClientOrder> {
  // Only a missing event has no refund policy.
  const lacksEvent = order.event.refundPolicy === null;
  const saved = lacksEvent || order.isGiftedTicket ? await readSaved(order.id) : null;
  if (!saved) return order;
  const { attendees, isGiftedTicket } = order.isGiftedTicket ? saved : order;
  return {
    ...order,
    isGiftedTicket,
    attendees,
    event: {
      ...(lacksEvent ? saved : order).event,
      numberOfBarcodes: attendees.filter(hasValidBarcode).length,
      shouldShowOrderForm: order.isPendingOrderForm === true,
    },
  };
}
