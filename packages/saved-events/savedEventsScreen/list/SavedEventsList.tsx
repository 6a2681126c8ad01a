/*
 * Lays out the feed as one scrolling list: a header with the guides and the state of the events, a
 * row per event, and a footer that leaves room at the end. The feed supplies the items, the status
 * and the callbacks, while the only state kept here is whether the list has been scrolled. Rows
 * are not kept for reuse by other events, and cells start from an estimated height.
 */
import {
  type CellProps,
  FlashList,
  LoadFailure,
  LoadingArea,
  MeasuredCell,
  useMixedLinkTo,
  useT,
} from 'attendee-common';
import { SavedGuidesGrid } from 'guides';
import { RefreshControl, Text } from 'pellucine';
import { useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { fontSize, lineHeight, Spacing } from '../../styles';
import { FullEventCardSkeleton } from '../eventCard/FullEventCardSkeleton';
import type { EventCarouselItem } from '../feed/buildEventCarouselItems';
import type { SavedEventsFeed } from '../feed/useSavedEventsFeed';
import { EventRow } from './EventRow';
import { ScrollShadow } from './ScrollShadow';

interface Props {
  feed: SavedEventsFeed;
  isRefreshing: boolean;
}

export function SavedEventsList({ feed, isRefreshing }: Props) {
  const linkTo = useMixedLinkTo();
  const window = useWindowDimensions();
  // Takes off the padding that `styles.content` puts on both sides. The two have to change
  // together, or the cards no longer fit their column.
  const contentWidth = Math.max(0, window.width - 2 * Spacing.lg);
  const [isScrolled, setScrolled] = useState(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // An offset of 10 still shows no shadow, 11 does. Pulling down gives a negative offset and
    // shows none either.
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
        removeClippedSubviews={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      />
    </View>
  );
}

const SCROLL_THRESHOLD = 10;
/** FlashList renders twice this far beyond the screen: above and below it together, and all of it below at the top. */
const DRAW_DISTANCE = 1000;

/**
 * Event ids serve as keys, so a row stays with its event when another one is removed.
 */
const keyOf = (item: EventCarouselItem) => item.key;

/**
 * Defined outside the list, because a component created during render would be a new type each
 * time and be mounted anew.
 */
const Footer = () => <View style={styles.footer} />;

/** What stands above the events, or in their place. */
function ListHeader({ feed }: { feed: SavedEventsFeed }) {
  const { screenStatus, showJubrelsSection, eventCarouselItems, retry } = feed;
  // With guides alone the status is Content without an event, and the "Events" heading is left
  // out. With any other status it stays, above the skeletons or the failure.
  const hasSavedEvents = eventCarouselItems.length > 0;
  return (
    <>
      {showJubrelsSection && (
        <>
          <SavedEventsSubHeader label="Jubrels" />
          <View style={styles.guides}>
            <SavedGuidesGrid />
          </View>
          {hasSavedEvents && <View style={styles.separator} />}
        </>
      )}
      {(hasSavedEvents || screenStatus !== 'Content') && <SavedEventsSubHeader label="Events" />}
      {screenStatus === 'LoadingEvents' && (
        <LoadingArea>
          <FullEventCardSkeleton />
          <FullEventCardSkeleton />
        </LoadingArea>
      )}
      {screenStatus === 'Error' && <LoadFailure onRetry={retry} />}
    </>
  );
}

/**
 * Takes the untranslated text, which is also the key for the translation.
 */
function SavedEventsSubHeader({ label }: { label: string }) {
  const t = useT();
  return (
    <Text
      accessibilityRole="header"
      fontFamily="$medium"
      fontSize={fontSize.lg}
      lineHeight={lineHeight.lg}
      mt={Spacing.lg}
    >
      {t(label)}
    </Text>
  );
}

function VerticalListCell(props: CellProps) {
  // On a window 400 wide the estimate is 400 / 2 + 130 = 330. The hook renders the cell again when
  // the window's width changes, as on rotation.
  const { width } = useWindowDimensions();
  return <MeasuredCell {...props} estimatedHeight={width / 2 + TEXT_HEIGHT} />;
}

/** Below its picture, which is half as high as wide, a card has about this much text. */
const TEXT_HEIGHT = 130;

const styles = StyleSheet.create({
  area: { flex: 1 },
  guides: { marginTop: 24, marginBottom: 40 },
  separator: { height: 1, backgroundColor: 'rgba(25, 22, 19, 0.1)' },
  content: { paddingHorizontal: Spacing.lg, paddingBottom: Spacing.xxl },
  footer: { height: 120 },
});
