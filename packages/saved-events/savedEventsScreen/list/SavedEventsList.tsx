import { FlashList, useMixedLinkTo } from 'attendee-common';
import { RefreshControl } from 'pellucine';
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Spacing } from '../../styles/Spacing';
import type { EventCarouselItem } from '../feed/buildEventCarouselItems';
import type { SavedEventsFeed } from '../feed/useSavedEventsFeed';
import { EventRow } from './EventRow';
import { ListHeader } from './ListHeader';
import { ScrollShadow } from './ScrollShadow';
import { VerticalListCell } from './VerticalListCell';

interface Props {
  feed: SavedEventsFeed;
  isRefreshing: boolean;
}

export function SavedEventsList({ feed, isRefreshing }: Props) {
  const linkTo = useMixedLinkTo();
  const window = useWindowDimensions();
  const contentWidth = Math.max(0, window.width - 2 * Spacing.lg);
  const [isScrolled, setScrolled] = useState(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    setScrolled(nativeEvent.contentOffset.y > SCROLL_THRESHOLD);
  }

  return (
    <View style={styles.area}>
      {isScrolled && <ScrollShadow />}
      <FlashList
        testID="saved-events-list"
        data={feed.eventCarouselItems}
        keyExtractor={keyOf}
        renderItem={({ item }) => <EventRow item={item} width={contentWidth} linkTo={linkTo} />}
        ListHeaderComponent={<ListHeader feed={feed} />}
        ListFooterComponent={Footer}
        CellRendererComponent={VerticalListCell}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={feed.requestDataRefresh} />}
        onScroll={followScroll}
        scrollEventThrottle={16}
        drawDistance={DRAW_DISTANCE}
        maxItemsInRecyclePool={0}
        // A newly saved event that is the next to start is for the top: keeping the place would hide it above.
        maintainVisibleContentPosition={{ disabled: true }}
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const SCROLL_THRESHOLD = 10;
/** Shared out before and after the screen: at its top, the list renders twice as far ahead. */
const DRAW_DISTANCE = 1000;

const keyOf = (item: EventCarouselItem) => item.key;

const Footer = () => <View style={styles.footer} />;

const styles = StyleSheet.create({
  area: { flex: 1 },
  content: { paddingHorizontal: Spacing.lg, paddingBottom: Spacing.xxl },
  footer: { height: 120 },
});
