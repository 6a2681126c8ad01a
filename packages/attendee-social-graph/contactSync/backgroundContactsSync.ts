/*
 * Reads the device's contacts and uploads them in two requests, one that opens a synchronization
 * and one that sends the numbers. The caller's session runs through every step, so a change of
 * user ends the work at the next guarded await.
 */
import { Authentication, Logger } from 'attendee-common';
import { getLoggableMessage } from '../data/client/errorMessages';
import { SocialGraphHttpClient, type UploadableContact } from '../data/client/SocialGraphHttpClient';
import { ContactError } from './ContactError';
import { getContacts } from './getContacts';
import { type SyncSession, SyncStoppedError } from './SyncSession';
import { trackSyncEvent } from './trackSyncEvent';

/** Uploads the address book in the session in which the caller has read the consent. Stores nothing and doesn't poll. */
export async function backgroundContactsSync(session: SyncSession): Promise<void> {
  try {
    if (!(await session.guard(Authentication.isAuthenticated()))) throw new SyncStoppedError();
    const contacts = await getContacts(session);
    // Returns normally, so `executeBackgroundContactSync` counts this as a success and waits a
    // full interval before it tries again.
    if (contacts.length === 0) {
      Logger.log('Logger', '[BackgroundSync] No contacts to sync.');
      trackSyncEvent('BACKGROUND_SYNC_NO_CONTACTS');
      return;
    }
    await uploadBackgroundContacts(contacts, session);
  } catch (error) {
    Logger.log('Logger', '[BackgroundSync] Error syncing contacts:', getLoggableMessage(error));
    throw error;
  }
}

async function uploadBackgroundContacts(contacts: UploadableContact[], session: SyncSession) {
  try {
    // Both requests are handed `confirmUser`, because the host may already hold another user's
    // token while the session still looks unchanged.
    const syncId = await session.guard(SocialGraphHttpClient.startSync(contacts.length, session.confirmUser));
    await session.guard(SocialGraphHttpClient.upload(syncId, contacts, 'background', session.confirmUser));
  } catch (error) {
    // Comes first, so that the departure of the user isn't tracked as a failed upload.
    session.throwIfEnded();
    Logger.log('Logger', 'Error uploading contacts in background', getLoggableMessage(error));
    // The caller tracks the same event once more without a stage, so a failed upload shows up as
    // two events.
    trackSyncEvent('BACKGROUND_SYNC_ERROR', { stage: 'upload' });
    throw new ContactError('Failed to upload contacts in background. Please try again.', error);
  }
}
