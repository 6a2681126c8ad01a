import type { Permission, PermissionStatus, ShareContent, SimulatedDevice } from 'attendee-common';
import { host } from '../host';
import { backend, framePage } from '../services';
import { askUser } from './alert';
import { underPrompt } from './appState';
import { fontScale } from './fontScale';
import { Linking } from './linking';
import { phonePlatform } from './phone';
import { pickImage } from './pickImage';
import { watched } from './watched';

type NetworkStatus = ReturnType<SimulatedDevice['network']['status']>;

export interface DeviceSettings {
  online: boolean;
  locales: string[];
  /** Android's. */
  apiLevel: number;
  timeZone: string;
  uses24HourClock: boolean;
  usesMetricSystem: boolean;
  isTablet: boolean;
  /** The system's text size; 1 is the default. */
  fontScale: number;
  /** Where the phone is; null while it can't find out. */
  position: { latitude: number; longitude: number } | null;
  /** How things stand now; a permission that was never asked for is missing. A "limited" location is "Approximate". */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  /** What the user will say when asked; "granted" where nothing is set. */
  answers: Partial<Record<Permission, PermissionStatus>>;
}

/** The phone around the host application, as its controls set it. */
export class Device implements SimulatedDevice {
  settings = initialSettings();
  private networkStatus = watched<NetworkStatus>({ isConnected: true, isInternetReachable: true });

  setOnline(online: boolean) {
    this.settings.online = online;
    backend.online = online;
    const report = (isInternetReachable: boolean | null) =>
      this.networkStatus.set({ isConnected: this.settings.online, isInternetReachable });
    if (!online || phonePlatform === 'android' || this.networkStatus.get().isConnected) return report(online);
    // iOS knows that the internet is back only after a request has got through.
    report(null);
    setTimeout(() => report(this.settings.online));
  }

  setFontScale(scale: number) {
    this.settings.fontScale = scale;
    fontScale.set(scale);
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
    // A language without a country takes the phone's region.
    country: () => new Intl.Locale(this.settings.locales[0] ?? 'en').region ?? 'US',
    timeZone: () => this.settings.timeZone,
    uses24HourClock: () => this.settings.uses24HourClock,
    usesMetricSystem: () => this.settings.usesMetricSystem,
  };

  network = {
    status: this.networkStatus.get,
    subscribe: this.networkStatus.subscribe,
  };

  permissions = {
    check: async (permission: Permission) =>
      reported(permission, this.settings.permissions[permission] ?? 'denied'),
    request: async (permission: Permission) => {
      const { permissions, answers } = this.settings;
      const status = permissions[permission] ?? 'denied';
      if (status !== 'denied') return reported(permission, status);
      return underPrompt(() => {
        const answer = answers[permission] ?? 'granted';
        this.setPermission(permission, answer);
        return reported(permission, answer);
      });
    },
    openSettings: Linking.openSettings,
  };

  position = {
    current: async () => {
      const { permissions, position } = this.settings;
      if (permissions.location !== 'granted' && permissions.location !== 'limited') {
        throw phonePlatform === 'android'
          ? { code: 2, message: 'No location provider available.' }
          : { code: 1, message: 'Location permission was not granted' };
      }
      if (!position) throw { code: 2, message: 'No position is available' };
      if (permissions.location === 'granted') return position;
      return {
        latitude: Number(position.latitude.toFixed(2)),
        longitude: Number(position.longitude.toFixed(2)),
      };
    },
  };

  shareSheet = {
    open: async ({ linkPreview: _, ...content }: ShareContent) => {
      const image = content.url?.startsWith('data:image/') ? content.url : undefined;
      const details = { ...content, url: image ? undefined : content.url, filename: sharedFilename(content) };
      return { shared: (await askUser('Share', details, ['Cancel', 'Share'], image)) === 'Share' };
    },
  };

  imagePicker = {
    takePhoto: async (maxSide: number) =>
      phonePlatform === 'android' && this.settings.permissions.camera !== 'granted'
        ? { errorCode: 'others', errorMessage: 'The camera permission was not granted' }
        : pickImage(maxSide, 'environment'),
    chooseFromLibrary: (maxSide: number) => pickImage(maxSide),
  };

  mailApps = {
    openInbox: () => Linking.openURL(phonePlatform === 'ios' ? 'message://' : 'mailto:'),
  };

  framePage = framePage;
}

/** The phone of this page. */
export const device = new Device();

/** Both systems report an approximate location as granted. */
function reported(permission: Permission, status: PermissionStatus): PermissionStatus {
  return permission === 'location' && status === 'limited' ? 'granted' : status;
}

/** Only data is given a name, and on Android its type decides the extension. */
function sharedFilename({ url = '', filename }: ShareContent) {
  const extension = /^data:\w+\/(\w+)/.exec(url)?.[1];
  if (!extension || !filename) return undefined;
  return phonePlatform === 'android' ? `${filename.replace(/\.\w+$/, '')}.${extension}` : filename;
}

function initialSettings(): DeviceSettings {
  return {
    online: true,
    locales: [...navigator.languages],
    apiLevel: 34,
    timeZone: Intl.DateTimeFormat().resolvedOptions().timeZone,
    uses24HourClock: false,
    usesMetricSystem: false,
    isTablet: false,
    fontScale: 1,
    position: { latitude: 40.7209, longitude: -73.9612 },
    permissions: {},
    answers: {},
  };
}
