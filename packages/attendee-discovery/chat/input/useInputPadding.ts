import { useKeyboardOverlap } from 'pellucine';
import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room below the input, which keeps it above the keyboard and the edge of the screen. */
export function useInputPadding(isKeyboardVisible: boolean) {
  const { top, bottom } = useSafeAreaInsets();
  const keyboardOverlap = useKeyboardOverlap();
  const [padding] = useState(() => new Animated.Value(bottom));
  const target = keyboardOverlap + (isKeyboardVisible ? top : bottom);

  useEffect(() => {
    const change = Animated.timing(padding, {
      toValue: target,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    });
    change.start();
    return () => change.stop();
  }, [padding, target]);

  // iOS moves the layout together with the keyboard.
  return Platform.OS === 'ios' ? Math.max(bottom, keyboardOverlap) : padding;
}
