import { Logger } from 'attendee-common';
import { getLoggableMessage } from '../data/client/errorMessages';
import { SocialGraphHttpClient, type UploadableContact } from '../data/client/SocialGraphHttpClient';
import { ContactError } from './ContactError';
import { checkSyncStatusWithRetries } from './checkSyncStatusWithRetries';
import { getContacts } from './getContacts';
import { ContactBackgroundSyncState, ContextKey, StorageContext } from './StorageContext';
import { SyncSession } from './SyncSession';
import { trackSyncEvent } from './trackSyncEvent';
import { writeInBackground } from './writeInBackground';

/**
 * The sync that the user asked for: resolves once the service has matched the contacts, and the caller then calls
 * `finishSync`. Rejects with a `SyncStoppedError` if the user signs out meanwhile.
 */
export async function syncContacts(): Promise<{ hasContacts: boolean }> {
  const session = new SyncSession();
  Logger.log('Logger', 'Starting contact sync');
  trackSyncEvent('MANUAL_SYNC_STARTED');
  try {
    await session.guard(
      StorageContext.put(ContextKey.ContactBackgroundSyncStateKey, ContactBackgroundSyncState.VISIBLE),
    );
    const contacts = await getContacts(session);
    Logger.log('Logger', 'Contacts length', contacts.length);
    if (contacts.length === 0) {
      trackSyncEvent('NO_CONTACTS_TO_SYNC');
      Logger.log('Logger', 'No contacts to sync.');
      return { hasContacts: false };
    }

    const syncId = await uploadContacts(contacts, session);
    await checkSyncStatusWithRetries(0, { syncId, session });
    trackSyncEvent('MANUAL_SYNC_COMPLETED');
    return { hasContacts: true };
  } catch (error) {
    // After a sign-out, whatever is stored belongs to the next user.
    session.throwIfEnded();
    Logger.log('Logger', 'Error syncing contacts:', getLoggableMessage(error));
    trackSyncEvent('MANUAL_SYNC_ERROR');
    writeInBackground(
      StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey),
      StorageContext.remove(ContextKey.ContactsSyncId),
    );
    throw error;
  }
}

/** Resolves to the id of the synchronization. */
export async function uploadContacts(
  contacts: readonly UploadableContact[],
  session = new SyncSession(),
): Promise<string> {
  try {
    const syncId = await session.guard(SocialGraphHttpClient.startSync(contacts.length, session.confirmUser));
    await session.guard(SocialGraphHttpClient.upload(syncId, contacts, 'manual', session.confirmUser));
    // Not before: the service never finishes a sync whose upload has ended with the app.
    await session.guard(StorageContext.put(ContextKey.ContactsSyncId, syncId));
    return syncId;
  } catch (error) {
    session.throwIfEnded();
    Logger.log('Logger', 'Error uploading contacts', getLoggableMessage(error));
    trackSyncEvent('FAILED_TO_UPLOAD_CONTACTS');
    throw new ContactError('Failed to upload contacts. Please try again.', error);
  }
}
