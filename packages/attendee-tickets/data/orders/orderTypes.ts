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
