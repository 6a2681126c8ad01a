import { type InfiniteData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { whileSameAccount } from 'attendee-common';
import { filterAndSortOrders } from '../orders/orderLists';
import { type LoadedPage, type OrderPagination, OrderType } from '../orders/orderTypes';
import { loadLegacyPage } from './loadLegacyPage';
import { loadRepositoryPage } from './loadRepositoryPage';
import { keepInOtherFlow, useOrderFlow } from './useOrderFlow';

const FIRST_PAGE: OrderPagination = { has_more_items: true, continuation: '' };

/** The query behind one list of the user's orders. `isPulling`: they have asked for a refresh, and it is not over. */
export function useOrderPages(orderType: OrderType, isPulling = false) {
  const orderFlow = useOrderFlow();
  const { flow, userId, canFetch } = orderFlow;
  const queryClient = useQueryClient();

  const queryKey = ['orders', orderType, flow, userId];
  const query = useInfiniteQuery({
    queryKey,
    async queryFn({ pageParam }) {
      const sentAt = Date.now();
      const page = await whileSameAccount(loadPage(pageParam));
      if (orderType === OrderType.PAST) return page;
      // The response can come after a night.
      const ended = filterAndSortOrders(filterAndSortOrders(page.orders, orderType, sentAt), OrderType.PAST);
      return { ...page, orders: page.orders.filter(order => !ended.includes(order)) };
    },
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

  /** Joins a request that is on its way. */
  async function refresh() {
    const isOpening = !queryClient.getQueryData(queryKey);
    const { data: opened } = await refetch({ cancelRefetch: false });
    // The repository opens the list with what is saved, and the platform's tickets are still to come.
    if (isOpening && opened && !opened.pages[0]?.refreshedAt) await refetch({ cancelRefetch: false });
  }

  const refreshedAt = query.data?.pages[0]?.refreshedAt;
  return { ...orderFlow, query, queryKey, refreshedAt, refresh };
}
