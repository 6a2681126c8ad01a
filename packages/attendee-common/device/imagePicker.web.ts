import type { ImagePicker } from './imagePicker';
import { requireSimulatedDevice } from './simulatedDevice';

export const imagePicker: ImagePicker = {
  takePhoto: () => requireSimulatedDevice().imagePicker.takePhoto(),
  chooseFromLibrary: () => requireSimulatedDevice().imagePicker.chooseFromLibrary(),
};
