import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { Spacing } from '../../../styles/Spacing';
import { Timing } from './Timing';

const DELAY_MS = 1000;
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
    const nudge = Animated.sequence([Animated.delay(DELAY_MS), ...[LIFT, 0, LIFT, 0].map(moveTo)]);
    nudge.start();
    return () => nudge.stop();
  }, [userFirstLaunch, offset]);

  return offset;
}
