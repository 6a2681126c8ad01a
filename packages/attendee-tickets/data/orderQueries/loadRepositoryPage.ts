import { whileSameAccount } from 'attendee-common';
import {
  CacheResult,
  type LoadedPage,
  NetworkResult,
  type OrderPagination,
  OrderType,
} from '../orders/orderTypes';
import type { useOrderFlow } from './useOrderFlow';

interface PageRequest {
  pagination: OrderPagination;
  /** The list shows nothing yet: it opens with the phone's tickets, and doesn't wait for the platform's. */
  isOpening: boolean;
  showMeanwhile: (page: LoadedPage) => void;
}

/** Flow "v2": the repository over the offline cache. */
export async function loadRepositoryPage(
  orderType: OrderType,
  { isConnected, requireUserTickets }: ReturnType<typeof useOrderFlow>,
  { pagination, isOpening, showMeanwhile }: PageRequest,
): Promise<LoadedPage> {
  const { repository, userId } = await requireUserTickets();
  if (isOpening && orderType === OrderType.UPCOMING) {
    const orders = await whileSameAccount(repository.getNextOrders(userId));
    if (orders.length > 0)
      showMeanwhile({ ...UNKNOWN_SOURCE, orders, pagination: { has_more_items: false } });
  }
  const options = { isConnected, forceFetch: !isOpening };
  const list = await repository.getOrders(userId, orderType, pagination, options);
  return { ...UNKNOWN_SOURCE, ...list };
}

/** The repository doesn't say where its orders come from. */
const UNKNOWN_SOURCE = { storageResult: CacheResult.Unknown, networkResult: NetworkResult.Unknown };
