import type { OrderType } from '../orders/orderTypes';

export const OFFLINE_STORAGE_PREFIX = 'offlineTickets';

/** Counts up when the stored form of an order changes; entries of other versions are never read. */
export const SCHEMA_VERSION = 1;

const PAGINATION = 'orders_pagination:';

/** Of one order, or without one the beginning of all the user's keys. */
export const getAsyncOfflineStorageKey = (userId: string, orderId = '') =>
  `${OFFLINE_STORAGE_PREFIX}:v${SCHEMA_VERSION}:${userId}:${orderId}`;

export const getAsyncOfflineOrdersPaginationKey = (userId: string, orderType: OrderType) =>
  getAsyncOfflineStorageKey(userId, PAGINATION + orderType);

export const isOrdersPaginationKey = (key: string, userId: string) =>
  key.startsWith(getAsyncOfflineStorageKey(userId)) && key.includes(PAGINATION);

/** Matches the user's keys of every schema version. */
export const getAsyncOfflineStorageVersionlessPattern = (userId: string) =>
  new RegExp(`^${OFFLINE_STORAGE_PREFIX}:v\\d+:${userId.replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&')}:`);

/** Whose entry stands under the key, in whichever schema version. */
export const userOfKey = (key: string): string | undefined => ENTRY_OF_USER.exec(key)?.[1];

const ENTRY_OF_USER = new RegExp(`^${OFFLINE_STORAGE_PREFIX}:v\\d+:([^:]*):`);
