import { Logger } from 'attendee-common';
import { useCallback } from 'react';
import { getLoggableMessage } from '../data/client/errorMessages';
import { executeBackgroundContactSync } from './executeBackgroundContactSync';

/** `startBackgroundSync` never rejects. */
export function useBackgroundContactsSync(intervalMs: number) {
  // Callers set a timer for it in an effect, which a new identity would restart.
  const startBackgroundSync = useCallback(
    () =>
      executeBackgroundContactSync(intervalMs).catch(error =>
        Logger.log('Logger', '[BackgroundSync] Error during background sync:', getLoggableMessage(error)),
      ),
    [intervalMs],
  );
  return { startBackgroundSync };
}
