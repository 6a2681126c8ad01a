import { useEffect, useEffectEvent, useRef } from 'react';
import { useNetworkStatus } from '../device/useNetworkStatus';
import { useContainerFocus } from './useContainerFocus';

/** Starts a failed load again when the user comes back to the root, or the network to the phone. */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  // The first focus can arrive after the first load has failed, and is no return.
  const hasFocus = useContainerFocus(true);
  const { isConnected, isInternetReachable } = useNetworkStatus();
  const isAway = !hasFocus || isConnected === false || isInternetReachable === false;
  const wasAway = useRef(isAway);
  const retryIfFailed = useEffectEvent(() => {
    if (hasFailed) retry();
  });

  useEffect(() => {
    if (wasAway.current && !isAway) retryIfFailed();
    wasAway.current = isAway;
  }, [isAway]);
}
