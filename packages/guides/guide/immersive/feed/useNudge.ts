/*
 * Animates one offset for the feed's pages: on a user's first launch it waits, then lifts and
 * lowers them twice; otherwise it stays at 0.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { Spacing } from '../../../styles/Spacing';

const Timing = {
  scrollMovementDuration: 800,
  easing: { curveB: Easing.bezier(0, 0, 0.1, 1) },
};
const DELAY_MS = 1000;
/**
 * Negative, because the feed uses it as translateY, where up is below zero.
 */
const LIFT = -(Spacing.scrollMovement + Spacing.bottomTabNavBar);

/** The offset that lifts the pages twice, to show a new user that there are more below. */
export function useNudge(userFirstLaunch: boolean) {
  const [offset] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!userFirstLaunch) return;
    const moveTo = (toValue: number) =>
      Animated.timing(offset, {
        toValue,
        duration: Timing.scrollMovementDuration,
        easing: Timing.easing.curveB,
        useNativeDriver: true,
      });
    // Lasts 1000 + 4 × 800 = 4200 ms and ends at 0.
    const nudge = Animated.sequence([Animated.delay(DELAY_MS), ...[LIFT, 0, LIFT, 0].map(moveTo)]);
    nudge.start();
    return () => nudge.stop();
  }, [userFirstLaunch, offset]);

  return offset;
}
