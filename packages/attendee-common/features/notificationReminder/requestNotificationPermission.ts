import { permissions } from '../../device/permissions';
import { Logger } from '../../logger/Logger';
import { HEAP_EVENTS, trackReminderEvent } from './notificationAnalytics';
import { requestPushNotifications } from './requestPushNotifications';

/** Whether the app may send notifications. Asks the user, through the host, unless it may already. Never fails. */
export async function requestNotificationPermission(): Promise<boolean> {
  if (await areNotificationsAllowed()) return true;
  const isAllowed = await requestPushNotifications();
  trackReminderEvent(HEAP_EVENTS.REQUEST_NOTIFICATIONS_SUBMIT, { submission: String(isAllowed) });
  return isAllowed;
}

/** Quiet notifications, which iOS allows by itself, don't count: the user was never asked. */
async function areNotificationsAllowed() {
  try {
    return (await permissions.check('notifications')) === 'granted';
  } catch (error) {
    Logger.log('Could not check whether notifications are allowed', error);
    return false;
  }
}
