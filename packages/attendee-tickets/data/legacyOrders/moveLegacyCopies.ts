import { Logger, whileSameAccount } from 'attendee-common';
import type { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import type { ClientOrder } from '../orders/ClientOrder';
import { mapOrderResponses } from '../orders/mapOrderResponses';
import { newestOrders } from '../orders/newestOrders';
import { readLegacyCopies, removeLegacyCopies } from './orderCopies';

/** Moves what the legacy flow has saved to the offline cache. Never fails. */
export async function moveLegacyCopies(userId: string, cache: AsyncTicketStorage): Promise<void> {
  try {
    const copies = newestOrders(mapOrderResponses(await whileSameAccount(readLegacyCopies())));
    if (copies.length === 0) return;
    await replaceLegacyCopies(copies, saveNewer(userId, cache, copies));
  } catch (error) {
    Logger.log('TicketRepository', 'takeOverLegacyCopiesError', { error, userId });
  }
}

async function saveNewer(userId: string, cache: AsyncTicketStorage, copies: ClientOrder[]) {
  const cached = await whileSameAccount(cache.getAllOrders(userId));
  // On a tie the copy wins: saving an order in the cache removes its copies, so this one was written later.
  const unchanged = new Set(cached);
  await cache.saveOrders(
    userId,
    newestOrders([...cached, ...copies]).filter(order => !unchanged.has(order)),
  );
}

/** Removes the legacy copies of the orders once `save` has succeeded, and not before. */
export async function replaceLegacyCopies(orders: readonly ClientOrder[], save: Promise<void>) {
  await whileSameAccount(save);
  await removeLegacyCopies(orders.map(({ id }) => id));
}
