/*
 * Renders a feed row with one vibe section as a carousel, after mapping the entry's events to the
 * form that the carousel takes.
 */
import { StyleSheet, View } from 'react-native';
import type { VibeListEntry } from '../list/FeedEntry';
import { mapEventOnce } from '../list/mapEventOnce';
import { VibeCarousel } from './VibeCarousel';

interface Props {
  entry: VibeListEntry;
  isAuthenticated: boolean;
}

/**
 * `isAuthenticated` is a prop of its own because, unlike the events and the section's names, it
 * isn't read from the entry.
 */
export function FeedVibeListEntryRenderer({ entry, isAuthenticated }: Props) {
  return (
    <View testID="vibe-list-section" style={styles.section}>
      {/* Keyed: a recycled row must not hand its scroll position to another list. */}
      <VibeCarousel
        key={entry.sectionKey}
        events={entry.events.map(mapEventOnce)}
        sectionKey={entry.sectionKey}
        sectionName={entry.sectionName}
        isAuthenticated={isAuthenticated}
      />
    </View>
  );
}

const styles = StyleSheet.create({ section: { paddingVertical: 12 } });
