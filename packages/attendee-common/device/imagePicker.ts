import { launchCamera, launchImageLibrary } from 'react-native-image-picker';

export interface PickedImage {
  /** A local file. */
  uri?: string;
  /** As the system names it: a JPEG is "image/jpg" on iOS and "image/jpeg" on Android. */
  type?: string;
  fileName?: string;
}

/** Without `assets`, the user has picked nothing; an error may come with a code alone. */
export interface PickedImages {
  didCancel?: boolean;
  errorCode?: string;
  errorMessage?: string;
  assets?: PickedImage[];
}

export interface ImagePicker {
  /** Needs the camera permission, and doesn't ask for it. The photo isn't saved to the library. */
  takePhoto(): Promise<PickedImages>;
  chooseFromLibrary(): Promise<PickedImages>;
}

export const imagePicker: ImagePicker = {
  takePhoto: () => launchCamera({ mediaType: 'photo', saveToPhotos: false }),
  // By default, iOS hands over an HEIC photo under the name and type of a JPEG.
  chooseFromLibrary: () => launchImageLibrary({ mediaType: 'photo', assetRepresentationMode: 'compatible' }),
};
