/*
 * Loads an order from the device's storage or from the platform. Both sources pass through
 * `toOrder`, so the stored text has to be JSON in the shape of the platform's record. Failures
 * come back as `OrderError` values, and callers tell them from an order by the `id` field, which
 * an error lacks.
 */
import { asRecord, asText, pathSegment, platformApi, storage } from 'attendee-common';
import type { ChangesOrder } from './ChangesOrder';
import { toOrder } from './toOrder';

export interface OrderError {
  message: string;
}

export interface LoadOptions {
  /** Somebody waits for the order, but can go on without it. */
  hasFallback?: boolean;
}

/** Prefers the copy that the tickets feature has saved, whatever its age. Never rejects. */
export async function fetchOrder(orderId: string): Promise<ChangesOrder | OrderError> {
  const stored = await fetchOrderFromStorage(orderId);
  // A missing copy, broken JSON and a record that `toOrder` rejects all end here without an `id`,
  // so each of them leads to the network.
  return 'id' in stored ? stored : fetchOrderFromNetwork(orderId);
}

export async function fetchOrderFromStorage(orderId: string): Promise<ChangesOrder | OrderError> {
  try {
    const text = await storage.get(getAsyncStorageKey(orderId));
    return text ? toOrder(JSON.parse(text)) : { message: 'Order not found in storage' };
  } catch (error) {
    return toOrderError(error);
  }
}

export const getAsyncStorageKey = (orderId: string) => `Tickets.Order.${orderId}`;

export async function fetchOrderFromNetwork(
  orderId: string,
  options?: LoadOptions,
): Promise<ChangesOrder | OrderError> {
  try {
    const expand = 'attendees,attendees.assigned_unit,event,event.logo';
    return toOrder(await platformApi.get(`/orders/${pathSegment(orderId)}/`, { expand }, options));
  } catch (error) {
    return toOrderError(error);
  }
}

const toOrderError = (error: unknown): OrderError => ({
  message: asText(asRecord(error)?.message) || 'An unknown error occurred',
});
