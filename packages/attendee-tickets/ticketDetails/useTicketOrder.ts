import { useMemo } from 'react';
import { useRequestedRefund } from 'refunds';
import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import { newestOrders } from '../data/orders/newestOrders';
import { useOrdersContext } from '../data/session/OrdersProvider';
import { withRefundRequest } from '../orderActions/withRefundRequest';

/** The order behind a ticket screen. */
export function useTicketOrder(orderId: string, loggedIn: boolean) {
  const listed = useOrdersContext().getOrderById(orderId);
  const { orderDetail, loading, ...query } = useOrderDetails({
    order: orderId,
    // The platform names a gifted order only in the lists.
    skip: !loggedIn || listed?.isGiftedTicket === true,
  });
  // A list may have been refreshed since the details were, or while a request for them hangs.
  const copies = [query.isRefused ? undefined : listed, orderDetail].filter(copy => !!copy);
  const newest = loggedIn ? newestOrders(copies)[0] : undefined;
  const requested = useRequestedRefund(orderId);
  // The refund policy asks again what can be refunded when it gets another object. The compiler leaves this one out.
  const order = useMemo(
    () => (newest && requested ? withRefundRequest(newest, requested) : newest),
    [newest, requested],
  );
  return { ...query, order, loading: loading && !order, isFree: order?.costs.gross.value === 0 };
}
