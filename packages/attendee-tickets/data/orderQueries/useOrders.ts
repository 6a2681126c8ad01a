import { type InfiniteData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { uniqueById, whileSameAccount } from 'attendee-common';
import { useEffect, useMemo, useRef } from 'react';
import type { ClientOrder } from '../orders/ClientOrder';
import { filterAndSortOrders } from '../orders/orderLists';
import { type OrderPagination, OrderType } from '../orders/orderTypes';
import { useOrdersContext } from '../session/OrdersProvider';
import { legacyPages } from './orderPages/legacyPages';
import type { OrdersPage } from './orderPages/OrderPages';
import { repositoryPages } from './orderPages/repositoryPages';
import {
  useRefetchOnReturn,
  useRefreshInView,
  useRefreshOnce,
  useRefreshOnReconnect,
} from './refreshOccasions';
import { failureText, useOrderFlow } from './useOrderFlow';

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
  const isForced = useRef(false);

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
  });
  const { refetch } = query;

  function loadPage(pagination: OrderPagination): Promise<OrdersPage> {
    const pagesOf = flow === 'v2' ? repositoryPages : legacyPages;
    const pages = pagesOf(orderType, orderFlow, showMeanwhile);
    if (pagination.continuation) return pages.next(pagination);
    return isPulling || isForced.current ? pages.fetched() : pages.saved();
  }

  function showMeanwhile(page: OrdersPage) {
    const data = { pages: [page], pageParams: [FIRST_PAGE] };
    queryClient.setQueryData<InfiniteData<OrdersPage>>(queryKey, shown => shown ?? data);
  }

  /** What is saved shows already, so this passes it by on every page. */
  async function refetchFromPlatform() {
    if (query.isFetching) return;
    isForced.current = true;
    await refetch({ cancelRefetch: false });
    isForced.current = false;
  }

  // What refreshes the list, and when. Beside these there is the user's pull, the only way for the past list.
  const [isV1, isV2] = [flow === 'v1', flow === 'v2'];
  const isUpcoming = canFetch && orderType === OrderType.UPCOMING;
  const isOnline = isConnected === true;
  const showsSaved = query.isSuccess && !query.isFetching;
  const refresh = isV2 ? refetchFromPlatform : () => refetch({ cancelRefetch: false });
  useRefreshInView(isUpcoming && isOnline && flow, refresh);
  useRefreshOnce(isUpcoming && isOnline && isV2 && showsSaved, refresh);
  useRefetchOnReturn(isUpcoming && isV2, queryKey);
  useRefreshOnReconnect(canFetch && isV1 && isPulling, isConnected, refetch);

  // The details take over each new list, so an unchanged one has to stay the same.
  const pages = query.data?.pages;
  const orders = useMemo(() => uniqueById(pages?.flatMap(page => page.orders) ?? []), [pages]);
  const { updateOrders } = useOrdersContext();
  useEffect(() => updateOrders(orders), [orders, updateOrders]);
  usePastListUpdate(orders, orderType);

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
