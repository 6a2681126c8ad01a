/*
 * Asks for access to the camera and reduces the answer to yes or no, offering the settings when
 * access is blocked.
 */
import { fireAndForget, permissions, t } from 'attendee-common';
import { Alert } from 'react-native';

/** Whether a photo can be taken. */
export async function requestCameraPermission(): Promise<boolean> {
  // The alert is not awaited: a blocked user gets false at once, and has to start the photo anew
  // after a visit to the settings.
  const status = await permissions.request('camera');
  if (status === 'blocked')
    goToSettingsAlert(t('Camera Permission'), t('This app needs access to your camera to take photos.'));
  return status === 'granted';
}

function goToSettingsAlert(title: string, message: string) {
  Alert.alert(title, message, [
    { text: t('Cancel'), style: 'cancel' },
    {
      text: t('Open Settings'),
      onPress: () => fireAndForget('Error opening the settings', permissions.openSettings),
    },
  ]);
}
