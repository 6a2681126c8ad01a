import type { DeviceInfo } from './deviceInfo';
import { requireSimulatedDevice } from './simulatedDevice';

export const deviceInfo: DeviceInfo = {
  uniqueId: () => requireSimulatedDevice().deviceInfo.uniqueId(),
  readableVersion: () => requireSimulatedDevice().deviceInfo.readableVersion(),
  isTablet: () => requireSimulatedDevice().deviceInfo.isTablet(),
};
