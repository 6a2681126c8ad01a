/*
 * Renders an event row of the feed list. It translates the row's entry into the props of the event
 * card, adds the use case's tracking parameters and names the section to the analytics context
 * around it.
 */
import { AnalyticsScreen, EngagementSubInterfaceContext } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import { FriendsRecommendationsBucketKey } from '../model/bucketKeys';
import { useUseCaseParams } from '../useCases/UseCasesProvider';
import type { EventEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';
import { mapEventOnce } from './mapEventOnce';

interface Props {
  entry: EventEntry;
  isAuthenticated: boolean;
}

export function FeedEventEntryRenderer({ entry, isAuthenticated }: Props) {
  // An event entry is either full or small, so this one flag settles the test id, the size and
  // whether friends may show.
  const isFull = entry.type === FeedEntryType.EventFull;
  // A hook, so it has to run on every render, before the JSX.
  const trackingMetadata = useUseCaseParams();

  return (
    <EngagementSubInterfaceContext value={entry.sectionKey}>
      <View testID={isFull ? 'large-event-card' : 'small-event-card'} accessible={false} style={styles.row}>
        <DiscoveryEventCard
          event={mapEventOnce(entry.event)}
          size={isFull ? 'full' : 'small'}
          surface={Surface.FEED}
          screen={AnalyticsScreen.FEED}
          sectionKey={entry.sectionKey}
          isAuthenticated={isAuthenticated}
          position={entry.analytics.absolutePosition}
          showFriends={!isFull && entry.sectionKey === FriendsRecommendationsBucketKey}
          trackingMetadata={trackingMetadata}
        />
      </View>
    </EngagementSubInterfaceContext>
  );
}

/**
 * The row brings its own spacing; the 16 at each side keeps cards off the list's edges.
 */
const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 12 } });
