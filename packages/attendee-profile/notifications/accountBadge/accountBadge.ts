import { Logger } from 'attendee-common';
import { hostModules } from 'attendee-common/host';
import { Platform } from 'react-native';

/** A dot on the host's Account tab. */
export function setAccountBadge(isShown: boolean) {
  try {
    // An empty text is a badge without a number.
    hostModules.UserNotificationsBadge?.setBadge?.(isShown ? '' : null, 'profile');
  } catch (error) {
    Logger.log('Error updating notification badge for Account', error);
  }
}

/** Android's host also keeps a badge of its own. */
export async function syncAccountBadge() {
  if (Platform.OS !== 'android') return;
  try {
    await hostModules.AccountBadgeBridge?.syncBadge?.();
  } catch (error) {
    Logger.log('Error syncing the badge for Account', error);
  }
}
