/*
 * Test helpers that mount the feed list under its providers and drive it. `showFeed` renders a
 * small host component that keeps the feed and the viewed percentage in React state, then selects
 * `PLACE`, without which no list is rendered. It returns one object that each render of the host
 * refreshes. Tests call the setters on that object inside `change`, or scroll with `scrollTo`, and
 * read the outcome from the object or from the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  EventBookmarksProvider,
  FollowOrganizersProvider,
  HiddenEventsProvider,
  type QVLocation,
  useHiddenEvents,
} from 'attendee-common';
import { pass, renderInRoot } from 'attendee-common/testing';
import { createRef, useState } from 'react';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { LocationProvider, useLocation } from '../../location/LocationProvider';
import { ReminderProvider } from '../../reminders/ReminderProvider';
import { SearchProvider, useSearchContext } from '../../search/state/SearchProvider';
import type { FeedBucket } from '../model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../model/FeedSection';
import { UseCasesProvider } from '../useCases/UseCasesProvider';
import { ScrollPosition } from '../visits/ScrollPosition';
import { FeedListView, type FeedListViewProps } from './FeedListView';

/**
 * The venues of `eventsOf` lie 0.1 degrees of latitude north of here on the same longitude, which
 * is about 11 km.
 */
export const PLACE: QVLocation = {
  place_id: 'place-1',
  name: 'Springfield',
  coordinates: { latitude: 40, longitude: -74 },
  location_type: 'google_place_selection',
};

/** Events on sale, named "a 0", "a 1" and so on for the prefix "a". */
export const eventsOf = (prefix: string, count: number): DestinationEvent[] =>
  Array.from({ length: count }, (_, index) => ({
    eid: `${prefix}-${index}`,
    name: `${prefix} ${index}`,
    event_sales_status: { sales_status: 'on_sale' },
    primary_venue: { name: 'The Hall', address: { latitude: '40.1', longitude: '-74' } },
  }));

/**
 * `bucket` is spread last and so replaces any default. `sectionOf('music')` has the title "All
 * music" and one event with the id "music-0".
 */
export const sectionOf = (key: string, bucket: Partial<FeedBucket> = {}): FeedSection =>
  getFeedSectionProps({ key, name: `All ${key}`, type: 'event', events: eventsOf(key, 1), ...bucket });

/** Renders the list the way the home screen does. The result always holds the current state. */
export async function showFeed(sections: FeedSection[], props: Partial<FeedListViewProps> = {}) {
  const flashListRef: FeedListViewProps['flashListRef'] = createRef();
  const onScroll = jest.fn();
  const scrollPosition = new ScrollPosition();
  // Empty until the first render, then changed in place. Read its fields when they are needed: a
  // destructured value stays at the render it was taken from.
  const current = {} as ReturnType<typeof useHome>;

  function useHome() {
    const [feed, setFeedData] = useState({ buckets: sections, cached: true });
    const [viewed, setViewed] = useState(0);
    return {
      feed,
      setFeedData,
      viewed,
      setViewed,
      ...useLocation(),
      ...useSearchContext(),
      ...useHiddenEvents(),
    };
  }

  function Home({ onRender }: { onRender(home: typeof current): void }) {
    const home = useHome();
    onRender(home);
    // `props` comes after the defaults, so a test can replace any of them, the state setters
    // included.
    return (
      home.location && (
        <FeedListView
          feedData={home.feed.buckets}
          setFeedData={home.setFeedData}
          setFeedPercentageViewed={home.setViewed}
          scrollPosition={scrollPosition}
          flashListRef={flashListRef}
          onScroll={onScroll}
          showFreshFeed={() => {}}
          isAuthenticated
          isFetching={false}
          isSecondaryLoadingVisible={false}
          shouldCalculateDistance={false}
          {...props}
        />
      )
    );
  }

  await renderInRoot(
    <HiddenEventsProvider>
      <LocationProvider>
        <EventBookmarksProvider identifier="test">
          <FollowOrganizersProvider identifier="test">
            <ReminderProvider>
              <UseCasesProvider>
                <SearchProvider>
                  <Home onRender={home => Object.assign(current, home)} />
                </SearchProvider>
              </UseCasesProvider>
            </ReminderProvider>
          </FollowOrganizersProvider>
        </EventBookmarksProvider>
      </LocationProvider>
    </HiddenEventsProvider>,
  );
  // `setLocation` is there only once the first render has filled `current`, so this has to follow
  // `renderInRoot`.
  await change(() => current.setLocation(PLACE));
  return current;
}

export async function change(action: () => void) {
  act(action);
  await pass();
}

/** Ten points are one percent. By default it waits until the list handles scroll events again. */
export async function scrollTo(
  offset: { x?: number; y?: number },
  { testID = 'feed-section-list', wait = 200 } = {},
) {
  // The content is 1900 high and the viewport 900, which leaves 1000 to scroll: `y: 50` is 5
  // percent.
  fireEvent.scroll(screen.getByTestId(testID), {
    nativeEvent: {
      contentOffset: { x: 0, y: 0, ...offset },
      contentSize: { width: 400, height: 1900 },
      layoutMeasurement: { width: 400, height: 900 },
    },
  });
  // The default outlasts the list's scroll throttle of 160 ms but not the 300 ms of rest after
  // which the viewed percentage is set. A test of that percentage needs a longer wait.
  await pass(wait);
}
