import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

const FADE_MS = 120;
/** The report of the feed's layout can be late, or never come. */
const FALLBACK_MS = 600;

/** Hides the feed while it lays out its first pages. */
export function useFadeIn() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const timer = setTimeout(() => fadeIn(opacity), FALLBACK_MS);
    return () => clearTimeout(timer);
  }, [opacity]);

  return { opacity, onLayout: () => requestAnimationFrame(() => fadeIn(opacity)) };
}

function fadeIn(opacity: Animated.Value) {
  Animated.timing(opacity, { toValue: 1, duration: FADE_MS, useNativeDriver: true }).start();
}
