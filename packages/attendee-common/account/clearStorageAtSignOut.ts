import { Logger } from '../logger/Logger';
import { storage } from '../storage/storage';
import { onAccountChange, onUserId } from './accountScope';

// This file exports nothing, so that inline requires can't defer loading it.
onAccountChange(() => logFailure(storage.clearLogoutSensitive()));
// A user can also sign out while the app is not running.
onUserId(userId => logFailure(storage.setOwner(userId)));

async function logFailure(clearing: Promise<void>) {
  try {
    await clearing;
  } catch (error) {
    Logger.log('Logger', 'Clearing storage at sign-out failed', error);
  }
}
