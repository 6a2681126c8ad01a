import { permissions } from 'attendee-common';
import { Platform } from 'react-native';

const ANDROID_13 = 33;

/** Older versions of Android, and iOS, don't ask for a permission that this screen could help with. */
export const isAndroid13OrHigher = () => Platform.OS === 'android' && Number(Platform.Version) >= ANDROID_13;

/** Also true when the user was never asked. */
export const hasDeniedNotifications = async (): Promise<boolean> =>
  isAndroid13OrHigher() && (await permissions.check('notifications')) !== 'granted';
