import { useDevViewTracingContext } from 'attendee-common';
import { useEffect } from 'react';

/** Ends the trace of the screen's time to interact as soon as it is ready. */
export function useStopTti(isReady = true) {
  const { stopTtiIfNeeded } = useDevViewTracingContext();
  useEffect(() => {
    if (isReady) stopTtiIfNeeded();
  }, [isReady, stopTtiIfNeeded]);
}
