import { Logger, permissions } from 'attendee-common';

/** Whether the user has decided, either way. Quiet notifications, which iOS allows by itself, are no decision. */
export async function checkIosNotificationPermission(): Promise<boolean> {
  try {
    const status = await permissions.check('notifications');
    return status === 'granted' || status === 'blocked';
  } catch (error) {
    Logger.log('Notifications', 'Could not check whether notifications are allowed', error);
    return true;
  }
}
