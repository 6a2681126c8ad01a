import { type InfiniteData, type QueryClient, type QueryKey, replaceEqualDeep } from '@tanstack/react-query';
import type { ClientOrder } from '../orders/ClientOrder';
import { filterAndSortOrders } from '../orders/orderLists';
import { type LoadedPage, OrderType } from '../orders/orderTypes';

type OrderPages = InfiniteData<LoadedPage>;

/**
 * Returns the page that a list has loaded without what belongs in the other one: they load at different times. The past list
 * doesn't refresh itself, so it gets here what has ended, and loses what was postponed.
 */
export function divideOrders(
  queryClient: QueryClient,
  [name, orderType, ...source]: QueryKey,
  page: LoadedPage,
): LoadedPage {
  const upcoming = queryClient.getQueryData<OrderPages>([name, OrderType.UPCOMING, ...source]);
  const former = upcoming?.pages.flatMap(({ orders }) => orders) ?? [];
  if (orderType === OrderType.PAST) return { ...page, orders: without(page.orders, former) };

  const ended = filterAndSortOrders([...page.orders, ...without(former, page.orders)], OrderType.PAST);
  const orders = without(page.orders, ended);
  queryClient.setQueryData<OrderPages>([name, OrderType.PAST, ...source], list => {
    const changed = list && {
      ...list,
      pages: list.pages.map(past => ({
        ...past,
        orders: [...without(ended, past.orders), ...without(past.orders, orders)],
      })),
    };
    // Unchanged it stays as old as it is, and failed if it has.
    return replaceEqualDeep(list, changed) === list ? undefined : changed;
  });
  return { ...page, orders };
}

/** The same for the lists as they are. */
export function moveEndedOrders(queryClient: QueryClient) {
  const lists = queryClient.getQueriesData<OrderPages>({ queryKey: ['orders', OrderType.UPCOMING] });
  for (const [queryKey, list] of lists) {
    const pages = list?.pages.map(page => divideOrders(queryClient, queryKey, page));
    if (pages) queryClient.setQueryData(queryKey, { ...list, pages });
  }
}

const without = (orders: ClientOrder[], others: ClientOrder[]) =>
  orders.filter(({ id }) => !others.some(other => other.id === id));
