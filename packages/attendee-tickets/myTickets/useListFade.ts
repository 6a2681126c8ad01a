import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated } from 'react-native';

/** The change from a list's skeleton to its rows, once for each load. */
export function useListFade(loading: boolean, isPulling: boolean) {
  const [rowsOpacity] = useState(() => new Animated.Value(0));
  const [skeletonOpacity] = useState(() => new Animated.Value(1));
  const [isOver, setIsOver] = useState(false);
  const hasStarted = useRef(false);

  const startOver = useEffectEvent(() => {
    if (isPulling) return;
    rowsOpacity.setValue(0);
    skeletonOpacity.setValue(1);
    hasStarted.current = false;
    setIsOver(false);
  });
  useEffect(() => {
    if (loading) startOver();
  }, [loading]);

  function start() {
    if (hasStarted.current) return;
    hasStarted.current = true;
    // Each by itself: a pull removes the skeleton, which ends its animation.
    fadeTo(skeletonOpacity, 0).start();
    fadeTo(rowsOpacity, 1).start(({ finished }) => {
      if (finished) setIsOver(true);
    });
  }

  return { rowsOpacity, skeletonOpacity, isOver, start };
}

/** Without the native driver: iOS would ignore the plain opacity that the rows get when the load ends before the fade. */
const fadeTo = (opacity: Animated.Value, toValue: number) =>
  Animated.timing(opacity, { toValue, duration: 200, useNativeDriver: false });
