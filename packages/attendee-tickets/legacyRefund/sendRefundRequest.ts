/*
 * Sends a refund request for one order and turns the result into an outcome for the caller.
 * Success is tracked first and then written into the opened order; the other outcomes leave that
 * order as it was.
 */
import { AccountChangedError, isOutcomeUnknown, whileSameAccount } from 'attendee-common';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { updateOpenedOrder } from '../data/orders/openedOrders';
import { requestRefund } from '../orderActions/orderCalls';
import { withRefundRequest } from '../orderActions/withRefundRequest';
import type { RefundRequestOutcome } from '../TicketsRoutes';
import { trackEvent } from '../telemetry/analytics';
import { logAction } from '../telemetry/devTracker';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

interface FilledForm {
  order: ClientOrder;
  reason: string;
  message: string;
}

/** Asks for the money of the whole order. Rejects only if the user changes meanwhile. */
export async function sendRefundRequest({
  order,
  reason,
  message,
}: FilledForm): Promise<RefundRequestOutcome> {
  logAction('requestrefundinitiated');
  try {
    await whileSameAccount(
      requestRefund({
        from_name: order.name,
        from_email: order.email,
        message,
        reason,
        refund_method: 'original_payment',
        items: [{ order_id: order.id }],
      }),
    );
  } catch (error) {
    // Goes first, so that a change of user is neither logged as a failure nor given an outcome.
    if (error instanceof AccountChangedError) throw error;
    logAction('requestrefundfailure');
    return isOutcomeUnknown(error) ? 'unknown' : 'failed';
  }
  trackEvent({ action: HEAP_EVENTS.REQUEST_REFUND_SUBMIT });
  logAction('requestrefundsuccess');
  // The update works on the latest order, but the count of requests is that of the order passed
  // in, from before this request.
  updateOpenedOrder(order, latest =>
    withRefundRequest(latest, { id: '', reason, message }, order.refundRequests.length),
  );
  return 'sent';
}
