import { device } from '../device/Device';
import { host } from '../host';

/** Stands in for the phone and its host. Pages import it before the app's code. */
globalThis.simulatedDevice = device;
host.install();
