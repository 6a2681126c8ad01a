/*
 * Takes the browser's image picker from the simulated device.
 */
import { simulated } from './simulatedDevice';

export const imagePicker = simulated('imagePicker');
