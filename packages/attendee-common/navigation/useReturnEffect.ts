import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { onUserReturn } from '../device/userReturn';
import { useContainerFocus } from './useContainerFocus';

/** Runs the effect when the screen shows: at first, again after another screen or root, and on the return to the app. */
export function useReturnEffect(effect: () => void, isShown = true) {
  const isOnTop = useIsFocused();
  const isInSight = useContainerFocus(true) && isOnTop && isShown;
  const run = useEffectEvent(effect);

  useEffect(() => {
    if (!isInSight) return undefined;
    run();
    return onUserReturn(() => run());
  }, [isInSight]);
}
