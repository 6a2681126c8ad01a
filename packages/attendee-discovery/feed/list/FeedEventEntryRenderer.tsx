import {
  AnalyticsScreen,
  EngagementSubInterfaceContext,
  EventFriendsProvider,
  FriendsAttendingEventList,
} from 'attendee-common';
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
  const isFull = entry.type === FeedEntryType.EventFull;
  const showFriends = !isFull && entry.sectionKey === FriendsRecommendationsBucketKey;
  const trackingMetadata = useUseCaseParams();
  const event = mapEventOnce(entry.event);
  const card = (
    <DiscoveryEventCard
      event={event}
      size={isFull ? 'full' : 'small'}
      surface={Surface.FEED}
      screen={AnalyticsScreen.FEED}
      sectionKey={entry.sectionKey}
      isAuthenticated={isAuthenticated}
      position={entry.analytics.absolutePosition}
      showFriends={showFriends}
      trackingMetadata={trackingMetadata}
    />
  );

  return (
    <EngagementSubInterfaceContext value={entry.sectionKey}>
      <View testID={isFull ? 'large-event-card' : 'small-event-card'} accessible={false} style={styles.row}>
        {showFriends ? (
          <EventFriendsProvider eventId={event.id.organicId} surface="friends_events_bucket">
            {card}
            <FriendsAttendingEventList />
          </EventFriendsProvider>
        ) : (
          card
        )}
      </View>
    </EngagementSubInterfaceContext>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 12 } });
