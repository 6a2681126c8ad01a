import { whileSameAccount } from 'attendee-common';
import { fetchOrderFromNetwork } from '../legacyOrders/fetchOrderFromNetwork';
import {
  fetchOrderFromStore,
  setOrderToStore,
  updateListCopies,
  withSavedParts,
} from '../legacyOrders/orderCopies';
import { withSavedMeanwhile } from '../legacyOrders/withSavedMeanwhile';
import { completeOrder, isComplete } from '../orders/completeOrder';
import { tryMapOrder } from '../orders/mapOrderResponses';
import { newestOrders } from '../orders/newestOrders';
import { rememberOpenedOrder } from '../orders/openedOrders';
import { CacheResult, type LoadedOrder, NetworkResult } from '../orders/orderTypes';
import type { useOrderFlow } from './useOrderFlow';

interface LegacyRequest extends ReturnType<typeof useOrderFlow> {
  environment: string;
  fromTicketsService: boolean;
  /** The screen shows the order already. */
  isOpen: boolean;
}

/** Flow "v1": the legacy fetch, which asks the platform first. */
export function loadLegacyOrder(
  orderId: string,
  { isConnected, token, findSavedTickets, environment, fromTicketsService, isOpen }: LegacyRequest,
  show: (saved: LoadedOrder) => void,
): Promise<LoadedOrder> {
  async function fetchOrReadSaved(): Promise<LoadedOrder> {
    if (!isConnected) {
      const saved = await readSaved(NetworkResult.Skipped);
      if (!saved) throw new Error('Order not found in cache');
      return saved;
    }
    try {
      return await fetchOrder();
    } catch (error) {
      const saved = await readSaved(NetworkResult.Error);
      if (!saved) throw error;
      return saved;
    }
  }

  async function fetchOrder(): Promise<LoadedOrder> {
    const request = fetchOrderFromNetwork(orderId, fromTicketsService, environment, token);
    const response = await whileSameAccount(request.then(withSavedParts));
    const received = tryMapOrder(response);
    const saved =
      received && isComplete(received) ? undefined : await whileSameAccount(readSaved(NetworkResult.Error));
    if (saved && !received) return saved;
    const order = received && rememberOpenedOrder(completeOrder(received, saved?.order));
    if (order) {
      // The user has the order; a failed save is reported where it is written.
      setOrderToStore(response).catch(() => undefined);
      updateListCopies(response);
    }
    return {
      order,
      storageResult: CacheResult.Miss,
      networkResult: NetworkResult.Success,
      refreshedAt: Date.now(),
    };
  }

  async function showSaved() {
    const saved = await whileSameAccount(readSaved(NetworkResult.Unknown));
    if (saved) show(saved);
  }

  /** The feature flag may have changed since the ticket was saved, so either flow can have it. */
  async function readSaved(networkResult: NetworkResult): Promise<LoadedOrder | undefined> {
    const tickets = await findSavedTickets();
    const [cached, copy] = await Promise.all([
      tickets?.repository.getCacheEntry(tickets.userId, orderId),
      // The failure has been reported, and a copy that can't be read counts as absent.
      fetchOrderFromStore(orderId).catch(() => null),
    ]);
    const [order] = newestOrders([cached, copy && tryMapOrder(copy)].filter(saved => !!saved));
    return order && { order, storageResult: CacheResult.Hit, networkResult };
  }

  return isOpen ? fetchOrReadSaved() : withSavedMeanwhile(fetchOrReadSaved(), showSaved);
}
