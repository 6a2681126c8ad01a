import { Platform } from 'react-native';
import {
  type AndroidPermission,
  check,
  checkNotifications,
  type IOSPermission,
  type NotificationsResponse,
  openSettings,
  PERMISSIONS,
  request,
  requestMultiple,
  requestNotifications,
} from 'react-native-permissions';
import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';

export type Permission = 'location' | 'notifications' | 'contacts' | 'camera' | 'photoLibrary';

/**
 * "denied" can still be asked for, "blocked" only be changed in the system's settings.
 * "provisional": iOS delivers notifications quietly, the user was never asked.
 */
export type PermissionStatus = 'granted' | 'limited' | 'provisional' | 'denied' | 'blocked' | 'unavailable';

export interface Permissions {
  /** Never asks the user. Android can't tell "blocked" from "denied" here, only `request` can. */
  check(permission: Permission): Promise<PermissionStatus>;
  request(permission: Permission): Promise<PermissionStatus>;
  /** Opens the app's page in the system's settings. */
  openSettings(): Promise<void>;
}

export const permissions: Permissions = {
  check: permission => withTimeLimit(readStatus(permission), timeLimits.lookup),
  async request(permission) {
    const startedAt = Date.now();
    const status = await requestStatus(permission);
    if (Platform.OS !== 'android' || status !== 'blocked') return status;
    // A dialog that the user has dismissed also counts as "blocked" there, though the next request shows it again.
    const isDismissed = Date.now() - startedAt >= FASTEST_USER_MS && !dismissed.has(permission);
    if (isDismissed) dismissed.add(permission);
    return isDismissed ? 'denied' : 'blocked';
  },
  openSettings: () => openSettings('application'),
};

/** Nobody reads and answers a dialog in less time. Without one, Android answers at once. */
const FASTEST_USER_MS = 1000;

/** Only once each: a slow phone takes as long without a dialog, and must still lead to the settings. */
const dismissed = new Set<Permission>();

async function requestStatus(permission: Permission): Promise<PermissionStatus> {
  if (permission === 'notifications') return notificationStatus(await requestNotifications());
  const asked = systemPermissions(permission);
  const [only] = asked;
  if (asked.length === 1 && only) return request(only);
  const answers = await requestMultiple(asked);
  return best(asked.map(name => answers[name]));
}

async function readStatus(permission: Permission): Promise<PermissionStatus> {
  if (permission === 'notifications') return notificationStatus(await checkNotifications());
  return best(await Promise.all(systemPermissions(permission).map(check)));
}

function systemPermissions(permission: Exclude<Permission, 'notifications'>) {
  return Platform.OS === 'ios' ? IOS[permission] : ANDROID[permission]();
}

const IOS: Record<Exclude<Permission, 'notifications'>, IOSPermission[]> = {
  location: [PERMISSIONS.IOS.LOCATION_WHEN_IN_USE],
  contacts: [PERMISSIONS.IOS.CONTACTS],
  camera: [PERMISSIONS.IOS.CAMERA],
  photoLibrary: [PERMISSIONS.IOS.PHOTO_LIBRARY],
};

const ANDROID: Record<Exclude<Permission, 'notifications'>, () => AndroidPermission[]> = {
  // Since version 12 the user may allow the approximate position alone, and must be asked for both together.
  location: () => [PERMISSIONS.ANDROID.ACCESS_FINE_LOCATION, PERMISSIONS.ANDROID.ACCESS_COARSE_LOCATION],
  contacts: () => [PERMISSIONS.ANDROID.READ_CONTACTS],
  camera: () => [PERMISSIONS.ANDROID.CAMERA],
  photoLibrary: () => [
    Number(Platform.Version) >= 33
      ? PERMISSIONS.ANDROID.READ_MEDIA_IMAGES
      : PERMISSIONS.ANDROID.READ_EXTERNAL_STORAGE,
  ],
};

/** One allowed form of a permission is enough; else the first, most exact one tells. */
function best(statuses: PermissionStatus[]): PermissionStatus {
  return statuses.find(status => status === 'granted') ?? statuses[0] ?? 'unavailable';
}

function notificationStatus({ status, settings }: NotificationsResponse): PermissionStatus {
  return status === 'granted' && settings.provisional ? 'provisional' : status;
}
