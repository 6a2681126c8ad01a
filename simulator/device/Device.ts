import type { Permission, PermissionStatus, ShareContent, SimulatedDevice } from 'attendee-common';
import { host } from '../host';
import { backend, framePage } from '../services';
import { askUser } from './alert';
import { Linking } from './linking';
import { watched } from './watched';

export interface DeviceSettings {
  online: boolean;
  locales: string[];
  timeZone: string;
  uses24HourClock: boolean;
  usesMetricSystem: boolean;
  isTablet: boolean;
  /** Where the phone is; null while it can't find out. */
  position: { latitude: number; longitude: number } | null;
  /** How things stand now; a permission that was never asked for is missing. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  /** What the user will say when asked; "granted" where nothing is set. */
  answers: Partial<Record<Permission, PermissionStatus>>;
}

/** The phone around the host application, as its controls set it. */
export class Device implements SimulatedDevice {
  settings = initialSettings();
  private networkStatus = watched({ isConnected: true, isInternetReachable: true });

  setOnline(online: boolean) {
    this.settings.online = online;
    backend.online = online;
    this.networkStatus.set({ isConnected: online, isInternetReachable: online });
  }

  /** Changes a permission as the user would in the system's settings. */
  setPermission(permission: Permission, status: PermissionStatus) {
    this.settings.permissions[permission] = status;
  }

  deviceInfo = {
    uniqueId: async () => host.state.stableId,
    readableVersion: () => '9.1.0.1',
    isTablet: () => this.settings.isTablet,
  };

  locales = {
    preferred: () =>
      this.settings.locales.map(languageTag => ({
        languageTag,
        languageCode: languageTag.split('-')[0] as string,
      })),
    timeZone: () => this.settings.timeZone,
    uses24HourClock: () => this.settings.uses24HourClock,
    usesMetricSystem: () => this.settings.usesMetricSystem,
  };

  network = {
    status: this.networkStatus.get,
    subscribe: this.networkStatus.subscribe,
  };

  permissions = {
    check: async (permission: Permission) => this.settings.permissions[permission] ?? 'denied',
    request: async (permission: Permission) => {
      const { permissions, answers } = this.settings;
      const status = permissions[permission] ?? 'denied';
      if (status !== 'denied') return status;
      const answer = answers[permission] ?? 'granted';
      this.setPermission(permission, answer);
      return answer;
    },
    openSettings: Linking.openSettings,
  };

  position = {
    current: async () => {
      const { permissions, position } = this.settings;
      if (permissions.location !== 'granted')
        throw { code: 1, message: 'Location permission was not granted' };
      if (!position) throw { code: 2, message: 'No position is available' };
      return position;
    },
  };

  shareSheet = {
    open: async (content: ShareContent) => ({
      shared: (await askUser('Share', content, ['Cancel', 'Share'])) === 'Share',
    }),
  };

  framePage = framePage;
}

/** The phone of this page. */
export const device = new Device();

function initialSettings(): DeviceSettings {
  return {
    online: true,
    locales: [...navigator.languages],
    timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    uses24HourClock: false,
    usesMetricSystem: false,
    isTablet: false,
    position: { latitude: 37.7749, longitude: -122.4194 },
    permissions: {},
    answers: {},
  };
}
