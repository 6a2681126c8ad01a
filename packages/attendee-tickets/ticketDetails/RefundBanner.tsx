import { RefundRequestTicketAccessBanner } from 'refunds';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { orderOutcome } from '../data/orders/orderOutcome';
import { refundReasonText } from '../legacyRefund/refundReasons';
import { RefundStatus } from '../orderActions/RefundStatus';
import type { TicketsScreenProps } from '../TicketsRoutes';

interface Props {
  order: ClientOrder;
  attempts: number;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

/** Where the order's refund request stands, if there is one. */
export function RefundBanner({ order, attempts, navigation }: Props) {
  const request = order.refundRequests[0];
  const isRefunded = orderOutcome(order) === 'refunded';
  // The organizer can also refund an order whose request is open or was declined.
  if (!request || (isRefunded && request.status !== RefundStatus.COMPLETED)) return null;

  const { id, status = RefundStatus.PENDING, processedDate, reason, message } = request;
  const total = order.attendees.length;
  const processed = isRefunded ? total : request.processed;
  return (
    <RefundRequestTicketAccessBanner
      order={order.id}
      status={status}
      number={processed}
      total={total}
      date={processedDate}
      // The banner can come before the attempt is counted, and would be read out again.
      attempts={Math.min(attempts, 1)}
      onPressed={() =>
        navigation.navigate('RefundRequestDetails', {
          id: id ?? '',
          total,
          number: processed,
          status,
          order: order.id,
          reason: reason && refundReasonText(reason),
          message,
          request: id,
          payment: { name: order.name, email: order.email },
          processedDate,
        })
      }
    />
  );
}
