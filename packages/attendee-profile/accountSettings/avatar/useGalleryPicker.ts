import {
  imagePicker,
  Logger,
  type PickedImage,
  type PickedImages,
  useOneAtATime,
  whileSameAccount,
} from 'attendee-common';
import { useProfileContext } from '../../data/account/ProfileContext';
import { uploadPicture } from '../../data/account/uploadPicture';
import { useUpdateUserData } from '../../data/account/useUpdateUserData';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { requestCameraPermission } from './requestCameraPermission';

interface Options {
  handleCloseActionSheet: () => void;
  setIsUploadingImage: (isUploading: boolean) => void;
  setIsDeletingImage: (isDeleting: boolean) => void;
}

/** Changes the user's picture. Failures are logged, and bring the old picture back. */
export function useGalleryPicker({
  handleCloseActionSheet,
  setIsUploadingImage,
  setIsDeletingImage,
}: Options) {
  const { setLocalAvatar } = useProfileContext();
  const { updateUserData } = useUpdateUserData();
  // Shared by the three: two pickers would open one above the other.
  const [run] = useOneAtATime((change: () => Promise<void>) => change());

  async function launchCamera() {
    try {
      if (!(await requestCameraPermission())) return;
    } catch (error) {
      Logger.log('Error launching camera:', error);
      return;
    }
    trackEvent({ action: HEAP_EVENTS.TAKE_PHOTO_CLICK });
    await handleMediaSelection(imagePicker.takePhoto);
  }

  async function launchImageLibrary() {
    trackEvent({ action: HEAP_EVENTS.CHOOSE_PHOTO_FROM_LIBRARY });
    await handleMediaSelection(imagePicker.chooseFromLibrary);
  }

  async function handleMediaSelection(openPicker: () => Promise<PickedImages>) {
    // On iOS the sheet lies in the app's own window, and could cover the picker.
    handleCloseActionSheet();
    try {
      // The picker can outlast the user's sign-in.
      const picture = pickedImage(await whileSameAccount(openPicker()));
      if (picture) await changePicture(picture);
    } catch (error) {
      Logger.log('Error during media selection:', error);
      setLocalAvatar(null);
    }
    setIsUploadingImage(false);
  }

  async function changePicture(picture: PickedImage) {
    trackEvent({ action: HEAP_EVENTS.PICTURE_CHANGE_REQUESTED });
    setIsUploadingImage(true);
    if (picture.uri) setLocalAvatar(picture.uri);
    await updateUserData({ imageId: await uploadPicture(picture) });
    trackEvent({ action: HEAP_EVENTS.PICTURE_CHANGE_SUCCESS });
  }

  async function deleteImage() {
    setIsDeletingImage(true);
    handleCloseActionSheet();
    try {
      await updateUserData({ imageId: '' });
      trackEvent({ action: HEAP_EVENTS.DELETE_PHOTO });
    } catch (error) {
      Logger.log('Error deleting user profile image:', error);
    }
    setIsDeletingImage(false);
  }

  return {
    handleLaunchCamera: () => run(launchCamera),
    handleLaunchImageLibrary: () => run(launchImageLibrary),
    deleteUserProfileImage: () => run(deleteImage),
  };
}

function pickedImage({ didCancel, errorCode, errorMessage, assets }: PickedImages): PickedImage | undefined {
  if (didCancel) Logger.log('User cancelled image operation');
  else if (errorMessage ?? errorCode) Logger.log('ImagePicker Error: ', errorMessage ?? errorCode);
  else return assets?.[0];
  return undefined;
}
