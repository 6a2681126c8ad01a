import { type InfiniteData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { uniqueById, useMixedFocusEffect, useStableCallback, whileSameAccount } from 'attendee-common';
import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import { fetchOrdersFromNetwork } from '../legacyOrders/fetchOrdersFromNetwork';
import type { ClientOrder } from '../orders/ClientOrder';
import { filterAndSortOrders } from '../orders/orderLists';
import { CacheResult, NetworkResult, type OrderPagination, OrderType } from '../orders/orderTypes';
import type { RequestedOrderPage } from '../orders/requestOrderPage';
import { useOrdersContext } from '../session/OrdersProvider';
import { failureText, useOrderFlow } from './useOrderFlow';
import { useRefetchOnReturn } from './useRefetchOnReturn';

interface OrdersPage {
  orders: ClientOrder[];
  pagination: OrderPagination;
  storageResult: CacheResult;
  networkResult: NetworkResult;
}

const FIRST_PAGE: OrderPagination = { has_more_items: true, continuation: '' };

/** One list of the user's orders. `isPulling`: the user has asked for a refresh, and it is not over. */
export function useOrders({
  isPulling,
  orderType = OrderType.UPCOMING,
}: {
  isPulling: boolean;
  orderType?: OrderType;
}) {
  const {
    flow,
    isConnected,
    userId,
    findSavedTickets,
    lookUpAgainAfterFailure,
    requireUserTickets,
    isUndecided,
    canFetch,
  } = useOrderFlow();
  const queryClient = useQueryClient();
  const { updateOrders } = useOrdersContext();
  const isForced = useRef(false);
  const isUpcoming = orderType === OrderType.UPCOMING;

  const queryKey = ['orders', orderType, flow, userId];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) =>
      whileSameAccount(flow === 'v2' ? fetchFromRepository(pageParam) : fetchLegacy(pageParam)),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: ({ pagination }) => (pagination.has_more_items ? pagination : undefined),
    enabled: canFetch,
    // Saved tickets need no network, and a failure offline has to come to its end.
    networkMode: 'always',
    staleTime: 10_000,
    refetchOnWindowFocus: false,
  });
  const { refetch } = query;

  async function fetchFromRepository(pageParam: OrderPagination): Promise<OrdersPage> {
    const { repository, userId: owner } = await requireUserTickets();
    const forceFetch = isForced.current || isPulling;
    const list = await repository.getOrders(owner, orderType, pageParam, { isConnected, forceFetch });
    return { ...list, storageResult: CacheResult.Unknown, networkResult: NetworkResult.Unknown };
  }

  async function fetchLegacy(pageParam: OrderPagination): Promise<OrdersPage> {
    if (isConnected === null) return EMPTY_PAGE;
    if (isPulling) lookUpAgainAfterFailure();
    try {
      const { fetched, ...page } = await fetchOrdersFromNetwork(orderType, pageParam, isPulling, showSaved);
      await pruneOfflineCache(fetched);
      return page;
    } catch (error) {
      const saved = await readOfflineCache();
      if (!saved) throw error;
      return saved;
    }
  }

  /** This flow falls back on the offline cache, so a withdrawn ticket has to leave that as well. */
  async function pruneOfflineCache(fetched: RequestedOrderPage | undefined) {
    if (!fetched) return;
    const tickets = await findSavedTickets();
    await tickets?.repository.pruneStaleCachedOrders(tickets.userId, orderType, fetched);
  }

  async function showSaved(copies: ClientOrder[]) {
    const page =
      copies.length > 0 ? { ...SAVED_PAGE, orders: copies } : await whileSameAccount(readOfflineCache());
    if (!page) return;
    const data = { pages: [page], pageParams: [FIRST_PAGE] };
    queryClient.setQueryData<InfiniteData<OrdersPage>>(queryKey, shown => shown ?? data);
  }

  /** The feature flag may have changed since the tickets were saved, so they can be in the other flow's store. */
  async function readOfflineCache(): Promise<OrdersPage | undefined> {
    const tickets = await findSavedTickets();
    const list = await tickets?.repository.getSavedList(tickets.userId, orderType);
    return list && { ...SAVED_PAGE, orders: list.orders };
  }

  /** Past what is saved on the phone, on every page of the list. */
  async function refetchFromNetwork() {
    isForced.current = true;
    await refetch({ cancelRefetch: false });
    isForced.current = false;
  }

  const refreshesItself = canFetch && isUpcoming && isConnected === true;
  const refreshOnFocus = useStableCallback(() => {
    if (flow === 'v1') refetch({ cancelRefetch: false });
    else if (!query.isFetching) refetchFromNetwork();
  });
  useMixedFocusEffect(
    // A change of the flow while the list is in view refreshes it, too.
    useCallback(() => {
      if (refreshesItself && flow) refreshOnFocus();
    }, [refreshesItself, flow, refreshOnFocus]),
  );
  useRefetchOnReturn(queryKey, flow === 'v2' && isUpcoming && canFetch);

  // Saved tickets show at once; the platform's list takes their place when it is there.
  const hasRefreshedFirstData = useRef(false);
  const showsSavedTickets = flow === 'v2' && refreshesItself && query.isSuccess && !query.isFetching;
  const refreshFirstData = useEffectEvent(refetchFromNetwork);
  useEffect(() => {
    if (!showsSavedTickets || hasRefreshedFirstData.current) return;
    hasRefreshedFirstData.current = true;
    refreshFirstData();
  }, [showsSavedTickets]);

  const wasConnected = useRef(isConnected);
  useEffect(() => {
    const isBack = wasConnected.current === false && isConnected === true;
    wasConnected.current = isConnected;
    if (isBack && flow === 'v1' && isPulling && canFetch) refetch();
  }, [isConnected, flow, isPulling, canFetch, refetch]);

  // The details take over each new list, so an unchanged one has to stay the same.
  const pages = query.data?.pages;
  const orders = useMemo(() => uniqueById(pages?.flatMap(page => page.orders) ?? []), [pages]);
  useEffect(() => updateOrders(orders), [orders, updateOrders]);

  // When its event ends, an order leaves this list for the past one, which doesn't refresh itself.
  useEffect(() => {
    if (!isUpcoming) return undefined;
    return () => {
      if (filterAndSortOrders(orders, OrderType.PAST).length > 0)
        queryClient.invalidateQueries({ queryKey: ['orders', OrderType.PAST] });
    };
  }, [orders, isUpcoming, queryClient]);

  return {
    orders,
    storageResult: pages?.[0]?.storageResult,
    networkResult: pages?.[0]?.networkResult,
    flow,
    isConnected,
    loading: query.isFetching || isUndecided,
    error: failureText(query.error),
    fetchNextPage: query.fetchNextPage,
    hasNextPage: query.hasNextPage,
    refetch,
  };
}

const EMPTY_PAGE: OrdersPage = {
  orders: [],
  pagination: { has_more_items: false },
  storageResult: CacheResult.Miss,
  networkResult: NetworkResult.Skipped,
};

const SAVED_PAGE = {
  pagination: { has_more_items: false },
  storageResult: CacheResult.Hit,
  networkResult: NetworkResult.Error,
};
