import { type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

interface Props {
  /** The page to show. The caller holds it and renders the tab bar. */
  index: number;
  /** Called for a swipe only, never for a change of `index`. */
  onIndexChange: (index: number) => void;
  /** In a fixed order. All of them are mounted from the start. */
  pages: readonly ReactNode[];
}

/** The pages of a tab view, side by side. */
export function TabPager({ index, onIndexChange, pages }: Props) {
  const window = useWindowDimensions();
  const [pageWidth, setPageWidth] = useState(window.width);
  const [initialOffset] = useState({ x: index * window.width, y: 0 });
  const scroller = useRef<ScrollViewInstance>(null);
  const measuredWidth = useRef(0);
  const page = useRef(index);
  // While the pager scrolls itself to `page`, the offsets on the way are no swipe.
  const isSeeking = useRef(false);

  useEffect(() => {
    if (index === page.current) return;
    page.current = index;
    isSeeking.current = true;
    scroller.current?.scrollTo({ x: index * pageWidth });
  }, [index, pageWidth]);

  const jumpToPage = () => scroller.current?.scrollTo({ x: page.current * pageWidth, animated: false });

  function onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width === measuredWidth.current) return;
    measuredWidth.current = layout.width;
    // A screen that another one covers may measure zero.
    if (layout.width === 0) return;
    if (layout.width === pageWidth) return jumpToPage();
    // The new offset may be out of range until the pages are resized, so the jump waits for them.
    if (page.current > 0) isSeeking.current = true;
    setPageWidth(layout.width);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, layoutMeasurement } = nativeEvent;
    const isResizing = Math.abs(layoutMeasurement.width - pageWidth) > 1;
    if (isResizing) return;
    if (isSeeking.current) {
      isSeeking.current = Math.abs(contentOffset.x - page.current * pageWidth) > 1;
      return;
    }
    const nearest = Math.round(contentOffset.x / pageWidth);
    if (nearest === page.current) return;
    page.current = nearest;
    onIndexChange(nearest);
  }

  return (
    <ScrollView
      ref={scroller}
      testID="tab-pager"
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentOffset={initialOffset}
      onLayout={onLayout}
      onContentSizeChange={() => isSeeking.current && jumpToPage()}
      onScrollBeginDrag={() => {
        isSeeking.current = false;
      }}
      onScroll={onScroll}
    >
      {pages.map((content, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change order
        <View key={position} aria-hidden={position !== index} style={[styles.page, { width: pageWidth }]}>
          {content}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { height: '100%' },
});
