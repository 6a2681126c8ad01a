/*
 * Turns React Native's keyboard events into state, so that a component renders again with the
 * keyboard's current visibility and height.
 */
import { useEffect, useState } from 'react';
import { Keyboard, Platform } from 'react-native';

/**
 * One shared object: a hide event while already hidden sets the same reference, which React treats
 * as no change.
 */
const HIDDEN = { isKeyboardVisible: false, keyboardHeight: 0 };

export function useKeyboardHeight() {
  const [keyboard, setKeyboard] = useState(HIDDEN);

  useEffect(() => {
    // Android has no "will" events.
    const isIos = Platform.OS === 'ios';
    const subscriptions = [
      Keyboard.addListener(isIos ? 'keyboardWillShow' : 'keyboardDidShow', event =>
        setKeyboard({ isKeyboardVisible: true, keyboardHeight: event.endCoordinates.height }),
      ),
      Keyboard.addListener(isIos ? 'keyboardWillHide' : 'keyboardDidHide', () => setKeyboard(HIDDEN)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);

  return keyboard;
}
