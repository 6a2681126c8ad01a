import { Logger } from 'attendee-common';
import type { ClientOrder } from './ClientOrder';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import type { OrderResponse } from './OrderResponse';

/** One damaged order must not hide the others: it is left out. */
export const mapOrderResponses = (answers: readonly OrderResponse[]): ClientOrder[] =>
  answers.flatMap(answer => {
    try {
      return [mapOrderResponseToClientData(answer)];
    } catch (error) {
      Logger.log('TicketRepository', 'mapOrderResponseError', { error, orderId: answer.id });
      return [];
    }
  });
