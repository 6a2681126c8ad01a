import { useEffect, useEffectEvent, useRef } from 'react';
import { onUserReturn } from '../device/userReturn';
import { useContainerFocus } from './useContainerFocus';

/**
 * The hook for "the user is back": calls the listener when they come back to the app or, from another root, to this one.
 * `isElsewhere` names a further way to be away, such as another screen on top; its end is a return, too.
 *
 * For a load that has failed there is `useRetryOnReturn`, for a query client `useRefreshQueriesOnReturn`. What also runs
 * on the first visit is a focus effect: `useViewFocusEffect`.
 */
export function useUserReturn(onReturn: () => void, isElsewhere = false) {
  // The first focus can arrive after the first load has failed, and is no return.
  const isAway = !useContainerFocus() || isElsewhere;
  const wasAway = useRef(isAway);
  const tell = useEffectEvent(onReturn);

  useEffect(() => {
    if (wasAway.current && !isAway) tell();
    wasAway.current = isAway;
    return isAway ? undefined : onUserReturn(() => tell());
  }, [isAway]);
}
