/*
 * Opens the Discover tab against a simulated host and backend, and checks what the user sees and
 * what those two were told. The location tests compare the whole series of places reported to the
 * host, so a missing, repeated or misplaced report fails them. Links arrive either with the
 * opening of the tab or later through openLink, and both ways must lead to the same screens. Slow
 * fixes, hanging lookups and lost networks are arranged first, and pass then moves the time on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { permissions, position, type QVLocation, storage, UserLocation } from 'attendee-common';
import { installBackButton, pass, poseAs, setConnected, signIn, signOut } from 'attendee-common/testing';
import { AppState, type AppStateStatus } from 'react-native';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { getEnvironment } from './config/environment';
import { DISTANCE_SORT_WITH_LABELS_EXPERIMENT, USE_CASES_EXPERIMENT } from './config/experiments';
import type { DiscoveryProps } from './Discovery';
import { getFullScreenPages } from './root/getFullScreenPages';
import { DISCOVER, focusDiscover, openDiscover, trackedEvents } from './testing';

/**
 * Jest lifts jest.mock above the other code and lets its factory use outer variables only if their
 * names begin with "mock".
 */
const mockStartSync = jest.fn();
jest.mock('attendee-social-graph', () => ({
  ...jest.requireActual('attendee-social-graph'),
  // Only this hook is replaced; it hands on the interval so that a test can check it together with
  // the start.
  useBackgroundContactsSync: (intervalMs: number) => ({
    startBackgroundSync: () => mockStartSync(intervalMs),
  }),
}));

const LONDON = 'united-kingdom--london';
const miami: QVLocation = { place_id: '85933669', name: 'Miami', location_type: 'google_place_selection' };
/**
 * The type "gps" lets the app move this place along with the device, whereas Miami above counts as
 * the user's own choice.
 */
const oldFix: QVLocation = { place_id: '85977539', name: 'New York', location_type: 'gps' };

/**
 * One entry for each report, in the order of the calls.
 */
const reported = () =>
  host.callsOf('StatsigClientBridge', 'setUserProperties').flat() as Record<string, string>[];
const selected = () => reported().map(({ selectedLocation }) => selectedLocation);
const showsFeed = () => screen.queryByTestId('feed-section-list') !== null;

async function choose(location: QVLocation) {
  await act(() => UserLocation.set(location));
  await pass();
}

beforeEach(() => {
  for (const method of ['log', 'warn', 'error'] as const) jest.spyOn(console, method).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

describe('the location', () => {
  const chicago = { latitude: 41.9, longitude: -87.6 };

  /** The fix takes five seconds. */
  function allowPosition(fix = chicago) {
    // With the permission granted, opening the tab may ask for a fix. The spy is returned so that
    // a test can count the requests.
    jest.spyOn(permissions, 'check').mockResolvedValue('granted');
    return jest
      .spyOn(position, 'current')
      .mockImplementation(() => new Promise(end => setTimeout(() => end(fix), 5000)));
  }

  it('follows the device when the stored one came from GPS', async () => {
    allowPosition();
    await storage.set('location', JSON.stringify(oldFix));
    await openDiscover();
    await pass(6000);
    // The stored place is reported at once, and the new one when the fix arrives after five
    // seconds.
    expect(reported()).toEqual([
      { currentLocation: 'true', selectedLocation: 'New York' },
      { currentLocation: 'true', selectedLocation: 'Chicago' },
    ]);
  });

  describe('some streets from the last fix', () => {
    const coordinates = { latitude: 40.7128, longitude: -74.006 };
    // Some 1.3 miles from the stored point, so the coordinates change while the city stays.
    const here = { latitude: 40.7311, longitude: -74.0012 };

    beforeEach(async () => {
      allowPosition(here);
      await storage.set('location', JSON.stringify({ ...oldFix, coordinates }));
    });
    // Proves for each test of this group that the new fix did arrive and was stored; otherwise
    // "keeps" would also hold for a fix that never came.
    afterEach(async () => expect((await UserLocation.get())?.coordinates).toEqual(here));

    it.each<[string, DiscoveryProps, string]>([
      ['feed', {}, 'POST /destination/city-browse'],
      ['results', { isSearchResults: 'true', query: 'jazz' }, 'POST /destination/search'],
    ])('keeps the %s', async (_, link, endpoint) => {
      await openDiscover(link);
      const loaded = backend.requestsTo(endpoint).length;
      // Without a first request, the later comparison would hold with zero on both sides.
      expect(loaded).toBeGreaterThan(0);
      await pass(6000);
      expect(backend.requestsTo(endpoint)).toHaveLength(loaded);
    });

    it('measures the distances and the next search from there', async () => {
      host.state.experiments[DISTANCE_SORT_WITH_LABELS_EXPERIMENT.key] = { enabled: true };
      await openDiscover();
      // The same venue is 2.3 miles from the stored point and 1 mile from the new fix.
      expect(screen.getByText('2.3mi from you • Chelsea Arts Center')).toBeOnTheScreen();
      await pass(6000);
      expect(screen.getByText('1mi from you • Chelsea Arts Center')).toBeOnTheScreen();
      fireEvent.press(screen.getByRole('button', { name: 'View all events in This weekend' }));
      await pass();
      const search = backend.requestsTo('POST /destination/search').at(-1)?.data.event_search;
      expect(search).toMatchObject({ point_radius: here });
    });

    it("keeps the feed's chosen tab", async () => {
      host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled: true };
      await signIn(people.maya);
      await openDiscover();
      // Chosen before the fix arrives; a feed that started afresh would forget it.
      fireEvent.press(screen.getByRole('tab', { name: 'Social' }));
      await pass(6000);
      expect(screen.getByRole('tab', { name: 'All Social' })).toBeSelected();
    });
  });

  it('stays with what the user chose while the fix was under way', async () => {
    allowPosition();
    await storage.set('location', JSON.stringify(oldFix));
    await openDiscover();
    // The fix is still under way here. When it ends within the next six seconds, its result must
    // be dropped.
    await choose(miami);
    await pass(6000);
    expect(selected()).toEqual(['New York', 'Miami']);
    expect(await UserLocation.get()).toEqual(miami);
  });

  it('stays with what the user chose elsewhere after the tab was closed', async () => {
    allowPosition();
    await storage.set('location', JSON.stringify(oldFix));
    // The tab closes before its fix ends, so the late result must not overwrite what is stored by
    // then.
    (await openDiscover()).unmount();
    await choose(miami);
    await pass(6000);
    expect(await UserLocation.get()).toEqual(miami);
  });

  it('follows the device and the user after a link with an unknown slug', async () => {
    allowPosition();
    await storage.set('location', JSON.stringify(oldFix));
    await openDiscover({ locationSlug: 'atlantis' });
    await pass(6000);
    await choose(miami);
    // The unknown slug leaves the stored place in force, and the tab isn't bound to the link: both
    // the fix and the choice still count.
    expect(selected()).toEqual(['New York', 'Chicago', 'Miami']);
  });

  it('is online in the end when neither lookup responds', async () => {
    // Neither source can name a place: the host has none and the slug's lookup hangs.
    host.state.place = null;
    backend.faults.set('GET /geo', 'hang');
    await openDiscover({ locationSlug: LONDON });
    await pass(31_000);
    expect(selected()).toEqual(['Online Events']);
  });

  it('stays at a chosen place although the device is elsewhere', async () => {
    const fix = allowPosition();
    await openDiscover();
    await pass(6000);
    // The fix is taken even for a chosen place, but serves only to tell whether the device is
    // there, hence "false" below.
    expect(fix).toHaveBeenCalledTimes(1);
    expect(reported()).toEqual([{ currentLocation: 'false', selectedLocation: 'New York' }]);
  });

  it('takes no fix and never prompts without the permission', async () => {
    const [fix, prompt] = [jest.spyOn(position, 'current'), jest.spyOn(permissions, 'request')];
    await openDiscover();
    expect([fix.mock.calls, prompt.mock.calls]).toEqual([[], []]);
  });

  it('is online for the slug "online", without a lookup or a fix', async () => {
    const fix = allowPosition();
    await openDiscover({ locationSlug: 'online' });
    expect(selected()).toEqual(['Online Events']);
    // The special slug needs no place from anywhere, although the permission would allow a fix.
    expect([backend.requestsTo('GET /geo'), fix.mock.calls]).toEqual([[], []]);
  });

  it("is the link's, whatever the host announces, until another good link comes", async () => {
    const { openLink } = await openDiscover({ locationSlug: LONDON });
    await choose(miami);
    await openLink({ locationSlug: 'atlantis' });
    // Neither the host's Miami nor the unknown slug leads to a report; only the next good link
    // does.
    expect(selected()).toEqual(['London']);
    await openLink({ locationSlug: 'il--chicago' });
    expect(selected()).toEqual(['London', 'Chicago']);
  });

  it("stays when a link's doesn't exist, and the link's words apply there", async () => {
    await openDiscover({ isSearchResults: 'true', locationSlug: 'atlantis', query: 'jazz' });
    expect(screen.getByTestId('search-overlay')).toHaveTextContent('jazzin New York');
  });

  it("is the link's also under a new slug, so that the link's words apply", async () => {
    const { platform } = backend;
    jest.spyOn(backend, 'platform').mockImplementation((method, path, data, ...others) => {
      // Only a request for "london" is changed, so its answer carries another slug than the link
      // did, while other requests pass through untouched.
      const isOldSlug = (data as { location_slug?: string } | undefined)?.location_slug === 'london';
      return platform(method, path, isOldSlug ? { location_slug: LONDON } : data, ...others);
    });
    await openDiscover({ isSearchResults: 'true', locationSlug: 'london', query: 'jazz' });
    expect(screen.getByTestId('search-overlay')).toHaveTextContent('jazzin London');
  });

  it("is the newer link's when an older lookup ends later", async () => {
    backend.faults.set('GET /geo/place_from_location_slug', 'hang');
    const { openLink } = await openDiscover({ locationSlug: LONDON });
    await openLink({ locationSlug: 'online' });
    // Lets the older lookup end, now that the newer link has its place.
    backend.faults.clear();
    await pass();
    expect(selected()).toEqual(['Online Events']);
  });

  // None of these holds a whole place: there is nothing at all, a text instead of a record, a name
  // without coordinates, or coordinates without a name.
  it.each([
    null,
    {},
    { place: 'London' },
    { place: { name: 'London' } },
    { place: { latitude: 0, longitude: 0 } },
  ])('is online when both lookups respond with %j', async response => {
    host.state.place = null;
    host.override('HTTPClientBridge', 'get', async () => response);
    await openDiscover({ locationSlug: LONDON });
    expect(selected()).toEqual(['Online Events']);
  });

  it('is looked up once the network is back after a start without one, and brings the feed', async () => {
    host.state.place = null;
    await setConnected(false);
    await openDiscover();
    // With neither a place from the host nor a network, the tab settles for online events until
    // the connection returns.
    expect(selected()).toEqual(['Online Events']);
    await setConnected(true);
    expect(selected()).toEqual(['Online Events', 'New York']);
    await pass(1000);
    expect(screen.queryByTestId('feed-section-list')).not.toBeNull();
  });

  it('is online when the host announces a change and none is stored', async () => {
    host.state.place = null;
    await openDiscover();
    // The host announces a change but has no place to give, so the earlier one must not linger.
    act(() => host.setPlace(null));
    await pass();
    expect(selected()).toEqual(['New York', 'Online Events']);
  });

  it.each(['ios', 'android'] as const)('is tracked once per focus on %s', async platform => {
    poseAs(platform);
    await trackedEvents('LocationOnLoad');
    // Drops what was tracked so far, so that only this opening and the return of the focus count.
    backend.analytics.events.length = 0;
    await storage.set(
      'location',
      JSON.stringify({ ...miami, coordinates: { latitude: 0, longitude: -80.19366 } }),
    );
    await openDiscover();
    await focusDiscover(false);
    await focusDiscover(true);
    // A latitude of 0 is written as "none", and the longitude -80.19366 is cut to two decimals as
    // -80.19.
    const event = { location: 'latitude: none, longitude: -80.19, place_id: 85933669' };
    expect(await trackedEvents('LocationOnLoad')).toMatchObject([event, event]);
  });

  it('is tracked on Android when a tab that started hidden is first shown', async () => {
    poseAs('android');
    await openDiscover({}, { hasFocus: false });
    await trackedEvents('LocationOnLoad');
    // Drops what the hidden start may have tracked, so the one event left belongs to the first
    // showing.
    backend.analytics.events.length = 0;
    await focusDiscover(true);
    expect(await trackedEvents('LocationOnLoad')).toHaveLength(1);
  });
});

describe('a link that waits for its place', () => {
  const offline = () => setConnected(false);
  // Async only to have the same type as the loss of the network, so that both fit the helpers
  // below.
  const outage = async () => backend.faults.set('GET /geo/place_from_location_slug', { status: 500 });
  const tryAgain = async () => {
    backend.faults.clear();
    fireEvent.press(screen.getByText('Try again'));
    await pass();
  };
  // The failure is in place before the tab exists, so the link is the first thing it has to deal
  // with.
  const openAtStart = async (link: DiscoveryProps, fail: () => Promise<void>) => {
    await fail();
    await openDiscover(link);
  };
  // The tab has its place and its feed before anything fails, so the link interrupts a working
  // screen.
  const openLater = async (link: DiscoveryProps, fail: () => Promise<void>) => {
    const { openLink } = await openDiscover();
    await fail();
    await openLink(link);
  };

  it.each([
    ['at the start, until the network is back', openAtStart, offline, () => setConnected(true)],
    ['in the running app, until the network is back', openLater, offline, () => setConnected(true)],
    ['at the start, until another try', openAtStart, outage, tryAgain],
  ])('keeps its place and its words %s', async (_, open, fail, recover) => {
    await open({ isSearchResults: 'true', locationSlug: LONDON, query: 'jazz' }, fail);
    expect(screen.getByText('Try again')).toBeOnTheScreen();
    expect(screen.getByTestId('search-overlay')).toHaveTextContent('jazz');
    // While the place is unknown, no page of results may be requested, since it would be for the
    // wrong city.
    expect(backend.requestsTo('POST /destination/search').filter(hasPage)).toEqual([]);
    await recover();
    expect(screen.queryByText('Try again')).toBeNull();
    const search = backend.requestsTo('POST /destination/search').filter(hasPage).at(-1)?.data.event_search;
    // The retry must search with both parts of the link: its words and the place that has now been
    // found.
    expect(search).toMatchObject({ q: 'jazz', places: ['101750367'] });
  });

  // Applies a filter while the link still waits, so there is a newer search on top of the link's.
  const openAndSearch = async (link: DiscoveryProps, fail: () => Promise<void>) => {
    await openLater(link, fail);
    fireEvent.press(screen.getByRole('button', { name: 'Filters' }));
    await pass(1000);
    fireEvent.press(screen.getByRole('radio', { name: 'Today' }));
    fireEvent.press(screen.getByRole('button', { name: 'Apply filters' }));
    await pass();
  };

  it.each([
    ['at the start', openAtStart],
    ['in the running app', openLater],
    ['after another search', openAndSearch],
  ])('lets the user go back to the feed at once, and stay there: %s', async (_, open) => {
    const slowly = async () => backend.faults.set('GET /geo/place_from_location_slug', 'hang');
    await open({ isSearchResults: 'true', locationSlug: LONDON }, slowly);
    // What the host sends when the user taps the tab that is already open.
    act(() => host.send('navigationEvent', { type: 'extraTabTap', identifier: DISCOVER, tabIndex: 0 }));
    await pass();
    expect(showsFeed()).toBe(true);
    backend.faults.clear();
    await pass();
    // The late answer must neither bring the results back nor report London.
    expect([showsFeed(), selected()]).toEqual([true, ['New York']]);
  });

  it('leaves the way back to the feed', async () => {
    await openAtStart({ locationSlug: LONDON }, outage);
    expect(showsFeed()).toBe(false);
    fireEvent.press(screen.getByRole('button', { name: 'Back' }));
    await pass();
    expect(showsFeed()).toBe(true);
  });

  // Tells requests for a page of results from other searches, which carry no page size. It may
  // stand below the tests because their bodies run only after the whole group has been declared.
  const hasPage = ({ data }: { data: Record<string, unknown> }) =>
    Boolean((data.event_search as { page_size?: number }).page_size);
});

describe('the home screen', () => {
  // "True" isn't the exact word and an empty slug is none, so both open the feed. A slug together
  // with a filter opens the results even without isSearchResults.
  it.each([
    [{}, true],
    [{ isSearchResults: 'True' }, true],
    [{ locationSlug: '' }, true],
    [{ isSearchResults: 'true' }, false],
    [{ locationSlug: LONDON, filtersQuery: 'free' }, false],
  ])('opens for %j on the feed: %s', async (link, isFeed) => {
    await openDiscover(link);
    expect(showsFeed()).toBe(isFeed);
  });

  it('ignores link parameters that are not texts', async () => {
    // With the text "free" as its filter, such a link opens the results, as in the table above;
    // the list is ignored, and so the feed shows.
    const link = { locationSlug: LONDON, filtersQuery: ['free', 'music'], subcategories: 3004 };
    await openDiscover(link as never);
    expect(showsFeed()).toBe(true);
  });

  it('lies below a screen that a link opens at the start', async () => {
    await openDiscover({ initialRoute: '/LocationScreen?isActiveSearch=true' });
    expect(screen.getByTestId('selected-location')).toHaveTextContent('New York');
    // Closing must uncover the feed, which shows that the link's screen was put on top of it and
    // didn't replace it.
    fireEvent.press(screen.getByRole('button', { name: 'Close' }));
    await pass();
    expect(screen.queryByTestId('location-scroll-view')).toBeNull();
    expect(showsFeed()).toBe(true);
  });

  it('leaves filtered results on back, hands the next press to the host, and follows a new link', async () => {
    poseAs('android');
    const pressBack = installBackButton();
    const { openLink } = await openDiscover({ locationSlug: LONDON, filtersQuery: 'free' });
    pressBack();
    await pass();
    // The first press is used up by the way back to the feed, so the host must not hear of it.
    expect([showsFeed(), host.callsOf('NativeNavigation', 'onBack')]).toEqual([true, []]);
    pressBack();
    expect(host.callsOf('NativeNavigation', 'onBack')).toEqual([[DISCOVER]]);

    // The slug is the first link's, and must count again although the user has left those results.
    await openLink({ locationSlug: LONDON, isSearchResults: 'true' });
    expect(showsFeed()).toBe(false);
  });
});

describe('the root', () => {
  beforeEach(signOut);

  // In this order: the number of app opens, the open in which the user last signed in, and whether
  // someone is signed in. A value that was never stored is null.
  const stored = async () =>
    (await storage.multiGet(['timesAppHasBeenOpened', 'loginSessionNumber', 'isUserLoggedIn'])).map(
      ([, text]) => text,
    );

  it('reads the environment and configures the surveys', async () => {
    await openDiscover();
    expect(getEnvironment()).toBe('qa');
    expect(host.callsOf('SprigBridge', 'configure')).toEqual([['simulatedDev']]);
  });

  it('starts the weekly contact sync after five seconds, unless it is gone by then', async () => {
    mockStartSync.mockClear();
    // Closes at once, so this tab's waiting start must be cancelled.
    (await openDiscover()).unmount();
    await openDiscover();
    // Just short of the five seconds, so nothing may have started yet.
    await pass(4800);
    expect(mockStartSync).not.toHaveBeenCalled();
    await pass(20_000);
    // One call, from the second tab alone. The interval is a week: 7 × 24 × 60 × 60 × 1000
    // milliseconds.
    expect(mockStartSync.mock.calls).toEqual([[604_800_000]]);
  });

  it('abandons its traces when the app leaves, and checks the permission when it returns', async () => {
    const listeners: ((state: AppStateStatus) => void)[] = [];
    // Collects the listeners so that the test can play the app's changes of state itself.
    jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
      listeners.push(listener as never);
      return { remove() {} };
    });
    async function change(state: AppStateStatus) {
      for (const listener of listeners) listener(state);
      await pass();
    }
    await openDiscover();
    const check = jest.spyOn(permissions, 'check').mockClear();

    await change('background');
    expect(host.calls.filter(({ method }) => method === 'abandonTrace')).toHaveLength(44);
    await change('active');
    // The return leads to one check, of the location permission only.
    expect(check.mock.calls).toEqual([['location']]);
  });

  it('counts app opens and remembers in which one the user signed in', async () => {
    const first = await openDiscover();
    expect(await stored()).toEqual(['1', null, null]);
    first.unmount();

    await signIn(people.maya);
    const second = await openDiscover();
    // The second open is also the one with the sign-in, hence 2 twice.
    expect(await stored()).toEqual(['2', '2', 'true']);
    second.unmount();

    await openDiscover();
    // The same user is still signed in, so the third open leaves the sign-in's number at 2.
    expect(await stored()).toEqual(['3', '2', 'true']);
    await signOut();
    // A sign-out changes only the flag; the next sign-in, still within the third open, then sets
    // the number to 3.
    expect(await stored()).toEqual(['3', '2', 'false']);
    await signIn(people.jonas);
    expect(await stored()).toEqual(['3', '3', 'true']);

    // The first user is named at the second and at the third open, the other one at the sign-in.
    expect(host.callsOf('SprigBridge', 'setUserIdentifier').flat()).toEqual(
      [people.maya, people.maya, people.jonas].map(({ id }) => id),
    );
    // From the sign-out above alone: the first start had no user, and that doesn't count as a
    // logout.
    expect(host.callsOf('SprigBridge', 'logout')).toHaveLength(1);
  });

  it('names a user who replaces another without a sign-out to the survey service', async () => {
    await signIn(people.maya);
    await openDiscover();
    // Empties the host's state directly instead of through signOut, so the app meets the second
    // user without a sign-out between them.
    host.state.user = null;
    await signIn(people.jonas);
    expect(host.callsOf('SprigBridge', 'setUserIdentifier')).toEqual([[people.maya.id], [people.jonas.id]]);
  });

  it('hides the tab bar over the filters, and over the error screen only without focus', async () => {
    // The last call counts, and its second argument says whether the bar is hidden.
    const isHidden = () => host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)?.[1];
    const filters = await openDiscover({ initialRoute: '/FilterModalNavigator/FilterPanel' });
    expect(isHidden()).toBe(true);
    filters.unmount();

    await openDiscover({ initialRoute: '/ErrorScreen' });
    expect(isHidden()).toBe(false);
    await focusDiscover(false);
    expect(isHidden()).toBe(true);
  });

  it('shows the announcement full screen on Android only', () => {
    // The argument is the same for both platforms, so only the platform can make the difference.
    expect(getFullScreenPages(true)).not.toContain('AnnouncementScreen');
    poseAs('android');
    expect(getFullScreenPages(true)).toContain('AnnouncementScreen');
  });
});
