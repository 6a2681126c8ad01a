import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useRef, useState } from 'react';
import { type FocusEffect, runFocusEffect } from './focusEffect';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/**
 * Runs the effect when the screen gains focus in its stack, and again when its container becomes the visible
 * native screen; with `nativeFocusOnly` only while the container has native focus.
 */
export function useMixedFocusEffect(effect: FocusEffect, nativeFocusOnly = false) {
  const identifier = useContext(IdentifierContext);
  const navigation = useNavigation();
  // Each native focus has its own value. With a flag, a loss and a gain between two renders would be no change.
  const [nativeFocus, setNativeFocus] = useState<symbol>();
  const latest = useRef(nativeFocus);

  // React Navigation re-runs the effect when the callback's identity changes.
  useFocusEffect(
    useCallback(
      () => (nativeFocusOnly && !nativeFocus ? undefined : runFocusEffect(effect)),
      [effect, nativeFocusOnly, nativeFocus],
    ),
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: the run for an event ends when that focus has been rendered
  useEffect(() => {
    let cleanup: (() => void) | undefined;
    const end = () => {
      cleanup?.();
      cleanup = undefined;
    };
    const unsubscribe = NativeNavigation.subscribeToFocus(identifier, hasFocus => {
      // The host repeats its event for each new subscriber.
      if (hasFocus === (latest.current !== undefined)) return;
      latest.current = hasFocus ? Symbol('native focus') : undefined;
      end();
      if (hasFocus && navigation.isFocused()) cleanup = runFocusEffect(effect);
      // Also stored while another screen is on top, for when the user comes back to this one.
      setNativeFocus(latest.current);
    });
    return () => {
      unsubscribe();
      end();
    };
  }, [effect, identifier, navigation, nativeFocus]);
}
