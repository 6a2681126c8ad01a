import { storage } from '../../storage/storage';

/** Onboarding writes "true" here when the user skips its question about notifications. */
const HAS_SKIPPED_NOTIFICATIONS_SCREEN = 'hasSkippedNotificationsScreen';

export const hasUserSkippedNotifications = async () =>
  (await storage.get(HAS_SKIPPED_NOTIFICATIONS_SCREEN)) === 'true';

export const removeUserSkippedNotificationsFlag = () => storage.remove(HAS_SKIPPED_NOTIFICATIONS_SCREEN);
