import { Children, type ReactNode, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet } from 'react-native';
import { aroundPage, PAGE_WIDTH } from './aroundPage';
import { CarouselPagination } from './CarouselPagination';

interface Props {
  /** Told which page has come to rest, once for each change. */
  setSelectedIndex: (index: number) => void;
  /** The pages. */
  children: ReactNode;
}

/** Pages side by side, of which one is in view. */
export function Carousel({ setSelectedIndex, children }: Props) {
  const pages = Children.toArray(children);
  const [scrollX] = useState(() => new Animated.Value(0));
  const reportedPage = useRef(0);

  function report(offset: number) {
    const page = Math.round(offset / PAGE_WIDTH);
    if (page === reportedPage.current) return;
    reportedPage.current = page;
    setSelectedIndex(page);
  }

  // A finger that lets go exactly at a page leaves no momentum that could end, and browsers know none.
  const reportArrival = ({ nativeEvent }: ScrollEvent) => {
    const { x } = nativeEvent.contentOffset;
    if (Math.abs(x - Math.round(x / PAGE_WIDTH) * PAGE_WIDTH) < 1) report(x);
  };
  const onScroll = useScrollEvent(scrollX, reportArrival);

  return (
    <>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        onMomentumScrollEnd={({ nativeEvent }: ScrollEvent) => report(nativeEvent.contentOffset.x)}
        style={styles.pager}
      >
        {pages.map((page, index) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: the index is the page number
            key={index}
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
