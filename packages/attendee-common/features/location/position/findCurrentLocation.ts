import { Logger } from '../../../logger/Logger';
import type { QVLocation } from '../QVLocation';
import { getUserCurrentLocation } from './getUserCurrentLocation';
import { type LocationPermissionOptions, requestLocationPermission } from './requestLocationPermission';

/** The place around the device, after a press that asks for it. Nothing when the user or the device doesn't tell. */
export async function findCurrentLocation(
  options?: LocationPermissionOptions,
): Promise<QVLocation | undefined> {
  try {
    return (await requestLocationPermission(options)) ? await getUserCurrentLocation(options) : undefined;
  } catch (error) {
    Logger.log("Could not fetch user's current location.", error);
    return undefined;
  }
}
