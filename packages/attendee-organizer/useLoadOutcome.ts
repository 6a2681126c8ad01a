import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useDevViewTracingContext } from 'attendee-common';
import { useEffect, useEffectEvent, useRef } from 'react';
import { type OrganizerProfileRoutes, type ReloadAction, ROUTES } from './Routes';

/** Ends the measurement of a screen's load. After a failure, the error screen takes the screen's place, once. */
export function useLoadOutcome(outcome: 'loading' | 'loaded' | 'failed', onRetry: ReloadAction) {
  const navigation = useNavigation<NativeStackNavigationProp<OrganizerProfileRoutes>>();
  const { key } = useRoute();
  const { stopTtiIfNeeded, abandonTtiIfNeeded } = useDevViewTracingContext();
  const hasLeft = useRef(false);

  const leaveForError = useEffectEvent(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    // Below another screen, too: `navigation.replace` replaces the top.
    navigation.dispatch({
      ...StackActions.replace(ROUTES.organizerProfileError, { onRetry }),
      source: key,
      target: navigation.getState().key,
    });
  });
  useEffect(() => {
    if (outcome === 'loaded') stopTtiIfNeeded();
    if (outcome !== 'failed') return;
    abandonTtiIfNeeded();
    leaveForError();
  }, [outcome, stopTtiIfNeeded, abandonTtiIfNeeded]);
}
