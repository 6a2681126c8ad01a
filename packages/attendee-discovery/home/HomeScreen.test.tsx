/*
 * Drives the whole discovery screen against a simulated host and backend, and checks what the user
 * sees and what the host is told. A test first sets the flags, experiments and answers that the
 * start reads, signs in if it needs a user, and only then calls `openDiscover`. Faults set after
 * that hit later requests alone, such as a refresh. `pass` lets time go by, so an expectation
 * about a delayed answer depends on the sum of the passes before it. The calls recorded by `host`
 * and `backend` serve as evidence for what can't be seen on the screen.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Authentication, storage } from 'attendee-common';
import { leaveApp, pass, returnToApp, setConnected, signIn, signOut } from 'attendee-common/testing';
import { RefreshControl } from 'react-native';
import { host } from 'simulator/host';
import { backend, listedEvents, people } from 'simulator/services';
import { NLSEARCH_EXPERIMENT, USE_CASES_EXPERIMENT } from '../config/experiments';
import type { DiscoveryProps } from '../Discovery';
import { feedCache } from '../data/feed/feedCache';
import { getFeedSectionProps } from '../feed/model/FeedSection';
import { DISCOVER, focusDiscover, openDiscover, trackedEvents } from '../testing';

/**
 * Null while a skeleton, a failure or the search results stand in the feed's place. The query
 * doesn't throw then, so the result can also be compared inside an array.
 */
const feed = () => screen.queryByTestId('feed-section-list');
/**
 * The metadata of the logged actions in the order of the calls, so `at(-1)` is the latest. The
 * prefix selects by the first argument, the action's name.
 */
const actionEvents = (prefix: string) =>
  host
    .callsOf('StatsigClientBridge', 'logActionEvent')
    .filter(([action]) => String(action).startsWith(prefix))
    .map(([, metadata]) => metadata);

/**
 * The wait gives delayed effects of the press, such as a screen view that is sent only after it
 * has settled, time to happen before the next expectation.
 */
async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await pass(200);
}

/**
 * The tab bar belongs to the host, so a tap reaches the app as a host event and there is no
 * element to press. `act` is needed because the event changes state from outside of React.
 */
async function tapTab() {
  act(() => host.send('navigationEvent', { type: 'extraTabTap', identifier: DISCOVER, tabIndex: 0 }));
  await pass(200);
}

beforeEach(() => {
  // `error` isn't muted, so React's complaints still show up in the output.
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});
// Also takes back the spies that single tests put on `Authentication` and `feedCache`, which would
// otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

describe('the set-up', () => {
  it.each([
    ['its button', () => fireEvent.press(screen.getByText('Try Again'))],
    ['a tap on the tab', tapTab],
    [
      'the return to the app',
      async () => {
        leaveApp();
        await returnToApp(1000);
      },
    ],
  ])('opens the error screen when the sign-in check fails, and runs once more on %s', async (_, tryAgain) => {
    // The check rejects until `mockRestore`, so the first set-up is sure to fail and the second
    // one gets the real answer.
    const failing = jest.spyOn(Authentication, 'isAuthenticated').mockRejectedValue(new Error('down'));
    await openDiscover();
    // Nothing may be requested for the feed while it is unknown whether the user is signed in.
    expect(backend.requestsTo('POST /destination/city-browse')).toEqual([]);

    failing.mockRestore();
    // Empties the record in place, so that the count below sees only the calls of the second
    // set-up.
    host.calls.length = 0;
    await tryAgain();
    await pass(200);
    const flags = host.callsOf('FeatureFlagBridge', 'getFeatureFlag').flat();
    // The set-up reads this flag, so one read means one run. Two would mean that the button, the
    // tab or the return had started it twice.
    expect(flags.filter(name => name === 'enable_feed_ads')).toHaveLength(1);
    expect(screen.queryByText('Try Again')).toBeNull();
    expect(feed()).not.toBeNull();
  });

  it('opens no error screen over another one', async () => {
    jest.spyOn(Authentication, 'isAuthenticated').mockRejectedValue(new Error('down'));
    // Starts with the filter panel in front of the home screen, whose set-up fails behind it.
    await openDiscover({ initialRoute: '/FilterModalNavigator/FilterPanel' });
    expect(screen.queryByText('Try Again')).toBeNull();
  });

  it('shows a signed-in user the feed although the experiment service is silent', async () => {
    // These promises never settle, which differs from a failure: no rejection tells the app to go
    // on without an answer.
    for (const method of ['getStableID', 'getExperiment', 'getExperimentWithoutExposure'] as const)
      host.override('StatsigClientBridge', method, () => new Promise(() => {}));
    await signIn(people.maya);
    await openDiscover();
    await pass(10_000);
    expect(feed()).not.toBeNull();
  });

  it('shows a signed-in user their feed when the host reports a sign-out before it has read the keychain', async () => {
    host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled: true };
    await signIn(people.maya);
    // Answers `true` after 20 milliseconds, while the sign-out below is reported after 10. The
    // event therefore falls into the time in which the keychain is still being read.
    const slow = () => new Promise(resolve => setTimeout(resolve, 20, true));
    host.override('AuthenticationBridge', 'isAuthenticated', slow);
    setTimeout(() => host.send('authenticationEvent', false), 10);
    await openDiscover();
    // Signed-out users get no tabs, so the tab proves that the later answer from the keychain has
    // won over the earlier event.
    expect(screen.getByRole('tab', { name: 'Social' })).toBeOnTheScreen();
  });

  // The text 'false' must count as off although it is a truthy value. That user still counts as
  // exposed, because they were given a variant; a signed-out user is not part of the experiment
  // and must not be exposed.
  it.each([
    { user: people.maya, enabled: true, hasTabs: true, exposures: 1 },
    { user: people.maya, enabled: 'false', hasTabs: false, exposures: 1 },
    { user: undefined, enabled: true, hasTabs: false, exposures: 0 },
  ])(
    'shows the tabs: $hasTabs with the experiment $enabled',
    async ({ user, enabled, hasTabs, exposures }) => {
      host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled };
      if (user) await signIn(user);
      await openDiscover();
      expect(screen.queryByRole('tab', { name: 'Social' }) !== null).toBe(hasTabs);
      const exposed = host.callsOf('StatsigClientBridge', 'manuallyExposeToExperiment').flat();
      // Other experiments may be exposed in the same run, hence the filter by key.
      expect(exposed.filter(key => key === USE_CASES_EXPERIMENT.key)).toHaveLength(exposures);
    },
  );
});

// Each answer here takes 5 seconds, and the feed doesn't wait for it. What the answer would add
// must stay away from the feed that the user is already looking at, and appear with the next visit
// or pull.
describe('an answer that comes after its time', () => {
  // The account remembers the alert.
  beforeEach(signOut);

  const chat = () => screen.queryAllByRole('button', { name: /^Use prompt/ });
  const tabs = () => screen.queryAllByRole('tab', { name: 'Social' });
  // Starts its 5 seconds when it is called, so as an override it counts from the host call and not
  // from the start of the test.
  const late = <Answer,>(answer: Answer) => new Promise<Answer>(resolve => setTimeout(resolve, 5000, answer));
  // Delays the answer for each key but enables only the wanted one, so that nothing else changes
  // the screen.
  const answerExperimentLate = (method: 'getExperiment' | 'getExperimentWithoutExposure', wanted: string) =>
    host.override('StatsigClientBridge', method, key => late({ enabled: key === wanted }));
  const alert = () => screen.queryAllByText("Somebody's popular");
  // The request for the social graph gets no answer until the faults are cleared after 5 seconds.
  const countRequestsLate = () => {
    backend.faults.set('GET /socialgraph', 'hang');
    setTimeout(() => backend.faults.clear(), 5000);
  };
  const visitAnotherTab = async () => {
    await focusDiscover(false);
    await focusDiscover(true);
  };

  // Each row has a name, the way to delay the answer, the query for what it adds, and the way to
  // come back. The ways back differ on purpose: a change of tab, a return to the app and a pull
  // each have to begin a new visit.
  it.each([
    [
      "the chat's flag",
      () =>
        host.override('FeatureFlagBridge', 'getFeatureFlag', key =>
          late(key === 'enable_nl_search' || key === 'enable_feed_pull_to_refresh'),
        ),
      chat,
      visitAnotherTab,
    ],
    [
      "the chat's experiment",
      () => answerExperimentLate('getExperiment', NLSEARCH_EXPERIMENT.key),
      chat,
      async () => {
        leaveApp();
        await returnToApp(1000);
      },
    ],
    [
      "the tabs' experiment",
      () => answerExperimentLate('getExperimentWithoutExposure', USE_CASES_EXPERIMENT.key),
      tabs,
      async () => {
        await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
      },
    ],
    ["the friends' alert", countRequestsLate, alert, visitAnotherTab],
  ])('counts from the next visit or pull on: %s', async (_, answerLate, find, comeBack) => {
    // Without this flag the list gets no `onRefresh`, and the row that pulls would have nothing to
    // call. The row that overrides the flags enables it by itself.
    host.state.featureFlags.enable_feed_pull_to_refresh = true;
    answerLate();
    await signIn(people.maya);
    await openDiscover();
    // The first pass ends before the delayed answers, the second well after them. The feed is then
    // on the screen and the answer is known, but its effect must still be missing.
    await pass(3000);
    await pass(10_000);
    expect(feed()).not.toBeNull();
    expect(find()).toEqual([]);
    await comeBack();
    await pass();
    expect(find()).not.toEqual([]);
  });

  // `HomeEffects` begins a visit on a return only if the list is at its top. Otherwise new content
  // above would move what the user is reading.
  it('leaves a feed alone that has been scrolled', async () => {
    countRequestsLate();
    await signIn(people.maya);
    await openDiscover();
    await pass(10_000);
    const scrollTo = async (y: number) => {
      const [contentSize, layoutMeasurement] = [{ height: 5000 }, { height: 700 }];
      const nativeEvent = { contentOffset: { y }, contentSize, layoutMeasurement };
      fireEvent.scroll(screen.getByTestId('feed-section-list'), { nativeEvent });
      await pass(200);
    };
    // The answer arrived long ago, but at an offset of 400 the return must not begin a visit.
    await scrollTo(400);
    await visitAnotherTab();
    expect(alert()).toEqual([]);
    // Back at the top, the same return begins the visit, and the alert shows once.
    await scrollTo(0);
    await visitAnotherTab();
    expect(alert()).toHaveLength(1);
  });
});

// The results are rendered before the feed's failure is looked at, so a broken feed must not hide
// them.
it('shows search results although the feed is failing, and tries again on the way back to it', async () => {
  backend.faults.set('POST /destination/city-browse', { status: 500 });
  const { openLink } = await openDiscover();
  for (const _ of [1, 2]) await pass(2000);
  await openLink({ isSearchResults: 'true' });
  expect(screen.getByRole('button', { name: 'Date' })).toBeOnTheScreen();

  backend.faults.clear();
  // The feed is shown again and has to request by itself, without a press on a retry button.
  await press(screen.getByRole('button', { name: 'Back' }));
  expect(feed()).not.toBeNull();
});

it('keeps the feed under the spinner of a pull', async () => {
  host.state.featureFlags.enable_feed_pull_to_refresh = true;
  await openDiscover();
  const control = () => screen.UNSAFE_getByType(RefreshControl).props;
  // Set after the first load, so only the refresh hangs and the sections that it would replace are
  // already there.
  backend.faults.set('POST /destination/city-browse', 'hang');
  await act(async () => control().onRefresh());
  // The list stays mounted during the refresh; a skeleton in its place would make the first value
  // false.
  expect([feed() !== null, control().refreshing]).toEqual([true, true]);

  backend.faults.clear();
  await pass();
  expect([feed() !== null, control().refreshing]).toEqual([true, false]);
});

it('shows after a pull what was saved on the web', async () => {
  host.state.featureFlags.enable_feed_pull_to_refresh = true;
  await signIn(people.maya);
  await openDiscover();
  const saved = () => screen.queryAllByRole('button', { name: 'Remove from favorites' });
  expect(saved()).toEqual([]);
  // Changes the host's bookmarks without an event, so the app can learn of them only by asking
  // again. All listed events are saved, so it doesn't matter which of them the feed shows.
  host.state.bookmarks = listedEvents.map(({ id }) => id);
  fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh');
  await pass();
  expect(saved()).not.toEqual([]);
});

// Old events are worth more than an error in their place, so a failed refresh is told in a toast,
// and only while the events that it is about can be seen.
describe('events that could not be refreshed', () => {
  const toast = () => screen.queryByText("We couldn't refresh the events.");

  it.each([
    ['the feed', {}],
    ['the search results', { isSearchResults: 'true' }],
  ])('stay, with a toast that says so: %s', async (_, link) => {
    await openDiscover(link);
    leaveApp();
    await setConnected(false);
    // An hour away makes the events outdated, so the return starts a refresh, which fails without
    // a network.
    await returnToApp(3_600_000);
    await pass(1000);
    expect(toast()).toBeOnTheScreen();
    expect(screen.getAllByRole('button', { name: 'Add to favorites' })).not.toEqual([]);
  });

  it('are not mentioned beside the failure of the next search', async () => {
    await openDiscover({ isSearchResults: 'true', filtersQuery: 'free' });
    leaveApp();
    await setConnected(false);
    await returnToApp(3_600_000);
    await pass(1000);
    expect(toast()).toBeOnTheScreen();
    // Without its filter the search is a new one, and the earlier events are no answer to it. Its
    // failure takes the place of the results.
    await press(screen.getByRole('button', { name: 'Clear Price filter' }));
    await pass(1000);
    // Exactly one message about the network, that of the new search. The toast of the earlier
    // refresh must not stand beside it.
    expect(screen.getAllByText('You’re offline')).toHaveLength(1);
  });

  // Each way to cover the feed is tried in both orders: first the cover and then the failure, or
  // the other way round.
  describe.each<[string, (openLink: (link: DiscoveryProps) => Promise<void>) => Promise<void>]>([
    ['the open search', () => press(screen.getByRole('button', { name: 'Search' }))],
    ['the search results', openLink => openLink({ isSearchResults: 'true' })],
    ['another root', () => focusDiscover(false)],
  ])('are not mentioned over %s', (_, cover) => {
    it.each([
      ['before', 0],
      ['after', 45_000],
    ])('that opens %s the failure', async (_, waitMs) => {
      host.state.featureFlags.enable_feed_pull_to_refresh = true;
      const { openLink } = await openDiscover();
      backend.faults.set('POST /destination/city-browse', 'hang');
      await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
      // With 0 the request still hangs when the feed gets covered. With 45 seconds it has already
      // been given up, so the toast is up and has to go.
      await pass(waitMs);
      expect(toast() !== null).toBe(waitMs > 0);
      await cover(openLink);
      // In the first order the failure comes only now, under the cover, and must stay silent. In
      // the second, one second is enough for the toast to go.
      await pass(waitMs ? 1000 : 45_000);
      expect(toast()).toBeNull();
    });
  });
});

// A slow response is no failure: 20 seconds lie below the 45 after which the other tests find a
// request given up.
it.each([
  ['the feed', {}],
  ['the search results', { isSearchResults: 'true' }],
])('shows %s with its ads although each response takes 20 seconds', async (_, link) => {
  const slow =
    (method: 'GET' | 'POST') =>
    async (path: string, data: Record<string, unknown>): Promise<never> => {
      await new Promise<void>(resolve => setTimeout(resolve, 20_000));
      // Only delays the request and then hands it to the simulated backend, so the contents are
      // the usual ones.
      return backend.platform(method, path, data, null) as never;
    };
  host.override('HTTPClientBridge', 'get', slow('GET'));
  host.override('HTTPClientBridge', 'post', slow('POST'));
  host.state.featureFlags.enable_feed_ads = true;
  await openDiscover(link);
  // One pass of 20 seconds is enough only if events and ads are requested side by side. One after
  // the other they would need about 40.
  await pass(20_000);
  expect(screen.getAllByRole('button', { name: 'Add to favorites' }).length).toBeGreaterThan(5);
  expect(screen.getAllByLabelText('PROMOTED')).not.toEqual([]);
});

it('shows a feed that fails below the search bar, and tries again on a tap on the tab', async () => {
  backend.faults.set('POST /destination/city-browse', 'hang');
  await openDiscover();
  // A request without an answer counts as failed by then, and the skeleton gives way to the
  // message.
  await pass(45_000);
  expect(screen.getByText("We couldn't load the events.")).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Search' })).toBeOnTheScreen();

  backend.faults.clear();
  // With no feed to scroll to its top, the tap acts like the retry button.
  await tapTab();
  expect(feed()).not.toBeNull();
});

// Each tap undoes one step. The first closes the section's screen and leaves the search alone, the
// second ends the search.
it('returns from another screen to the results as they were, and from those to the feed, on taps on the tab', async () => {
  await openDiscover({ isSearchResults: 'true', initialRoute: '/EventSectionScreen' });
  await tapTab();
  expect(screen.queryByTestId('event-section-screen')).toBeNull();
  expect(screen.getByRole('button', { name: 'Date' })).toBeOnTheScreen();
  await tapTab();
  expect(feed()).not.toBeNull();
});

it('keeps the holistic section when the rest of the feed fails, and offers a retry below it', async () => {
  // Only this one request fails. The holistic section comes from another one and is shown on its
  // own, as its three large cards prove below.
  backend.faults.set('GET /destination/users/me/recommendations/mega_bucket', { status: 500 });
  await signIn(people.maya);
  await openDiscover();
  for (const _ of [1, 2]) await pass(2000);
  expect(screen.getAllByTestId('large-event-card')).toHaveLength(3);

  backend.faults.clear();
  await press(screen.getByRole('button', { name: 'Try again' }));
  expect(screen.queryByText("We couldn't load the events.")).toBeNull();
  // More than the three cards from before: the retry has added the missing part and kept the
  // section above it.
  expect(screen.getAllByTestId('large-event-card').length).toBeGreaterThan(3);
});

it('loads a tab that is chosen over the cached feed while an earlier choice still waits', async () => {
  const recommendations = 'GET /destination/users/me/recommendations';
  const cached = [getFeedSectionProps({ key: 'all_top_recs' })];
  // The cache takes 5 seconds to answer, so the first choice of a tab falls into the time in which
  // it is still being read.
  jest
    .spyOn(feedCache, 'read')
    .mockImplementation(() => new Promise(resolve => setTimeout(resolve, 5000, cached)));
  // No recommendation arrives, so the load of the first choice is still open when the second one
  // is made.
  backend.faults.set(recommendations, 'hang');
  host.state.featureFlags.enable_feed_cache = true;
  host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled: true };
  await signIn(people.maya);
  await openDiscover();
  await press(screen.getByRole('tab', { name: 'For You' }));
  await pass(5000);
  await press(screen.getByRole('tab', { name: 'Social' }));
  // The second choice must send its own request at once and not wait behind the first, and must
  // send it only once.
  expect(backend.requestsTo(`${recommendations}/use_case_party_recommendation`)).toHaveLength(1);
});

it('shows a cached feed whose events are damaged', async () => {
  const onSale = { sales_status: 'on_sale' };
  // Each event has one defect: null where an image or a slide belongs, a number for a date, or
  // objects for texts. The fields are spread last, so an entry can replace the shared sales
  // status, as the third one does.
  const events = [
    { name: 'No original', image_large: { original: null } },
    { name: 'No slide', widgets: [{ data: { slides: [null, null] } }] },
    { name: 'Odd sales end', event_sales_status: { ...onSale, end_sales_date: { utc: 7 } } },
    { name: 'Odd texts', primary_venue: { name: { en: 'Hall' } }, distance: { km: 2 } },
  ].map((fields, index) => ({ eid: String(index), event_sales_status: onSale, ...fields }));
  const section = { displayStyle: 'small_card_list', data: { key: 'music_events', type: 'event', events } };
  host.state.featureFlags.enable_feed_cache = true;
  // The first start is over before the damaged section is stored, so it can't replace that section
  // with a feed of its own.
  (await openDiscover()).unmount();
  await storage.set('FEED_CACHED_UNAUTHENTICATED', JSON.stringify([section]));

  await openDiscover();

  // One event that throws while rendering would take the others with it, so each name is looked
  // for.
  for (const { name } of events) expect(screen.getByText(name)).toBeOnTheScreen();
});

describe('screen views', () => {
  it('sends one for each focus and each change, once it has settled', async () => {
    await openDiscover({ aff: 'mail' });
    await pass(200);
    // Away, back and away again without a pause. A focus that doesn't last is not a view, so only
    // the opening counts.
    await focusDiscover(false);
    await focusDiscover(true);
    await focusDiscover(false);
    await pass(200);
    // An expected array also fixes the length: one view and no more.
    expect(actionEvents('ScreenView')).toMatchObject([
      { Screen: 'Feed', 'Logged In': 'false', orderAffiliateCode: 'mail' },
    ]);

    await focusDiscover(true);
    await pass(200);
    await press(screen.getByRole('button', { name: 'View all events in This weekend' }));
    expect(actionEvents('ScreenView').slice(1)).toMatchObject([
      { Screen: 'Feed' },
      { Screen: 'SearchResults', label: 'SeeAll - this_weekend' },
    ]);
    // Nothing has been scrolled in this test, so there is no seen amount to report when the search
    // ends the feed.
    expect(await trackedEvents('HomeAmountSeen')).toEqual([]);
  });

  it('names the chosen tab', async () => {
    host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled: true };
    await signIn(people.maya);
    await openDiscover();
    await press(screen.getByRole('tab', { name: 'Social' }));
    await press(screen.getByRole('tab', { name: 'Party' }));

    const tab = { useCase: 'use_case_party_recommendation', useCaseVariantId: '8', 'Logged In': 'true' };
    // The first press sends events too, hence the last one of each kind.
    expect(actionEvents('ScreenView').at(-1)).toMatchObject({ ...tab, activeUseCaseIndex: '1' });
    expect(actionEvents('UseCaseTabClick').at(-1)).toMatchObject(tab);
  });
});

describe('scrolling', () => {
  // `to` is a percentage of the way that can be scrolled. The content is 1800 high and the window
  // 800, which leaves 1000, so 41.6 gives an offset of 416.
  async function scroll({ to = 0, milliseconds = 400, asleep = 0 }) {
    const list = screen.getByTestId('feed-section-list');
    const nativeEvent = {
      contentOffset: { x: 0, y: to * 10 },
      contentSize: { width: 390, height: 1800 },
      layoutMeasurement: { width: 390, height: 800 },
    };
    fireEvent(list, 'scrollBeginDrag', { nativeEvent });
    fireEvent.scroll(list, { nativeEvent });
    await pass(milliseconds);
    // The app sleeps between the start and the end of the scroll, where a plain difference of two
    // clock times would count the sleep as scrolling.
    if (asleep > 0) {
      leaveApp();
      await returnToApp(asleep);
    }
    await act(async () => fireEvent(list, 'momentumScrollEnd', { nativeEvent }));
    await pass();
  }

  it('reports each depth once, and what was seen when a filter ends the feed', async () => {
    const { openLink } = await openDiscover({ locationSlug: 'ny--new-york' });
    // The last scroll goes back up to 5 percent and must add no further depth.
    for (const to of [1, 20, 41.6, 5]) await scroll({ to });
    const depths = (await trackedEvents('MobileScrollDepth')).map(event => event.scrollDepthPercentage);
    expect(depths).toEqual(['0', '20', '60']);

    await openLink({ locationSlug: 'ny--new-york', filtersQuery: 'free' });
    // The deepest point counts, not the last: 41.6 is rounded to 42, although the feed was left at
    // 5.
    expect(await trackedEvents('HomeAmountSeen')).toMatchObject([{ amountSeen: '42%' }]);
    await press(screen.getByRole('button', { name: 'Back' }));
    expect(await trackedEvents('SearchAmountSeen')).toHaveLength(1);
    expect(feed()).not.toBeNull();
  });

  it('asks for the survey after 30 seconds, and never again once it was shown', async () => {
    const asked = () => host.callsOf('SprigBridge', 'track');
    host.state.hasSurvey = true;
    const { unmount } = await openDiscover();
    // Only the default 400 milliseconds count, not the hour asleep. With 10 and 15 seconds the sum
    // is 25.4, too little for the survey; 5 more make 30.4. The scroll after that must not ask a
    // second time.
    await scroll({ asleep: 3_600_000 });
    for (const milliseconds of [10_000, 15_000]) await scroll({ milliseconds });
    expect(asked()).toEqual([]);
    await scroll({ milliseconds: 5000 });
    await scroll({ milliseconds: 5000 });
    expect(asked()).toEqual([['DISCOVERY_SCROLL', null, { screen: 'feed' }]]);

    // A new screen starts with a new count, and 31 seconds would be enough by themselves. That
    // nothing is asked shows that the survey is remembered beyond the screen.
    unmount();
    await openDiscover();
    await scroll({ milliseconds: 31_000 });
    expect(asked()).toHaveLength(1);
  });

  it('presents no survey over what the user has opened meanwhile, and asks again later', async () => {
    const presented = () => host.callsOf('SprigBridge', 'presentSurvey').length;
    // The survey is ready 3 seconds after it was asked for, which leaves time to go elsewhere in
    // between.
    host.override('SprigBridge', 'track', () => new Promise(resolve => setTimeout(resolve, 3000, 'READY')));
    await openDiscover();
    await scroll({ milliseconds: 31_000 });
    await focusDiscover(false);
    await pass(5000);
    expect(presented()).toBe(0);

    await focusDiscover(true);
    // A short scroll is enough, because the survey was never presented and the time gathered
    // before still counts.
    await scroll({});
    await pass(5000);
    expect(presented()).toBe(1);
  });
});
