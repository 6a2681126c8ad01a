/*
 * Reads and removes the stored flag for the skipped notifications screen; only the text 'true'
 * counts as skipped.
 */
import { LOCAL_STORAGE_FLAGS } from '../../storage/LOCAL_STORAGE_FLAGS';
import { storage } from '../../storage/storage';

const { HAS_SKIPPED_NOTIFICATIONS_SCREEN } = LOCAL_STORAGE_FLAGS;

export const hasUserSkippedNotifications = async () =>
  (await storage.get(HAS_SKIPPED_NOTIFICATIONS_SCREEN)) === 'true';

export const removeUserSkippedNotificationsFlag = () => storage.remove(HAS_SKIPPED_NOTIFICATIONS_SCREEN);
