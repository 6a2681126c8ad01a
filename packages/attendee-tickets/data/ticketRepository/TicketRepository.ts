import { Logger, pause, whileSameAccount } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { moveLegacyCopies, replaceLegacyCopies } from '../legacyOrders/moveLegacyCopies';
import { removeWithdrawnCopies } from '../legacyOrders/orderCopies';
import type { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import type { OrderApiClient } from '../orderApi/OrderApiClient';
import type { ClientOrder } from '../orders/ClientOrder';
import { completeOrder, isComplete } from '../orders/completeOrder';
import { mapOrderResponses } from '../orders/mapOrderResponses';
import { mapOrderResponseToClientData } from '../orders/mapOrderResponseToClientData';
import { keepNewest, openedIds, rememberOpenedOrder } from '../orders/openedOrders';
import { filterAndSortOrders, sortOrders } from '../orders/orderLists';
import { isTicket } from '../orders/orderOutcome';
import {
  CacheResult,
  type LoadedOrder,
  NetworkResult,
  type OrderList,
  type OrderPagination,
  OrderType,
} from '../orders/orderTypes';
import { requireReadable } from '../orders/readOrderPage';
import { type RequestedOrderPage, requestOrderPage } from '../orders/requestOrderPage';
import { type Connectivity, logAndTrackHeap, reportRefresh } from './repositoryTelemetry';

/** One frame: enough to come after the drawing, which keeps the phone busy until it is done. */
const DRAWING_MS = 16;

interface ReadOptions extends Connectivity {
  /** Asks the platform first; what is saved then serves only if that fails. */
  forceFetch?: boolean;
}

interface DetailOptions extends ReadOptions {
  /** Gets the platform's order after a saved one was returned. */
  onRefreshed?: (refreshed: LoadedOrder) => void;
}

/**
 * A user's orders, from the phone first: what is saved there is answered at once, and refreshed behind the scenes
 * for whoever asks next. Each user has a repository of their own.
 */
export class TicketRepository {
  private reading?: Promise<ClientOrder[]>;
  private takeOver?: Promise<void>;
  private openingDrawn: Promise<void> = Promise.resolve();
  /** The order ids of each list's latest response. */
  private readonly listed = new Map<OrderType, readonly string[]>();

  constructor(
    private readonly source: OrderApiClient,
    private readonly cache: AsyncTicketStorage,
  ) {}

  async getOrders(
    userId: string,
    orderType: OrderType,
    pagination?: OrderPagination,
    options: ReadOptions = {},
  ): Promise<OrderList> {
    if (pagination?.continuation) return this.fetchFurtherPage(userId, orderType, pagination);
    await whileSameAccount(this.takeOverLegacyCopies(userId));
    if (options.forceFetch) return this.refreshOrders(userId, orderType, options);

    // Once somebody else is there, the platform would answer with their orders.
    const saved = await whileSameAccount(this.getSavedList(userId, orderType));
    if (!saved) {
      logAndTrackHeap(LogActions.TicketRepositoryOrdersCacheMiss, { orderType }, options);
      return this.fetchAndSaveOrders(userId, orderType);
    }
    const ordersCount = saved.orders.length;
    logAndTrackHeap(LogActions.TicketRepositoryOrdersCacheHit, { orderType, ordersCount }, options);
    this.refreshOrdersInBackground(userId, orderType, options);
    return saved;
  }

  /**
   * The latest upcoming list as it is saved, to open with: a few orders beside all that a phone may have after years.
   * The others are read once these are on the screen.
   */
  async getNextOrders(userId: string): Promise<ClientOrder[]> {
    // Whoever opens the list reads all entries next, and reports a failure then.
    const reading = this.cache.getListedOrders(userId, OrderType.UPCOMING).catch(() => []);
    this.openingDrawn = reading.then(({ length }) => (length > 0 ? pause(DRAWING_MS) : undefined));
    return filterAndSortOrders(await reading, OrderType.UPCOMING);
  }

  async getOrderDetail(
    userId: string,
    orderId: string,
    { onRefreshed, ...options }: DetailOptions = {},
  ): Promise<LoadedOrder> {
    await whileSameAccount(this.takeOverLegacyCopies(userId));
    const saved = await this.getSavedOrder(userId, orderId);
    if (!saved) {
      logAndTrackHeap(LogActions.TicketRepositoryOrderDetailCacheMiss, { orderId }, options);
      return this.fetchAndSaveOrderDetail(userId, orderId, options).catch(async error => {
        // A list may have brought the order while its own request hung.
        const listed = await this.getSavedOrder(userId, orderId);
        if (!listed) throw error;
        return listed;
      });
    }
    if (options.forceFetch) {
      return this.refreshOrderDetail(userId, orderId, 'force_fetch', options).catch(() => saved);
    }
    logAndTrackHeap(LogActions.TicketRepositoryOrderDetailCacheHit, { orderId }, options);
    whileSameAccount(this.refreshOrderDetail(userId, orderId, 'cache_hit', options))
      .then(onRefreshed)
      .catch(stayWithSaved);
    return saved;
  }

  private async getSavedOrder(userId: string, orderId: string): Promise<LoadedOrder | undefined> {
    const order = await whileSameAccount(this.getCacheEntry(userId, orderId));
    return order
      ? { order, storageResult: CacheResult.Hit, networkResult: NetworkResult.Skipped }
      : undefined;
  }

  private async fetchFurtherPage(
    userId: string,
    orderType: OrderType,
    previous: OrderPagination,
  ): Promise<OrderList> {
    const page = await whileSameAccount(this.source.getAllOrders(orderType, previous));
    const orders = filterAndSortOrders(
      await this.completeAll(userId, mapOrderResponses(page.orders)),
      orderType,
    );
    await this.savePage(userId, orderType, orders, page.pagination);
    return { orders, pagination: page.pagination };
  }

  private async refreshOrders(userId: string, orderType: OrderType, connectivity: Connectivity) {
    try {
      return await reportRefresh({ orderType, trigger: 'force_fetch' }, connectivity, () =>
        this.fetchAndSaveOrders(userId, orderType),
      );
    } catch (error) {
      const saved = await this.getSavedList(userId, orderType);
      if (!saved) throw error;
      return saved;
    }
  }

  private refreshOrdersInBackground(userId: string, orderType: OrderType, connectivity: Connectivity) {
    reportRefresh({ trigger: 'cache_hit', target: 'list', orderType }, connectivity, () =>
      this.fetchAndSaveOrders(userId, orderType),
    ).catch(stayWithSaved);
  }

  private refreshOrderDetail(
    userId: string,
    orderId: string,
    trigger: 'cache_hit' | 'force_fetch',
    connectivity: Connectivity,
  ) {
    return reportRefresh({ trigger, target: 'detail', orderId }, connectivity, () =>
      this.fetchAndSaveOrderDetail(userId, orderId, connectivity),
    );
  }

  /** The first page of a list. What a complete list lacks has been withdrawn, and leaves the phone as well. */
  private async fetchAndSaveOrders(userId: string, orderType: OrderType): Promise<OrderList> {
    const page = await whileSameAccount(
      requestOrderPage(orderType, () => this.source.getAllOrders(orderType)),
    );
    const fetched = await this.completeAll(userId, page.orders);
    if (!page.isOutdated()) {
      // Only the first are read to open the list, and nobody knows where a damaged one belongs.
      const listedIds = [...page.damagedIds, ...sortOrders(fetched, orderType).map(({ id }) => id)];
      await whileSameAccount(this.savePage(userId, orderType, fetched, page.pagination, listedIds));
    }
    await this.pruneStaleCachedOrders(userId, orderType, page);
    // Copies that could not be moved to the cache would bring a withdrawn order back.
    if (page.isComplete) await removeWithdrawnCopies(orderType, page.listedIds, page.isOutdated);

    // An order that came damaged this time is shown as it was saved.
    const saved = await Promise.all(page.damagedIds.map(id => this.getCacheEntry(userId, id)));
    const orders = filterAndSortOrders([...fetched, ...saved.filter(order => order !== null)], orderType);
    return {
      orders: requireReadable(orders, page),
      pagination: page.pagination,
      refreshedAt: Date.now(),
    };
  }

  private async fetchAndSaveOrderDetail(
    userId: string,
    orderId: string,
    connectivity: Connectivity,
  ): Promise<LoadedOrder> {
    const request = { orderId, target: 'detail' } as const;
    const startedAt = Date.now();
    logAndTrackHeap(LogActions.TicketRepositoryOrderDetailNetworkRequestStarted, request, connectivity);
    const response = await whileSameAccount(this.source.getOrder(orderId));
    const order = rememberOpenedOrder(
      await whileSameAccount(this.complete(userId, mapOrderResponseToClientData(response))),
    );
    await saveQuietly(userId, replaceLegacyCopies([order], this.cache.saveOrder(userId, order)));
    logAndTrackHeap(
      LogActions.TicketRepositoryOrderDetailNetworkRequestSuccess,
      { ...request, result: 'success', durationMs: Date.now() - startedAt },
      connectivity,
    );
    return {
      order,
      storageResult: CacheResult.Miss,
      networkResult: NetworkResult.Success,
      refreshedAt: Date.now(),
    };
  }

  /** With what the platform has left out, as far as it is saved, and never older than what it gave before. */
  async completeAll(userId: string, orders: readonly ClientOrder[]): Promise<ClientOrder[]> {
    const completed = await whileSameAccount(Promise.all(orders.map(order => this.complete(userId, order))));
    // Only now: a newer response may have come while the phone read what these lack.
    return completed.map(keepNewest);
  }

  private async complete(userId: string, order: ClientOrder): Promise<ClientOrder> {
    return isComplete(order) ? order : completeOrder(order, await this.getCacheEntry(userId, order.id));
  }

  private savePage(
    userId: string,
    orderType: OrderType,
    orders: readonly ClientOrder[],
    pagination: OrderPagination,
    listedIds?: readonly string[],
  ) {
    return saveQuietly(
      userId,
      replaceLegacyCopies(orders, this.cache.saveOrders(userId, orders)),
      this.cache.saveOrdersPagination(userId, orderType, pagination, listedIds),
    );
  }

  /** Takes the first page of a list, from either flow, and removes what a complete one lacks. Never fails. */
  async pruneStaleCachedOrders(
    userId: string,
    orderType: OrderType,
    { listedIds, isComplete, isOutdated }: RequestedOrderPage,
  ) {
    if (isOutdated()) return;
    this.listed.set(orderType, listedIds);
    if (!isComplete) return;
    // On a phone whose clock is wrong an order can be in one list here and in the other there, so both count. One that was
    // opened while they were on their way may be missing in both.
    const keptIds = () => [...this.listed.values(), openedIds()].flat();
    try {
      const unlisted = await this.cache.getAllOrders(userId, keptIds());
      if (isOutdated()) return;
      // More may have come while the phone read.
      const kept = new Set(keptIds());
      const stale = filterAndSortOrders(unlisted, orderType).filter(({ id }) => !kept.has(id));
      const staleIds = stale.map(({ id }) => id);
      await this.cache.removeOrders(userId, staleIds);
    } catch (error) {
      Logger.log('TicketRepository', 'pruneStaleCachedOrdersError', { error, userId });
    }
  }

  /** Nothing when no order of the list is saved. */
  async getSavedList(userId: string, orderType: OrderType): Promise<OrderList | undefined> {
    const [entries, pagination] = await Promise.all([
      this.getAllCacheEntries(userId),
      // A damaged paging record must not hide the tickets that it came with.
      this.cache.getOrdersPagination(userId, orderType).catch(() => null),
    ]);
    const listedIds = orderType === OrderType.UPCOMING ? pagination?.order_ids : undefined;
    const orders = filterAndSortOrders(entries, orderType).filter(
      order => isTicket(order) || !listedIds || listedIds.includes(order.id),
    );
    return orders.length > 0 ? { orders, pagination: pagination ?? { has_more_items: false } } : undefined;
  }

  /** Both lists open together, and reading everything twice is felt on an old phone: they share one reading. */
  private getAllCacheEntries(userId: string): Promise<ClientOrder[]> {
    this.reading ??= this.openingDrawn
      .then(() => this.cache.getAllOrders(userId))
      .catch(error => {
        Logger.log('TicketRepository', 'getAllCacheEntriesError', { error, userId });
        return [];
      })
      .finally(() => {
        this.reading = undefined;
      });
    return this.reading;
  }

  getCacheEntry(userId: string, orderId: string): Promise<ClientOrder | null> {
    return this.cache.getOrder(userId, orderId).catch(error => {
      Logger.log('TicketRepository', 'getCacheEntryError', { error, userId, orderId });
      return null;
    });
  }

  /**
   * A phone that comes from the legacy flow has all its tickets there, and nobody can say when there is a network to
   * fetch them anew. The feature flag can change at any time, so every read checks.
   */
  private takeOverLegacyCopies(userId: string): Promise<void> {
    this.takeOver ??= moveLegacyCopies(userId, this.cache).finally(() => {
      this.takeOver = undefined;
    });
    return this.takeOver;
  }
}

/** The failure has been reported; the user has the saved tickets. */
const stayWithSaved = () => undefined;

/** Tickets that can't be kept, on a full phone for example, are shown all the same. */
async function saveQuietly(userId: string, ...saves: Promise<void>[]) {
  for (const save of await Promise.allSettled(saves)) {
    if (save.status === 'rejected') {
      Logger.log('TicketRepository', 'saveOrdersError', { error: save.reason, userId });
    }
  }
}
