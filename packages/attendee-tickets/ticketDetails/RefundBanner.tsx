import { RefundRequestTicketAccessBanner } from 'refunds';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { RefundStatus } from '../orderActions/RefundStatus';
import type { TicketsScreenProps } from '../TicketsRoutes';

interface Props {
  order: ClientOrder;
  navigation: TicketsScreenProps<'TicketDetails'>['navigation'];
}

/** Where the order's refund request stands, if there is one. */
export function RefundBanner({ order, navigation }: Props) {
  const request = order.refundRequests[0];
  if (!request) return null;

  const { id, status = RefundStatus.PENDING, processed, processedDate, reason, message } = request;
  const total = order.attendees.length;
  return (
    <RefundRequestTicketAccessBanner
      order={order.id}
      status={status}
      number={processed}
      total={total}
      date={processedDate}
      onPressed={() =>
        navigation.navigate('RefundRequestDetails', {
          id: id ?? '',
          total,
          number: processed,
          status,
          order: order.id,
          reason,
          message,
          request: id,
          payment: { name: order.name, email: order.email },
          processedDate,
        })
      }
    />
  );
}
