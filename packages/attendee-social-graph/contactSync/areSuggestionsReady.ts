/*
 * Reads the id of the user's stored manual sync and sends a single status request for it, with no
 * polling. Every outcome but a finished sync, errors included, comes out as false.
 */
import { Logger } from 'attendee-common';
import { getLoggableMessage } from '../data/client/errorMessages';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { ContactsSyncState } from '../data/client/serviceStates';
import { ContextKey } from './StorageContext';
import { SyncSession } from './SyncSession';

/** Asks once whether this user's manual sync has finished. Never rejects; false if the user changes meanwhile. */
export async function areSuggestionsReady(): Promise<boolean> {
  const session = new SyncSession();
  try {
    // Null for a guest too, who therefore causes no request.
    const syncId = await session.readOwn(ContextKey.ContactsSyncId);
    if (!syncId) {
      Logger.log('Logger', 'There is no syncId.');
      return false;
    }
    return (await session.guard(SocialGraphHttpClient.getSyncStatus(syncId))) === ContactsSyncState.FINISHED;
  } catch (error) {
    Logger.log('Logger', 'Error getting sync state', getLoggableMessage(error));
    return false;
  }
}
