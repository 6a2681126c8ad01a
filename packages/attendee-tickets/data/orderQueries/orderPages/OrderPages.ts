import type { ClientOrder } from '../../orders/ClientOrder';
import type { CacheResult, NetworkResult, OrderPagination } from '../../orders/orderTypes';

export interface OrdersPage {
  orders: ClientOrder[];
  pagination: OrderPagination;
  storageResult: CacheResult;
  networkResult: NetworkResult;
  /** When the platform gave the orders; missing for saved ones. */
  refreshedAt?: number;
}

/** Where the pages of a list come from. Each flow has its own. */
export interface OrderPages {
  /** To open the list: the phone's tickets don't wait for the platform's. */
  opened(): Promise<OrdersPage>;
  /** While it shows tickets: the platform's. The phone's only stand in for them after a failure. */
  refreshed(): Promise<OrdersPage>;
  /** The same, and the user has asked for it. */
  pulled(): Promise<OrdersPage>;
  next(previous: OrderPagination): Promise<OrdersPage>;
}

/** Shows tickets while a page is on its way, unless the list has some already. */
export type ShowMeanwhile = (page: OrdersPage) => void;
