/*
 * Loads one order from either of two sources and logs the attempt, then its success or failure.
 * Both sources resolve to the same response type, so the caller needn't know which one answered.
 * Nothing is saved or retried here.
 */
import { pathSegment } from 'attendee-common';
import { getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { ORDER_EXPANSIONS, requestOrder } from '../orderApi/requestOrders';
import type { OrderResponse } from '../orders/OrderResponse';
import { fetchOrderFailure, ticketsService } from './ticketsService';

/** One order from the platform API, or with `useBFF` from the tickets service. */
export async function fetchOrderFromNetwork(
  orderId: string,
  useBFF: boolean,
  environment: string,
  token: string | undefined,
): Promise<OrderResponse> {
  const attributes = { order_id: orderId, source: useBFF ? 'bff' : 'legacy', environment };
  logAction(LogActions.FetchOrder, { ...attributes, useBFF });
  try {
    // Both branches are awaited inside the try. Returning the bare promise would let a rejection
    // skip the catch and its log entry.
    const order = useBFF
      ? await requestFromTicketsService(orderId, environment, token)
      : await requestOrder(orderId, {
          expand: `${ORDER_EXPANSIONS},event.music_properties`,
          time_filter: 'current_future',
        });
    logAction(getSuccessLogAction(LogActions.FetchOrder), attributes);
    return order;
  } catch (error) {
    logAction(fetchOrderFailure(token), { error, ...attributes });
    // Logging doesn't handle the failure: the caller still gets the original error.
    throw error;
  }
}

function requestFromTicketsService(orderId: string, environment: string, token: string | undefined) {
  const path = `/orders/${pathSegment(orderId)}/tickets`;
  logAction(LogActions.FetchOrderBFF, { order_id: orderId, environment, url: path });
  return ticketsService.get<OrderResponse>(path, { environment, token });
}
