import { Logger, permissions, requestPushNotifications } from 'attendee-common';
import { Platform } from 'react-native';

/** Whether the app may send notifications. Asks through the host, unless Android has the permission already. */
export const requestNotificationPermission = async () =>
  (await checkAndroidNotificationPermission()) || requestPushNotifications();

async function checkAndroidNotificationPermission() {
  if (Platform.OS !== 'android') return false;
  try {
    return (await permissions.check('notifications')) === 'granted';
  } catch (error) {
    Logger.log('Could not check whether notifications are allowed', error);
    return false;
  }
}
