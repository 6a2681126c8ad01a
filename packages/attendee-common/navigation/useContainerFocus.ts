import { useContext, useEffect, useRef, useState } from 'react';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/**
 * Whether the host shows the root's container; `initiallyFocused` holds until it has said either.
 * For analytics events: `useMixedFocusEffect` runs an effect twice for one focus, which would double them.
 */
export function useContainerFocus(initiallyFocused = false): boolean {
  const identifier = useContext(IdentifierContext);
  const [hasFocus, setHasFocus] = useState(initiallyFocused);
  const latest = useRef(initiallyFocused);

  useEffect(
    () =>
      NativeNavigation.subscribeToFocus(identifier, isFocused => {
        // The host repeats its event for each new subscriber, and React can render for a state that is set again.
        if (isFocused === latest.current) return;
        latest.current = isFocused;
        setHasFocus(isFocused);
      }),
    [identifier],
  );

  return hasFocus;
}
