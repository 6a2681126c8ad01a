import { Logger } from '../logger/Logger';
import { storage } from '../storage/storage';
import { onAccountChange, onUserKnown } from './accountScope';

// A file of its own: loading it is all it takes, and nothing that it exports could put the loading off.
onAccountChange(() => orLog(storage.clearLogoutSensitive()));
// A user can also leave while the app does not run.
onUserKnown(userId => orLog(storage.handOverTo(userId)));

async function orLog(clearing: Promise<void>) {
  try {
    await clearing;
  } catch (error) {
    Logger.log('Logger', 'Clearing storage at sign-out failed', error);
  }
}
