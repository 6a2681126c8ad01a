import { storage } from 'attendee-common';
import { GuidesLogger } from '../../telemetry/GuidesLogger';

const KEY = 'userHasLaunchedGuides';

/** True for the first call on this device, and whenever the storage fails. */
export async function isFirstLaunch(): Promise<boolean> {
  try {
    if ((await storage.get(KEY)) === 'true') return false;
    await storage.set(KEY, 'true');
  } catch (error) {
    GuidesLogger.error('Failed to check or set userHasLaunchedGuides flag', error);
  }
  return true;
}
