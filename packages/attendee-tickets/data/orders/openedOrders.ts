import { onSessionChange } from 'attendee-common';
import { useSyncExternalStore } from 'react';
import type { ClientOrder } from './ClientOrder';
import { newestOrders } from './newestOrders';
import { filterAndSortOrders, sortOrders } from './orderLists';
import { isTicket } from './orderOutcome';
import { OrderType } from './orderTypes';

/*
 * What the platform has given to the screens of a single order. A list that was loaded before knows nothing of it, and at
 * the door there may be no network to load another.
 */

interface OpenedOrder {
  order: ClientOrder;
  /** Counts up with each order that comes. */
  number: number;
}

let opened: readonly OpenedOrder[] = [];
const listeners = new Set<() => void>();
onSessionChange(forgetOpenedOrders);

/** Takes an order as the platform has just given it, never a saved one. */
export function rememberOpenedOrder(order: ClientOrder) {
  const known = opened.find(other => other.order.id === order.id);
  // Responses overlap, and an older one may come last.
  const [newest = order] = newestOrders(known ? [known.order, order] : [order]);
  change([...opened.filter(other => other !== known), { order: newest, number: lastOpened() + 1 }]);
}

export function forgetOpenedOrders() {
  change([]);
}

/** The number of the last order. A list doesn't know those that come after its request. */
export const lastOpened = (): number => opened.at(-1)?.number ?? 0;

export const openedSince = (number: number, orders = opened): ClientOrder[] =>
  orders.filter(other => other.number > number).map(({ order }) => order);

export const useOpenedOrders = () => useSyncExternalStore(subscribe, () => opened);

/** The upcoming list with orders that were opened since. */
export function withOpenedOrders(listed: ClientOrder[], since: readonly ClientOrder[]): ClientOrder[] {
  const listedIds = new Set(listed.map(({ id }) => id));
  const missing = filterAndSortOrders(since, OrderType.UPCOMING).filter(isTicket);
  const news = since.filter(order => listedIds.has(order.id) || missing.includes(order));
  return news.length > 0 ? sortOrders(newestOrders([...listed, ...news]), OrderType.UPCOMING) : listed;
}

function change(next: readonly OpenedOrder[]) {
  opened = next;
  for (const listener of [...listeners]) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
