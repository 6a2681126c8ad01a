/*
 * Filters the host's events down to repeated taps on one tab of this root and runs an effect for
 * each.
 */
import { useContext, useEffect } from 'react';
import { EXTRA_TAB_TAP_EVENT_TYPE } from '../host';
import { type FocusEffect, runFocusEffect } from './focusEffect';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

const DISCOVER_TAB = 0;

/** Runs the effect when the user taps the Discover tab while it is already selected. */
export function useDiscoverTabTapEffect(effect: FocusEffect) {
  const identifier = useContext(IdentifierContext);

  // An `effect` with a new identity on each render would resubscribe every time and end its
  // current run.
  useEffect(() => {
    let cleanup: (() => void) | undefined;
    const unsubscribe = NativeNavigation.subscribe(event => {
      if (event.type !== EXTRA_TAB_TAP_EVENT_TYPE || event.identifier !== identifier) return;
      if (event.tabIndex !== DISCOVER_TAB) return;
      // The previous run ends before the next starts, so two never overlap.
      cleanup?.();
      cleanup = runFocusEffect(effect);
    });
    return () => {
      unsubscribe();
      cleanup?.();
    };
  }, [effect, identifier]);
}
