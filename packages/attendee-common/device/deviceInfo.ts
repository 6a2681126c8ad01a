import { getReadableVersion, getUniqueId, isTablet } from 'react-native-device-info';

export interface DeviceInfo {
  uniqueId(): Promise<string>;
  /** The app's version and build number, joined by a full stop. */
  readableVersion(): string;
  isTablet(): boolean;
}

export const deviceInfo: DeviceInfo = {
  uniqueId: getUniqueId,
  readableVersion: getReadableVersion,
  isTablet,
};
