import { type InfiniteData, useQueryClient } from '@tanstack/react-query';
import { useIsInView } from 'attendee-common';
import { useEffect, useMemo } from 'react';
import type { ClientOrder } from '../orders/ClientOrder';
import { newestOrders } from '../orders/newestOrders';
import { useOpenedOrders, withOpenedOrders } from '../orders/openedOrders';
import { filterAndSortOrders } from '../orders/orderLists';
import { type LoadedPage, OrderType } from '../orders/orderTypes';
import { useOrdersContext } from '../session/OrdersProvider';
import { failureText } from './useOrderFlow';
import { useOrderPages } from './useOrderPages';
import { useRefreshOccasions } from './useRefreshOccasions';

/** One list of the user's orders. `isPulling`: the user has asked for a refresh, and it is not over. */
export function useOrders({
  isPulling,
  orderType = OrderType.UPCOMING,
}: {
  isPulling: boolean;
  orderType?: OrderType;
}) {
  const { query, queryKey, refreshedAt, refresh, ...orderFlow } = useOrderPages(orderType, isPulling);
  const isInView = useIsInView();
  useRefreshOccasions(orderType, {
    queryKey,
    isEnabled: orderFlow.canFetch && isInView,
    // A pull without a network comes to nothing.
    hasFailed: query.isError || isPulling,
    refreshedAt,
    refetch: refresh,
  });

  const pages = query.data?.pages;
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
    flow: orderFlow.flow,
    isConnected: orderFlow.isConnected,
    loading: query.isFetching || orderFlow.isUndecided,
    error: failureText(query.error),
    fetchNextPage: query.fetchNextPage,
    hasNextPage: query.hasNextPage,
    refetch: query.refetch,
  };
}

/**
 * The past list doesn't refresh itself, so it learns here of an order that comes from the upcoming one because its event has
 * ended, and of one that goes back because its event is postponed.
 */
function usePastListUpdate(orders: ClientOrder[], orderType: OrderType) {
  const queryClient = useQueryClient();
  useEffect(() => {
    if (orderType !== OrderType.UPCOMING) return undefined;
    const queryKey = ['orders', OrderType.PAST];
    const past = queryClient.getQueriesData<InfiniteData<LoadedPage>>({ queryKey });
    const pastIds = past.flatMap(([, data]) => data?.pages.flatMap(page => page.orders.map(({ id }) => id)));
    if (orders.some(({ id }) => pastIds.includes(id))) queryClient.invalidateQueries({ queryKey });
    return () => {
      if (filterAndSortOrders(orders, OrderType.PAST).length > 0) queryClient.invalidateQueries({ queryKey });
    };
  }, [orders, orderType, queryClient]);
}
