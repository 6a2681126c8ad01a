import type { ShareSheet } from './shareSheet';
import { requireSimulatedDevice } from './simulatedDevice';

export const shareSheet: ShareSheet = {
  open: content => requireSimulatedDevice().shareSheet.open(content),
};
