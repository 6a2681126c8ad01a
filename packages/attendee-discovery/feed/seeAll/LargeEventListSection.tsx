/*
 * Turns a bucket's events into a vertical list of full-size cards, with the title as a header that
 * scrolls along. Repeated and hidden events are taken out first; the viewability handlers then
 * tell which row is visible, and that card alone is marked active.
 */
import { AnalyticsScreen, PageTitle } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import { useEventCardActionHandlers } from '../../events/cards/useEventCardActionHandlers';
import { ShadowFlashList } from '../../sharedViews/list/ShadowFlashList';
import { FriendsRecommendationsBucketKey } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import { useMappedEvents } from './useMappedEvents';

interface Props {
  data: FeedBucket;
  sectionKey: string;
  title: string;
  showTitle: boolean;
  isAuthenticated: boolean;
  /**
   * When set, each card gets its event's location label as the neighborhood; otherwise it gets
   * none.
   */
  displayNeighborhood?: boolean;
}

/**
 * The friends on a card depend on `sectionKey`, not on the bucket's own key, so callers must pass
 * the friends section's key for them to show.
 */
export function LargeEventListSection(props: Props) {
  const { data, sectionKey, title, showTitle, isAuthenticated, displayNeighborhood } = props;
  const events = useMappedEvents(data.events ?? []);
  const { visibleItemId, viewabilityConfig, onViewableItemsChanged } = useEventCardActionHandlers({
    screen: AnalyticsScreen.VIEW_ALL_DETAIL,
  });

  // Nothing is drawn for an empty list, not even the title. This also happens when the user has
  // hidden every event in it. The return must stay below the hooks, which have to run in the same
  // order on every render.
  if (events.length === 0) return null;
  return (
    <ShadowFlashList
      testID="large-event-list-section"
      data={events}
      keyExtractor={event => event.id.organicId}
      renderItem={({ item: event }) => (
        <View style={styles.row}>
          <DiscoveryEventCard
            event={event}
            size="full"
            surface={Surface.FEED}
            screen={AnalyticsScreen.VIEW_ALL_DETAIL}
            sectionKey={sectionKey}
            isAuthenticated={isAuthenticated}
            isActive={event.id.organicId === visibleItemId}
            showFriends={sectionKey === FriendsRecommendationsBucketKey}
            neighborhood={displayNeighborhood ? event.locationLabel : undefined}
          />
        </View>
      )}
      ListHeaderComponent={
        showTitle ? (
          <PageTitle testID="section-title" pb="$4">
            {title}
          </PageTitle>
        ) : null
      }
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={onViewableItemsChanged}
      removeClippedSubviews
      scrollEventThrottle={32}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  row: { paddingBottom: 24 },
});
