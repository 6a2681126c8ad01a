import { asText, Logger, onSessionChange, whileSameAccount } from 'attendee-common';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import { ticketStore } from '../offlineCache/ticketStore';
import { completeResponse } from '../orders/completeOrder';
import { idOfResponse, mapOrderResponses } from '../orders/mapOrderResponses';
import { isOlder, versionOf } from '../orders/newestOrders';
import type { EventResponse, OrderResponse } from '../orders/OrderResponse';
import { openedIds } from '../orders/openedOrders';
import { isTicket } from '../orders/orderOutcome';
import { OrderType } from '../orders/orderTypes';
import { parseDate } from '../orders/parseDate';
import {
  type Copy,
  getStoreKey,
  getStoreKeyWithType,
  idsOf,
  ofKind,
  parseKeys,
  withIds,
  withoutIds,
} from './copyKeys';

/*
 * The legacy flow keeps the platform's own records: a copy for the list that an order came in, and one for its
 * details. The flow of ticket changes reads the second kind, so its key and form stay. Both leave with the user.
 */

/** The saved orders of one list, in its order. Never fails. */
export async function fetchOrdersFromStore(orderType: OrderType): Promise<OrderResponse[]> {
  logAction(LogActions.FetchOrdersStorage);
  try {
    const copies = await findCopies();
    const listed = await readOrders(ofKind(copies, orderType));
    // A new order is often opened by a link first, and then needed at the door.
    const others =
      orderType === OrderType.PAST
        ? await readEnded(copies)
        : (await readOrders(detailsInNoList(copies))).filter(copy =>
            mapOrderResponses([copy]).some(isTicket),
          );
    logAction(getSuccessLogAction(LogActions.FetchOrdersStorage));
    return filterAndSortOrders([...listed, ...others], orderType);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FetchOrdersStorage), { error });
    return [];
  }
}

/** Never fails. */
export async function setOrdersToStore(orders: OrderResponse[], orderType: OrderType): Promise<void> {
  logAction(LogActions.SetOrdersStorage);
  // Without its event an order is in no list; the copy for its details may get one later.
  const listed = orders.filter(order => order.event && rememberIfNewest(order));
  if (listed.length === 0) return;
  try {
    await saveCopies(listed, id => getStoreKeyWithType(id, orderType));
    // An event may have been postponed.
    if (orderType === OrderType.UPCOMING)
      await ticketStore.multiRemove(listed.map(order => getStoreKeyWithType(idOf(order), OrderType.PAST)));
    logAction(getSuccessLogAction(LogActions.SetOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SetOrdersStorage), { error });
  }
}

/** After a pull: removes the details of orders that no list holds. Never fails. */
export const clearOrdersInStore = (freshIds: readonly string[]): Promise<void> =>
  removeCopies(copies => withoutIds(detailsInNoList(copies), keptIds(freshIds)));

/** Removes the copies of the orders that a complete list no longer holds. Never fails. */
export const removeWithdrawnCopies = (
  orderType: OrderType,
  listedIds: readonly string[],
  isOutdated: () => boolean,
): Promise<void> =>
  removeCopies(copies => {
    if (isOutdated()) return [];
    const unlisted = withoutIds(copies, keptIds(listedIds));
    return orderType === OrderType.PAST ? withdrawnFromPast(unlisted) : withdrawnFromUpcoming(unlisted);
  });

/** What was opened while the list was on its way may be missing there. */
const keptIds = (listedIds: readonly string[]) => new Set([...listedIds, ...openedIds()]);

function withdrawnFromPast(unlisted: Copy[]): Copy[] {
  const past = ofKind(unlisted, OrderType.PAST);
  const details = withIds(ofKind(unlisted, 'details'), idsOf(past));
  return [...past, ...withoutIds(details, idsOf(ofKind(unlisted, OrderType.UPCOMING)))];
}

async function withdrawnFromUpcoming(unlisted: Copy[]): Promise<Copy[]> {
  // What has ended is not withdrawn: it goes on to the past list, which may not have arrived.
  const ended = new Set((await readEnded(unlisted)).map(idOf));
  const upcoming = withoutIds(ofKind(unlisted, OrderType.UPCOMING), ended);
  const details = withoutIds(ofKind(unlisted, 'details'), idsOf(ofKind(unlisted, OrderType.PAST)));
  // An order that was opened by a link has no list copy; its dates say whether this list should hold it.
  const missed = filterAndSortOrders(await readOrders(details), OrderType.UPCOMING);
  return [...upcoming, ...withIds(details, new Set([...idsOf(upcoming), ...missed.map(idOf)]))];
}

/** Removes both kinds of copies. Never fails. */
export const removeLegacyCopies = (orderIds: readonly string[]): Promise<void> =>
  removeCopies(copies => withIds(copies, new Set(orderIds)));

/** Every copy that is saved here. Those for details come last: they are written at least as often. */
export async function readLegacyCopies(): Promise<OrderResponse[]> {
  const copies = await findCopies();
  return readOrders([...listCopies(copies), ...ofKind(copies, 'details')]);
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
export const withSavedParts = async (response: OrderResponse): Promise<OrderResponse> =>
  withDoorTime(await completeResponse(response, orderId => fetchOrderFromStore(orderId).catch(() => null)));

const eventsWithDoorTime = new Map<string, EventResponse>();
onSessionChange(() => eventsWithDoorTime.clear());

/** Only an order that comes alone has it. The copies keep it when a list comes, while the event starts at the same time. */
function withDoorTime(order: OrderResponse): OrderResponse {
  const event = order?.event;
  if (!event?.id) return order;
  const known = eventsWithDoorTime.get(event.id);
  if (event.music_properties) eventsWithDoorTime.set(event.id, event);
  else if (known && known.start?.utc === event.start?.utc)
    return { ...order, event: { ...event, music_properties: known.music_properties } };
  return order;
}

/** Saves what the details of each order need. Responses overlap, and an older one may come last: it changes nothing. */
export async function setOrderToStore(...orders: OrderResponse[]): Promise<void> {
  logAction(LogActions.SetOrderStorage);
  try {
    await saveCopies(orders.filter(rememberIfNewest), getStoreKey);
    logAction(getSuccessLogAction(LogActions.SetOrderStorage));
  } catch (error) {
    const order_id = orders.map(({ id }) => id).join(',');
    logAction(getErrorLogAction(LogActions.SetOrderStorage), { error, order_id });
    throw error;
  }
}

/** Where a list holds an order that came alone, its copy there is renewed, too. Never fails. */
export async function updateListCopies(order: OrderResponse): Promise<void> {
  const { event } = order;
  if (!event) return;
  try {
    const copies = await whileSameAccount(findCopies());
    // Only now: a newer list may have come while the phone read.
    if (!rememberIfNewest(order)) return;
    const listed = listCopies(withIds(copies, new Set([idOf(order)])));
    const now = Date.now();
    // A postponed one leaves the past list. Where an order is in none, its dates decide.
    const renewed = timesOf(event, now).start > now ? ofKind(listed, OrderType.UPCOMING) : listed;
    const outdated = listed.filter(copy => !renewed.includes(copy));
    // All at once: the next user may come while the phone writes.
    await Promise.all([
      ticketStore.multiRemove(outdated.map(({ key }) => key)),
      ...renewed.map(({ key }) => saveCopies([order], () => key)),
    ]);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SetOrdersStorage), { error });
  }
}

const savedVersions = new Map<string, ReturnType<typeof versionOf>>();
onSessionChange(() => savedVersions.clear());

/** Remembers which version is saved. False when that is newer than this one. */
function rememberIfNewest(order: OrderResponse): boolean {
  const version = versionOf(order);
  const saved = savedVersions.get(idOf(order));
  if (saved && isOlder(version, saved)) return false;
  // Without its attendees it must not keep one away that has them.
  if (order.attendees) savedVersions.set(idOf(order), version);
  return true;
}

const findCopies = async (): Promise<Copy[]> => parseKeys(await ticketStore.getAllKeys());

const listCopies = (copies: Copy[]) => copies.filter(({ kind }) => kind !== 'details');

const detailsInNoList = (copies: Copy[]) => withoutIds(ofKind(copies, 'details'), idsOf(listCopies(copies)));

const idOf = (order: OrderResponse) => idOfResponse(order) ?? 'unknown';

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

const readOrders = async (copies: Copy[]): Promise<OrderResponse[]> =>
  copies.length === 0
    ? []
    : (await ticketStore.multiGet(copies.map(({ key }) => key))).flatMap(([, text]) => readOrder(text));

/**
 * Upcoming orders whose event has ended, and that the platform has not listed as past yet. Without a network that can
 * take long, and until then these are the only copies.
 */
async function readEnded(copies: Copy[]): Promise<OrderResponse[]> {
  const upcoming = withoutIds(ofKind(copies, OrderType.UPCOMING), idsOf(ofKind(copies, OrderType.PAST)));
  const notYetPast = [...upcoming, ...detailsInNoList(copies)];
  const now = Date.now();
  return (await readOrders(notYetPast)).filter(({ event }) => event && timesOf(event, now).end < now);
}

/** One damaged copy must not hide the others. */
function readOrder(text: string | null): OrderResponse[] {
  try {
    const copy: OrderResponse | null = JSON.parse(text ?? 'null');
    return copy ? [withDoorTime(copy)] : [];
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

async function removeCopies(choose: (copies: Copy[]) => Copy[] | Promise<Copy[]>): Promise<void> {
  try {
    const copies = await choose(await findCopies());
    if (copies.length === 0) return;
    logAction(LogActions.DeleteOrdersStorage);
    await ticketStore.multiRemove(copies.map(({ key }) => key));
    for (const { orderId } of copies) savedVersions.delete(orderId);
    logAction(getSuccessLogAction(LogActions.DeleteOrdersStorage));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.DeleteOrdersStorage), { error });
  }
}
