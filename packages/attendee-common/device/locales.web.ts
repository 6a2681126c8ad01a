/*
 * Takes the browser's locales from the simulated device.
 */
import { simulated } from './simulatedDevice';

export const locales = simulated('locales');
