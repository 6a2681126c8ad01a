/*
 * Supplies a list's pages from the legacy fetch, with the phone's saved orders behind it.
 * `opened`, `refreshed`, `pulled` and `next` all end in `fetchPage` and differ only in the
 * pagination and force they pass, and in the fresh lookup that a pull asks for first. Saved orders
 * can reach the screen early through `showMeanwhile`, or replace the result when the fetch throws.
 */
import { whileSameAccount } from 'attendee-common';
import { fetchOrdersFromNetwork } from '../../legacyOrders/fetchOrdersFromNetwork';
import type { ClientOrder } from '../../orders/ClientOrder';
import { newestOrders } from '../../orders/newestOrders';
import { sortOrders } from '../../orders/orderLists';
import { CacheResult, NetworkResult, type OrderPagination, type OrderType } from '../../orders/orderTypes';
import type { RequestedOrderPage } from '../../orders/requestOrderPage';
import type { useOrderFlow } from '../useOrderFlow';
import type { OrderPages, OrdersPage, ShowMeanwhile } from './OrderPages';

/** Flow "v1": the legacy fetch, which asks the platform first. */
export function legacyPages(
  orderType: OrderType,
  { isConnected, findSavedTickets, lookUpAgainAfterFailure }: ReturnType<typeof useOrderFlow>,
  showMeanwhile: ShowMeanwhile,
): OrderPages {
  // Without pagination this asks for the start of the list; only a pull sets `force`.
  async function fetchPage(pagination?: OrderPagination, force = false): Promise<OrdersPage> {
    // Nothing is read from the phone in this state: the list gets an empty page marked as skipped,
    // not an error.
    if (isConnected === null) return EMPTY_PAGE;
    try {
      const { fetched, ...page } = await fetchOrdersFromNetwork(orderType, pagination, force, showSaved);
      // No `fetched` means there is no platform page to prune by, so the orders are merged with
      // the offline cache and get no new refreshedAt.
      if (!fetched) return { ...page, orders: await withOfflineCache(page.orders) };
      await pruneOfflineCache(fetched);
      return { ...page, refreshedAt: Date.now() };
    } catch (error) {
      const orders = await withOfflineCache();
      // With nothing saved the error goes on to the caller, as an empty page would look like a
      // successful answer.
      if (orders.length === 0) throw error;
      return { ...SAVED_PAGE, orders };
    }
  }

  /** This flow falls back on the offline cache, so a withdrawn ticket has to leave that as well. */
  async function pruneOfflineCache(fetched: RequestedOrderPage | undefined) {
    if (!fetched) return;
    const tickets = await findSavedTickets();
    await tickets?.repository.pruneStaleCachedOrders(tickets.userId, orderType, fetched);
  }

  async function showSaved(copies: ClientOrder[]) {
    const orders = await whileSameAccount(withOfflineCache(copies));
    // An empty page isn't shown, since it would say that there are no tickets while the request is
    // still running.
    if (orders.length > 0) showMeanwhile({ ...SAVED_PAGE, orders });
  }

  /** The feature flag may have changed since the tickets were saved, so each flow's store can have some of them. */
  async function withOfflineCache(copies: ClientOrder[] = []): Promise<ClientOrder[]> {
    const tickets = await findSavedTickets();
    const list = await tickets?.repository.getSavedList(tickets.userId, orderType);
    // Both stores can hold the same order, so newestOrders comes before the sort.
    return list ? sortOrders(newestOrders([...list.orders, ...copies]), orderType) : copies;
  }

  return {
    opened: () => fetchPage(),
    refreshed: () => fetchPage(),
    pulled() {
      // Has to precede the fetch, whose fallback and pruning both use findSavedTickets.
      lookUpAgainAfterFailure();
      return fetchPage(undefined, true);
    },
    next: previous => fetchPage(previous),
  };
}

const EMPTY_PAGE: OrdersPage = {
  orders: [],
  pagination: { has_more_items: false },
  storageResult: CacheResult.Miss,
  networkResult: NetworkResult.Skipped,
};

/**
 * Leaves out `orders`, so each use has to add its own.
 */
const SAVED_PAGE = {
  pagination: { has_more_items: false },
  storageResult: CacheResult.Hit,
  networkResult: NetworkResult.Error,
};
