/*
 * Takes the browser's mail apps from the simulated device.
 */
import { simulated } from './simulatedDevice';

export const mailApps = simulated('mailApps');
