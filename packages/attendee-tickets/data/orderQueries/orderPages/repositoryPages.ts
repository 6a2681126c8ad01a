/*
 * Supplies a list's pages from the repository, which gets the connection state and decides with
 * `forceFetch` how to load them. Opening the upcoming list first shows the next saved orders
 * through `showMeanwhile`, then loads the page itself; refreshing and pulling both force a fetch.
 */
import { whileSameAccount } from 'attendee-common';
import { CacheResult, NetworkResult, type OrderPagination, OrderType } from '../../orders/orderTypes';
import type { useOrderFlow } from '../useOrderFlow';
import type { OrderPages, OrdersPage, ShowMeanwhile } from './OrderPages';

/** Flow "v2": the repository over the offline cache. */
export function repositoryPages(
  orderType: OrderType,
  { isConnected, requireUserTickets }: ReturnType<typeof useOrderFlow>,
  showMeanwhile: ShowMeanwhile,
): OrderPages {
  async function getOrders(pagination?: OrderPagination, forceFetch = false): Promise<OrdersPage> {
    const { repository, userId } = await requireUserTickets();
    const list = await repository.getOrders(userId, orderType, pagination, { isConnected, forceFetch });
    // The list is spread last, so that any source it does name replaces the unknown one.
    return { ...UNKNOWN_SOURCE, ...list };
  }

  async function showNextTickets() {
    const { repository, userId } = await requireUserTickets();
    const orders = await whileSameAccount(repository.getNextOrders(userId));
    // With no next orders the list is left as it is until getOrders answers.
    if (orders.length > 0)
      showMeanwhile({ ...UNKNOWN_SOURCE, orders, pagination: { has_more_items: false } });
  }

  return {
    async opened() {
      // Awaited, so the saved orders are shown before getOrders starts and can't replace its newer
      // answer.
      if (orderType === OrderType.UPCOMING) await showNextTickets();
      return getOrders();
    },
    refreshed: () => getOrders(undefined, true),
    pulled: () => getOrders(undefined, true),
    next: getOrders,
  };
}

/** The repository doesn't say where its orders come from. */
const UNKNOWN_SOURCE = { storageResult: CacheResult.Unknown, networkResult: NetworkResult.Unknown };
