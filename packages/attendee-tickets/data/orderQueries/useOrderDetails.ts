import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { statusOf, whileSameAccount } from 'attendee-common';
import { useEffect, useEffectEvent, useRef } from 'react';
import { fetchOrderFromNetwork } from '../legacyOrders/fetchOrderFromNetwork';
import { fetchOrderFromStore, setOrderToStore } from '../legacyOrders/orderCopies';
import { withSavedMeanwhile } from '../legacyOrders/withSavedMeanwhile';
import type { ClientOrder } from '../orders/ClientOrder';
import { tryMapOrder } from '../orders/mapOrderResponses';
import { newestOrders } from '../orders/newestOrders';
import { CacheResult, NetworkResult } from '../orders/orderTypes';
import { useEnvironment } from '../session/TicketsConfigProvider';
import { useAttendeeTicketsBFF } from '../session/useAttendeeTicketsBFF';
import { useRefetchOnReturn, useRefreshInView } from './refreshOccasions';
import { failureText, useOrderFlow } from './useOrderFlow';

interface FetchedOrder {
  /** Missing when the answer could not be read. */
  order?: ClientOrder;
  storageResult: CacheResult;
  networkResult: NetworkResult;
}

/** One order. `skip`: the screen has it from elsewhere, as for gifted tickets. */
export function useOrderDetails({ order: orderId, skip = false }: { order: string; skip?: boolean }) {
  const {
    flow,
    isConnected,
    token,
    userId,
    findSavedTickets,
    requireUserTickets,
    authLoading,
    isUndecided,
    canFetch,
  } = useOrderFlow();
  const { environment } = useEnvironment();
  const fromTicketsService = useAttendeeTicketsBFF();
  const isFocused = useIsFocused();
  const forceFetch = useRef(false);

  // Screens try again by the first two parts.
  const queryKey = ['orderDetail', orderId, flow, userId];
  const enabled = canFetch && isFocused && !skip;
  const query = useQuery({
    queryKey,
    queryFn: () => whileSameAccount(flow === 'v2' ? fetchFromRepository() : fetchLegacy()),
    enabled,
    // Saved tickets need no network, and a failure offline has to come to its end.
    networkMode: 'always',
    staleTime: 10_000,
    refetchOnWindowFocus: false,
    // A change of the flow takes no ticket off the screen.
    placeholderData: (shown, former) =>
      userId && former?.queryKey[1] === orderId && former.queryKey[3] === userId ? shown : undefined,
  });
  // The error screen has no button to try again.
  useRefreshInView(true, () => {
    if (enabled && query.isError) query.refetch({ cancelRefetch: false });
  });
  useRefetchOnReturn(enabled && (flow === 'v2' || query.isError), queryKey);

  // Nobody has to leave the screen and come back for a ticket that the network gives by now.
  const queryClient = useQueryClient();
  const recover = useEffectEvent(async () => {
    if (!enabled || query.failureCount === 0) return;
    await queryClient.cancelQueries({ queryKey, exact: true });
    query.refetch();
  });
  useEffect(() => {
    if (isConnected) recover();
  }, [isConnected]);

  async function fetchFromRepository(): Promise<FetchedOrder> {
    const { repository, userId: owner } = await requireUserTickets();
    return repository.getOrderDetail(owner, orderId, {
      isConnected,
      forceFetch: forceFetch.current,
      onRefreshed: showRefreshed,
    });
  }

  /** Refreshes overlap, and may end in any order. */
  function showRefreshed(refreshed: ClientOrder) {
    queryClient.setQueryData<FetchedOrder>(
      queryKey,
      shown => shown?.order && { ...shown, order: newestOrders([shown.order, refreshed])[0] },
    );
  }

  async function fetchLegacy(): Promise<FetchedOrder> {
    if (!isConnected) {
      const saved = await readSaved(NetworkResult.Skipped);
      if (!saved) throw new Error('Order not found in cache');
      return saved;
    }
    try {
      const request = whileSameAccount(
        fetchOrderFromNetwork(orderId, fromTicketsService, environment, token),
      );
      const response = await withSavedMeanwhile(request, showSaved);
      const order = tryMapOrder(response);
      if (order) {
        // The user has the order; a failed save is reported where it is written.
        setOrderToStore(response).catch(() => undefined);
      } else {
        const saved = await readSaved(NetworkResult.Error);
        if (saved) return saved;
      }
      return { order, storageResult: CacheResult.Miss, networkResult: NetworkResult.Success };
    } catch (error) {
      const saved = isRefusal(error) ? undefined : await readSaved(NetworkResult.Error);
      if (!saved) throw error;
      return saved;
    }
  }

  async function showSaved() {
    const saved = await whileSameAccount(readSaved(NetworkResult.Unknown));
    queryClient.setQueryData<FetchedOrder>(queryKey, shown => shown ?? saved);
  }

  /** The feature flag may have changed since the ticket was saved, so either flow can have it. */
  async function readSaved(networkResult: NetworkResult): Promise<FetchedOrder | undefined> {
    const tickets = await findSavedTickets();
    const [cached, copy] = await Promise.all([
      tickets?.repository.getCacheEntry(tickets.userId, orderId),
      // The failure has been reported, and a copy that can't be read counts as absent.
      fetchOrderFromStore(orderId).catch(() => null),
    ]);
    const [order] = newestOrders([cached, copy && tryMapOrder(copy)].filter(saved => !!saved));
    return order && { order, storageResult: CacheResult.Hit, networkResult };
  }

  /** After something was done to the order: what the phone has saved of it is out of date. */
  async function refresh() {
    forceFetch.current = true;
    await query.refetch();
    forceFetch.current = false;
  }

  const orderDetail = query.data?.order;
  return {
    orderDetail,
    networkResult: query.data?.networkResult,
    storageResult: query.data?.storageResult,
    flow,
    isConnected,
    // Also while it is still open where to look: there is no ticket to show yet, nor a reason to give up.
    loading: !orderDetail && (query.isLoading || authLoading || (!skip && isUndecided)),
    error: failureText(query.error),
    /** The platform says that the user has no such order, and none was shown before. */
    isRefused: !orderDetail && isRefusal(query.error),
    free: orderDetail?.costs.gross.value === 0,
    refresh,
  };
}

/** An overloaded service says nothing about the order; these two say that the user has none. */
const isRefusal = (error: unknown) => [403, 404].includes(statusOf(error) ?? 0);
