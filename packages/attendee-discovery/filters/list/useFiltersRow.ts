import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

const ALWAYS_SHOWN_WITHIN = 30;

/** Fades the filters row out while the list scrolls down, and back in when it scrolls up or nears the top. */
export function useFiltersRow(startsVisible: boolean) {
  const [isWanted, setIsWanted] = useState(startsVisible);
  const [exists, setExists] = useState(startsVisible);
  const [opacity] = useState(() => new Animated.Value(startsVisible ? 1 : 0));
  const lastOffset = useRef(0);
  if (isWanted && !exists) setExists(true);

  function followOffset(offset: number) {
    if (offset <= ALWAYS_SHOWN_WITHIN || offset < lastOffset.current) setIsWanted(true);
    else if (offset > lastOffset.current) setIsWanted(false);
    lastOffset.current = offset;
  }

  useEffect(() => {
    let isCurrent = true;
    // The callback comes once the native driver has reported how far the last animation got.
    opacity.stopAnimation(() => {
      if (!isCurrent) return;
      Animated.timing(opacity, {
        toValue: isWanted ? 1 : 0,
        duration: 250,
        easing: Easing.out(Easing.cubic),
        useNativeDriver: true,
      }).start(({ finished }) => {
        if (finished && isCurrent && !isWanted) setExists(false);
      });
    });
    return () => {
      isCurrent = false;
      opacity.stopAnimation();
    };
  }, [isWanted, opacity]);

  return { isWanted, exists, opacity, followOffset };
}
