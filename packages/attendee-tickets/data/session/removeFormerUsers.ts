import { followAccount, Logger } from 'attendee-common';
import { removeLegacyCopies } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';

// Listens from the start: users also sign out while no tickets root is mounted, or while the app is not running.
followAccount((account, change) => {
  if (change === 'left') removeLegacyCopies();
  if (account.status === 'user') clearOfflineCache({ except: account.id });
  else if (change === 'left') clearOfflineCache();
});

/** The host no longer names a user who has left, so the ids are taken from the cache. */
async function clearOfflineCache({ except }: { except?: string } = {}) {
  const cache = new AsyncTicketStorage();
  try {
    const userIds = (await cache.getUserIds()).filter(userId => userId !== except);
    await Promise.all(userIds.map(userId => cache.clearUserCache(userId)));
  } catch (error) {
    Logger.log('TicketRepositoryProvider', 'clearUserCacheError', { error });
  }
}
