import { type ReactNode, useEffect } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

/** One beat for every loader, moved by the native side: many of them cost what one does. */
const beat = new Animated.Value(0);
let loaders = 0;
let beating: Animated.CompositeAnimation | undefined;

/** Lets its children fade down to the given opacity and back. */
export function Pulse({ to, children }: { to: number; children: ReactNode }) {
  useEffect(addLoader, []);

  const opacity = beat.interpolate({ inputRange: [0, 1], outputRange: [1, to] });
  return <Animated.View style={[StyleSheet.absoluteFill, { opacity }]}>{children}</Animated.View>;
}

function addLoader() {
  loaders++;
  beating ??= startBeating();
  return () => {
    if (--loaders === 0) beating?.stop();
  };
}

/** After a minute and a half, what still loads has failed or waits for a network: it needs no battery for that. */
function startBeating() {
  const animation = Animated.loop(Animated.sequence([moveTo(1), moveTo(0)]), { iterations: 50 });
  animation.start(() => {
    beating = undefined;
  });
  return animation;
}

function moveTo(toValue: number) {
  const easing = Easing.inOut(Easing.ease);
  return Animated.timing(beat, { toValue, duration: 900, easing, useNativeDriver: true });
}
