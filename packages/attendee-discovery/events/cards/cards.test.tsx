/*
 * Tests the event cards from the inside out: first the functions that compute their props and
 * labels, then the hooks behind a press, then the list card, and at the end whole cards that stay
 * mounted while the language or time zone changes. Results are read mostly from the simulator, as
 * native navigation calls, logged experiment events and analytics that reached the backend. The
 * builder for events and the readers of those calls are shared by the groups below.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import {
  analyticsClient,
  EventBookmarksContext,
  EventBookmarksProvider,
  HiddenEventsProvider,
  locales,
  setLocale,
} from 'attendee-common';
import { leaveApp, pass, poseAs, renderInRoot, returnToApp, TestRoot } from 'attendee-common/testing';
import type { ComponentProps, ReactNode } from 'react';
import { Linking } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { SmallEventCard } from '../../chat/messages/SmallEventCard';
import { LocationContext, type LocationState } from '../../location/LocationProvider';
import { ReminderProvider } from '../../reminders/ReminderProvider';
import type { DestinationEvent } from '../model/DestinationEvent';
import { mapEvent } from '../model/mapEvent';
import { useMultipleEventBookmarks } from './bookmarkLookups';
import { DiscoveryEventCard } from './DiscoveryEventCard';
import { getEventAccessibilityLabel } from './getEventAccessibilityLabel';
import { getEventCardProps } from './getEventCardProps';
import { getMinimalAutocompleteProps } from './getMinimalAutocompleteProps';
import { ListEventCardView } from './ListEventCardView';
import { useEventCardActionHandlers } from './useEventCardActionHandlers';
import { useOrganizerProfileLink } from './useOrganizerProfileLink';

/**
 * The given fields win over the defaults. Many expectations below rely on the id 12.
 */
const eventWith = (fields: Partial<DestinationEvent> = {}) =>
  mapEvent({ eid: '12', name: 'Late Jazz', ...fields }, false);
/**
 * The two ranks differ on purpose: the reports have to carry 3, not 203.
 */
const engagement_metadata = { event_id: '12', absolute_rank: 203, rank: 3, page: 1, urgency_signals: [] };
const trackable = { screen: 'Feed', category: 'All' } as const;
const links = () => host.callsOf('NativeNavigation', 'navigateTo');
const experimentEvents = () => host.callsOf('StatsigClientBridge', 'logEvent');

describe('props', () => {
  // The event has no start, so its date is null, and the unknown sign-in state has to become
  // false. The video stays out until the last argument asks for it.
  it('fills a card, with its video only on request', () => {
    const video = { url: 'film', status: 'READY' } as const;
    const event = eventWith({ is_online_event: true, video });
    const press = jest.fn();
    const props = getEventCardProps(event, undefined, 'search', press, undefined, trackable);
    expect(props).toMatchObject({
      id: '12',
      venue: 'Online event',
      dateTime: null,
      video: undefined,
      badge: undefined,
      isAuthenticated: false,
    });
    // The card calls its handler without arguments, so the props must have bound the event to it.
    props.onPressEventCard();
    expect(press).toHaveBeenCalledWith(event);
    expect(getEventCardProps(event, true, 'search', press, undefined, trackable, true, true).video).toEqual(
      video,
    );
  });

  it("shows a suggestion at the event's own time", () => {
    // 19:00 in Kolkata has to read 7 pm whatever the phone's zone. Without a start time there is
    // no date text at all, even though the day is known.
    const event = { id: '1', start_date: '2031-06-14', start_time: '19:00', timezone: 'Asia/Kolkata' };
    expect(getMinimalAutocompleteProps(event, jest.fn()).dateTime).toBe('Sat, Jun 14, 2031 • 7 pm');
    expect(getMinimalAutocompleteProps({ ...event, start_time: undefined }, jest.fn()).dateTime).toBeNull();
  });

  // The parts are given in nearly the reverse order, so the expected text shows that the function
  // sets the order. The empty date leaves no stray full stop.
  it('orders the accessibility label and skips empty parts', () => {
    expect(
      getEventAccessibilityLabel({
        summary: 'Fun',
        price: 'Free',
        venue: 'Hall',
        neighborhood: 'SoHo',
        numOfChildren: '+ 2 more',
        dateTime: '',
        title: 'Jazz',
      }),
    ).toBe('Jazz. + 2 more. Neighborhood: SoHo. Venue: Hall. Free. Summary: Fun');
  });
});

describe('actions', () => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <TestRoot>
      <ReminderProvider>{children}</ReminderProvider>
    </TestRoot>
  );
  // Returns the hook's result holder and not its current value, because a test that changes state
  // has to read the handlers again afterwards.
  async function handlersFor(options: Parameters<typeof useEventCardActionHandlers>[0]) {
    const { result } = renderHook(() => useEventCardActionHandlers(options), { wrapper });
    await pass();
    return result;
  }

  // The code depends on both platform and surface. Without a surface the link still carries the
  // parameter, but empty.
  it.each([
    ['ios', 'feed', 'qvesesfeed'],
    ['android', 'feed', 'qveseafeed'],
    ['ios', 'search', 'qvesessearch'],
    ['android', 'search', 'qveseasearch'],
    ['ios', undefined, ''],
  ] as const)('opens an event on %s from %s with the code "%s"', async (platform, surface, code) => {
    poseAs(platform);
    const setCode = jest.spyOn(analyticsClient, 'set');
    const event = eventWith();
    (await handlersFor({ surface, screen: 'Feed' })).current.onPressEventCard(event);
    await pass();
    // The partial listing travels with the link, so the event screen has something to show at
    // once.
    expect(links()).toEqual([[`/event?id=12&aff=${code}`, event.partialEventListing]]);
    expect(setCode).toHaveBeenLastCalledWith(code);
  });

  // The extra metadata names a key that the handler fills itself, and its value "maybe" has to
  // win. The badge label comes from the event's urgency signals, the rank from its engagement
  // metadata.
  it('logs the click, with the extra metadata on top', async () => {
    const handlers = await handlersFor({
      surface: 'search',
      screen: 'Autocomplete',
      bucketKey: 'top',
      extraMetadata: { 'Logged In': 'maybe' },
    });
    handlers.current.onPressEventCard(
      eventWith({ engagement_metadata, urgency_signals: { categories: ['new'] } }),
    );
    await pass();
    expect(experimentEvents()).toEqual([
      [
        'All',
        'All',
        'Click',
        'Autocomplete Results',
        {
          Screen: 'Autocomplete',
          Platform: 'ios',
          'Device Type': 'mobile',
          'Logged In': 'maybe',
          RecListName: 'top',
          badge_label: 'new',
          Rank: '3',
          AffiliateCode: 'qvesessearch',
          EventClick: 'true',
        },
      ],
    ]);
  });

  // Leaving the app takes an ad id and a web link together. The script link and the empty one open
  // the event screen instead, as does an event without an ad id.
  it.each([
    ['https://tickets.example/1', 'ad', true],
    ['https://tickets.example/1', undefined, false],
    ['javascript:alert(1)', 'ad', false],
    ['', 'ad', false],
  ])('with tickets at "%s" and the ad id %p, leaves the app: %p', async (tickets_url, ad_id, leaves) => {
    // Calls left over from an earlier row would spoil the comparison with the whole list below, so
    // they are cleared.
    const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined);
    const handlers = await handlersFor({ surface: 'search', screen: 'SearchResults' });
    handlers.current.onPressEventCard(eventWith({ tickets_url, promoted_listing_metadata: { ad_id } }));
    await pass();
    expect(openURL.mock.calls).toEqual(leaves ? [[tickets_url]] : []);
    expect(links()).toHaveLength(leaves ? 0 : 1);
    // The press is logged once whichever way the event opens.
    expect(experimentEvents()).toHaveLength(1);
  });

  // Event 1 comes first but is out of view, and the heading is in view but is no event, so 12 is
  // the answer. With the heading alone in view, the id must go back to null and not keep the last
  // event.
  it('tracks the first visible event of a list', async () => {
    const handlers = await handlersFor({ screen: 'Feed' });
    const heading = { isViewable: true, item: { id: 'heading' } };
    const viewableItems = [
      { isViewable: false, item: eventWith({ eid: '1' }) },
      heading,
      { isViewable: true, item: eventWith() },
    ];
    act(() => handlers.current.onViewableItemsChanged({ viewableItems }));
    expect(handlers.current.visibleItemId).toBe('12');
    act(() => handlers.current.onViewableItemsChanged({ viewableItems: [heading] }));
    expect(handlers.current.visibleItemId).toBeNull();
  });

  it("opens an organizer by the id's digits", async () => {
    const { result } = renderHook(useOrganizerProfileLink, { wrapper });
    await pass();
    // Everything but the digits is dropped: "Organizer/4-2" gives 42.
    result.current('Organizer/4-2');
    expect(links()[0]?.[0]).toBe('/organizer?id=42');
  });

  it('looks up bookmarks, and finds none without their provider', () => {
    const saved = ({ children }: { children: ReactNode }) => (
      <EventBookmarksContext
        value={{ bookmarks: ['2'], isLoading: false, hasFailed: false, refresh() {}, toggleBookmark() {} }}
      >
        {children}
      </EventBookmarksContext>
    );
    // The map keeps the order of the ids asked for, so its values can be compared as a list.
    const useLookup = () => [...useMultipleEventBookmarks(['1', '2']).values()];
    expect(renderHook(useLookup, { wrapper: saved }).result.current).toEqual([false, true]);
    expect(renderHook(useLookup).result.current).toEqual([false, false]);
  });
});

describe('the list card', () => {
  // Mounts the card inside the providers for hidden events and bookmarks. The given props come
  // last and can replace any default.
  async function show(props: Partial<ComponentProps<typeof ListEventCardView>>) {
    await renderInRoot(
      <HiddenEventsProvider>
        <EventBookmarksProvider identifier="test">
          <ListEventCardView id="12" title="Late Jazz" onPressEventCard={jest.fn()} {...props} />
        </EventBookmarksProvider>
      </HiddenEventsProvider>,
    );
  }
  async function tracked(action: string) {
    // A minute passes first, which leaves queued analytics time to reach the backend.
    await pass(60_000);
    return backend.analytics.events
      .filter(({ event }) => event === action)
      .map(({ properties }) => properties);
  }
  // Flattens the argument lists of the calls into one list of ad records and keeps the clicks,
  // since other actions may be recorded too.
  const adClicks = () =>
    host
      .callsOf('AdsEngagementClientBridge', 'addRecord')
      .flat()
      .filter(record => (record as { action: string }).action === 'click');

  it('accepts one press in 1.5 s and reports it', async () => {
    const onPressEventCard = jest.fn();
    await show({ onPressEventCard, engagementMetadata: engagement_metadata, bucketKey: 'top' });
    // The presses fall at 0, 1000 and 2000 ms. The second comes too early and is ignored. The
    // third is accepted, 2000 ms after the first, so an ignored press doesn't start the wait anew.
    for (const pause of [1000, 1000, 0]) {
      fireEvent.press(screen.getByText('Late Jazz'));
      await pass(pause);
    }
    expect(onPressEventCard).toHaveBeenCalledTimes(2);
    expect(adClicks()).toHaveLength(2);
    const click = {
      category: 'home-feed',
      label: 'top',
      eventId: '12',
      rank: '3',
      page: '1',
      socialGraph: 'false',
    };
    expect(await tracked('EventCardClick')).toMatchObject([click, click]);
  });

  // Such a card isn't an ad: the press opens the event and is tracked without a rank, but no ad
  // click is recorded.
  it('opens an event that has no engagement metadata', async () => {
    const onPressEventCard = jest.fn();
    await show({ onPressEventCard });
    fireEvent.press(screen.getByText('Late Jazz'));
    expect(onPressEventCard).toHaveBeenCalled();
    expect((await tracked('EventCardClick'))[0]).not.toHaveProperty('rank');
    expect(adClicks()).toEqual([]);
  });

  // The event is saved in both rows. Signed in, the press is an unlike that succeeds; signed out,
  // it is logged as a click on like and nothing more.
  it.each([
    [true, ['Click Unlike Event', 'Success Unlike Event']],
    [false, ['Click Like Event']],
  ])('reports a press on the heart of a saved event (signed in: %p)', async (isAuthenticated, expected) => {
    const onPressBookmark = jest.fn();
    await show({ isAuthenticated, isBookmarked: true, bucketKey: 'top', onPressBookmark });
    fireEvent.press(screen.getByLabelText(/favorites/));
    // The handler gets the state before the press.
    expect(onPressBookmark).toHaveBeenCalledWith(true);
    expect(await tracked('UnlikeEvent')).toMatchObject([{ label: 'top', eventId: '12' }]);
    // The heart sends events of its own, without the list's name.
    const fromCard = experimentEvents().filter(call => 'RecListName' in (call[4] as object));
    // The third and fourth arguments of a logged event are its action and its object, as in "Click
    // Like Event".
    expect(fromCard.map(call => `${call[2]} ${call[3]}`)).toEqual(expected);
  });
});

describe('a mounted card', () => {
  // The venue in the distance test has the same coordinates, which makes the distance zero.
  const location = { name: 'Here', location_type: 'gps', coordinates: { latitude: 40, longitude: -74 } };
  const showCards = (cards: ReactNode) =>
    renderInRoot(
      <HiddenEventsProvider>
        <LocationContext value={{ location } as LocationState}>
          <EventBookmarksProvider identifier="test">
            <ReminderProvider>{cards}</ReminderProvider>
          </EventBookmarksProvider>
        </LocationContext>
      </HiddenEventsProvider>,
    );
  const inFeed = { surface: 'feed', screen: 'Feed', isAuthenticated: false } as const;

  // The card is memoised, so a new language has to reach it while it is mounted, without a new
  // event. The distance text on the event is English and must not remain after the switch to
  // German.
  it('shows the price and the distance in the language that arrives', async () => {
    const event = eventWith({
      ticket_availability: { is_free: true },
      primary_venue: { address: { latitude: '40', longitude: '-74' } },
      distance: '0mi from you',
    });
    await showCards(<DiscoveryEventCard event={event} size="full" {...inFeed} />);
    expect(screen.getByText('Free')).toBeOnTheScreen();
    await act(() => setLocale('de'));
    expect(screen.getByText('Kostenlos')).toBeOnTheScreen();
    expect(screen.getByText('0mi entfernt')).toBeOnTheScreen();
  });

  // Noon in UTC is 9 pm in Tokyo, nine hours ahead. An online event follows the phone's clock, so
  // all three kinds of card must change together.
  it('shows an online event on the clock of the place where the user has landed', async () => {
    const start = { start_date: '2031-06-14', start_time: '12:00', timezone: 'UTC' };
    const event = eventWith({ ...start, is_online_event: true });
    const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('UTC');
    await showCards(
      <>
        <DiscoveryEventCard event={event} size="full" {...inFeed} />
        <DiscoveryEventCard event={event} size="small" {...inFeed} />
        <SmallEventCard
          event={event}
          isAuthenticated={false}
          onPressEventCard={jest.fn()}
          onPressBookmark={jest.fn()}
        />
      </>,
    );
    expect(screen.getAllByText(/ • 12 pm/)).toHaveLength(3);
    // The zone changes while the app is in the background, as on a flight, and the cards have to
    // pick it up on the return.
    leaveApp();
    clock.mockReturnValue('Asia/Tokyo');
    await returnToApp();
    expect(screen.getAllByText(/ • 9 pm/)).toHaveLength(3);
    // Gives later tests the real time zone again.
    clock.mockRestore();
  });
});
