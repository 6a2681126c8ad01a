import { fireAndForget, followAccount, onUserGone } from 'attendee-common';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';

const cache = new AsyncTicketStorage();

// Listens from the start: users also sign out while no tickets root is mounted, or while the app is not running.
onUserGone(userId => fireAndForget('clearUserCache', () => cache.clearUserCache(userId)));
followAccount(account => {
  if (account.status === 'user') fireAndForget('clearOtherCaches', () => clearOtherCaches(account.id));
});

/** The host no longer names a user who has left unseen, so the ids are taken from the cache. */
async function clearOtherCaches(currentId: string) {
  const userIds = (await cache.getUserIds()).filter(userId => userId !== currentId);
  await Promise.all(userIds.map(userId => cache.clearUserCache(userId)));
}
