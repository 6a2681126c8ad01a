import type { MailApps } from './mailApps';
import { requireSimulatedDevice } from './simulatedDevice';

export const mailApps: MailApps = {
  openInbox: () => requireSimulatedDevice().mailApps.openInbox(),
};
