import type { ClientOrder, ClientRefundRequest } from '../data/orders/ClientOrder';
import { RefundStatus } from './RefundStatus';

/** The order as the platform will show it once it knows of the request. It may do so already. */
export function withRefundRequest(
  order: ClientOrder,
  request: Pick<ClientRefundRequest, 'id' | 'reason' | 'message'>,
  earlierRequests = 0,
): ClientOrder {
  if (order.refundRequests.length > earlierRequests) return order;
  const pending = { ...request, status: RefundStatus.PENDING, processed: 0, processedDate: '' };
  return { ...order, refundRequests: [pending, ...order.refundRequests] };
}
