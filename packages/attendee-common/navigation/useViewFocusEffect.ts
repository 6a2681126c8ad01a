import { useNavigation } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';
import { type FocusEffect, runFocusEffect } from './focusEffect';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';

/**
 * Runs the effect each time the screen becomes visible: focused in its stack, in a container with native focus.
 * An effect without a cleanup is not run again when the user merely comes back from another screen of the stack.
 */
export function useViewFocusEffect(effect: FocusEffect) {
  const identifier = useContext(IdentifierContext);
  const navigation = useNavigation();
  const hasNativeFocus = useRef(false);

  useEffect(() => {
    let running = false;
    let cleanup: (() => void) | undefined;

    const start = () => {
      if (running || !hasNativeFocus.current || !navigation.isFocused()) return;
      running = true;
      cleanup = runFocusEffect(effect);
    };
    const end = () => {
      running = false;
      cleanup?.();
      cleanup = undefined;
    };

    start();
    const subscriptions = [
      navigation.addListener('focus', start),
      navigation.addListener('blur', () => cleanup && end()),
      NativeNavigation.subscribeToFocus(identifier, hasFocus => {
        hasNativeFocus.current = hasFocus;
        if (hasFocus) start();
        else end();
      }),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
      end();
    };
  }, [effect, identifier, navigation]);
}
