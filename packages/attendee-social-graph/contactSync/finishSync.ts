import { ContactBackgroundSyncState, ContextKey, StorageContext } from './StorageContext';
import { writeInBackground } from './writeInBackground';

/** Records a finished manual sync, and with it the user's consent to later background syncs. */
export function finishSync() {
  writeInBackground(
    StorageContext.put(ContextKey.ContactBackgroundSyncStateKey, ContactBackgroundSyncState.COMPLETED),
    StorageContext.remove(ContextKey.ContactsSyncId),
    StorageContext.put(ContextKey.HasSyncedOnce, 'true'),
    StorageContext.put(ContextKey.LastSyncedAt, String(Date.now())),
  );
}
