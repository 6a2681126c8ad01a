/*
 * Passes each member read on to the simulated device's permissions, looked up anew every time.
 */
import { simulated } from './simulatedDevice';

export const permissions = simulated('permissions');
