import { areSuggestionsReady } from '../contactSync/areSuggestionsReady';
import { finishSync } from '../contactSync/finishSync';
import { isManualSyncRunning } from '../contactSync/runManualSync';
import { ContactBackgroundSyncState, ContextKey, StorageContext } from '../contactSync/StorageContext';
import { SyncSession } from '../contactSync/SyncSession';
import { writeInBackground } from '../contactSync/writeInBackground';

export type ShownSyncState = ContactBackgroundSyncState | null;

const { VISIBLE, HIDDEN, COMPLETED } = ContactBackgroundSyncState;

/** Shows the stored state at once, then settles a sync that is no longer running. Resolves to the final state. */
export async function refreshSyncState(show: (state: ShownSyncState) => void): Promise<ShownSyncState> {
  const session = new SyncSession();
  const stored = await session.guard(readState());
  show(stored);
  if (stored !== VISIBLE && stored !== HIDDEN) return stored;

  if (!(await session.guard(StorageContext.get(ContextKey.ContactsSyncId)))) {
    // The id comes after the upload, and is also gone when the sync has finished since the first read.
    const current = await session.guard(readState());
    const state = current === COMPLETED || isManualSyncRunning() ? current : null;
    if (!state) writeInBackground(StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey));
    show(state);
    return state;
  }

  if (!(await areSuggestionsReady())) return stored;
  finishSync();
  show(COMPLETED);
  return COMPLETED;
}

async function readState(): Promise<ShownSyncState> {
  const stored = await StorageContext.get(ContextKey.ContactBackgroundSyncStateKey);
  return Object.values(ContactBackgroundSyncState).find(state => state === stored) ?? null;
}
