import type { Permissions } from './permissions';
import { requireSimulatedDevice } from './simulatedDevice';

export const permissions: Permissions = {
  check: permission => requireSimulatedDevice().permissions.check(permission),
  request: permission => requireSimulatedDevice().permissions.request(permission),
  openSettings: () => requireSimulatedDevice().permissions.openSettings(),
};
