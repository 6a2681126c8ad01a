import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, type NativeScrollEvent } from 'react-native';

const ALWAYS_SHOWN_WITHIN = 30;
/** With room for large text. */
const MAX_ROW_HEIGHT = 90;

/** Fades the filters row out while the list scrolls down, and back in when it scrolls up or nears the top. */
export function useFiltersRow(startsVisible: boolean, isMounted: boolean) {
  const [isWanted, setIsWanted] = useState(startsVisible);
  const [exists, setExists] = useState(startsVisible);
  const [opacity] = useState(() => new Animated.Value(startsVisible ? 1 : 0));
  const lastOffset = useRef(0);
  if (isWanted && !exists) setExists(true);

  function followScroll({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
    const offset = contentOffset.y;
    const maxOffset = contentSize.height - layoutMeasurement.height;
    // Removing the row makes the list taller, which pulls its end back. That must not bring the row back.
    const isAtEnd = offset >= maxOffset - 1;
    const isLongEnough = maxOffset > ALWAYS_SHOWN_WITHIN + MAX_ROW_HEIGHT;

    if (offset <= ALWAYS_SHOWN_WITHIN || (offset < lastOffset.current && !isAtEnd)) setIsWanted(true);
    else if (offset > lastOffset.current && isLongEnough) setIsWanted(false);
    lastOffset.current = offset;
  }

  useEffect(() => {
    // Unmounting an animated view stops its animation, so the fade resumes when the row is back.
    if (!isMounted) return;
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
  }, [isMounted, isWanted, opacity]);

  return { isWanted, exists, opacity, followScroll };
}
