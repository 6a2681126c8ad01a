import { PositionError } from '../../../device/PositionError';
import { type Position, position } from '../../../device/position';
import { Logger } from '../../../logger/Logger';
import { type LocationPermissionOptions, requestLocationPermission } from './requestLocationPermission';

/** Where the device is, if the user lets the app know and the device finds out. Never fails. */
export async function getLocationCoordinates(options?: LocationPermissionOptions): Promise<Position | null> {
  try {
    if (await requestLocationPermission(options)) return await takePositionFix();
    Logger.log('Location permission denied');
  } catch (error) {
    Logger.log('Permission request error:', error);
  }
  return null;
}

/** For callers that have the permission. Never fails. */
export async function takePositionFix(): Promise<Position | null> {
  try {
    return await position.current({ timeout: 15_000, maximumAge: 10_000 });
  } catch (error) {
    if (error instanceof PositionError) Logger.log('Error code:', error.code, 'Message:', error.message);
    else Logger.log('Permission request error:', error);
    return null;
  }
}
