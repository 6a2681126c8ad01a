/*
 * Passes each member read on to the simulated device's network, looked up anew every time.
 */
import { simulated } from './simulatedDevice';

export const network = simulated('network');
