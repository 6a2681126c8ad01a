import { onSessionChange } from 'attendee-common';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import type { ClientOrder } from '../orders/ClientOrder';
import { newestOrders } from '../orders/newestOrders';

interface OrdersContextValue {
  /** Takes in what a list has loaded. One function for the provider's life. */
  updateOrders(orders: readonly ClientOrder[]): void;
  getOrderById(id: string): ClientOrder | undefined;
}

const OrdersContext = createContext<OrdersContextValue | undefined>(undefined);

/** The orders that the lists have shown to this user, upcoming and past together. */
export function OrdersProvider({ children }: { children: ReactNode }) {
  const [orders, setOrders] = useState<readonly ClientOrder[]>([]);
  useEffect(() => onSessionChange(() => setOrders([])), []);

  // The lists hand on each new list in an effect: a new function would make them hand it on again.
  const updateOrders = useCallback(
    (loaded: readonly ClientOrder[]) =>
      setOrders(held => (loaded.length === 0 ? held : newestOrders([...held, ...loaded]))),
    [],
  );
  const getOrderById = (id: string) => orders.find(order => order.id === id);

  return <OrdersContext value={{ updateOrders, getOrderById }}>{children}</OrdersContext>;
}

export function useOrdersContext(): OrdersContextValue {
  const orders = useContext(OrdersContext);
  if (!orders) throw new Error('useOrdersContext must be used within an OrdersProvider');
  return orders;
}
