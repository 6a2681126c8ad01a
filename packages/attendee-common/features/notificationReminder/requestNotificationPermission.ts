import { permissions } from '../../device/permissions';
import { hostModules } from '../../host';
import { Logger } from '../../logger/Logger';
import { HEAP_EVENTS, trackReminderEvent } from './notificationAnalytics';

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

async function requestPushNotifications(): Promise<boolean> {
  try {
    const { NotificationPermissionBridge } = hostModules;
    if (!NotificationPermissionBridge) throw new Error('This host can not ask for notifications');
    return await NotificationPermissionBridge.requestNotificationPermission();
  } catch (error) {
    Logger.log('Error received while calling NotificationPermissionBridge: ', error);
    return false;
  }
}
