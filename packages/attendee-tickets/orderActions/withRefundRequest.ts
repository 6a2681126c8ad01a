import type { ClientOrder, ClientRefundRequest } from '../data/orders/ClientOrder';
import { RefundStatus } from './RefundStatus';

/** The order as the platform will show it once it knows of the request. */
export const withRefundRequest = (
  order: ClientOrder,
  request: Pick<ClientRefundRequest, 'id' | 'reason' | 'message'>,
): ClientOrder => ({
  ...order,
  refundRequests: [
    { ...request, status: RefundStatus.PENDING, processed: 0, processedDate: '' },
    ...order.refundRequests,
  ],
});
