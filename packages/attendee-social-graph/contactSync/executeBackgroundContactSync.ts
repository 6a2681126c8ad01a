/*
 * Decides whether a background sync is due, runs it, and records its time. One session is created
 * before the consent is read and handed on to the upload, so that both belong to the same user. A
 * skipped sync is tracked with its reason and resolves; a failed one is tracked and rejects.
 */
import { Authentication, Logger } from 'attendee-common';
import { getLoggableMessage } from '../data/client/errorMessages';
import { backgroundContactsSync } from './backgroundContactsSync';
import { DeviceContacts } from './DeviceContacts';
import { ContextKey, StorageContext } from './StorageContext';
import { SyncSession } from './SyncSession';
import { trackSyncEvent } from './trackSyncEvent';

/**
 * The keys are also the reasons sent with the tracking event, so renaming one changes the tracked
 * data.
 */
const SKIP_MESSAGES = {
  notSyncedBefore: 'No previous sync found, skipping',
  noContactPermission: 'No contacts permission, skipping',
  notTime: 'Not time for background sync, skipping',
} as const;

/** Uploads the address book again if this user has synced before, grants full access, and the interval has passed. */
export async function executeBackgroundContactSync(intervalMs: number): Promise<void> {
  const session = new SyncSession();
  trackSyncEvent('BACKGROUND_SYNC_STARTED');
  try {
    const reason = await session.guard(findReasonToSkip(intervalMs, session));
    if (reason) {
      Logger.log('Logger', `[BackgroundSync] ${SKIP_MESSAGES[reason]}`);
      trackSyncEvent('BACKGROUND_SYNC_NOT_SYNCED', { reason });
      return;
    }
    trackSyncEvent('BACKGROUND_SYNC_SUBMITTED');
    await session.guard(backgroundContactsSync(session));
    // Written only after the upload has succeeded. After a failure the old time stays, and the
    // sync remains due.
    await updateLastSyncTime();
    trackSyncEvent('BACKGROUND_SYNC_SUCCESS');
  } catch (error) {
    // Leaves without tracking an error if the user has changed meanwhile.
    session.throwIfEnded();
    Logger.log('Logger', 'Error during background sync:', getLoggableMessage(error));
    trackSyncEvent('BACKGROUND_SYNC_ERROR');
    throw error;
  }
}

/**
 * The first gate that fails gives the reason, so a user who has never synced is reported as
 * 'notSyncedBefore' even if the permission is missing too. Limited access counts as no permission.
 */
async function findReasonToSkip(
  intervalMs: number,
  session: SyncSession,
): Promise<keyof typeof SKIP_MESSAGES | undefined> {
  const hasSyncedOnce = (await session.readOwn(ContextKey.HasSyncedOnce)) === 'true';
  if (!hasSyncedOnce || !(await Authentication.isAuthenticated())) return 'notSyncedBefore';
  if ((await DeviceContacts.checkPermissionStatus()) !== 'granted') return 'noContactPermission';
  if (!(await shouldRunBackgroundSync(intervalMs))) return 'notTime';
  return undefined;
}

/** False where no time, or no number, is stored. */
async function shouldRunBackgroundSync(intervalMs: number): Promise<boolean> {
  // A missing entry parses to NaN, and a comparison with NaN is false. With a stored time of 1,000
  // and an interval of 5,000, the sync is due from 6,000 on.
  const lastSyncedAt = Number.parseInt((await StorageContext.get(ContextKey.LastSyncedAt)) ?? '', 10);
  return Date.now() - lastSyncedAt >= intervalMs;
}

const updateLastSyncTime = () => StorageContext.put(ContextKey.LastSyncedAt, String(Date.now()));
