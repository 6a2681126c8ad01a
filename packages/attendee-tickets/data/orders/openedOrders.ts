import { Listeners, onSessionChange } from 'attendee-common';
import { useSyncExternalStore } from 'react';
import type { ClientOrder } from './ClientOrder';
import { newestOrders } from './newestOrders';
import { filterAndSortOrders, sortOrders } from './orderLists';
import { isTicket } from './orderOutcome';
import { OrderType } from './orderTypes';
import { parseDate } from './parseDate';
import type { OrderPage } from './readOrderPage';

/*
 * The orders that the user has opened, each in the newest form that the platform has given to any screen. Every list and
 * screen shows it: what they have loaded themselves may be older, and at the door there may be no network to load it again.
 */

let opened: readonly ClientOrder[] = [];
/** Also of the orders that only a list has given. */
const newest = new Map<string, ClientOrder>();
/** Counts up with each opened order that comes. */
let count = 0;
/** The count when each of them came last. */
const arrivals = new Map<string, number>();
const listeners = new Listeners();
onSessionChange(forgetOpenedOrders);

/**
 * Takes an order as the platform has just given it, and returns its newest form: responses overlap, also those to different
 * roots, and an older one may come last.
 */
export function keepNewest(order: ClientOrder): ClientOrder {
  const former = newest.get(order.id);
  const [kept = order] = newestOrders(former ? [former, order] : [order]);
  newest.set(order.id, kept);
  listeners.notify();
  return kept;
}

/** The same for an order that was opened. Call it before the order is saved: what isn't known here is pruned. */
export function rememberOpenedOrder(order: ClientOrder): ClientOrder {
  const kept = keepNewest(order);
  addOpened(kept);
  return kept;
}

/**
 * Shows what the platform has just done to an order for the user. The order itself may lag behind, or be out of reach.
 * Nothing of it is saved: the copies on the phone stay as the platform gave them.
 */
export function updateOpenedOrder(order: ClientOrder, update: (latest: ClientOrder) => ClientOrder) {
  // A refresh may have come while the platform was at it.
  const [latest = order] = newestOrders([order, ...opened]);
  addOpened(update(latest));
}

function addOpened(order: ClientOrder) {
  arrivals.set(order.id, ++count);
  change(newestOrders([...opened, order]));
}

export function forgetOpenedOrders() {
  newest.clear();
  arrivals.clear();
  change([]);
}

export const openedIds = (): string[] => opened.map(({ id }) => id);

/** In the newest form that any screen or list has. */
export const useNewestOrder = (orderId: string): ClientOrder | undefined =>
  useSyncExternalStore(listeners.subscribe, () => newest.get(orderId));

export const useOpenedOrders = () => useSyncExternalStore(listeners.subscribe, () => opened);

/** Some of the platform's servers list an order only some time after it was bought. Until then it counts as opened. */
const LISTING_MS = 120_000;

/**
 * Call it before the upcoming list is requested. The returned function takes the response. It leaves alone what was opened
 * in the meantime, which may have been bought after the list was made.
 */
export function beforeUpcomingList() {
  const countBefore = count;
  const requestedAt = Date.now();
  return ({ orders, listedIds, isComplete }: OrderPage) => {
    const wasThere = ({ id }: ClientOrder) => (arrivals.get(id) ?? 0) <= countBefore;
    const isRecent = ({ changed }: ClientOrder) =>
      Math.abs(requestedAt - (parseDate(changed) ?? 0)) < LISTING_MS;
    // What has ended is in the past list.
    const isWithdrawn = (order: ClientOrder) =>
      isComplete &&
      wasThere(order) &&
      !isRecent(order) &&
      !listedIds.includes(order.id) &&
      filterAndSortOrders([order], OrderType.UPCOMING).length > 0;
    for (const order of newest.values()) if (isWithdrawn(order)) newest.delete(order.id);
    const recent = [...newest.values()].filter(isRecent);
    if (recent.length === 0 && !opened.some(wasThere)) return listeners.notify();
    const kept = newestOrders([...recent, ...opened.filter(order => !isWithdrawn(order))]);
    const renewed = orders.filter(order => kept.some(({ id }) => id === order.id) && wasThere(order));
    change(newestOrders([...kept, ...renewed]));
  };
}

/** The loaded list, brought up to date with what has been opened. */
export function withOpenedOrders(
  listed: ClientOrder[],
  openedOrders: readonly ClientOrder[],
  orderType: OrderType,
): ClientOrder[] {
  const isListed = ({ id }: ClientOrder) => listed.some(order => order.id === id);
  const upcoming = filterAndSortOrders(openedOrders, OrderType.UPCOMING).filter(isTicket);
  if (orderType === OrderType.PAST) {
    const postponed = upcoming.filter(isListed).map(({ id }) => id);
    return postponed.length > 0 ? listed.filter(({ id }) => !postponed.includes(id)) : listed;
  }
  const news = openedOrders.filter(order => isListed(order) || upcoming.includes(order));
  return news.length > 0 ? sortOrders(newestOrders([...listed, ...news]), orderType) : listed;
}

function change(next: readonly ClientOrder[]) {
  opened = next;
  listeners.notify();
}
