import { HTTPClient, pathSegment, platformAnswer } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../telemetry/devTracker';
import { LogActions } from '../telemetry/LogActions';

export interface RefundRequestBody {
  from_name?: string;
  from_email?: string;
  message: string;
  reason: string;
  refund_method: 'original_payment';
  items: { order_id: string }[];
}

/** Gives a free order back. Rejects when the platform refuses. */
export const cancelFreeOrder = (orderId: string): Promise<unknown> =>
  reported(LogActions.CancelFreeOrder, () => client.post(`/orders/${pathSegment(orderId)}/cancel/`, {}));

/** Asks the organizer for a refund. Rejects when the platform refuses. */
export const requestRefund = (request: RefundRequestBody): Promise<unknown> =>
  reported(LogActions.RequestRefund, () => client.post('/refund_requests/', { ...request }));

const client = new HTTPClient();

async function reported(label: string, send: () => Promise<unknown>): Promise<unknown> {
  logAction(label);
  try {
    const answer = await platformAnswer(send());
    logAction(getSuccessLogAction(label));
    return answer;
  } catch (error) {
    logAction(getErrorLogAction(label), { error });
    throw error;
  }
}
