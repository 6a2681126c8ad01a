import { Logger } from '../logger/Logger';
import { storage } from '../storage/storage';
import { onAccountChange } from './accountScope';

// A file of its own: loading it is all it takes, and nothing that it exports could put the loading off.
onAccountChange(async () => {
  try {
    await storage.clearLogoutSensitive();
  } catch (error) {
    Logger.log('Logger', 'Clearing storage at sign-out failed', error);
  }
});
