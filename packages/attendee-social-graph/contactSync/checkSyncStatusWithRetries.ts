import { Logger } from 'attendee-common';
import { getLoggableMessage } from '../data/client/errorMessages';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { ContactsSyncState } from '../data/client/serviceStates';
import { ContactError } from './ContactError';
import { ContextKey, StorageContext } from './StorageContext';
import { SyncSession } from './SyncSession';
import { trackSyncEvent } from './trackSyncEvent';

const MAX_TOTAL_WAIT_MS = 10 * 60_000;

interface PollOptions {
  /** Defaults to the id that is stored at the first poll. */
  syncId?: string;
  session?: SyncSession;
}

/** Resolves when the manual synchronization has finished. The first failed request ends the polling. */
export async function checkSyncStatusWithRetries(tryCount = 0, options: PollOptions = {}): Promise<void> {
  const { syncId, session = new SyncSession() } = options;
  try {
    await pollUntilFinished(tryCount, syncId, session);
    Logger.log('Logger', 'Finished contact sync');
  } catch (error) {
    session.throwIfEnded();
    Logger.log('Logger', 'Error getting sync state', getLoggableMessage(error));
    trackSyncEvent('FAILED_TO_GET_SYNC_STATE');
    throw new ContactError('Unable to sync contacts at this time. Please try again later.', error);
  }
}

export const getRetryDelay = (tryCount: number): number => (tryCount < 20 ? 1500 : 10_000);

async function pollUntilFinished(firstTry: number, knownId: string | undefined, session: SyncSession) {
  let syncId = knownId;
  let waited = 0;
  for (let tryCount = firstTry; ; tryCount += 1) {
    Logger.log('Logger', 'Try count', tryCount);
    const storedId = await session.guard(StorageContext.get(ContextKey.ContactsSyncId));
    syncId ??= storedId ?? undefined;
    // Asked even without a stored id: the feed's alert removes it when it sees the sync finish first.
    const state = syncId && (await session.guard(SocialGraphHttpClient.getSyncStatus(syncId)));
    if (state === ContactsSyncState.FINISHED) return;
    if (!storedId) throw new ContactError('There is no syncId.');
    if (waited >= MAX_TOTAL_WAIT_MS) throw new Error('The synchronization did not finish in time');

    const delay = getRetryDelay(tryCount);
    await session.wait(delay);
    waited += delay;
  }
}
