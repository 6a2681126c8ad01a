import { asText, Logger, onSessionChange } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { ticketStore } from '../offlineCache/ticketStore';
import { completeResponse } from '../orders/completeOrder';
import { idOfResponse } from '../orders/mapOrderResponses';
import type { EventResponse, OrderResponse } from '../orders/OrderResponse';
import { OrderType } from '../orders/orderTypes';
import { parseDate } from '../orders/parseDate';

/*
 * The legacy flow keeps the platform's own records: a copy for the list that an order came in, and one for its
 * details. The flow of ticket changes reads the second kind, so its key and form stay. Both leave with the user.
 */

const DETAIL_COPY = 'Tickets.Order.';
const listCopy = (orderType: OrderType) => `order_${orderType}_`;

/** Matches the keys of the copies for details. */
const OrdersRegex = /^Tickets\.Order\../;

const getStoreKey = (orderId: string) => DETAIL_COPY + orderId;

const getStoreKeyWithType = (orderId: string, orderType: OrderType) => listCopy(orderType) + orderId;

/** The saved orders of one list, in its order. Never fails. */
export async function fetchOrdersFromStore(orderType: OrderType = OrderType.PAST): Promise<OrderResponse[]> {
  logAction(LogActions.FetchOrdersStorage);
  try {
    const keys = await ticketStore.getAllKeys();
    const copies = await readCopies(keys.filter(key => key.includes(listCopy(orderType))));
    copies.push(...(await (orderType === OrderType.PAST ? readEndedCopies(keys) : readUnlistedCopies(keys))));
    logAction(getSuccessLogAction(LogActions.FetchOrdersStorage));
    return filterAndSortOrders(copies, orderType);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrdersStorage), { error });
    return [];
  }
}

/** Never fails. */
export async function setOrdersToStore(orders: OrderResponse[], orderType: OrderType): Promise<void> {
  logAction(LogActions.SetOrdersStorage);
  // Without its event an order is in no list; the copy for its details may get one later.
  const listed = orders.filter(({ event }) => event);
  if (listed.length === 0) return;
  try {
    await saveCopies(listed, id => getStoreKeyWithType(id, orderType));
    logAction(getSuccessLogAction(LogActions.SetOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SetOrdersStorage), { error });
  }
}

/** After a pull: removes the details of orders that no list holds. Never fails. */
export const clearOrdersInStore = (freshIds: readonly string[]): Promise<void> =>
  removeCopies(keys => {
    const kept = new Set([...freshIds, ...keys.filter(isListCopy).map(orderIdOf)]);
    return keys.filter(key => OrdersRegex.test(key) && !kept.has(orderIdOf(key)));
  });

/** Removes the copies of the orders that a complete list no longer holds. Never fails. */
export const removeWithdrawnCopies = (
  orderType: OrderType,
  listedIds: readonly string[],
  isOutdated: () => boolean,
): Promise<void> =>
  removeCopies(async keys => {
    if (isOutdated()) return [];
    const listed = new Set(listedIds);
    const unlisted = keys.filter(key => isCopy(key) && !listed.has(orderIdOf(key)));
    // Not withdrawn: they go on to the past list, which may not have arrived.
    const ended = new Set((await readEndedCopies(unlisted)).map(idOf));
    const ofThisList = unlisted.filter(
      key => key.includes(listCopy(orderType)) && !ended.has(orderIdOf(key)),
    );
    const ofOtherList = unlisted.filter(key => isListCopy(key) && !key.includes(listCopy(orderType)));
    const inOtherList = new Set(ofOtherList.map(orderIdOf));
    const details = unlisted.filter(key => OrdersRegex.test(key) && !inOtherList.has(orderIdOf(key)));

    const withdrawn = new Set(ofThisList.map(orderIdOf));
    // An order that was opened by a link has no list copy; its dates say whether this list should hold it.
    if (orderType === OrderType.UPCOMING) {
      for (const copy of filterAndSortOrders(await readCopies(details), orderType)) withdrawn.add(idOf(copy));
    }
    return [...ofThisList, ...details.filter(key => withdrawn.has(orderIdOf(key)))];
  });

/** Removes both kinds of copies: of the given orders, or of all. Never fails. */
export function removeLegacyCopies(orderIds?: readonly string[]): Promise<void> {
  const ids = orderIds && new Set(orderIds);
  return removeCopies(keys => keys.filter(key => isCopy(key) && (!ids || ids.has(orderIdOf(key)))));
}

/** Every copy that is saved here. Those for details come last: they are written at least as often. */
export async function readLegacyCopies(): Promise<OrderResponse[]> {
  const keys = await ticketStore.getAllKeys();
  return readCopies([...keys.filter(isListCopy), ...keys.filter(key => OrdersRegex.test(key))]);
}

/** Null when there is none. */
export async function fetchOrderFromStore(orderId: string): Promise<OrderResponse | null> {
  logAction(LogActions.FetchOrderStorage, { order_id: orderId });
  try {
    const text = await ticketStore.get(getStoreKey(orderId));
    logAction(getSuccessLogAction(LogActions.FetchOrderStorage), { order_id: orderId });
    return text === null ? null : JSON.parse(text);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrderStorage), { error, order_id: orderId });
    throw error;
  }
}

/** A copy that can't be read counts as absent; the failure has been reported. */
export const withSavedParts = (response: OrderResponse): Promise<OrderResponse> =>
  completeResponse(response, orderId => fetchOrderFromStore(orderId).catch(() => null));

/** Saves what the details of each order need. Responses overlap, and an older one may come last: it changes nothing. */
export async function setOrderToStore(...orders: OrderResponse[]): Promise<void> {
  logAction(LogActions.SetOrderStorage);
  try {
    await saveCopies(orders.filter(isNewest), getStoreKey);
    logAction(getSuccessLogAction(LogActions.SetOrderStorage));
  } catch (error) {
    const order_id = orders.map(({ id }) => id).join(',');
    logAction(getErrorLogAction(LogActions.SetOrderStorage), { error, order_id });
    throw error;
  }
}

/** When each order had last changed of which the details are saved. */
const savedChanges = new Map<string, number>();
onSessionChange(() => savedChanges.clear());

function isNewest(order: OrderResponse): boolean {
  const changed = parseDate(asText(order.changed)) ?? Number.NaN;
  if (changed < (savedChanges.get(idOf(order)) ?? 0)) return false;
  // Without its attendees it must not keep one away that has them.
  if (order.attendees) savedChanges.set(idOf(order), changed);
  return true;
}

const isListCopy = (key: string) => /order_(past|upcoming)_/.test(key);

const isCopy = (key: string) => isListCopy(key) || OrdersRegex.test(key);

const idOf = (order: OrderResponse) => idOfResponse(order) ?? 'unknown';

const orderIdOf = (key: string) => key.replace(/^.*?(Tickets\.Order\.|order_(past|upcoming)_)/, '');

const saveCopies = (orders: OrderResponse[], keyOf: (orderId: string) => string) =>
  ticketStore.multiSet(
    orders.map(order => [keyOf(idOf(order)), textOf(order)]),
    { clearAtSignOut: true },
  );

/** An order is saved twice, for its list and for its details, and to make its text takes long on an old phone. */
const texts = new WeakMap<OrderResponse, string>();

function textOf(order: OrderResponse): string {
  const text = texts.get(order) ?? JSON.stringify(order);
  texts.set(order, text);
  return text;
}

const readCopies = async (keys: string[]): Promise<OrderResponse[]> =>
  keys.length === 0 ? [] : (await ticketStore.multiGet(keys)).flatMap(([, text]) => readCopy(text));

/**
 * Upcoming orders whose event has ended, and that the platform has not listed as past yet. Without a network that can
 * take long, and until then these are the only copies.
 */
async function readEndedCopies(keys: string[]): Promise<OrderResponse[]> {
  const past = new Set(keys.filter(key => key.includes(listCopy(OrderType.PAST))).map(orderIdOf));
  const copies = await readCopies(
    keys.filter(key => key.includes(listCopy(OrderType.UPCOMING)) && !past.has(orderIdOf(key))),
  );
  const now = Date.now();
  return copies.filter(({ event }) => event && timesOf(event, now).end < now);
}

/** Orders that no list has held yet: a new one is often opened by a link first, and then needed at the door. */
function readUnlistedCopies(keys: string[]): Promise<OrderResponse[]> {
  const listed = new Set(keys.filter(isListCopy).map(orderIdOf));
  return readCopies(keys.filter(key => OrdersRegex.test(key) && !listed.has(orderIdOf(key))));
}

/** One damaged copy must not hide the others. */
function readCopy(text: string | null): OrderResponse[] {
  try {
    const copy: OrderResponse | null = JSON.parse(text ?? 'null');
    return copy ? [copy] : [];
  } catch (error) {
    Logger.log('Logger', LogActions.FetchOrdersStorage, error);
    return [];
  }
}

/**
 * An order is past once its event has begun. One that the platform lists as upcoming stays so until the end, though:
 * it is in no other list, and its ticket is needed at the door.
 */
function filterAndSortOrders(orders: OrderResponse[], orderType: OrderType): OrderResponse[] {
  const now = Date.now();
  const past = orderType === OrderType.PAST;
  return orders
    .flatMap(order => (order.event ? [{ order, ...timesOf(order.event, now) }] : []))
    .filter(({ start, end }) => (past ? start < now : end >= now))
    .sort((one, other) => (past ? other.start - one.start : one.start - other.start))
    .map(({ order }) => order);
}

function timesOf({ start, end }: EventResponse, now: number) {
  const begin = parseDate(asText(start?.utc)) ?? now;
  return { start: begin, end: Math.max(begin, parseDate(asText(end?.utc)) ?? begin) };
}

async function removeCopies(choose: (keys: string[]) => string[] | Promise<string[]>): Promise<void> {
  try {
    const keys = await choose(await ticketStore.getAllKeys());
    if (keys.length === 0) return;
    logAction(LogActions.DeleteOrdersStorage);
    await ticketStore.multiRemove(keys);
    for (const key of keys) savedChanges.delete(orderIdOf(key));
    logAction(getSuccessLogAction(LogActions.DeleteOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.DeleteOrdersStorage), { error });
  }
}
