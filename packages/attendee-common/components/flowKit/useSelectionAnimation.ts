import { useSemanticColors } from 'pellucine/palette';
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

/** The indicator's opacity and the border colour of a selectable card. Only changes of `selected` animate. */
export function useSelectionAnimation(selected: boolean) {
  const { core } = useSemanticColors();
  const toValue = selected ? 1 : 0;
  const [opacity] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const animation = Animated.timing(opacity, { toValue, duration: 180, useNativeDriver: false });
    animation.start();
    return () => animation.stop();
  }, [opacity, toValue]);

  const borderColor = opacity.interpolate({
    inputRange: [0, 1],
    outputRange: [core.border.base, core.action.base],
  });
  return { opacity, borderColor };
}
