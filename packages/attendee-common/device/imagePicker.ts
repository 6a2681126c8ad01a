import { Platform } from 'react-native';
import { launchCamera, launchImageLibrary } from 'react-native-image-picker';
import { startTimeLimit } from '../timeLimits/startTimeLimit';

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

/** Pictures are shrunk until both sides fit into `maxSide` pixels, and compressed in any case. */
export interface ImagePicker {
  /** Needs the camera permission, and doesn't ask for it. The photo isn't saved to the library. */
  takePhoto(maxSide: number): Promise<PickedImages>;
  chooseFromLibrary(maxSide: number): Promise<PickedImages>;
}

export const imagePicker: ImagePicker = {
  takePhoto: maxSide => launchCamera({ ...shrunkTo(maxSide), saveToPhotos: false }),
  async chooseFromLibrary(maxSide) {
    if (isPicking) return { errorMessage: 'A photo is still being picked' };
    // On iOS, a photo that still loads would answer the next picker, whose own answer would then end the app.
    isPicking = Platform.OS === 'ios';
    const end = () => {
      cancelLimit();
      isPicking = false;
    };
    const cancelLimit = startTimeLimit(end, LONGEST_PICK);
    const picked = await launchImageLibrary({
      ...shrunkTo(maxSide),
      // iOS then converts an HEIC or raw photo itself.
      assetRepresentationMode: 'compatible',
      // Swiped away while a photo loads, the picker would answer twice, and React Native ends the app for that.
      presentationStyle: 'overFullScreen',
    }).finally(end);
    return Platform.OS === 'android' ? { ...picked, assets: picked.assets?.map(withTypeOfData) } : picked;
  },
};

/** A picker that the host closes never answers, and must not be the last. */
export const LONGEST_PICK = 300_000;

let isPicking = false;

/** Both sides must be given: with a single one, neither system shrinks anything. */
const shrunkTo = (maxSide: number) =>
  ({ mediaType: 'photo', maxWidth: maxSide, maxHeight: maxSide, quality: 0.8 }) as const;

/** Android compresses everything but a PNG to a JPEG, and goes on calling it an HEIC, GIF or WebP. */
const withTypeOfData = (image: PickedImage): PickedImage => ({
  ...image,
  type: image.type === 'image/png' ? image.type : 'image/jpeg',
});
