import { EngagementSubInterfaceContext } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { useUseCaseParams } from '../useCases/UseCasesProvider';
import type { EventEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';
import { FeedEventCard } from './FeedEventCard';
import { mapEventOnce } from './mapEventOnce';

interface Props {
  entry: EventEntry;
  isAuthenticated: boolean;
}

export function FeedEventEntryRenderer({ entry, isAuthenticated }: Props) {
  const isFull = entry.type === FeedEntryType.EventFull;
  const trackingMetadata = useUseCaseParams();

  return (
    <EngagementSubInterfaceContext value={entry.sectionKey}>
      <View testID={isFull ? 'large-event-card' : 'small-event-card'} accessible={false} style={styles.row}>
        <FeedEventCard
          event={mapEventOnce(entry.event)}
          size={isFull ? 'full' : 'small'}
          sectionKey={entry.sectionKey}
          isAuthenticated={isAuthenticated}
          position={entry.analytics.absolutePosition}
          trackingMetadata={trackingMetadata}
        />
      </View>
    </EngagementSubInterfaceContext>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16, paddingVertical: 12 } });
