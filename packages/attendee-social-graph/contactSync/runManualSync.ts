import { networkIsAwake, onSessionChange } from 'attendee-common';
import { broadcastSuggestionsFailedToLoad } from '../permissions/onboardingBroadcasts';
import { finishSync } from './finishSync';
import { ContextKey, StorageContext } from './StorageContext';
import { SyncSession, SyncStoppedError } from './SyncSession';
import { hasAgreedToSync, NoConsentError } from './syncConsent';
import { syncContacts } from './syncContacts';

let running: ReturnType<typeof syncContacts> | undefined;
onSessionChange(() => {
  running = undefined;
});

/** Whether the user's sync runs in this process. What is stored of one can be left over from before a restart. */
export const isManualSyncRunning = () => running !== undefined;

/**
 * Syncs the contacts and records the outcome, whether or not a screen still waits for it. Rejects with a
 * `NoConsentError` for a user who has not agreed. A call during a sync joins that one: parallel uploads would overwrite
 * each other's stored id.
 */
export function runManualSync(): ReturnType<typeof syncContacts> {
  if (running) return running;
  const sync = syncAndRecord().finally(() => {
    if (running === sync) running = undefined;
  });
  running = sync;
  return sync;
}

async function syncAndRecord() {
  if (!(await hasAgreedToSync())) throw new NoConsentError();
  const session = new SyncSession();
  try {
    // The user's return from the system's settings can start a sync, and a write that fails isn't repeated.
    await session.guard(networkIsAwake());
    const result = await syncContacts();
    // The feed removes the id when it sees the end first. Finishing again would bring its closed banner back.
    const isFinished =
      result.hasContacts && !(await session.guard(StorageContext.get(ContextKey.ContactsSyncId)));
    if (!isFinished) finishSync();
    return result;
  } catch (error) {
    if (!(error instanceof SyncStoppedError)) broadcastSuggestionsFailedToLoad();
    throw error;
  }
}
