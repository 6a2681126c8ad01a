import { useEffect, useRef } from 'react';
import { useNetworkStatus } from '../device/useNetworkStatus';
import { useStableCallback } from './useStableCallback';
import { useViewFocusEffect } from './useViewFocusEffect';

/** Starts a failed load again when the user comes back to the screen, or the network to the phone. */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  const retryIfFailed = useStableCallback(() => {
    if (hasFailed) retry();
  });

  // The first focus can arrive after the first load has failed, and is no return.
  const hasLeft = useRef(false);
  useViewFocusEffect(
    useStableCallback(() => {
      if (hasLeft.current) retryIfFailed();
      return () => {
        hasLeft.current = true;
      };
    }),
  );

  const { isConnected, isInternetReachable } = useNetworkStatus();
  const isOffline = isConnected === false || isInternetReachable === false;
  const wasOffline = useRef(isOffline);
  useEffect(() => {
    if (wasOffline.current && !isOffline) retryIfFailed();
    wasOffline.current = isOffline;
  }, [isOffline, retryIfFailed]);
}
