import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';

/** Calls back when the user comes back to the app. */
export function useAppReturn(onReturn: () => void) {
  const latestOnReturn = useEffectEvent(onReturn);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') latestOnReturn();
    });
    return () => subscription.remove();
  }, []);
}
