/*
 * Merges three sources into one callback: the container's state, the root's focus and the signal
 * from `onLeaving`. Two refs carry what was shown before from one to the other.
 */
import { NavigationContainerRefContext } from '@react-navigation/native';
import type { ContentChange } from 'pellucine';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { onLeaving } from './leaveOnce';
import { useContainerFocus } from './useContainerFocus';

/** Calls `onChange` when another screen comes into sight, be it of the container's stack, the host or another app. */
export function useScreenChanges(onChange: (change: ContentChange) => void) {
  const navigator = useContext(NavigationContainerRefContext);
  const hasFocus = useContainerFocus(true);
  const shown = useRef<string>(undefined);
  // Route keys are added and never removed: going from A to B reports "opened", and back to A
  // "replaced".
  const known = useRef(new Set<string | undefined>());

  const followStack = useEffectEvent(() => {
    shown.current = navigator?.getCurrentRoute()?.key;
    onChange(known.current.has(shown.current) ? 'replaced' : 'opened');
    known.current.add(shown.current);
  });

  const followFocus = useEffectEvent(() => {
    // An empty set means that nothing has been reported yet, so the first focus counts as opening
    // a screen.
    if (known.current.size > 0) onChange('returned');
    else followStack();
  });
  useEffect(() => {
    if (hasFocus) followFocus();
  }, [hasFocus]);

  useEffect(
    () =>
      navigator?.addListener('state', () => {
        // State events also come for changes that keep the route, such as new params.
        if (navigator.getCurrentRoute()?.key !== shown.current) followStack();
      }),
    [navigator],
  );

  const followHost = useEffectEvent(() => hasFocus && onChange('leaving'));
  useEffect(() => onLeaving(() => followHost()), []);
}
