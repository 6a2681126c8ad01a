import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room below the input, which moves with the keyboard. On iOS the safe area around the chat provides it. */
export function useInputPadding(isKeyboardVisible: boolean) {
  const { top, bottom } = useSafeAreaInsets();
  const [padding] = useState(() => new Animated.Value(bottom));
  const target = Platform.OS === 'ios' ? 0 : isKeyboardVisible ? top : bottom;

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

  return padding;
}
