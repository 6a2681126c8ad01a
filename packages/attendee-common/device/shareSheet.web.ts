/*
 * Puts the phone's double tap guard around the simulated sheet; the device is looked up at each
 * opening.
 */
import { oneSheetAtATime } from './oneSheetAtATime';
import { requireSimulatedDevice } from './simulatedDevice';

export const shareSheet = oneSheetAtATime(content => requireSimulatedDevice().shareSheet.open(content));
