import { device } from '../device/Device';
import { host } from '../host';

/** The cards ask the host who is signed in. */
globalThis.simulatedDevice = device;
host.install();
