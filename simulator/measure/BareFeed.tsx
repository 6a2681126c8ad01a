/*
 * Shows 300 feed events as shared event cards in a FlashList, with little around them but the
 * providers. Each event is turned into card props before the list first renders, so scrolling pays
 * for the cards and the list and not for preparing data. The bookmarks provider gets an empty
 * identifier, as no container stands behind this screen.
 */
import { LinkingContext, NavigationContainerRefContext } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventBookmarksProvider,
  type EventCardProps,
  SharedFullEventCard,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { type ContextType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { feedEventsOf } from './feedEvents';

/** The cards only ask whether there is a navigation. */
const navigation = {} as ContextType<typeof NavigationContainerRefContext>;

/** The feed's cards, with their texts ready-made, in a list that does nothing else. */
export function BareFeed() {
  // The initializer runs on the first render only; later renders hand the list the same array, so
  // it sees no change of data.
  const [cards] = useState(() => feedEventsOf(300).map(toCard));
  return (
    <ThemeProvider>
      <LinkingContext value={{ options: undefined }}>
        <NavigationContainerRefContext value={navigation}>
          <EventBookmarksProvider identifier="">
            <View style={styles.screen}>
              <FlashList testID="feed-section-list" data={cards} renderItem={renderCard} drawDistance={600} />
            </View>
          </EventBookmarksProvider>
        </NavigationContainerRefContext>
      </LinkingContext>
    </ThemeProvider>
  );
}

/**
 * Joins the event's date and time as they stand, without any date formatting. An event without a
 * primary venue gets an undefined venue, and the price is the same for all.
 */
const toCard = (event: ReturnType<typeof feedEventsOf>[number]): EventCardProps => ({
  id: event.id,
  title: event.name,
  imageUrlOriginal: event.image_large.url,
  dateTime: `${event.start_date} • ${event.start_time}`,
  venue: event.primary_venue?.name,
  price: 'From $25',
  analyticsTrackable: { screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL },
  onPressEventCard() {},
});

/**
 * Defined outside the component so that the list gets the same function on every render.
 */
const renderCard = ({ item }: { item: EventCardProps }) => (
  <View style={styles.row}>
    <SharedFullEventCard {...item} />
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, marginTop: 90 },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
});
