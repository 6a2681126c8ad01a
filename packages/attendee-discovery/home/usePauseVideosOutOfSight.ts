import { useMixedFocusEffect, useVideoPause } from 'attendee-common';
import { useCallback } from 'react';
import type { AppStateStatus } from 'react-native';

/** Card videos play only while the screen has focus and the app is in the foreground. */
export function usePauseVideosOutOfSight(appState: AppStateStatus) {
  const { setPaused } = useVideoPause();
  useMixedFocusEffect(
    useCallback(() => {
      setPaused(appState !== 'active');
      return () => setPaused(true);
    }, [appState, setPaused]),
    true,
  );
}
