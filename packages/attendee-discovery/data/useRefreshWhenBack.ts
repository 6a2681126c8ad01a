import { useRetryOnReturn, useUserReturn } from 'attendee-common';
import { useRef } from 'react';

/**
 * Runs the refresh when the user comes back to what it is for, and again when the network does. One runs at a time:
 * somebody who only glances at the app every few seconds would start one after the other.
 */
export function useRefreshWhenBack(refresh: () => Promise<void>, isOutOfSight: boolean) {
  const isRunning = useRef(false);

  function refreshOnce() {
    if (isRunning.current) return;
    isRunning.current = true;
    refresh().finally(() => {
      isRunning.current = false;
    });
  }

  useUserReturn(refreshOnce, isOutOfSight);
  useRetryOnReturn(!isOutOfSight, refreshOnce);
}
