/*
 * Decides from the scroll position and the header's height whether the sticky bar is shown, and
 * animates its vertical offset to match. Both handlers feed `update`, which keeps the numbers in a
 * ref, so only a change of `isShown` renders again.
 */
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { ESTIMATED_HEIGHT } from './VerticalListCell';

const HIDDEN_OFFSET = -150;
const SLIDE_MS = 100;
/** The bar slides in once less than this much of the header is left on screen. */
const HEADER_REMAINDER = 120;

export function useStickyBar() {
  const [offset] = useState(() => new Animated.Value(HIDDEN_OFFSET));
  const position = useRef({ scrolled: 0, headerHeight: ESTIMATED_HEIGHT.header });
  const [isShown, setShown] = useState(false);

  // Showing takes 100 ms; hiding has a duration of 0, so the bar disappears at once.
  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isShown ? 0 : HIDDEN_OFFSET,
      duration: isShown ? SLIDE_MS : 0,
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [isShown, offset]);

  // With a header of 390 the limit is 270: at 270 the bar is hidden, at 271 it is shown.
  function update(change: Partial<typeof position.current>) {
    Object.assign(position.current, change);
    const { scrolled, headerHeight } = position.current;
    setShown(scrolled > headerHeight - HEADER_REMAINDER);
  }

  return {
    offset,
    isShown,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      update({ scrolled: nativeEvent.contentOffset.y }),
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) =>
      update({ headerHeight: nativeEvent.layout.height }),
  };
}
