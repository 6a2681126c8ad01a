/*
 * Takes the browser's device information from the simulated device.
 */
import { simulated } from './simulatedDevice';

export const deviceInfo = simulated('deviceInfo');
