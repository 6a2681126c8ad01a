import { useEffect, useState } from 'react';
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
  const [headerHeight, setHeaderHeight] = useState(ESTIMATED_HEIGHT.header);
  const [isShown, setShown] = useState(false);

  useEffect(() => {
    const slide = Animated.timing(offset, {
      toValue: isShown ? 0 : HIDDEN_OFFSET,
      duration: isShown ? SLIDE_MS : 0,
      useNativeDriver: true,
    });
    slide.start();
    return () => slide.stop();
  }, [isShown, offset]);

  return {
    offset,
    isShown,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      setShown(nativeEvent.contentOffset.y > headerHeight - HEADER_REMAINDER),
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeaderHeight(nativeEvent.layout.height),
  };
}
