import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Asks again for an answer that has grown old when the user comes back to the app. */
export function useRefetchOnReturn(queryKey: QueryKey, enabled: boolean) {
  const queryClient = useQueryClient();
  const refetch = useEffectEvent(() => {
    if (!enabled) return;
    queryClient.refetchQueries({ queryKey, exact: true, stale: true }, { cancelRefetch: false });
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') refetch();
    });
    return () => subscription.remove();
  }, []);
}
