import { useRef, useState } from 'react';
import { Animated } from 'react-native';

const TIMING = { duration: 300, useNativeDriver: true };

/** Slides a card away and then calls `onDismiss`. The card comes back if that resolves to false. */
export function useAnimatedDismiss({ onDismiss }: { onDismiss: (id: string) => Promise<boolean> }) {
  const [translateY] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(1));
  const isLeaving = useRef(false);

  async function finish(id: string) {
    if (await onDismiss(id)) return;
    isLeaving.current = false;
    translateY.setValue(0);
    opacity.setValue(1);
  }

  function handleAnimatedDismiss(id: string) {
    if (isLeaving.current) return;
    isLeaving.current = true;
    // Also called when an unmount cuts the animation short: the dismissal still counts.
    Animated.parallel([
      Animated.timing(translateY, { toValue: 200, ...TIMING }),
      Animated.timing(opacity, { toValue: 0, ...TIMING }),
    ]).start(() => finish(id));
  }

  return { translateY, opacity, handleAnimatedDismiss };
}
