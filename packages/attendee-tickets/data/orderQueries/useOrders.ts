import { type InfiniteData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { whileSameAccount } from 'attendee-common';
import { useEffect, useMemo } from 'react';
import type { ClientOrder } from '../orders/ClientOrder';
import { newestOrders } from '../orders/newestOrders';
import { useOpenedOrders, withOpenedOrders } from '../orders/openedOrders';
import { filterAndSortOrders } from '../orders/orderLists';
import { type LoadedPage, type OrderPagination, OrderType } from '../orders/orderTypes';
import { useOrdersContext } from '../session/OrdersProvider';
import { loadLegacyPage } from './loadLegacyPage';
import { loadRepositoryPage } from './loadRepositoryPage';
import { failureText, keepInOtherFlow, useOrderFlow } from './useOrderFlow';
import { useRefreshOccasions } from './useRefreshOccasions';

const FIRST_PAGE: OrderPagination = { has_more_items: true, continuation: '' };

/** One list of the user's orders. `isPulling`: the user has asked for a refresh, and it is not over. */
export function useOrders({
  isPulling,
  orderType = OrderType.UPCOMING,
}: {
  isPulling: boolean;
  orderType?: OrderType;
}) {
  const orderFlow = useOrderFlow();
  const { flow, isConnected, userId, isUndecided, canFetch } = orderFlow;
  const queryClient = useQueryClient();

  const queryKey = ['orders', orderType, flow, userId];
  const query = useInfiniteQuery({
    queryKey,
    queryFn: ({ pageParam }) => whileSameAccount(loadPage(pageParam)),
    initialPageParam: FIRST_PAGE,
    getNextPageParam: ({ pagination }) => (pagination.has_more_items ? pagination : undefined),
    enabled: canFetch,
    // Saved tickets need no network, and a failure offline has to come to its end.
    networkMode: 'always',
    staleTime: 10_000,
    refetchOnWindowFocus: false,
    placeholderData: keepInOtherFlow(queryKey),
  });
  const { refetch } = query;

  function loadPage(pagination: OrderPagination): Promise<LoadedPage> {
    if (flow === 'v1') return loadLegacyPage(orderType, orderFlow, isPulling, showMeanwhile);
    const isOpening = !isPulling && !queryClient.getQueryData(queryKey);
    return loadRepositoryPage(orderType, orderFlow, { pagination, isOpening, showMeanwhile });
  }

  /** Shows tickets while a page is on its way, unless the list has some already. */
  function showMeanwhile(page: LoadedPage) {
    const data = { pages: [page], pageParams: [FIRST_PAGE] };
    queryClient.setQueryData<InfiniteData<LoadedPage>>(queryKey, shown => shown ?? data);
  }

  async function refresh() {
    const isOpening = !queryClient.getQueryData(queryKey);
    const { data: opened } = await refetch({ cancelRefetch: false });
    // The repository opens the list with what is saved, and the platform's tickets are still to come.
    if (isOpening && opened && !opened.pages[0]?.refreshedAt) await refetch({ cancelRefetch: false });
  }

  const pages = query.data?.pages;
  const refreshedAt = pages?.[0]?.refreshedAt;
  useRefreshOccasions(orderType, {
    queryKey,
    isEnabled: canFetch,
    // A pull without a network comes to nothing.
    hasFailed: query.isError || isPulling,
    refreshedAt,
    refetch: refresh,
  });

  // The details take over each new list, so an unchanged one has to stay the same.
  const loaded = useMemo(() => newestOrders(pages?.flatMap(page => page.orders) ?? []), [pages]);
  const opened = useOpenedOrders();
  const orders = useMemo(() => withOpenedOrders(loaded, opened, orderType), [loaded, opened, orderType]);
  const { updateOrders } = useOrdersContext();
  useEffect(() => updateOrders(orders), [orders, updateOrders]);
  usePastListUpdate(orders, orderType);

  return {
    orders,
    storageResult: pages?.[0]?.storageResult,
    networkResult: pages?.[0]?.networkResult,
    refreshedAt,
    flow,
    isConnected,
    loading: query.isFetching || isUndecided,
    error: failureText(query.error),
    fetchNextPage: query.fetchNextPage,
    hasNextPage: query.hasNextPage,
    refetch,
  };
}

/** When its event ends, an order leaves the upcoming list for the past one, which doesn't refresh itself. */
function usePastListUpdate(orders: ClientOrder[], orderType: OrderType) {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (orderType !== OrderType.UPCOMING) return undefined;
    return () => {
      if (filterAndSortOrders(orders, OrderType.PAST).length > 0)
        queryClient.invalidateQueries({ queryKey: ['orders', OrderType.PAST] });
    };
  }, [orders, orderType, queryClient]);
}
