import type { InfiniteData, QueryKey } from '@tanstack/react-query';
import { createAccountQueryClient, onUserReturn } from 'attendee-common';
import type { ClientOrder } from '../orders/ClientOrder';
import { filterAndSortOrders } from '../orders/orderLists';
import { type LoadedPage, OrderType } from '../orders/orderTypes';

/** One for the app's run, so that a user who comes back to My Tickets finds it filled. */
export const orderListClient = createAccountQueryClient();

// What has ended goes on to the past list, whatever the network does. Not while the user looks: a finger may be on its way.
onUserReturn(() => {
  const lists = orderListClient.getQueriesData<OrderPages>({ queryKey: ['orders', OrderType.UPCOMING] });
  for (const [queryKey, list] of lists) {
    const ended = filterAndSortOrders(list?.pages.flatMap(page => page.orders) ?? [], OrderType.PAST);
    if (ended.length === 0) continue;
    const [name, , ...source] = queryKey;
    replaceOrders(queryKey, ended, []);
    replaceOrders([name, OrderType.PAST, ...source], ended, ended);
  }
});

type OrderPages = InfiniteData<LoadedPage>;

function replaceOrders(queryKey: QueryKey, former: ClientOrder[], next: ClientOrder[]) {
  const formerIds = former.map(({ id }) => id);
  const replace = (orders: ClientOrder[]) => [...next, ...orders.filter(({ id }) => !formerIds.includes(id))];
  orderListClient.setQueryData<OrderPages>(
    queryKey,
    list => list && { ...list, pages: list.pages.map(page => ({ ...page, orders: replace(page.orders) })) },
  );
}
