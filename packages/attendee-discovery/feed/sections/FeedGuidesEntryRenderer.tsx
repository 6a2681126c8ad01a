/*
 * Wraps the carousel of suggested guides for a location in a feed row.
 */
import type { QVLocation } from 'attendee-common';
import { GUIDES_CAROUSEL_ROW_HEIGHT, SuggestedGuidesCarousel } from 'guides';
import { StyleSheet, View } from 'react-native';

export function FeedGuidesEntryRenderer({ location }: { location: QVLocation }) {
  return (
    <View testID="guides-section" style={styles.section}>
      <SuggestedGuidesCarousel location={location} />
    </View>
  );
}

/**
 * The minimum height holds the carousel's place while it is still empty, so that the rows below
 * don't jump.
 */
const styles = StyleSheet.create({
  section: { flexGrow: 1, minHeight: GUIDES_CAROUSEL_ROW_HEIGHT, marginBottom: 16 },
});
