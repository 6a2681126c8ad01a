import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import { useOrdersContext } from '../data/session/OrdersProvider';

/** The order behind a ticket screen. The platform names a gifted one only in the lists. */
export function useTicketOrder(orderId: string, loggedIn: boolean) {
  const listed = useOrdersContext().getOrderById(orderId);
  const gifted = listed?.isGiftedTicket ? listed : undefined;
  const { orderDetail, free, ...query } = useOrderDetails({
    order: orderId,
    skip: !loggedIn || gifted !== undefined,
  });
  return { ...query, order: loggedIn ? (gifted ?? orderDetail) : undefined, isFree: free };
}
