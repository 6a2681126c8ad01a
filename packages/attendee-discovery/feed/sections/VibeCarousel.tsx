/*
 * Shows a section's events as full-size cards in a row that scrolls sideways, and reports the
 * first real sideways scroll. The window's width sets the card width, which in turn sets how far
 * the row must move before `useFirstLateralScroll` calls back. The section's key and name travel
 * with the cards for their tracking.
 */
import { AnalyticsScreen } from 'attendee-common';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Surface } from '../../events/cards/affiliateCodes';
import { DiscoveryEventCard } from '../../events/cards/DiscoveryEventCard';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { logActionEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackLateralScroll, useFirstLateralScroll } from './lateralScroll';

interface Props {
  events: readonly DiscoveryEvent[];
  sectionKey: string;
  sectionName?: string;
  isAuthenticated: boolean;
  horizontalInset?: number;
}

/**
 * Shared by the layout and the scroll threshold, so that a card step stays equal to the distance
 * between two cards.
 */
const CARD_GAP = 12;

export function VibeCarousel({
  events,
  sectionKey,
  sectionName,
  isAuthenticated,
  horizontalInset = 16,
}: Props) {
  // On a window 400 wide a card is 240 and a step 252, so the scroll is reported from an offset of
  // 126. The part left over lets the next card show at the edge.
  const cardWidth = useWindowDimensions().width * 0.6;
  // A missing or empty name sends no list entry at all, rather than an empty one.
  const metadata: Record<string, string> = sectionName ? { 'Vibes-list': sectionName } : {};
  const onScroll = useFirstLateralScroll(cardWidth + CARD_GAP, () => reportLateralScroll(sectionKey));

  return (
    <ScrollView
      testID="vibe-carousel-scroll"
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={onScroll}
      contentContainerStyle={[styles.carousel, { paddingHorizontal: horizontalInset }]}
    >
      {events.map((event, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a list may hold an event twice
        <View key={`${event.eventId}-${index}`} style={{ width: cardWidth }}>
          <DiscoveryEventCard
            event={event}
            size="full"
            surface={Surface.FEED}
            screen={AnalyticsScreen.FEED}
            itemWidth={cardWidth}
            sectionKey={sectionKey}
            isAuthenticated={isAuthenticated}
            trackingMetadata={metadata}
            extraMetadata={metadata}
          />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * One scroll goes out through two analytics calls; the once-only guard sits in the scroll handler,
 * not here.
 */
function reportLateralScroll(sectionKey: string) {
  trackLateralScroll(sectionKey);
  logActionEvent(HEAP_EVENTS.BUCKET_LATERAL_SCROLL, { label: sectionKey, Screen: AnalyticsScreen.FEED });
}

const styles = StyleSheet.create({ carousel: { gap: CARD_GAP } });
