import type { ClientOrder } from './ClientOrder';
import type { OrderResponse } from './OrderResponse';

/** The two lists. */
export const OrderType = { PAST: 'past', UPCOMING: 'upcoming' } as const;
export type OrderType = (typeof OrderType)[keyof typeof OrderType];

/** How a stored copy served a request. */
export const CacheResult = {
  Error: 'error',
  ExpiredHit: 'expired_hit',
  Hit: 'hit',
  Miss: 'miss',
  Unknown: 'unknown',
} as const;
export type CacheResult = (typeof CacheResult)[keyof typeof CacheResult];

/** How the network served a request. */
export const NetworkResult = {
  Error: 'error',
  Skipped: 'skipped',
  Success: 'success',
  Unknown: 'unknown',
} as const;
export type NetworkResult = (typeof NetworkResult)[keyof typeof NetworkResult];

export interface OrderPagination {
  has_more_items: boolean;
  /** Asks for the next page. */
  continuation?: string;
}

export interface OrderListResponse {
  orders: OrderResponse[];
  pagination: OrderPagination;
}

export interface OrderList {
  /** Of the requested list only, in its order. */
  orders: ClientOrder[];
  pagination: OrderPagination;
  /** When the platform gave the orders; missing for saved ones. */
  refreshedAt?: number;
}

export interface LoadedPage extends OrderList {
  storageResult: CacheResult;
  networkResult: NetworkResult;
}

export interface LoadedOrder {
  /** Missing when the response could not be read. */
  order?: ClientOrder;
  storageResult: CacheResult;
  networkResult: NetworkResult;
  /** When the platform gave the order; missing for a saved one. */
  refreshedAt?: number;
}
