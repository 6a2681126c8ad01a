import { asRecord, asTextOrDigits, Logger } from 'attendee-common';
import type { ClientOrder } from './ClientOrder';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import type { OrderResponse } from './OrderResponse';

/** One damaged order must not hide the others: it is left out. */
export const mapOrderResponses = (responses: readonly OrderResponse[]): ClientOrder[] =>
  responses.flatMap(response => tryMapOrder(response) ?? []);

/** Logs an order that can't be mapped, and returns nothing for it. */
export function tryMapOrder(response: OrderResponse): ClientOrder | undefined {
  try {
    return mapOrderResponseToClientData(response);
  } catch (error) {
    Logger.log('TicketRepository', 'mapOrderResponseError', { error, orderId: idOfResponse(response) });
    return undefined;
  }
}

/** Safe also for a response that can't be mapped. */
export const idOfResponse = (response: OrderResponse): string | undefined =>
  asTextOrDigits(asRecord(response)?.id) || undefined;
