import { useStableCallback } from 'attendee-common';
import { useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** Which page the user has scrolled to. Its event stays in view when the window or the events change. */
export function useEventInView(keys: readonly string[], pageHeight: number) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const isGliding = useRef(false);
  const [shownKeys, setShownKeys] = useState(keys);
  const [nearestIndex, setNearestIndex] = useState(0);
  const [restingIndex, setRestingIndex] = useState(0);

  // The fetched guide may have other events than the cached one that it replaces.
  if (keys.join() !== shownKeys.join()) {
    // If the event in view is gone, the next one takes its place.
    const next = shownKeys.slice(nearestIndex).find(key => keys.includes(key));
    const index = next ? keys.indexOf(next) : Math.max(0, Math.min(nearestIndex, keys.length - 1));
    setShownKeys(keys);
    setNearestIndex(index);
    setRestingIndex(index);
  }

  // Stable, because the pages may change their height once more before the next frame, as in a window that is dragged.
  const showRestingPage = useStableCallback(() => {
    // Android tells of this scroll before the layout of the present pages, or not at all.
    setNearestIndex(restingIndex);
    scrollRef.current?.scrollTo({ y: restingIndex * pageHeight, animated: false });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when events have come or gone, not after a swipe
  useLayoutEffect(showRestingPage, [shownKeys]);

  function followScroll({ nativeEvent: { contentOffset, contentSize } }: ScrollEvent, isAtRest: boolean) {
    // Sent before the layout of the present pages.
    if (Math.round(contentSize.height / pageHeight) !== keys.length) return;
    // Counted in pages of their height at that time: the window may have changed its size since. While it grows, iOS
    // stops short of the page that it is told to show.
    const index = Math.round((contentOffset.y / contentSize.height) * keys.length) || 0;
    setNearestIndex(index);
    if (!isAtRest) return;
    isGliding.current = false;
    setRestingIndex(index);
  }

  // After an interrupted swipe, and with TalkBack, nothing tells where the scroll has come to rest.
  const isStillThere = Math.abs(restingIndex - nearestIndex) <= 1;

  return {
    scrollRef,
    nearestIndex,
    /** The page that has come to rest, until the user is two pages on. */
    activeIndex: isStillThere ? restingIndex : undefined,
    onMomentumScrollBegin() {
      isGliding.current = true;
    },
    onScroll: (event: ScrollEvent) => followScroll(event, false),
    onScrollEnd: (event: ScrollEvent) => followScroll(event, true),
    // Phones keep the offset when the pages change their height. Android scrolls before it lays out the same frame.
    onContentSizeChange() {
      // The first page is where it belongs, and a finger may be moving it already. Once that has let go, the phone is on the
      // way to where the next page was.
      if (isGliding.current || nearestIndex > 0 || restingIndex > 0) requestAnimationFrame(showRestingPage);
    },
  };
}
