import type { DeviceInfo } from './deviceInfo';
import type { ImagePicker } from './imagePicker';
import type { Locales } from './locales';
import type { MailApps } from './mailApps';
import type { Network } from './network';
import type { Permissions } from './permissions';
import type { Positioning } from './position';
import type { ShareSheet } from './shareSheet';

/**
 * The phone's facilities that a browser lacks, each with the interface that it has on a phone.
 * The simulator sets the whole on `globalThis.simulatedDevice`; it is read at each call.
 */
export interface SimulatedDevice {
  deviceInfo: DeviceInfo;
  imagePicker: ImagePicker;
  locales: Locales;
  mailApps: MailApps;
  network: Network;
  permissions: Permissions;
  position: Positioning;
  shareSheet: ShareSheet;
  /** A fetched page for a frame: it tells the window around it where its links lead and what it posts. */
  framePage(html: string, url: string): string;
}

/** What a page in a frame tells the window around it. */
export type FrameMessage = { type: 'navigate'; url: string } | { type: 'message'; data: string };

declare global {
  var simulatedDevice: SimulatedDevice | undefined;
}

/** For the `.web` version of a facility that the simulator has as the phone does. */
export const simulated = <Name extends keyof SimulatedDevice>(name: Name) =>
  new Proxy({} as SimulatedDevice[Name], {
    get: (_facility, member) => Reflect.get(requireSimulatedDevice()[name], member),
  });

export function requireSimulatedDevice(): SimulatedDevice {
  if (!globalThis.simulatedDevice)
    throw new Error('No simulated device stands on globalThis.simulatedDevice');
  return globalThis.simulatedDevice;
}
