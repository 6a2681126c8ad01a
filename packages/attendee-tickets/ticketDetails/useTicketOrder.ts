import { useState } from 'react';
import { useOrderDetails } from '../data/orderQueries/useOrderDetails';
import { newestOrders } from '../data/orders/newestOrders';
import { useOrdersContext } from '../data/session/OrdersProvider';

/** The order behind a ticket screen. */
export function useTicketOrder(orderId: string, loggedIn: boolean) {
  const listed = useOrdersContext().getOrderById(orderId);
  // The platform names a gifted order only in the lists. Once it is claimed, it stays in sight until its details come.
  const isGift = listed?.isGiftedTicket === true;
  const [wasGift, setWasGift] = useState(isGift);
  if (isGift && !wasGift) setWasGift(true);

  const { orderDetail, loading, free, ...query } = useOrderDetails({
    order: orderId,
    skip: !loggedIn || isGift,
  });
  // A list may have been refreshed since the details were.
  const copies = [(orderDetail || wasGift) && listed, orderDetail].filter(copy => !!copy);
  const order = loggedIn ? newestOrders(copies)[0] : undefined;
  return { ...query, order, loading: loading && !order, isFree: free };
}
