import type { ImagePicker } from './imagePicker';
import { requireSimulatedDevice } from './simulatedDevice';

export const imagePicker: ImagePicker = {
  takePhoto: maxSide => requireSimulatedDevice().imagePicker.takePhoto(maxSide),
  chooseFromLibrary: maxSide => requireSimulatedDevice().imagePicker.chooseFromLibrary(maxSide),
};
