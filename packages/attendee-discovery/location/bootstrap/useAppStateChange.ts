import { useStableCallback } from 'attendee-common';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { abandonAllTraces } from '../../telemetry/diagnostics';
import { useLocation } from '../LocationProvider';
import { refreshPermission } from './checkLocation';
import { followAppState } from './followAppState';

/** Checks the location permission again on each return to the app, and returns the app's state. */
export function useAppStateChange() {
  const locationState = useLocation();
  const getState = useStableCallback(() => locationState);
  const [appState, setAppState] = useState(AppState.currentState);

  useEffect(() => {
    // On a cold start, iOS can turn active between the first render and this effect.
    setAppState(AppState.currentState);
    return followAppState({
      onReturn: () => refreshPermission(getState()),
      onLeave: abandonAllTraces,
      onSettled: setAppState,
    });
  }, [getState]);

  return appState;
}
