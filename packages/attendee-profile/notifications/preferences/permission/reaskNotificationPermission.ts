import { permissions, requestPushNotifications, storage } from 'attendee-common';
import { isAndroid13OrHigher } from './hasDeniedNotifications';

/** There once the user has refused. Android would not ask again, so only its settings can help. */
const BLOCKED_KEY = 'notification_permission_blocked';

export async function reaskNotificationPermission() {
  if (!isAndroid13OrHigher()) return;
  const isBlocked = (await storage.get(BLOCKED_KEY)) !== null;
  if (isBlocked) await permissions.openSettings();
  else if (await requestPushNotifications()) await storage.remove(BLOCKED_KEY);
  else await storage.set(BLOCKED_KEY, 'true');
}
