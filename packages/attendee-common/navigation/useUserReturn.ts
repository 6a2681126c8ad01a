import { useEffect, useEffectEvent, useRef } from 'react';
import { onUserReturn } from '../device/userReturn';
import { useContainerFocus } from './useContainerFocus';

/**
 * Calls the listener when the user comes back to the app or, from another root, to this one. While `isCutOff` there is
 * nothing to come back to.
 */
export function useUserReturn(onReturn: () => void, isCutOff = false) {
  // The first focus can arrive after the first load has failed, and is no return.
  const isAway = !useContainerFocus(true) || isCutOff;
  const wasAway = useRef(isAway);
  const tell = useEffectEvent(onReturn);

  useEffect(() => {
    if (wasAway.current && !isAway) tell();
    wasAway.current = isAway;
    return isAway ? undefined : onUserReturn(() => tell());
  }, [isAway]);
}
