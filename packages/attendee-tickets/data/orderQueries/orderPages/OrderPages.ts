import type { ClientOrder } from '../../orders/ClientOrder';
import type { CacheResult, NetworkResult, OrderPagination } from '../../orders/orderTypes';

export interface OrdersPage {
  orders: ClientOrder[];
  pagination: OrderPagination;
  storageResult: CacheResult;
  networkResult: NetworkResult;
}

/** Where the pages of a list come from. Each flow has its own. */
export interface OrderPages {
  /** To open the list: the phone's tickets don't wait for the platform's. */
  saved(): Promise<OrdersPage>;
  /** To refresh it: the platform's tickets. The phone's only stand in for them after a failure. */
  fetched(): Promise<OrdersPage>;
  next(previous: OrderPagination): Promise<OrdersPage>;
}

/** Shows tickets while a page is on its way, unless the list has some already. */
export type ShowMeanwhile = (page: OrdersPage) => void;
