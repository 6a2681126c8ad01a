import { type ReactElement, useLayoutEffect, useRef, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewInstance,
  StyleSheet,
} from 'react-native';
import { aroundPage, PAGE_WIDTH } from './aroundPage';
import { CarouselPagination } from './CarouselPagination';

interface Props {
  /** The page that is in view at first. */
  selectedIndex: number;
  /** Told which page has come to rest, once for each change. */
  setSelectedIndex: (index: number) => void;
  /** The pages, each with a key. */
  children: readonly ReactElement[];
}

/** Pages side by side, of which one is in view. It stays there when others come or go. */
export function Carousel({ selectedIndex, setSelectedIndex, children: pages }: Props) {
  const pager = useRef<ScrollViewInstance>(null);
  // The native driver misses the scroll to this page, which comes while the pager mounts.
  const [scrollX] = useState(() => new Animated.Value(selectedIndex * PAGE_WIDTH));
  const inView = useRef({ index: 0, key: pages[selectedIndex]?.key });
  const contentWidth = useRef(0);

  function report({ nativeEvent: { contentOffset, contentSize } }: ScrollEvent) {
    // Sent before the layout of the present pages.
    if (Math.round(contentSize.width / PAGE_WIDTH) !== pages.length) return;
    const index = Math.round(contentOffset.x / PAGE_WIDTH);
    if (index === inView.current.index) return;
    inView.current = { index, key: pages[index]?.key };
    setSelectedIndex(index);
  }

  const showPageInView = () =>
    pager.current?.scrollTo({ x: inView.current.index * PAGE_WIDTH, animated: false });

  useLayoutEffect(() => {
    const { index, key } = inView.current;
    const found = pages.findIndex(page => page.key === key);
    const next = found < 0 ? Math.min(index, pages.length - 1) : found;
    inView.current = { index: next, key: pages[next]?.key };
    if (next === index) return;
    showPageInView();
    setSelectedIndex(next);
  });

  /** Android scrolls before it lays out the same frame, so it hasn't reached a place that is new. */
  function followContentSize(width: number) {
    // Only the height has changed, and the user may be on the way to another page.
    if (width === contentWidth.current) return;
    const isFirstLayout = contentWidth.current === 0;
    contentWidth.current = width;
    // The pager opens at its first page, and the user may be swiping already.
    if (isFirstLayout && inView.current.index === 0) return;
    requestAnimationFrame(showPageInView);
  }

  // A finger that lets go exactly at a page leaves no momentum that could end, and browsers know none.
  const reportArrival = (event: ScrollEvent) => {
    const { x } = event.nativeEvent.contentOffset;
    if (Math.abs(x - Math.round(x / PAGE_WIDTH) * PAGE_WIDTH) < 1) report(event);
  };
  const onScroll = useScrollEvent(scrollX, reportArrival);

  return (
    <>
      <Animated.ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onMomentumScrollEnd={report}
        onContentSizeChange={followContentSize}
        style={styles.pager}
      >
        {pages.map((page, index) => (
          <Animated.View
            key={page.key}
            style={[
              styles.page,
              { transform: [{ scale: aroundPage(scrollX, index, { there: 1, beside: 0.75 }) }] },
            ]}
          >
            {page}
          </Animated.View>
        ))}
      </Animated.ScrollView>
      {pages.length > 1 && <CarouselPagination scrollX={scrollX} data={pages} />}
    </>
  );
}

/** A hook, because the React Compiler assumes that a plain function calls the listener while rendering. */
function useScrollEvent(x: Animated.Value, listener: (event: ScrollEvent) => void) {
  return Animated.event([{ nativeEvent: { contentOffset: { x } } }], { useNativeDriver: true, listener });
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const styles = StyleSheet.create({
  pager: { width: PAGE_WIDTH, flexGrow: 0, alignSelf: 'center' },
  page: { width: PAGE_WIDTH, alignItems: 'center', justifyContent: 'center' },
});
