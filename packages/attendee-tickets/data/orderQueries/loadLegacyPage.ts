/*
 * Loads one order type's list from the platform, with the phone's saved orders to fall back on. An
 * answer that carries `fetched` prunes the offline cache and is completed from it; an answer
 * without it is merged with the saved orders instead. While the request runs, `showMeanwhile` can
 * receive saved orders, so the caller may get a page before the promise settles. A failed fetch is
 * passed on when no saved orders can stand in for it.
 */
import { whileSameAccount } from 'attendee-common';
import { fetchOrdersFromNetwork } from '../legacyOrders/fetchOrdersFromNetwork';
import { fetchOrdersFromStore } from '../legacyOrders/orderCopies';
import type { ClientOrder } from '../orders/ClientOrder';
import { mapOrderResponses } from '../orders/mapOrderResponses';
import { newestOrders } from '../orders/newestOrders';
import { sortOrders } from '../orders/orderLists';
import { CacheResult, type LoadedPage, NetworkResult, type OrderType } from '../orders/orderTypes';
import type { RequestedOrderPage } from '../orders/requestOrderPage';
import type { useOrderFlow } from './useOrderFlow';

/** Flow "v1": the legacy fetch, which asks the platform first. */
export function loadLegacyPage(
  orderType: OrderType,
  { isConnected, findSavedTickets, lookUpAgainAfterFailure }: ReturnType<typeof useOrderFlow>,
  isPulling: boolean,
  showMeanwhile: (page: LoadedPage) => void,
): Promise<LoadedPage> {
  async function fetchPage(): Promise<LoadedPage> {
    // Only null skips the request: `false` still goes through fetchOrdersFromNetwork and, if that
    // throws, the fallback below.
    if (isConnected === null) return savedPage();
    try {
      const { fetched, ...page } = await whileSameAccount(
        fetchOrdersFromNetwork(orderType, isPulling, showSaved),
      );
      if (!fetched) return { ...page, orders: await withOfflineCache(page.orders) };
      return { ...page, orders: await withCachedParts(page.orders, fetched), refreshedAt: Date.now() };
    } catch (error) {
      const orders = await withOfflineCache();
      // Rethrown so that a failure can't pass for a list without orders.
      if (orders.length === 0) throw error;
      return { ...SAVED_PAGE, orders };
    }
  }

  /** This flow falls back on the offline cache, so a withdrawn ticket has to leave that as well. */
  async function withCachedParts(orders: ClientOrder[], fetched: RequestedOrderPage): Promise<ClientOrder[]> {
    const tickets = await findSavedTickets();
    if (!tickets) return orders;
    // Awaited first, so that completeAll doesn't work with entries that this call is about to
    // remove.
    await whileSameAccount(tickets.repository.pruneStaleCachedOrders(tickets.userId, orderType, fetched));
    return tickets.repository.completeAll(tickets.userId, orders);
  }

  /** While the phone can't tell whether there is a network. */
  async function savedPage(): Promise<LoadedPage> {
    const orders = await withOfflineCache(mapOrderResponses(await fetchOrdersFromStore(orderType)));
    return {
      orders,
      pagination: { has_more_items: false },
      storageResult: orders.length > 0 ? CacheResult.Hit : CacheResult.Miss,
      networkResult: NetworkResult.Skipped,
    };
  }

  async function showSaved(copies: ClientOrder[]) {
    const orders = await whileSameAccount(withOfflineCache(copies));
    if (orders.length > 0) showMeanwhile({ ...SAVED_PAGE, orders });
  }

  /** The feature flag may have changed since the tickets were saved, so each flow's store can have some of them. */
  async function withOfflineCache(copies: ClientOrder[] = []): Promise<ClientOrder[]> {
    const tickets = await findSavedTickets();
    const list = await tickets?.repository.getSavedList(tickets.userId, orderType);
    // Without a saved list the copies come back as they were, not sorted here. With one, both
    // stores' orders pass newestOrders before the sort.
    return list ? sortOrders(newestOrders([...list.orders, ...copies]), orderType) : copies;
  }

  // Comes before fetchPage, because each of its paths goes on to call findSavedTickets.
  if (isPulling) lookUpAgainAfterFailure();
  return fetchPage();
}

const SAVED_PAGE = {
  pagination: { has_more_items: false },
  storageResult: CacheResult.Hit,
  networkResult: NetworkResult.Error,
};
