import { Alert } from 'react-native';
import { permissions } from '../../../device/permissions';
import { Logger } from '../../../logger/Logger';
import { t } from '../../../translations/t';

export interface LocationPermissionOptions {
  /** Leads to the settings when the system doesn't let the app ask any more; true unless said otherwise. */
  offersSettings?: boolean;
}

/** Whether the app may know where the device is. Asks the user if it may not yet. */
export async function requestLocationPermission({
  offersSettings = true,
}: LocationPermissionOptions = {}): Promise<boolean> {
  if ((await permissions.check('location')) === 'granted') return true;
  const answer = await permissions.request('location');
  if (answer === 'blocked' && offersSettings) {
    goToSettingsAlert(
      t('Location permission denied'),
      t('Please go to settings to grant permission to access your location.'),
    );
  }
  return answer === 'granted';
}

function goToSettingsAlert(title: string, message: string) {
  Alert.alert(title, message, [
    { text: t('Cancel'), style: 'cancel' },
    { text: t('Go to settings'), onPress: openSettings },
  ]);
}

const openSettings = () =>
  permissions.openSettings().catch(error => Logger.log('Could not open the settings', error));
