import { pathSegment, platformApi } from 'attendee-common';
import { LogActions } from '../telemetry/LogActions';
import { reported } from '../telemetry/reported';

interface RefundRequestBody {
  from_name?: string;
  from_email?: string;
  message: string;
  reason: string;
  refund_method: 'original_payment';
  items: { order_id: string }[];
}

/** Gives a free order back. Rejects when the platform refuses. */
export const cancelFreeOrder = (orderId: string): Promise<unknown> =>
  reported(LogActions.CancelFreeOrder, () => platformApi.post(`/orders/${pathSegment(orderId)}/cancel/`));

/** Asks the organizer for a refund. Rejects when the platform refuses. */
export const requestRefund = (request: RefundRequestBody): Promise<unknown> =>
  reported(LogActions.RequestRefund, () => platformApi.post('/refund_requests/', { ...request }));
