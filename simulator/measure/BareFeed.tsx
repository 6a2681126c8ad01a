import { LinkingContext, NavigationContainerRefContext } from '@react-navigation/native';
import { FlashList } from '@shopify/flash-list';
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventBookmarksProvider,
  formatEventDateTime,
  fromWallClock,
  SharedFullEventCard,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { type ContextType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { feedEventsOf } from './feedEvents';

/** The cards only ask whether there is a navigation. */
const navigation = {} as ContextType<typeof NavigationContainerRefContext>;

/** The feed's cards, from the same records, in a list that does nothing else. */
export function BareFeed() {
  const [events] = useState(() => feedEventsOf(300));
  return (
    <ThemeProvider>
      <LinkingContext value={{ options: undefined }}>
        <NavigationContainerRefContext value={navigation}>
          <EventBookmarksProvider identifier="">
            <View style={styles.screen}>
              <FlashList
                testID="feed-section-list"
                data={events}
                renderItem={renderCard}
                drawDistance={600}
              />
            </View>
          </EventBookmarksProvider>
        </NavigationContainerRefContext>
      </LinkingContext>
    </ThemeProvider>
  );
}

const TRACKABLE = { screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL };

function renderCard({ item }: { item: ReturnType<typeof feedEventsOf>[number] }) {
  const start = fromWallClock(`${item.start_date}T${item.start_time}`, item.timezone);
  return (
    <View style={styles.row}>
      <SharedFullEventCard
        id={item.id}
        title={item.name}
        imageUrlOriginal={item.image_large.url}
        dateTime={formatEventDateTime(start, item.timezone) ?? null}
        venue={item.primary_venue?.name}
        price="From $25"
        analyticsTrackable={TRACKABLE}
        onPressEventCard={open}
      />
    </View>
  );
}

function open() {}

const styles = StyleSheet.create({
  screen: { flex: 1, marginTop: 90 },
  row: { paddingHorizontal: 16, paddingVertical: 12 },
});
