import { hostModules } from '../../host';
import { Logger } from '../../logger/Logger';

/** Whether the user allows notifications, asked by the host. Never fails. */
export async function requestPushNotifications(): Promise<boolean> {
  try {
    const { NotificationPermissionBridge } = hostModules;
    if (!NotificationPermissionBridge) throw new Error('This host can not ask for notifications');
    return await NotificationPermissionBridge.requestNotificationPermission();
  } catch (error) {
    Logger.log('Error received while calling NotificationPermissionBridge: ', error);
    return false;
  }
}
