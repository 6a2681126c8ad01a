import { useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollViewInstance,
} from 'react-native';

const MARGIN = 16;

/**
 * Keeps the field at the end of one child of a scroll view in sight, while it grows and when the keyboard takes room.
 * Of a field that doesn't fit, the beginning shows.
 */
export function useKeepRowInView(fieldHeight: number) {
  const scrollRef = useRef<ScrollViewInstance>(null);
  const measures = useRef({ offset: 0, height: 0, contentHeight: 0, rowBottom: 0 });

  function reveal() {
    const { offset, height, rowBottom } = measures.current;
    const y = rowBottom - Math.max(height - MARGIN, fieldHeight);
    if (height > 0 && y > offset) scrollRef.current?.scrollTo({ y, animated: false });
  }

  return {
    scrollRef,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      measures.current.offset = nativeEvent.contentOffset.y;
    },
    onContentSizeChange(_width: number, height: number) {
      measures.current.contentHeight = height;
    },
    onViewportLayout({ nativeEvent }: LayoutChangeEvent) {
      const { offset, contentHeight } = measures.current;
      const { height } = nativeEvent.layout;
      // Content that ends above the lower edge of a larger viewport moves down at once; the scroll event comes later.
      const lastOffset = Math.max(0, contentHeight - height);
      measures.current = { ...measures.current, height, offset: Math.min(offset, lastOffset) };
      reveal();
    },
    onRowLayout({ nativeEvent }: LayoutChangeEvent) {
      measures.current.rowBottom = nativeEvent.layout.y + nativeEvent.layout.height;
      reveal();
    },
  };
}
