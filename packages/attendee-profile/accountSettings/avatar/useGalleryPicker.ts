/*
 * Carries out the changes of the user's picture: a photo, a choice from the library, or a
 * deletion. The first two meet in `handleMediaSelection`, which closes the sheet, opens the picker
 * and hands the result to `changePicture` for upload and save. The local avatar is set before the
 * request, so the screen shows the change without waiting for the server. Failures of these steps
 * end in `reportFailure`, which takes the local avatar back.
 */
import {
  AccountChangedError,
  imagePicker,
  Logger,
  type PickedImage,
  type PickedImages,
  useOneAtATime,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { useProfileContext } from '../../data/account/ProfileContext';
import { uploadPicture } from '../../data/account/uploadPicture';
import { useUpdateUserData } from '../../data/account/useUpdateUserData';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastWithIcon } from '../../toasts/useToastWithIcon';
import { requestCameraPermission } from './requestCameraPermission';

/** In pixels. The largest avatar takes a third of it. */
const MAX_SIDE = 1024;

/** Changes the user's picture. A failure says so, and brings the old picture back. */
export function useGalleryPicker(handleCloseActionSheet: () => void) {
  const t = useT();
  const showToast = useToastWithIcon({ errorMessage: t('Something went wrong - please try again') });
  const { setLocalAvatar } = useProfileContext();
  const { updateUserData } = useUpdateUserData();
  // Shared by the three: two pickers would open one above the other.
  const [run] = useOneAtATime((change: () => Promise<void>) => change());

  async function launchCamera() {
    try {
      // Without the permission it stops before the sheet is closed, so the user can still choose
      // another item.
      if (!(await requestCameraPermission())) return;
    } catch (error) {
      // Nothing has changed yet, so there is no local avatar to take back.
      Logger.log('Error launching camera:', error);
      return;
    }
    trackEvent({ action: HEAP_EVENTS.TAKE_PHOTO_CLICK });
    await handleMediaSelection(() => imagePicker.takePhoto(MAX_SIDE));
  }

  async function launchImageLibrary() {
    trackEvent({ action: HEAP_EVENTS.CHOOSE_PHOTO_FROM_LIBRARY });
    await handleMediaSelection(() => imagePicker.chooseFromLibrary(MAX_SIDE));
  }

  async function handleMediaSelection(openPicker: () => Promise<PickedImages>) {
    // On iOS the sheet lies in the app's own window, and could cover the picker.
    handleCloseActionSheet();
    try {
      // The picker can outlast the user's sign-in.
      const picture = pickedImage(await whileSameAccount(openPicker()));
      // No picture, as when the user backs out, is not a failure: nothing is uploaded or shown.
      if (picture) await changePicture(picture);
    } catch (error) {
      reportFailure('Error during media selection:', error);
    }
  }

  async function changePicture(picture: PickedImage) {
    trackEvent({ action: HEAP_EVENTS.PICTURE_CHANGE_REQUESTED });
    // A picture without a uri cannot be shown early, but is uploaded all the same.
    if (picture.uri) setLocalAvatar(picture.uri);
    // The upload comes first, as the save needs its id; if it throws, the user data stay
    // untouched.
    await updateUserData({ imageId: await uploadPicture(picture) });
    trackEvent({ action: HEAP_EVENTS.PICTURE_CHANGE_SUCCESS });
  }

  async function deleteImage() {
    handleCloseActionSheet();
    setLocalAvatar('');
    try {
      await updateUserData({ imageId: '' });
      trackEvent({ action: HEAP_EVENTS.DELETE_PHOTO });
    } catch (error) {
      reportFailure('Error deleting user profile image:', error);
    }
  }

  function reportFailure(message: string, error: unknown) {
    Logger.log(message, error);
    // The change belonged to the previous account, so the present user gets no toast and keeps the
    // local avatar as it is.
    if (error instanceof AccountChangedError) return;
    setLocalAvatar(null);
    showToast('error');
  }

  return {
    handleLaunchCamera: () => run(launchCamera),
    handleLaunchImageLibrary: () => run(launchImageLibrary),
    deleteUserProfileImage: () => run(deleteImage),
  };
}

function pickedImage({ didCancel, errorCode, errorMessage, assets }: PickedImages): PickedImage | undefined {
  const failure = errorMessage ?? errorCode;
  // Turns an error reported in the result into an exception, so that it takes the same way as a
  // rejected picker.
  if (failure) throw new Error(`ImagePicker Error: ${failure}`);
  if (didCancel) Logger.log('User cancelled image operation');
  return assets?.[0];
}
