import { CacheResult, NetworkResult, type OrderPagination, type OrderType } from '../../orders/orderTypes';
import type { useOrderFlow } from '../useOrderFlow';
import type { OrderPages, OrdersPage } from './OrderPages';

/** Flow "v2": the repository over the offline cache. */
export function repositoryPages(
  orderType: OrderType,
  { isConnected, requireUserTickets }: ReturnType<typeof useOrderFlow>,
): OrderPages {
  async function getOrders(pagination?: OrderPagination, forceFetch = false): Promise<OrdersPage> {
    const { repository, userId } = await requireUserTickets();
    const list = await repository.getOrders(userId, orderType, pagination, { isConnected, forceFetch });
    return { ...UNKNOWN_SOURCE, ...list };
  }

  return {
    saved: () => getOrders(),
    fetched: () => getOrders(undefined, true),
    next: getOrders,
  };
}

/** The repository doesn't say where its orders come from. */
const UNKNOWN_SOURCE = { storageResult: CacheResult.Unknown, networkResult: NetworkResult.Unknown };
