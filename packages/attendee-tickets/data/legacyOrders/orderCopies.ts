import { asText, Logger, storage } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import type { EventResponse, OrderResponse } from '../orders/OrderResponse';
import { parseDate } from '../orders/orderLists';
import { type OrderListResponse, OrderType } from '../orders/orderTypes';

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
    const keys = (await storage.getAllKeys()).filter(key => key.includes(listCopy(orderType)));
    const copies = (await storage.multiGet(keys)).flatMap(([, text]) => readCopy(text));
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
  if (orders.length === 0) return;
  try {
    await saveCopies(orders, id => getStoreKeyWithType(id, orderType));
    logAction(getSuccessLogAction(LogActions.SetOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SetOrdersStorage), { error });
  }
}

/**
 * Removes what a newly fetched first page has outdated: the orders that a complete list lacks, and the details of
 * orders that no list holds any more. Never fails.
 */
export async function clearOrdersInStore(orderType: OrderType, page: OrderListResponse): Promise<void> {
  const fresh = new Set(page.orders.map(({ id }) => id));
  await removeCopies(keys => {
    const withdrawn = page.pagination?.has_more_items
      ? []
      : keys.filter(key => key.includes(listCopy(orderType)) && !fresh.has(orderIdOf(key)));
    const listed = new Set(keys.filter(key => isListCopy(key) && !withdrawn.includes(key)).map(orderIdOf));
    const details = keys.filter(
      key => OrdersRegex.test(key) && !fresh.has(orderIdOf(key)) && !listed.has(orderIdOf(key)),
    );
    return [...withdrawn, ...details];
  });
}

/** Removes every copy of both kinds. Never fails. */
export const removeLegacyCopies = (): Promise<void> =>
  removeCopies(keys => keys.filter(key => OrdersRegex.test(key) || isListCopy(key)));

/** Every order that is saved here. */
export async function readLegacyCopies(): Promise<OrderResponse[]> {
  const keys = (await storage.getAllKeys()).filter(key => OrdersRegex.test(key) || isListCopy(key));
  const copies = (await storage.multiGet(keys)).flatMap(([, text]) => readCopy(text));
  return [...new Map(copies.map(order => [order.id, order])).values()];
}

/** Null when there is none. */
export async function fetchOrderFromStore(orderId: string): Promise<OrderResponse | null> {
  logAction(LogActions.FetchOrderStorage, { order_id: orderId });
  try {
    const text = await storage.get(getStoreKey(orderId));
    logAction(getSuccessLogAction(LogActions.FetchOrderStorage), { order_id: orderId });
    return text === null ? null : JSON.parse(text);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrderStorage), { error, order_id: orderId });
    throw error;
  }
}

/** Saves what the details of each order need. */
export async function setOrderToStore(...orders: OrderResponse[]): Promise<void> {
  logAction(LogActions.SetOrderStorage);
  try {
    await saveCopies(orders, getStoreKey);
    logAction(getSuccessLogAction(LogActions.SetOrderStorage));
  } catch (error) {
    const order_id = orders.map(({ id }) => id).join(',');
    logAction(getErrorLogAction(LogActions.SetOrderStorage), { error, order_id });
    throw error;
  }
}

const isListCopy = (key: string) => /order_(past|upcoming)_/.test(key);

const orderIdOf = (key: string) => key.replace(/^.*?(Tickets\.Order\.|order_(past|upcoming)_)/, '');

/** They leave with the user. */
const saveCopies = (orders: OrderResponse[], keyOf: (orderId: string) => string) =>
  storage.multiSet(
    orders.map(order => [keyOf(order.id ?? ''), JSON.stringify(order)]),
    true,
  );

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
    .filter(({ start, end }) => (past ? start < now : Math.max(start, end) >= now))
    .sort((one, other) => (past ? other.start - one.start : one.start - other.start))
    .map(({ order }) => order);
}

function timesOf({ start, end }: EventResponse, now: number) {
  const begin = parseDate(asText(start?.utc)) ?? now;
  return { start: begin, end: parseDate(asText(end?.utc)) ?? begin };
}

async function removeCopies(choose: (keys: string[]) => string[]): Promise<void> {
  try {
    const keys = choose(await storage.getAllKeys());
    if (keys.length === 0) return;
    logAction(LogActions.DeleteOrdersStorage);
    await storage.multiRemove(keys);
    logAction(getSuccessLogAction(LogActions.DeleteOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.DeleteOrdersStorage), { error });
  }
}
