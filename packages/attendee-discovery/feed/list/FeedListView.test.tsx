/*
 * Exercises the feed list through its rendered output: empty states, chat and alert rows,
 * scrolling, analytics, section searches and the late fetch of followed organizers. `showFeed`
 * mounts the list and returns a handle on the feed's state, which tests read and change. Scroll
 * offsets translate to progress at 10 points per percent, so y: 50 is 5 %.
 */
import '@shopify/flash-list/jestSetup';
import { fireEvent, screen } from '@testing-library/react-native';
import { type EventCardProps, required } from 'attendee-common';
import { pass, poseAs, signIn, signOut } from 'attendee-common/testing';
import { RefreshControl } from 'react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { ChatEntryScreen } from '../../chat/ChatEntryScreen';
import { NLSEARCH_EXPERIMENT } from '../../config/experiments';
import { fetchOrganizersYouFollowInPersonBucket } from '../../data/feed/fetchOrganizersYouFollowInPersonBucket';
import * as mapping from '../../events/model/mapEvent';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { trackedEvents } from '../../testing';
import type { FeedBucket } from '../model/FeedBucket';
import { FeedSocialGraphEntryRenderer } from '../sections/FeedSocialGraphEntryRenderer';
import { change, eventsOf, PLACE, scrollTo, sectionOf, showFeed } from './testing';

/**
 * The `mock` prefix is required: Jest hoists the mock factories and lets them refer to outer
 * variables only under such names.
 */
const mockCardRenders: string[] = [];

jest.mock('../../data/feed/fetchOrganizersYouFollowInPersonBucket', () => ({
  fetchOrganizersYouFollowInPersonBucket: jest.fn(),
}));
// Wraps the real function, so events are still mapped while the calls are counted.
jest.mock('../../events/model/mapEvent', () => {
  const actual = jest.requireActual('../../events/model/mapEvent');
  return { ...actual, mapEvent: jest.fn(actual.mapEvent) };
});
jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  // Called as a function, so that renders caused by the card's own hooks count too.
  const SharedFullEventCard = (props: EventCardProps) => {
    mockCardRenders.push(props.id);
    return actual.SharedFullEventCard(props);
  };
  // Replaces a single export and passes the others through when they are read; a spread would read
  // them all at once.
  return new Proxy(actual, {
    get: (exports, name) => (name === 'SharedFullEventCard' ? SharedFullEventCard : exports[name]),
  });
});

const fetchOrganizers = jest.mocked(fetchOrganizersYouFollowInPersonBucket);
/**
 * Calls the control's handler directly. It needs a feed shown with `onRefresh`, as there is no
 * control without one.
 */
const pull = () => change(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
const press = (name: string) => change(() => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(async () => {
  // Errors are not silenced here, so a test that expects one has to mock it itself.
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // The reset also drops results queued by an earlier test. By default there is no bucket of
  // followed organizers.
  fetchOrganizers.mockReset().mockResolvedValue(null);
  await signIn(people.maya);
});

describe('without rows', () => {
  it('shows only a spinner while loading', async () => {
    await showFeed([], { isFetching: true });
    expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
    expect(screen.queryByText('Nothing to show right now')).toBeNull();
  });

  it('offers a refresh only if there is one', async () => {
    await showFeed([]);
    expect(screen.getByText('Nothing to show right now')).toBeOnTheScreen();
    expect(screen.queryByText('Refresh')).toBeNull();
    expect(screen.UNSAFE_queryByType(RefreshControl)).toBeNull();

    const onRefresh = jest.fn();
    await showFeed([], { onRefresh });
    await press('Refresh');
    // One call with an empty argument list: the press event must not reach the handler.
    expect(onRefresh.mock.calls).toEqual([[]]);
  });

  it.each([
    ['ios', 0],
    ['android', 1],
  ] as const)('on %s there are %i alert slots', async (platform, count) => {
    poseAs(platform);
    await showFeed([]);
    expect(screen.UNSAFE_queryAllByType(FeedSocialGraphEntryRenderer)).toHaveLength(count);
  });
});

// The alert row must not appear twice when the feed has rows as well.
it('shows the alerts once on Android, and five placeholders while more is loading', async () => {
  poseAs('android');
  await showFeed([sectionOf('a')], { isSecondaryLoadingVisible: true });
  expect(screen.UNSAFE_queryAllByType(FeedSocialGraphEntryRenderer)).toHaveLength(1);
  expect(screen.getAllByTestId('loading-item')).toHaveLength(5);
});

// Either switch is enough on its own to show the entry.
it.each([
  [false, false, 0],
  [true, false, 1],
  [false, true, 1],
])(
  'with the chat flag %s and its experiment %s shows %i chat entries',
  async (enableNLSearch, enabled, count) => {
    host.state.experiments[NLSEARCH_EXPERIMENT.key] = { enabled };
    await showFeed([sectionOf('a')], { enableNLSearch });
    expect(screen.UNSAFE_queryAllByType(ChatEntryScreen)).toHaveLength(count);
  },
);

it('shows a waiting feed at its top, not while the user begins to scroll down', async () => {
  const showFreshFeed = jest.fn();
  await showFeed([sectionOf('a')], { enableNLSearch: true, showFreshFeed });
  // A small offset counts as the user setting off, so the waiting feed must not replace the rows
  // yet.
  await scrollTo({ y: 15 });
  expect(showFreshFeed).not.toHaveBeenCalled();
  await scrollTo({ y: 0 });
  expect(showFreshFeed).toHaveBeenCalledTimes(1);
});

it('maps only the events in reach, once, and re-renders no card for a scroll or another heart', async () => {
  // The mock lives as long as this file, so calls from earlier tests would be counted too.
  jest.mocked(mapping.mapEvent).mockClear();
  const home = await showFeed([sectionOf('a', { events: eventsOf('a', 300) })]);
  // The first scroll comes before the counting starts, so renders that it causes don't matter.
  await scrollTo({ y: 1 });

  // Emptied in place, because the mocked card pushes to this same array.
  mockCardRenders.length = 0;
  await scrollTo({ y: 2 });
  await pass(400);
  // Proves that the scroll was really processed: 2 points are 0.2 %. Otherwise the empty list of
  // renders would say nothing.
  expect(home.viewed).toBe(0.2);
  await change(() => home.setFeedData(feed => ({ ...feed, buckets: [...feed.buckets, sectionOf('b')] })));
  expect(mockCardRenders).toEqual([]);

  await change(() => fireEvent.press(required(screen.getAllByLabelText('Add to favorites')[1], 'heart')));
  // A set, because the pressed card may render more than once; what counts is that no other card
  // does.
  expect([...new Set(mockCardRenders)]).toEqual(['a-1']);

  const mapped = jest.mocked(mapping.mapEvent).mock.calls.map(([event]) => event.eid);
  expect(mapped.length).toBeLessThan(50);
  // Equal sizes mean that no event was mapped twice.
  expect(new Set(mapped).size).toBe(mapped.length);
});

it('records the furthest point at which a scroll came to rest', async () => {
  const home = await showFeed([sectionOf('a')]);
  // Neither 900 nor 700 lasts long enough to count as coming to rest.
  await scrollTo({ y: 900 }, { wait: 10 });
  await scrollTo({ y: 700 }, { wait: 10 });
  await scrollTo({ y: 400 });
  // The stop at 400 is not recorded until some time has passed.
  expect(home.viewed).toBe(0);
  await pass(300);
  await scrollTo({ y: 100 });
  await pass(300);
  // 400 gives 40 %. The later stop at 100 would give 10 %, which must not lower the value.
  expect(home.viewed).toBe(40);
});

it('reports each section once, also one that replaces another, and again after a pull', async () => {
  const slice = (key: string) => sectionOf(key, { bucket_source: 'recommendations' });
  // Two parts of the same recommendations: they are expected to yield one report under a common
  // label.
  const home = await showFeed([slice('all_top_recs_holistic'), slice('all_top_recs_1')], { onRefresh() {} });
  expect(await trackedEvents('PersonalizedBucketShown')).toMatchObject([
    { Screen: 'Feed', personalizationBucketLabel: 'all_top_recs' },
  ]);

  const show = (key: string) => change(() => home.setFeedData({ buckets: [sectionOf(key)], cached: false }));
  const reports = async () => (await trackedEvents('BucketShown')).filter(({ label }) => label === 'music');
  // Replaces the feed's only section, so a row that is already mounted may get a new section.
  await show('music');
  expect(await reports()).toHaveLength(1);
  await show('music');
  // A new section object with the same key is not a new section to the analytics.
  expect(await reports()).toHaveLength(1);
  // The pull clears what has been reported, so the same key counts again and the total rises to 2.
  await pull();
  await show('music');
  expect(await reports()).toHaveLength(2);
});

it("starts a section's search from the default criteria", async () => {
  const didTapSeeAllButton = jest.fn();
  const cityBrowseBucketSearch = { displayTitle: 'Music', searchKey: 'QuorviaCategory/103', isActive: false };
  const home = await showFeed([{ ...sectionOf('music'), cityBrowseBucketSearch, didTapSeeAllButton }]);
  // Leaves a query behind that the section's search must not inherit.
  await change(() => home.setEventSearchState(criteria => ({ ...criteria, q: 'yoga' })));
  await press('View all events in All music');

  // The query is back to empty, while the tag comes from the section and the place from the feed.
  expect(home.eventSearchState).toMatchObject({ q: '', tags: ['QuorviaCategory/103'], places: ['place-1'] });
  expect(home.cityBrowseSearchState).toEqual({ ...cityBrowseBucketSearch, isActive: true });
  expect(didTapSeeAllButton).toHaveBeenCalledTimes(1);
  expect(await trackedEvents('HomeSeeAll')).toMatchObject([{ label: 'music' }]);
});

it('reports the first swipe of a vibe list past half a card, and drops a hidden event from it', async () => {
  const home = await showFeed([sectionOf('v', { display_style: 'vibe_list', events: eventsOf('v', 2) })]);
  // 50 is still short of half a card, so nothing is reported.
  await scrollTo({ x: 50 }, { testID: 'vibe-carousel-scroll' });
  expect(await trackedEvents('BucketLateralScroll')).toEqual([]);
  await scrollTo({ x: 400 }, { testID: 'vibe-carousel-scroll' });
  // A further swipe in the same list adds no second report.
  await scrollTo({ x: 500 }, { testID: 'vibe-carousel-scroll' });
  expect(await trackedEvents('BucketLateralScroll')).toHaveLength(1);
  const metadata = { ...SCRIPT_SIDE_MARKER, Screen: 'Feed', label: 'v' };
  // Checks just that these two calls are among those made, as other events go the same way.
  expect(host.callsOf('StatsigClientBridge', 'logActionEvent')).toEqual(
    expect.arrayContaining([
      ['BucketShown', { ...metadata, personalizationBucketLabel: 'v' }],
      ['BucketLateralScroll', metadata],
    ]),
  );

  // Hides the event by its id alone; the feed's data still holds it.
  await change(() => home.addId('v-0'));
  expect(screen.queryByText('v 0')).toBeNull();
  expect(screen.getByText('v 1')).toBeOnTheScreen();
});

describe('the section of followed organizers', () => {
  const KEY = 'user_organizers_following_inperson_events';
  // The second section has no events yet: it is the placeholder that the fetch fills.
  const feed = () => [sectionOf('a'), sectionOf(KEY, { events: undefined })];
  const bucketOf = (count: number): FeedBucket =>
    sectionOf(KEY, { events: eventsOf('followed', count) }).data;

  it('is fetched once from 5 % on, cut to five events with distances, and again after a pull', async () => {
    fetchOrganizers.mockResolvedValue(bucketOf(7));
    const home = await showFeed(feed(), { shouldCalculateDistance: true, onRefresh() {} });
    // 40 is 4 %, just below the threshold; 50 reaches it, and 60 must not fetch again.
    await scrollTo({ y: 40 });
    expect(fetchOrganizers).not.toHaveBeenCalled();
    await scrollTo({ y: 50 });
    await scrollTo({ y: 60 });
    expect(fetchOrganizers).toHaveBeenCalledTimes(1);

    // Of seven events, five stay in the section and get distances. The full list keeps all seven,
    // which is why "View all" appears.
    const { events, eventsFullList } = required(home.feed.buckets[1], 'section').data;
    expect(events?.filter(event => event.distance)).toHaveLength(5);
    expect(eventsFullList).toHaveLength(7);
    expect(home.feed.cached).toBe(false);
    expect(screen.getByText('View all')).toBeOnTheScreen();

    // After the pull, the next scroll may fetch again.
    await pull();
    await scrollTo({ y: 70 });
    expect(fetchOrganizers).toHaveBeenCalledTimes(2);
  });

  it('is fetched again for a feed that was refreshed meanwhile', async () => {
    fetchOrganizers.mockResolvedValue(bucketOf(3));
    const home = await showFeed(feed());
    await scrollTo({ y: 50 });
    // The new feed brings an empty placeholder, so the events fetched before are gone until the
    // next scroll.
    await change(() => home.setFeedData({ buckets: feed(), cached: false }));
    expect(screen.queryByText('followed 0')).toBeNull();
    await scrollTo({ y: 60 });
    expect(screen.getByText('followed 0')).toBeOnTheScreen();
  });

  it('is filled by a later attempt after a failure', async () => {
    const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
    // The first call fails, later ones succeed; the failure must not count as the one fetch
    // allowed.
    fetchOrganizers.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(bucketOf(4));
    await showFeed(feed());
    await scrollTo({ y: 50 });
    expect(logged).toHaveBeenCalledWith(expect.stringContaining('organizers followed'), expect.any(Error));
    await scrollTo({ y: 60 });
    // Numbering starts at 0, so this is the last of four events. Four fit without a cut, hence no
    // "View all".
    expect(screen.getByText('followed 3')).toBeOnTheScreen();
    expect(screen.queryByText('View all')).toBeNull();
  });

  it('loses its placeholder when there is none', async () => {
    const home = await showFeed(feed());
    await scrollTo({ y: 50 });
    // The default result is null, which removes the section instead of leaving it empty.
    expect(home.feed.buckets).toHaveLength(1);
  });

  it.each([{ isAuthenticated: false }, { isSecondaryLoadingVisible: true }])(
    'waits while %o',
    async props => {
      await showFeed(feed(), props);
      // At 50 %, far beyond the threshold, so the props alone hold the fetch back.
      await scrollTo({ y: 500 });
      expect(fetchOrganizers).not.toHaveBeenCalled();
    },
  );

  it.each(['place', 'user'])('drops the response for a former %s', async changed => {
    let respond = (_: FeedBucket) => {};
    fetchOrganizers.mockReturnValue(
      new Promise(resolve => {
        // The executor runs as soon as the promise is created, so `respond` is ready once the
        // fetch has been made.
        respond = resolve;
      }),
    );
    const home = await showFeed(feed());
    // Taken before the fetch, to compare by identity at the end: the late response must not even
    // produce an equal copy.
    const before = home.feed;
    await scrollTo({ y: 50 });
    if (changed === 'user') await signOut();
    else await change(() => home.setLocation({ ...PLACE, place_id: 'place-2' }));
    await change(() => respond(bucketOf(3)));
    expect(home.feed).toBe(before);
  });
});
