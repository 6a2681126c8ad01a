/*
 * Turns the steps of a `Motion` into a style that follows one animated value, 0 for away and 1 for
 * in place. The presence around the component sets the direction and is handed each animation to
 * run.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, type ViewStyle } from 'react-native';
import { usePresence } from './Presence';

/** How a component style says that its component enters and leaves. */
export interface Motion {
  initial?: Step;
  animate?: Step;
  exit?: Step;
  transition?: { duration?: number };
}

interface Step {
  opacity?: number;
  transform?: Record<string, number>[];
}

/** The style that moves a component in and, before the presence around it ends, out again. */
export function useMotion({ initial = {}, animate = {}, exit = initial, transition }: Motion = {}) {
  const { isShown, move } = usePresence();
  const [progress] = useState(() => new Animated.Value(0));
  const duration = transition?.duration ?? 200;
  const start = useEffectEvent(move);

  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    return start(Animated.timing(progress, { toValue, duration, useNativeDriver: true }));
  }, [isShown, duration, progress]);

  // Only the meaning of 0 changes on leaving: it then stands for `exit`.
  return between(progress, isShown ? initial : exit, animate);
}

function between(progress: Animated.Value, away: Step, there: Step): Animated.WithAnimatedValue<ViewStyle> {
  const move = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // Parts pair up by index and name, and one without a partner stays at its target. From 16 to 0,
  // a progress of 0.25 gives 12. What `animate` leaves out isn't moved at all.
  const transform = there.transform?.map((part, index) => {
    const [name = '', to = 0] = Object.entries(part)[0] ?? [];
    return { [name]: move(away.transform?.[index]?.[name] ?? to, to) };
  });
  return {
    ...(there.opacity !== undefined && { opacity: move(away.opacity ?? there.opacity, there.opacity) }),
    ...(transform && { transform: transform as never }),
  };
}
