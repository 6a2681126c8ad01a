import { NavigationContainerRefContext } from '@react-navigation/native';
import { DOUBLE_TAP_MS, KNOWN_SCREEN_PAUSE_MS } from 'pellucine';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { onLeaving } from './leaveOnce';
import { useContainerFocus } from './useContainerFocus';

/**
 * Calls `onChange` when another screen comes into sight, be it of the container's stack, the host or another app,
 * with the time in which a press could still be meant for the screen before.
 */
export function useScreenChanges(onChange: (pauseMs: number) => void) {
  const navigator = useContext(NavigationContainerRefContext);
  const hasFocus = useContainerFocus(true);
  const shown = useRef<string>(undefined);
  const known = useRef(new Set<string | undefined>());

  const followStack = useEffectEvent(() => {
    shown.current = navigator?.getCurrentRoute()?.key;
    onChange(known.current.has(shown.current) ? KNOWN_SCREEN_PAUSE_MS : DOUBLE_TAP_MS);
    known.current.add(shown.current);
  });

  useEffect(() => {
    if (hasFocus) followStack();
  }, [hasFocus]);

  useEffect(
    () =>
      navigator?.addListener('state', () => {
        if (navigator.getCurrentRoute()?.key !== shown.current) followStack();
      }),
    [navigator],
  );

  const followHost = useEffectEvent(() => onChange(DOUBLE_TAP_MS));
  useEffect(() => onLeaving(() => followHost()), []);
}
