/*
 * Renders the app's event cards with sample events, each inside the providers and the stack that
 * Shown puts around it. The events come from the simulator's services and are spread into the
 * cards, followed by shared props and then by those that make the case, so later props win: the
 * card with long texts is the series event with its title, venue and distance replaced. On
 * mounting, the section also makes sure that a user is signed in.
 */
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventBookmarksProvider,
  EventFriendsProvider,
  FriendsGoingProvider,
  HiddenEventsProvider,
  SharedFullEventCard,
  SharedSmallEventCard,
  SmallLightweightEventCard,
} from 'attendee-common';
import { type ReactNode, useEffect } from 'react';
import { View } from 'react-native';
import { host } from '../host';
import { events, people } from '../services';
import { Specimen, Specimens } from './Specimens';
import { Stack } from './Stack';

/**
 * Spread after the event, so these replace properties of the same name that the event brings
 * along.
 */
const nothing = {
  analyticsTrackable: { screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL },
  onPressEventCard: () => {},
};
/**
 * The shorthand object in the small cards turns these variable names into captions and keys, so
 * renaming one changes what the gallery shows.
 */
const { withFriends, withPictures, discounted, soldOut, series, promoted, withoutPicture } = events;

/** The looks of the cards, also those that a feed seldom shows. */
export function EventCardsSection() {
  // Runs after the first render, so the cards are rendered once before the sign-in. A user who is
  // signed in already stays, and the empty dependency list means that a later sign-out isn't
  // undone while the section is mounted.
  useEffect(() => {
    if (!host.state.user) host.signIn(people.maya);
  }, []);
  return (
    <>
      <Specimens title="Full card">
        <Shown name="summary, on a panel" height={390}>
          <SharedFullEventCard {...discounted} {...nothing} itemWidth={358} enabledSummary enabledFeedback />
        </Shown>
        <Shown name="pictures and summary" height={360}>
          <SharedFullEventCard {...withPictures} {...nothing} itemWidth={358} enabledSummary />
        </Shown>
        <Shown name="friends not known yet" height={360}>
          <SharedFullEventCard {...soldOut} {...nothing} itemWidth={358} showSocialGraphIntro />
        </Shown>
        <Shown name="long texts" height={360}>
          <SharedFullEventCard
            {...series}
            {...nothing}
            itemWidth={358}
            distance={undefined}
            title="An Evening of Everything That Shines, Hums and Glows on the Waterfront after Dark"
            venue="The Old Customs House at the Far End of the Eastern Harbour Promenade"
          />
        </Shown>
      </Specimens>
      <Specimens title="Small card">
        {Object.entries({ promoted, withFriends, series, discounted, soldOut, withoutPicture }).map(
          ([name, event]) => (
            <Shown key={name} name={name} height={150}>
              <SmallLightweightEventCard {...event} {...nothing} isAuthenticated />
            </Shown>
          ),
        )}
        <Shown name="with ad engagement" height={150}>
          <SharedSmallEventCard {...promoted} {...nothing} />
        </Shown>
      </Specimens>
    </>
  );
}

/**
 * Each specimen gets its own set of providers, so they don't share one provider instance. The name
 * becomes part of the bookmarks identifier and should differ between specimens. The friends
 * provider gets the id of the withFriends event whichever event the card inside shows.
 */
function Shown({ name, height, children }: { name: string; height: number; children: ReactNode }) {
  return (
    <Specimen name={name}>
      <HiddenEventsProvider>
        <EventBookmarksProvider identifier={`gallery ${name}`}>
          <FriendsGoingProvider>
            <EventFriendsProvider eventId={withFriends.id}>
              <Stack height={height}>
                <View style={{ padding: 16 }}>{children}</View>
              </Stack>
            </EventFriendsProvider>
          </FriendsGoingProvider>
        </EventBookmarksProvider>
      </HiddenEventsProvider>
    </Specimen>
  );
}
