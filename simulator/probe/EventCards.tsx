/*
 * Shows the shared event cards in a feed outside the app's own features. The root sets up theme,
 * hidden events, bookmarks and navigation around a stack of two screens. The feed reads the hidden
 * ids from its provider and links through the navigation container, so it has to be rendered
 * inside both. The report screen only prints the params that it was opened with, which makes them
 * visible in the page.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventBookmarksProvider,
  EventFriendsProvider,
  type FeatureRootProps,
  HiddenEventsProvider,
  ImpressionAreaView,
  initI18n,
  MixedNavigationContainer,
  SharedFullEventCard,
  useHiddenEvents,
  useMixedLinkTo,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { events } from '../services';

// Runs once at load, before any card renders.
initI18n();

const Stack = createNativeStackNavigator<{ Events: undefined; ReportAdScreen: Record<string, unknown> }>();

/** A root of the simulator's own: a plain feed of the shared cards, one for each look that they have. */
export function EventCards({ identifier = '', initialRoute }: FeatureRootProps) {
  return (
    <ThemeProvider>
      <HiddenEventsProvider>
        <EventBookmarksProvider identifier={identifier}>
          <MixedNavigationContainer identifier={identifier} initialRoute={initialRoute}>
            <Stack.Navigator>
              <Stack.Screen name="Events" component={Events} />
              <Stack.Screen name="ReportAdScreen">
                {({ route }) => <Text>{JSON.stringify(route.params, null, 2)}</Text>}
              </Stack.Screen>
            </Stack.Navigator>
          </MixedNavigationContainer>
        </EventBookmarksProvider>
      </HiddenEventsProvider>
    </ThemeProvider>
  );
}

function Events() {
  const linkTo = useMixedLinkTo();
  const { ids } = useHiddenEvents();
  // An event leaves the feed as soon as its id is among the hidden ones. Positions are counted
  // after this filter: with the first event hidden, the second gets position 0.
  const shown = Object.values(events).filter(event => !ids.includes(event.id));
  return (
    <ImpressionAreaView>
      <ScrollView contentContainerStyle={styles.list}>
        {shown.map((event, position) => {
          // Built ahead of the return because the same card is used with or without a friends
          // provider around it.
          const card = (
            <SharedFullEventCard
              key={event.id}
              {...event}
              eventPosition={position}
              trackingCategory="home-feed"
              analyticsTrackable={{ screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL }}
              onPressEventCard={() => linkTo(`/event?id=${event.id}`)}
            />
          );
          // Tests whether the key exists, not its value, so an event with showFriends set to false
          // gets the provider too. React reads keys from the outermost element of a list, which is
          // why the provider repeats the card's key.
          return 'showFriends' in event ? (
            <EventFriendsProvider key={event.id} eventId={event.id}>
              {card}
            </EventFriendsProvider>
          ) : (
            card
          );
        })}
      </ScrollView>
    </ImpressionAreaView>
  );
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingVertical: 12, gap: 24, backgroundColor: '#fff' },
});
