import { Logger, type QVLocation, setSelectedLocation, UserLocation } from 'attendee-common';

/** Makes the location the stored one, unless the user or the host already has one. */
export async function persistLocationIfUndefined(location: QVLocation): Promise<void> {
  if (!(await UserLocation.get())) setPersistentLocation(location);
}

export async function setPersistentLocation(location: QVLocation): Promise<void> {
  try {
    await setSelectedLocation(location);
  } catch (error) {
    Logger.log('Error - Failed to set selected location: ', error);
  }
}
