import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';

/** In place of `LayoutAnimation`, which React Native leaves switched off on Android. */
export function FadeIn({ children }: { children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: 1,
      duration: 300,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    fading.start();
    return () => fading.stop();
  }, [opacity]);

  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
}
