import { Logger, permissions } from 'attendee-common';
import { Alert } from 'react-native';

/** Never prompts. Rejects when the system can't be asked. */
export async function checkLocationPermission(): Promise<boolean> {
  return (await permissions.check('location')) === 'granted';
}

/** May show the system's prompt. After a refusal the caller decides whether to offer the settings. */
export async function requestLocationPermission(): Promise<boolean> {
  try {
    return (await permissions.request('location')) === 'granted';
  } catch (error) {
    Logger.log('Error requesting location permission:', error);
    return false;
  }
}

/** Its texts are English in every language. */
export function showLocationPermissionAlert() {
  Alert.alert('Permission Required', 'Please go to settings to grant permission to access your location.', [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Settings', onPress: openAppSettings },
  ]);
}

export function openAppSettings() {
  permissions.openSettings().catch(error => Logger.log('Could not open the settings', error));
}
