/*
 * Runs the see-all screens inside a real navigator and the app's providers, with the simulator
 * standing in for the device and the services. Each test opens a screen through `open`, lets
 * pending work finish with `pass`, and then checks the visible texts, the requests or the current
 * route. The last cases open every screen with texts where lists belong.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import {
  AuthenticationProvider,
  EventBookmarksProvider,
  FollowOrganizersProvider,
  HiddenEventsProvider,
  MuteProvider,
  platformApi,
  VideoPauseProvider,
} from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { ThemeProvider } from 'pellucine';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import type { DiscoveryRoutes } from '../../DiscoveryRoutes';
import { fetchFriendsRecommendations } from '../../data/feed/fetchFriendsRecommendations';
import { LocationProvider } from '../../location/LocationProvider';
import { ReminderProvider } from '../../reminders/ReminderProvider';
import { FeedLoadingState } from '../../sharedViews/loading/FeedLoadingState';
import { Phone, trackedEvents } from '../../testing';
import type { FeedBucket } from '../model/FeedBucket';
import { AllVibesScreen } from './AllVibesScreen';
import { EventSectionScreen } from './EventSectionScreen';
import { VibeListScreen } from './VibeListScreen';

const ORGANIZERS = 'user_organizers_following_inperson_events';
/**
 * Both a part of the request's path and the field of the response that holds the events.
 */
const MORE = 'my_realtime_organizersfollowed_events_recommendation';
const Stack = createNativeStackNavigator<DiscoveryRoutes>();
const navigator = createNavigationContainerRef<DiscoveryRoutes>();

/**
 * `events(2, 3)` gives two records with the ids "2" and "3", named "Event 2" and "Event 3".
 */
const events = (...ids: number[]) => ids.map(id => ({ eid: `${id}`, name: `Event ${id}` }));
/**
 * Returns the titles in the order they are rendered, so the tests check order and repeats as well.
 * The anchored pattern leaves out counts such as "2 events".
 */
const shownEvents = () => screen.queryAllByText(/^Event \d+$/).map(title => title.props.children);

/**
 * Home is the first route and the tested screen is pushed on top of it, which gives `popToTop`
 * somewhere to return to.
 */
async function open<Name extends keyof DiscoveryRoutes>(name: Name, params: DiscoveryRoutes[Name]) {
  render(
    <ThemeProvider>
      <NavigationContainer ref={navigator}>
        <Providers>
          <Stack.Navigator>
            <Stack.Screen name="HomeScreen">{() => null}</Stack.Screen>
            <Stack.Screen name="EventSectionScreen" component={EventSectionScreen} />
            <Stack.Screen name="AllVibesScreen" component={AllVibesScreen} />
            <Stack.Screen name="VibeListScreen" component={VibeListScreen} />
          </Stack.Navigator>
        </Providers>
      </NavigationContainer>
    </ThemeProvider>,
    { wrapper: Phone },
  );
  await pass();
  // Dispatched only after the first `pass`, since the container ref can't handle an action until
  // the navigator has mounted.
  act(() => navigator.dispatch({ type: 'NAVIGATE', payload: { name, params } }));
  await pass();
}

const Providers = ({ children }: { children: React.ReactNode }) => (
  <HiddenEventsProvider>
    <VideoPauseProvider>
      <LocationProvider>
        <AuthenticationProvider>
          <EventBookmarksProvider identifier="test">
            <FollowOrganizersProvider identifier="test">
              <ReminderProvider>
                <MuteProvider>{children}</MuteProvider>
              </ReminderProvider>
            </FollowOrganizersProvider>
          </EventBookmarksProvider>
        </AuthenticationProvider>
      </LocationProvider>
    </VideoPauseProvider>
  </HiddenEventsProvider>
);

beforeEach(() => {
  // Keeps expected log and error output, such as that of the failing request, out of the test
  // results.
  for (const method of ['log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('a section', () => {
  // The section key is taken from the bucket, so the two agree in all these tests.
  const openSection = (data: FeedBucket) =>
    open('EventSectionScreen', { title: 'More', sectionKey: data.key, data, placeId: '7' });

  beforeEach(() => signIn(people.maya));

  // In the first case the screen joins 1 with 3, 1, 2, 3 and keeps first copies, which leaves 1,
  // 3, 2. In the second the extra record has `id` but no `eid`, and adds nothing.
  it.each([
    { name: 'new events, each once', more: events(3, 1, 2, 3), shown: ['Event 1', 'Event 3', 'Event 2'] },
    { name: 'nothing from an uninflated response', more: [{ id: 2, name: 'Event 2' }], shown: ['Event 1'] },
  ])('appends $name', async ({ more, shown }) => {
    const post = jest.spyOn(platformApi, 'post').mockResolvedValue({ [MORE]: more });
    await openSection({ key: ORGANIZERS, eventsFullList: events(1) });
    expect(await trackedEvents('ScreenViewEventSection')).toMatchObject([{ page: ORGANIZERS }]);
    expect(shownEvents()).toEqual(shown);
    // Matching the whole list of calls also proves that a visit sends exactly one request.
    expect(post.mock.calls).toMatchObject([
      [
        expect.stringContaining(MORE),
        { place_id: '7', expand_from_followed_organizers: true },
        { isRead: true },
      ],
    ]);
  });

  it('leaves the skeleton when the request fails', async () => {
    // The rejection waits a second, so that the skeleton can be seen before it goes away.
    jest
      .spyOn(platformApi, 'post')
      .mockReturnValue(new Promise((_, reject) => setTimeout(() => reject(new Error('Down')), 1000)));
    await openSection({ key: ORGANIZERS });
    expect(screen.UNSAFE_queryByType(FeedLoadingState)).not.toBeNull();
    // Two seconds carry the clock past the rejection at 1000 ms. With no events from either
    // source, the list then draws nothing in the skeleton's place.
    await pass(2000);
    expect(screen.UNSAFE_queryByType(FeedLoadingState)).toBeNull();
    expect(JSON.stringify(host.calls)).toContain('organizers_you_follow Error');
  });

  it('asks for nothing more for a vibe list', async () => {
    await openSection({ key: 'vibe', display_style: 'vibe_list', eventsFullList: events(1) });
    expect(shownEvents()).toEqual(['Event 1']);
    // The vibe display style turns the query off, so the bucket's own event is all there is.
    expect(backend.requestsTo('POST /destination')).toEqual([]);
  });

  it("shows the friends' events once, and closes at sign-out", async () => {
    // Asks the simulated service directly, to learn which events the screen will receive from it.
    const request = fetchFriendsRecommendations();
    await pass();
    const [first, second] = await request;
    // The bucket already holds the second event and the request brings both, so a failure to drop
    // repeats would show that name twice.
    await openSection({ key: 'friends_recommendations', eventsFullList: second && [second] });
    for (const event of [first, second]) expect(screen.getAllByText(`${event?.name}`)).toHaveLength(1);

    await signOut();
    expect(navigator.getCurrentRoute()?.name).toBe('HomeScreen');
  });
});

describe('vibe lists', () => {
  it('opens the list of the block whose "View all" was pressed', async () => {
    const sections = [
      { title: 'Calm', sectionKey: 'calm', events: events(1) },
      { title: 'Loud', sectionKey: 'loud', subtitle: 'Bring earplugs', events: events(2, 3) },
    ];
    await open('AllVibesScreen', { title: 'All Vibes', sections });
    expect(shownEvents()).toEqual(['Event 1', 'Event 2', 'Event 3']);
    // Pressing the second block's button shows that each header passes on its own section, and not
    // the first.
    fireEvent.press(screen.getByRole('button', { name: 'View all events in Loud' }));
    await pass();
    expect(screen.getByText('Bring earplugs')).toBeTruthy();
    expect(screen.getByText('2 events')).toBeTruthy();
    expect(shownEvents()).toEqual(['Event 2', 'Event 3']);
  });

  it('lets a guest who has signed in meanwhile save an event', async () => {
    // Opened signed out and without `isAuthenticated`; the sign-in comes while the screen is
    // already up.
    await open('VibeListScreen', { title: 'Calm', sectionKey: 'calm', events: events(1) });
    expect(screen.getByText('1 event')).toBeTruthy();
    await signIn(people.maya);
    fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
    await pass();
    // No native navigation means that the press did not lead to a sign-in screen. The missing
    // button below shows that the event was saved.
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
    expect(screen.queryByRole('button', { name: 'Add to favorites' })).toBeNull();
  });
});

it.each(['EventSectionScreen', 'AllVibesScreen', 'VibeListScreen'] as const)(
  '%s shows only its header when a path has opened it',
  async name => {
    // Strings are truthy and have a length, so a plain check for presence would let them through.
    // `as never` gets them past the route types.
    await open(name, {
      data: 'x',
      sections: 'x',
      events: 'x',
      title: 'Pay here',
      subtitle: 'Pay here',
    } as never);
    expect(screen.getByRole('button', { name: 'Go back' })).toBeTruthy();
    // Neither a count nor any text from the path may appear: the pattern catches "0 events" as
    // well as "Pay here".
    expect(screen.queryByText(/events?$|Pay/)).toBeNull();
  },
);
