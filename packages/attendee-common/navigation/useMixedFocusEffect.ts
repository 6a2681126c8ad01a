import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState } from 'react';
import { FOCUS_EVENT_TYPE } from '../host';
import { type FocusEffect, runFocusEffect } from './focusEffect';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/**
 * Runs the effect when the screen gains focus in its stack, and again when its container becomes the visible
 * native screen; with `nativeFocusOnly` only while it is that.
 */
export function useMixedFocusEffect(effect: FocusEffect, nativeFocusOnly = false) {
  const identifier = useContext(IdentifierContext);
  const navigation = useNavigation();
  const [hasNativeFocus, setHasNativeFocus] = useState(false);

  // A new identity is what makes the library run it again.
  useFocusEffect(
    useCallback(
      () => (nativeFocusOnly && !hasNativeFocus ? undefined : runFocusEffect(effect)),
      [effect, nativeFocusOnly, hasNativeFocus],
    ),
  );

  useEffect(() => {
    let focused = hasNativeFocus;
    let cleanup: (() => void) | undefined;
    const end = () => {
      cleanup?.();
      cleanup = undefined;
    };
    const unsubscribe = NativeNavigation.subscribe(event => {
      if (event.type !== FOCUS_EVENT_TYPE || event.identifier !== identifier) return;
      const gained = event.hasFocus === true && !focused;
      focused = event.hasFocus === true;
      if (gained || !focused) end();
      if (gained && navigation.isFocused()) cleanup = runFocusEffect(effect);
      // Also noted while another screen of the stack is shown: this one is in view once the user comes back.
      setHasNativeFocus(focused);
    });
    return () => {
      unsubscribe();
      end();
    };
  }, [effect, identifier, navigation, hasNativeFocus]);
}
