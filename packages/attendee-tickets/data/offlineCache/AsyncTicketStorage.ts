/*
 * Keeps orders and list paging on the phone, wrapping each order with its schema version and
 * timestamps. Orders pass through `ticketStore`, which also holds what could not be written, and
 * come back through `CachedTicket.fromJSON`, where an unusable entry turns into null. The class
 * methods run their storage work in `retrying`, directly or through one another, so a failure is
 * tried again, logged and finally thrown to the caller. Which user an entry belongs to is told by
 * its key alone, so the key functions decide what is listed and what is cleared.
 */
import { asList, asText, Logger, storage } from 'attendee-common';
import { logAction } from '../../telemetry/devTracker';
import { type LogAction, LogActions } from '../../telemetry/LogActions';
import type { ClientOrder } from '../orders/ClientOrder';
import type { OrderPagination, OrderType } from '../orders/orderTypes';
import { readPagination } from '../orders/readPagination';
import { CachedTicket, CacheMetadataFactory } from './CachedTicket';
import {
  getAsyncOfflineOrdersPaginationKey,
  getAsyncOfflineStorageKey,
  getAsyncOfflineStorageVersionlessPattern,
  isOrdersPaginationKey,
  OFFLINE_STORAGE_PREFIX,
  userOfKey,
} from './cacheKeys';
import { ticketStore } from './ticketStore';

/** The orders that a user can open without a network: one entry for each order, and one for each list's paging. */
export class AsyncTicketStorage {
  /** @param maxRetries how often each operation is tried again, at once, after a failure. */
  constructor(private readonly maxRetries = 1) {}

  saveOrder(userId: string, order: ClientOrder): Promise<void> {
    const key = getAsyncOfflineStorageKey(userId, order.id);
    return retrying(this.maxRetries, `for ${key}`, `set for ${key}`, async () => {
      // The text is made inside the operation, so a second attempt carries the time of that
      // attempt.
      await ticketStore.multiSet([[key, cacheText(order)]]);
      report(LogActions.SetOrdersStorage);
    });
  }

  async saveOrders(userId: string, orders: readonly ClientOrder[]): Promise<void> {
    // Without orders nothing is written and nothing is reported.
    if (orders.length === 0) return;
    const subject = `for userId ${userId}, orders: ${orders.length}`;
    await retrying(this.maxRetries, subject, `set multiple ${subject}`, async () => {
      await ticketStore.multiSet(
        orders.map(order => [getAsyncOfflineStorageKey(userId, order.id), cacheText(order)]),
      );
      report(LogActions.SetOrdersStorage, { keysCount: orders.length, ordersCount: orders.length });
    });
  }

  getOrder(userId: string, orderId: string): Promise<ClientOrder | null> {
    const subject = `for userId ${userId}, orderId: ${orderId}`;
    return retrying(this.maxRetries, subject, `get ${subject}`, async () => {
      const text = await ticketStore.get(getAsyncOfflineStorageKey(userId, orderId));
      // A missing key and an entry that can't be used look the same from here: both are reported
      // as no hit and return null.
      const entry = text ? CachedTicket.fromJSON(text) : null;
      report(LogActions.FetchOrdersStorage, { cacheHit: entry !== null, ...(entry && ageOf(entry)) });
      return entry?.payload ?? null;
    });
  }

  /** @param exceptIds orders that need not be read: each takes its time on an old phone. */
  getAllOrders(userId: string, exceptIds: readonly string[] = []): Promise<ClientOrder[]> {
    return retrying(this.maxRetries, 'for getAll', 'getAll', async () => {
      // The prefix ends in a colon, as in 'offlineTickets:v1:12:', so user 12 doesn't get the
      // orders of user 123.
      const prefix = getAsyncOfflineStorageKey(userId);
      const exceptKeys = new Set(exceptIds.map(orderId => prefix + orderId));
      // Paging records lie under the same prefix and would be read as broken orders if they were
      // not left out.
      const keys = (await ticketStore.getAllKeys()).filter(
        key => key.startsWith(prefix) && !isOrdersPaginationKey(key, userId) && !exceptKeys.has(key),
      );
      return readOrders(keys);
    });
  }

  /** Only the first orders of the list, as `saveOrdersPagination` saved it last: `getAllOrders` can take long. */
  async getListedOrders(userId: string, orderType: OrderType): Promise<ClientOrder[]> {
    const list = await this.getOrdersPagination(userId, orderType);
    // Of 30 listed ids the first 12 are read. Without a saved list, or if it was saved without
    // ids, the result is empty.
    const orderIds = (list?.order_ids ?? []).slice(0, MOST_ON_SCREEN);
    return retrying(this.maxRetries, 'for getListed', 'getListed', () =>
      readOrders(orderIds.map(orderId => getAsyncOfflineStorageKey(userId, orderId))),
    );
  }

  saveOrdersPagination(
    userId: string,
    orderType: OrderType,
    pagination: OrderPagination,
    listedIds?: readonly string[],
  ): Promise<void> {
    const key = getAsyncOfflineOrdersPaginationKey(userId, orderType);
    // `order_ids` comes after the spread, so ids that `pagination` happens to carry don't survive.
    // When `listedIds` is undefined JSON leaves the field out, and the ids of an earlier save are
    // gone.
    const record: ListRecord = { ...pagination, order_ids: listedIds };
    return retrying(this.maxRetries, `saveOrdersPagination for ${key}`, undefined, () =>
      storage.set(key, JSON.stringify(record)),
    );
  }

  getOrdersPagination(userId: string, orderType: OrderType): Promise<ListRecord | null> {
    const key = getAsyncOfflineOrdersPaginationKey(userId, orderType);
    return retrying(this.maxRetries, `getOrdersPagination for ${key}`, undefined, async () => {
      // A missing record is parsed as 'null' and ends as null. Text that is not JSON makes the
      // operation throw, so it is retried and then rejects, unlike a damaged order.
      const record = JSON.parse((await ticketStore.get(key)) ?? 'null');
      const pagination = readPagination(record);
      return pagination ? { ...pagination, order_ids: asList(record.order_ids, asText) } : null;
    });
  }

  async removeOrders(userId: string, orderIds: readonly string[]): Promise<void> {
    if (orderIds.length === 0) return;
    const subject = `removeOrders for userId ${userId}`;
    await retrying(this.maxRetries, subject, subject, async () => {
      await ticketStore.multiRemove(orderIds.map(orderId => getAsyncOfflineStorageKey(userId, orderId)));
      report(LogActions.DeleteOrdersStorage, { keysCount: orderIds.length });
    });
  }

  /** Whose orders are saved, in whichever schema version. */
  async getUserIds(): Promise<string[]> {
    // Foreign keys give no user and the empty list drops them. The set joins the entries of one
    // user: 'offlineTickets:v1:12:71' and 'offlineTickets:v3:12:72' give '12' once.
    return [...new Set((await ticketStore.getAllKeys()).flatMap(key => userOfKey(key) || []))];
  }

  /** Also what earlier versions of the app have left. */
  clearUserCache(userId: string): Promise<void> {
    return retrying(this.maxRetries, 'for clear', `clear for key ${userId}`, async () => {
      const pattern = getAsyncOfflineStorageVersionlessPattern(userId);
      // The pattern leaves the version and the end of the key open, so paging records go together
      // with the orders.
      const keys = (await ticketStore.getAllKeys()).filter(key => pattern.test(key));
      // With no keys the removal is skipped, but the report still goes out with a count of 0.
      if (keys.length > 0) await ticketStore.multiRemove(keys);
      report(LogActions.DeleteOrdersStorage, { filteredKeysCount: keys.length });
    });
  }
}

/** Also on a tablet. */
const MOST_ON_SCREEN = 12;

interface ListRecord extends OrderPagination {
  /** The orders of the list's latest first page, if it was saved with them. */
  order_ids?: readonly string[];
}

/**
 * Can return fewer orders than it got keys, since missing and unusable entries are dropped without
 * an error.
 */
async function readOrders(keys: string[]): Promise<ClientOrder[]> {
  if (keys.length === 0) return [];
  const entries = (await ticketStore.multiGet(keys))
    .map(([, text]) => (text ? CachedTicket.fromJSON(text) : null))
    .filter(entry => entry !== null);
  // The two counts tell how many were dropped: 12 keys and 10 orders mean two. The age is that of
  // the entry validated last, and is left out when no entry was usable.
  report(LogActions.FetchOrdersStorage, {
    filteredKeysCount: keys.length,
    ordersCount: entries.length,
    ...(entries[0] && ageOf(entries.reduce(newer, entries[0]))),
  });
  return entries.map(({ payload }) => payload);
}

/** Without a text for the failure only the retries are logged. */
async function retrying<Result>(
  retries: number,
  retried: string,
  failed: string | undefined,
  operation: () => Promise<Result>,
): Promise<Result> {
  try {
    // The `await` is needed here: without it a rejection would pass by the `catch` and nothing
    // would be retried.
    return await operation();
  } catch (error) {
    // With one retry the operation runs at most twice. The first failure logs 'attempts left: 1'
    // and calls again with 0, the second logs the failure and throws. Operations must therefore
    // bear being run again from their start.
    if (retries > 0) {
      Logger.log('Logger', `Retrying ${retried}, attempts left: ${retries}`, error);
      return retrying(retries - 1, retried, failed, operation);
    }
    if (failed) Logger.log('Logger', `Failed to ${failed}, error: ${error}`);
    throw error;
  }
}

const cacheText = (order: ClientOrder) => new CachedTicket(CacheMetadataFactory.create(), order).toJSON();

const report = (action: LogAction, attributes?: Record<string, unknown>) =>
  logAction(action, { OFFLINE_STORAGE_PREFIX, ...attributes });

/**
 * The age counts from the last validation, not from the creation: validated at 5000 and read at
 * 7000, an entry is 2000 old.
 */
const ageOf = ({ metadata: { createdAt, lastValidatedAt } }: CachedTicket) => ({
  createdAt,
  lastValidatedAt,
  cacheAgeMs: Date.now() - lastValidatedAt,
});

/**
 * At equal times the first one stays.
 */
const newer = (one: CachedTicket, other: CachedTicket) =>
  other.metadata.lastValidatedAt > one.metadata.lastValidatedAt ? other : one;
