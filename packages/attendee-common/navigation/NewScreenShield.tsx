import { NavigationContainerRefContext } from '@react-navigation/native';
import { type ContentChange, PressShield, type PressShieldHandle } from 'pellucine';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef } from 'react';
import { onLeaving } from './leaveOnce';
import { useContainerFocus } from './useContainerFocus';

/**
 * Keeps the second tap of a double tap from the screen that the first one has brought into sight, and from the one that
 * the host or another app is about to cover.
 */
export function NewScreenShield({ children }: { children: ReactNode }) {
  const shield = useRef<PressShieldHandle>(null);
  const navigator = useContext(NavigationContainerRefContext);
  const hasFocus = useContainerFocus();
  const shown = useRef<string>(undefined);
  const known = useRef(new Set<string | undefined>());

  const tell = (change: ContentChange) => shield.current?.contentChanged(change);

  const followStack = useEffectEvent(() => {
    shown.current = navigator?.getCurrentRoute()?.key;
    tell(known.current.has(shown.current) ? 'replaced' : 'opened');
    known.current.add(shown.current);
  });

  const followFocus = useEffectEvent(() => {
    if (known.current.size > 0) tell('returned');
    else followStack();
  });
  useEffect(() => {
    if (hasFocus) followFocus();
  }, [hasFocus]);

  useEffect(
    () =>
      navigator?.addListener('state', () => {
        if (navigator.getCurrentRoute()?.key !== shown.current) followStack();
      }),
    [navigator],
  );

  const followHost = useEffectEvent(() => hasFocus && tell('leaving'));
  useEffect(() => onLeaving(() => followHost()), []);

  return <PressShield ref={shield}>{children}</PressShield>;
}
