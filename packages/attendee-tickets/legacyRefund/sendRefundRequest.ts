import { isOutcomeUnknown } from 'attendee-common';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { requestRefund } from '../orderActions/orderCalls';
import type { RefundRequestOutcome } from '../TicketsRoutes';
import { trackEvent } from '../telemetry/analytics';
import { logAction } from '../telemetry/devTracker';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

/** Asks for the money of the whole order. Never rejects. */
export async function sendRefundRequest(
  order: ClientOrder,
  reason: string,
  message: string,
): Promise<RefundRequestOutcome> {
  logAction('requestrefundinitiated');
  try {
    await requestRefund({
      from_name: order.name,
      from_email: order.email,
      message,
      reason,
      refund_method: 'original_payment',
      items: [{ order_id: order.id }],
    });
  } catch (error) {
    logAction('requestrefundfailure');
    return isOutcomeUnknown(error) ? 'unknown' : 'failed';
  }
  trackEvent({ action: HEAP_EVENTS.REQUEST_REFUND_SUBMIT });
  logAction('requestrefundsuccess');
  return 'sent';
}
