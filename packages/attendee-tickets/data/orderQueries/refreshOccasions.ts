import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useMixedFocusEffect, useStableCallback } from 'attendee-common';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { AppState } from 'react-native';

/** The screen comes into view, or `isDue` becomes true, or another text, while it is. */
export function useRefreshInView(isDue: boolean | string, refresh: () => void) {
  const latest = useStableCallback(refresh);
  useMixedFocusEffect(
    useCallback(() => {
      if (isDue) latest();
    }, [isDue, latest]),
  );
}

/** The user comes back to the app, and the query's data has grown old. */
export function useRefetchOnReturn(isDue: boolean, queryKey: QueryKey) {
  const queryClient = useQueryClient();
  const refetch = useEffectEvent(() => {
    if (!isDue) return;
    queryClient.refetchQueries({ queryKey, exact: true, stale: true }, { cancelRefetch: false });
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') refetch();
    });
    return () => subscription.remove();
  }, []);
}

/** The network is back. */
export function useRefreshOnReconnect(isDue: boolean, isConnected: boolean | null, refresh: () => void) {
  const wasConnected = useRef(isConnected);
  const refreshIfDue = useEffectEvent(() => {
    if (isDue) refresh();
  });
  useEffect(() => {
    const isBack = wasConnected.current === false && isConnected === true;
    wasConnected.current = isConnected;
    if (isBack) refreshIfDue();
  }, [isConnected]);
}

/** For the first time since the screen was opened. */
export function useRefreshOnce(isDue: boolean, refresh: () => void) {
  const hasRun = useRef(false);
  const run = useEffectEvent(refresh);
  useEffect(() => {
    if (!isDue || hasRun.current) return;
    hasRun.current = true;
    run();
  }, [isDue]);
}
