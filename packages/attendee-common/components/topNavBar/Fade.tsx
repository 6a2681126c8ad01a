/*
 * Animates a view's opacity over 300 ms whenever `isShown` changes; the first render already has
 * the final opacity.
 */
import { useEffect, useState } from 'react';
import { Animated, type ViewProps } from 'react-native';

interface Props extends ViewProps {
  isShown: boolean;
}

/** Keeps the place of its content while that is faded out. */
export function Fade({ isShown, style, ...view }: Props) {
  const [opacity] = useState(() => new Animated.Value(isShown ? 1 : 0));

  useEffect(() => {
    const fading = Animated.timing(opacity, {
      toValue: isShown ? 1 : 0,
      duration: 300,
      useNativeDriver: true,
    });
    fading.start();
    // Stops a fade that is still running, so the next one starts from the opacity reached.
    return () => fading.stop();
  }, [isShown, opacity]);

  return <Animated.View {...view} aria-hidden={!isShown} style={[style, { opacity }]} />;
}
