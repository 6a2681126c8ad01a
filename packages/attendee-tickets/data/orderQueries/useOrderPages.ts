import { type InfiniteData, useInfiniteQuery, useQueryClient } from '@tanstack/react-query';
import { whileSameAccount } from 'attendee-common';
import type { LoadedPage, OrderPagination, OrderType } from '../orders/orderTypes';
import { divideOrders } from './divideOrders';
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
    queryFn: ({ pageParam }) => load(pageParam),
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

  async function load(pagination: OrderPagination) {
    const page = divideOrders(queryClient, queryKey, await whileSameAccount(loadPage(pagination)));
    // Another request may have taken the place of this one, and hang.
    if (!pagination.continuation) show(page);
    return page;
  }

  function loadPage(pagination: OrderPagination): Promise<LoadedPage> {
    if (flow === 'v1') return loadLegacyPage(orderType, orderFlow, isPulling, show);
    const isOpening = !isPulling && !queryClient.getQueryData(queryKey);
    return loadRepositoryPage(orderType, orderFlow, { pagination, isOpening, showMeanwhile: show });
  }

  /** Saved tickets only open the list: what it has may be newer. */
  function show(page: LoadedPage) {
    const data = { pages: [page], pageParams: [FIRST_PAGE] };
    queryClient.setQueryData<InfiniteData<LoadedPage>>(queryKey, shown =>
      shown && !page.refreshedAt ? shown : data,
    );
  }

  /** Joins a request that is on its way. */
  async function refresh() {
    const isOpening = !queryClient.getQueryData(queryKey);
    const { data: opened } = await refetch({ cancelRefetch: false });
    // The repository opens the list with what is saved, and the platform's tickets are still to come.
    if (isOpening && opened && !opened.pages[0]?.refreshedAt) await refetch({ cancelRefetch: false });
  }

  const refreshedAt = query.data?.pages[0]?.refreshedAt;
  return {
    ...orderFlow,
    query,
    queryKey,
    refreshedAt,
    refresh,
    /** Joins no request, and the list doesn't tell that it loads. */
    refreshQuietly: () => load(FIRST_PAGE),
  };
}
