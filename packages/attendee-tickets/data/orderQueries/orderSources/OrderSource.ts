import type { ClientOrder } from '../../orders/ClientOrder';
import type { CacheResult, NetworkResult } from '../../orders/orderTypes';

export interface FetchedOrder {
  /** Missing when the answer could not be read. */
  order?: ClientOrder;
  storageResult: CacheResult;
  networkResult: NetworkResult;
  /** When the platform gave the order; missing for a saved one. */
  refreshedAt?: number;
}

/** Where one order comes from. Each flow has its own. */
export interface OrderSource {
  /** To open the order: the phone's doesn't wait for the platform's. */
  opened(): Promise<FetchedOrder>;
  /** While it shows: the platform's. The phone's only stands in for it after a failure. */
  refreshed(): Promise<FetchedOrder>;
}

/** Shows an order that comes before the answer, or after it. */
export type ShowOrder = (fetched: FetchedOrder) => void;
