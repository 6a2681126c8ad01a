import { useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  useWindowDimensions,
} from 'react-native';

/** What the profile changes while it scrolls. It renders again only at the thresholds. */
export function useProfileScroll() {
  const { height } = useWindowDimensions();
  const headerHeight = useRef(0);
  const bottom = useRef(0);
  const [isHeaderGone, setIsHeaderGone] = useState(false);
  const [minHeight, setMinHeight] = useState(0);
  const [renderLimit, setRenderLimit] = useState(2 * height);

  function measureHeader({ nativeEvent: { layout } }: LayoutChangeEvent) {
    // A screen that another one covers may measure zero.
    if (layout.height > 0) headerHeight.current = layout.height;
  }

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    setIsHeaderGone(contentOffset.y >= headerHeight.current);
    bottom.current = Math.min(contentOffset.y, headerHeight.current) + layoutMeasurement.height;
    const needed = contentOffset.y + 2 * height;
    setRenderLimit(before => (needed > before ? needed + height : before));
  }

  return {
    isHeaderGone,
    /** The page's. */
    minHeight,
    /** Keeps the tabs in their place when the user chooses one with little content. */
    keepTabsInPlace() {
      // One point more, because positions are rounded.
      setMinHeight(bottom.current + 1);
    },
    /** How far down the page the events are rendered: at least a screen ahead of the user. */
    renderLimit,
    measureHeader,
    followScroll,
  };
}
