import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const DEFAULT_SCROLL_FAB_THRESHOLD = 80;

/** Whether so much of the chat lies below the view that a button should lead there. */
export function useScrollFabVisibility() {
  const [show, setShow] = useState(false);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentSize, layoutMeasurement, contentOffset } = nativeEvent;
    const distance = contentSize.height - (contentOffset.y + layoutMeasurement.height);
    setShow(distance > DEFAULT_SCROLL_FAB_THRESHOLD);
  }

  return { show, onScroll };
}
