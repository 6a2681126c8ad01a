/*
 * Drives a real FeedLoader through its public calls and checks which feed shows, how many requests
 * were made and what is left in storage. The three feed fetches are mocked, so a load stays open
 * until a test settles it by hand, and the tests can put answers, failures, cache reads, tab
 * switches and sign-outs in any order. Open feed requests collect in a shared list, while started
 * loaders leave their stop functions in another that is emptied after each test. A typical test
 * starts a feed, changes its inputs or tab, answers a request, lets time pass and then reads the
 * state anew.
 */
import { type QVLocation, storage, TimeoutError } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { feedCache } from '../../data/feed/feedCache';
import { type FeedData, type FeedRequest, fetchFeedData } from '../../data/feed/fetchFeedData';
import { fetchHolisticBucket } from '../../data/feed/fetchHolisticBucket';
import { fetchPeopleYouMayKnowBucket } from '../../data/feed/fetchPeopleYouMayKnow';
import { fetchUseCases } from '../../data/feed/fetchUseCases';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../../feed/model/FeedSection';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { UseCasesStore } from '../../feed/useCases/UseCasesStore';
import { beginVisit } from '../../feed/visits/nextVisit';
import type { FeedInputs } from './FeedInputs';
import { FeedLoader } from './FeedLoader';
import { describeFeed } from './FeedState';

// The order in which responses arrive is what is tested here, so each test answers them by hand.
jest.mock('../../data/feed/fetchFeedData', () => ({ fetchFeedData: jest.fn() }));
jest.mock('../../data/feed/fetchHolisticBucket', () => ({ fetchHolisticBucket: jest.fn() }));
jest.mock('../../data/feed/fetchPeopleYouMayKnow', () => ({ fetchPeopleYouMayKnowBucket: jest.fn() }));

const { USE_CASE_FOR_YOU: FOR_YOU, USE_CASE_SOCIAL_V2: SOCIAL, USE_CASE_PARTY: PARTY } = RecommendationType;
/**
 * Storage key of the cached feed. Tests look for it among the keys to learn whether a feed was
 * kept, not just whether one shows.
 */
const CACHE = 'FEED_CACHED_AUTHENTICATED';
const newYork: QVLocation = { place_id: '1', name: 'New York', location_type: 'ip' };
const miami: QVLocation = { place_id: '2', name: 'Miami', location_type: 'ip' };
const FLAGS = {
  enableHolisticBucketFetch: true,
  enableFeedCache: true,
  enableFeedPullToRefresh: true,
  enableFeedAds: false,
  enableNLSearch: false,
};

/**
 * The cast lets a test give just the fields it reads, so code under test that starts to use
 * another event field finds it undefined here.
 */
const event = (eid: string, fields = {}) => ({ eid, name: eid, ...fields }) as DestinationEvent;
/**
 * The key doubles as the id of the single default event: bucket('popular_events') holds an event
 * 'popular_events'. Tests that must tell two feeds with equal keys apart pass their own ids.
 */
const bucket = (key: string, eids = [key], fields: Partial<FeedBucket> = {}): FeedBucket => ({
  key,
  type: 'event',
  display_style: 'small_card_list',
  events: eids.map(eid => event(eid)),
  ...fields,
});
/**
 * Takes the arguments of bucket but gives the shape that a feed response holds. City browse
 * answers with plain buckets instead, so the two helpers aren't interchangeable.
 */
const section = (...fields: Parameters<typeof bucket>) => getFeedSectionProps(bucket(...fields));
const LARGE = { display_style: 'large_card_list' } as const;
const holistic = section('all_top_recs_holistic', ['a'], LARGE);

/**
 * Holds the feed requests in the order they were made. Answered ones stay in the list, so its
 * length counts attempts and an index keeps pointing at the same request.
 */
let requests: (FeedRequest & { resolve(feed: FeedData): void; reject(error: unknown): void })[];
/**
 * Settles the latest holistic fetch. A further fetch overwrites it, so a test that wants to answer
 * an earlier one must save the function first.
 */
let answerHolistic: (section: FeedSection) => void;
const stops: (() => void)[] = [];

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // The mocked fetches are created once for the whole module, so without this their recorded calls
  // would carry over and "not called" checks would depend on the order of the tests.
  jest.clearAllMocks();
  requests = [];
  // A promise runs its executor at once, so a request is in the list as soon as the loader has
  // called the fetch, before anything is awaited.
  jest
    .mocked(fetchFeedData)
    .mockImplementation(
      request => new Promise((resolve, reject) => requests.push({ ...request, resolve, reject })),
    );
  // The handle is kept outside the promise, so the holistic section can arrive before, after or
  // without the rest of the feed.
  jest.mocked(fetchHolisticBucket).mockImplementation(
    () =>
      new Promise(resolve => {
        answerHolistic = resolve;
      }),
  );
  await signIn(people.maya);
});
afterEach(() => {
  // Taking the functions out with splice leaves the list empty, so no loader from this test is
  // stopped again after the next one.
  for (const stop of stops.splice(0)) stop();
  jest.restoreAllMocks();
});

/**
 * Starts a loader as the home screen would and returns the means to steer it. Overrides are
 * applied to inputs that are otherwise complete, so by default the first request goes out here.
 * Passing an existing store lets two loaders in a row share it.
 */
async function startFeed(
  overrides: Partial<FeedInputs> = {},
  { withTabs = false, useCases = new UseCasesStore() } = {},
) {
  useCases.handleSetUseCases((await fetchUseCases()).useCases);
  // The use cases are in the store either way; this switch alone decides whether a test runs with
  // tabs.
  useCases.handleSetUseCasesEnabled(withTabs);
  const onRefreshFailed = jest.fn();
  const isAtTop = jest.fn(() => true);
  const loader = new FeedLoader(useCases, {
    didTapSeeAllButton() {},
    onUseCaseChange() {},
    isAtTop,
    onRefreshFailed,
  });
  stops.push(loader.start());
  let inputs: FeedInputs = {
    location: newYork,
    isAuthenticated: true,
    flags: FLAGS,
    withDistances: false,
    showsFeed: true,
    mayRequest: true,
  };
  // Changes add up: the merged inputs are kept, so { showsFeed: false } stays in force until a
  // later call reverses it. Without an argument the same inputs are handed over once more.
  async function change(changes: Partial<FeedInputs> = {}) {
    inputs = { ...inputs, ...changes };
    loader.setInputs(inputs);
    await pass();
  }
  async function chooseTab(useCase: string) {
    useCases.handleSetActiveUseCase(useCase);
    // The loader gets its inputs again after the store has changed, and pending promises get a
    // chance to settle, before the test looks at the result.
    await change();
  }
  await change(overrides);
  // This and the next helper are functions because they must read the loader's state at the moment
  // of the check, not the one from the start.
  const feed = () => describeFeed(loader.getState());
  const keys = () => loader.getState().buckets.map(({ data }) => data.key);
  return { loader, useCases, change, chooseTab, feed, keys, isAtTop, onRefreshFailed };
}

/**
 * Answers the latest request unless an index is given. If there is no such request, nothing
 * happens and no error is thrown, so a missing request shows up in the test's later expectations.
 */
async function answer(
  feedSections: FeedSection[],
  { index = -1, ...rest }: Partial<FeedData> & { index?: number } = {},
) {
  requests.at(index)?.resolve({ feedSections, ...rest });
  await pass();
}

async function fail(error: unknown = new Error('down')) {
  // Rejects the latest request alone. With tabs, that is the last of several open ones and not
  // necessarily the one for the tab that shows.
  requests.at(-1)?.reject(error);
  await pass();
}

/** Answers every open request with a section named after its tab. */
async function answerTabs() {
  // Requests that were settled before are resolved again without effect, as a promise settles
  // once. Requests that the loader makes in reaction to these answers come after the loop and stay
  // open.
  for (const { resolve, useCaseType = '' } of requests) resolve({ feedSections: [section(useCaseType)] });
  await pass();
}

/**
 * Fills the cache by running a whole load instead of writing to storage, so the stored form is the
 * loader's own. The inputs decide for which place and user it is kept.
 */
async function cacheFeed(sections: FeedSection[], inputs?: Partial<FeedInputs>) {
  await startFeed(inputs);
  await answer(sections);
  // Popping the stop function keeps afterEach from calling it a second time. The list of requests
  // is then emptied so that the test counts from its own loader.
  stops.pop()?.();
  requests = [];
}

/** Holds the next cache read back; the returned function ends it with a section "old". */
function delayCacheRead() {
  // Must be called before startFeed, as it replaces one read only; later reads go to the real
  // cache. The executor runs at once, so finish is set by the time the returned function can be
  // called.
  let finish: (sections: FeedSection[]) => void;
  jest.spyOn(feedCache, 'read').mockReturnValueOnce(
    new Promise(resolve => {
      finish = resolve;
    }),
  );
  return async () => {
    finish([section('old')]);
    await pass();
  };
}

describe('when it fetches', () => {
  // Each row leaves out one condition and then supplies it. No request may go out before, and
  // exactly one after.
  it.each<[string, Partial<FeedInputs>, Partial<FeedInputs>]>([
    ['a place', { location: null }, { location: newYork }],
    ['the sign-in state', { isAuthenticated: undefined }, { isAuthenticated: false }],
    ['the flags', { flags: undefined }, { flags: FLAGS }],
    ['the foreground', { mayRequest: false }, { mayRequest: true }],
    ['the return from the results', { showsFeed: false }, { showsFeed: true }],
  ])('waits for %s', async (_, before, after) => {
    const { change } = await startFeed(before);
    expect(requests).toHaveLength(0);
    await change(after);
    expect(requests).toHaveLength(1);
  });

  it('makes up for a load that was dropped while it was stopped', async () => {
    const { loader, change, keys } = await startFeed();
    // Stopping comes before the answer, so the loader must drop it. The new start then has to
    // request again; otherwise the last answer would go to the settled request and no section
    // would show.
    stops.pop()?.();
    await answer([section('dropped')]);
    stops.push(loader.start());
    await change();
    await answer([section('one')]);
    expect(keys()).toEqual(['one']);
  });

  it('keeps the feed and the tab when the next position fix is in the same place', async () => {
    const fix: QVLocation = {
      ...newYork,
      location_type: 'gps',
      coordinates: { latitude: 40.7128, longitude: -74.006 },
    };
    const { change, chooseTab, keys, useCases } = await startFeed({ location: fix }, { withTabs: true });
    await answerTabs();
    await chooseTab(SOCIAL);
    await answerTabs();
    const before = requests.length;
    // The fix moves by 0.0003 degrees of latitude and 0.0008 of longitude while place_id stays the
    // same. That must neither request anything nor reset the chosen tab.
    await change({ location: { ...fix, coordinates: { latitude: 40.7131, longitude: -74.0052 } } });
    expect([requests.length, keys(), useCases.getState().activeUseCase]).toEqual([before, [SOCIAL], SOCIAL]);
  });
});

describe('the holistic section', () => {
  it('shows first, and is there for the feed to be arranged around it', async () => {
    const { feed, keys } = await startFeed();
    answerHolistic(holistic);
    await pass();
    expect(keys()).toEqual(['all_top_recs_holistic']);
    expect(feed()).toMatchObject({ isLoading: false, isSecondaryLoading: true });
    // The request carries a function instead of the section itself, because the section arrives
    // after the request has gone out. The same object must come back.
    expect(requests[0]?.getHolisticSection()).toBe(holistic);
  });

  it('is ignored once the whole feed shows', async () => {
    const { keys } = await startFeed();
    await answer([section('one')]);
    answerHolistic(holistic);
    await pass();
    expect(keys()).toEqual(['one']);
  });
});

// In both rows the city's popular_events goes in as the fourth section, ahead of all_top_recs, and
// the recommendation slices all stay. The other city bucket, music_events, is not expected to
// show.
it.each([
  [holistic, ['all_top_recs_holistic', 'all_top_recs_2', 'all_top_recs_3', 'popular_events', 'all_top_recs']],
  [
    section('all_top_recs_1'),
    ['all_top_recs_1', 'all_top_recs_2', 'all_top_recs_3', 'popular_events', 'all_top_recs'],
  ],
])('puts city browse at its places and takes nothing away (case %#)', async (first, expected) => {
  const { keys } = await startFeed();
  const slices = ['all_top_recs_2', 'all_top_recs_3', 'all_top_recs'].map(key => section(key, [key], LARGE));
  await answer([first, ...slices], {
    cityBrowsePromise: Promise.resolve([bucket('music_events'), bucket('popular_events', ['p'], LARGE)]),
  });
  expect(keys()).toEqual(expected);
});

it('keeps the feed in sight while a pull loads the next one', async () => {
  const { loader, feed, keys } = await startFeed();
  await answer([section('one')]);
  expect(feed().isRefreshing).toBe(false);

  loader.refresh();
  answerHolistic(holistic);
  await pass();
  // During a pull the new holistic section doesn't go on screen, or it would stand above a feed of
  // the former load. It is only made available to the request, to be arranged with the rest.
  expect([keys(), feed().isLoading, feed().isRefreshing]).toEqual([['one'], false, true]);
  expect(requests[1]?.getHolisticSection()).toBe(holistic);
  await answer([section('two')]);
  expect([keys(), feed().isRefreshing]).toEqual([['two'], false]);
});

describe('the cache', () => {
  // The three ways in which the fresh feed may take the place of the cached one. None of them may
  // cost another request, since the fresh feed is already there.
  it.each<[string, (loader: FeedLoader) => void]>([
    ['a pull', loader => loader.refresh()],
    ['the next visit', beginVisit],
    ['a scroll at its top', loader => loader.showFreshFeed()],
  ])('shows at once, without ads, and holds the fresh feed back until %s', async (_, end) => {
    // The stored section holds a promoted and an ordinary event; just the ordinary one may come
    // back from the cache. The restored bucket must have its "see all" handler too.
    const ad = event('ad', { promoted_listing_metadata: { is_promoted_event: true } });
    await cacheFeed([section('old', [], { events: [ad, event('organic')] })]);
    const { loader, feed, keys } = await startFeed();
    expect(feed()).toMatchObject({
      isLoading: false,
      buckets: [{ data: { events: [{ eid: 'organic' }] }, didTapSeeAllButton: expect.any(Function) }],
    });

    // This pull comes while the first load is still open. It starts no second request, and it
    // doesn't count as the pull that later reveals the fresh feed: "old" still shows after the
    // answer.
    loader.refresh();
    await answer([section('fresh')]);
    expect(keys()).toEqual(['old']);
    end(loader);
    expect([requests.length, keys()]).toEqual([1, ['fresh']]);
  });

  // The feed is cached for a signed-in user in New York, and each row departs from that in one
  // respect. The last is 24 * 60 * 60 * 1000 = 86,400,000 milliseconds, a full day.
  it.each<[string, Partial<FeedInputs>, number]>([
    ['at another place', { location: miami }, 0],
    ['for a guest', { isAuthenticated: false }, 0],
    ['with its flag off', { flags: { ...FLAGS, enableFeedCache: false } }, 0],
    ['after a day', {}, 86_400_000],
  ])('is not shown %s', async (_, inputs, later) => {
    await cacheFeed([section('old')]);
    jest.setSystemTime(Date.now() + later);
    expect((await startFeed(inputs)).keys()).toEqual([]);
  });

  it("doesn't take the feed around a point on the map for that of its town", async () => {
    // The map point has the town's own place_id, so comparing ids alone would wrongly accept this
    // cache for the town.
    const mapPoint = { ...newYork, isMapPoint: true, coordinates: { latitude: 40.6, longitude: -74 } };
    await cacheFeed([section('old')], { location: mapPoint });
    expect((await startFeed()).keys()).toEqual([]);
  });

  // An empty answer is still an answer. A cache read that ends after it must not bring old events
  // back just because the list has no sections.
  it('is not shown after a fresh feed that was empty', async () => {
    const finishRead = delayCacheRead();
    const { keys } = await startFeed();
    await answer([]);
    await finishRead();
    expect(keys()).toEqual([]);
  });

  it('leaves the screen with the user before any fetch, also once the list has changed it', async () => {
    await cacheFeed([section('old')]);
    const { loader, keys } = await startFeed({ mayRequest: false });
    // Marks the feed on screen as not cached, as a change made by the list could. Sign-out has to
    // clear it all the same, without relying on that mark or on a fetch.
    loader.setFeedData(({ buckets }) => ({ buckets, cached: false }));
    await signOut();
    expect(keys()).toEqual([]);
  });

  // The read starts before the sign-out and ends after it, so its result belongs to a user who is
  // gone by then.
  it('is not shown to the next user, when it was read for the former one', async () => {
    const finishRead = delayCacheRead();
    const { keys } = await startFeed({ mayRequest: false });
    await signOut();
    await finishRead();
    expect(keys()).toEqual([]);
  });

  // cacheFeed has stopped its loader, so the removal at sign-out can't depend on a running one.
  it('leaves with the user while no Discover screen is mounted', async () => {
    await cacheFeed([section('old')]);
    await signOut();
    expect(await storage.getAllKeys()).not.toContain(CACHE);
  });
});

describe('on the return to the feed', () => {
  const HOUR = 60 * 60 * 1000;
  // No midnight comes between.
  beforeEach(() => jest.setSystemTime(new Date(2026, 5, 14, 9)));

  // Loads a feed, moves the clock and reports the return to the app. The clock jump doesn't fire
  // timers by itself. Tests get requests[0] for the old feed and, if it was outdated, requests[1]
  // for the new.
  async function returnAfter(milliseconds: number, overrides?: Partial<FeedInputs>) {
    const started = await startFeed(overrides);
    await answer([section('all_top_recs', ['old'])], {
      cityBrowsePromise: Promise.resolve([bucket('popular_events')]),
    });
    jest.setSystemTime(Date.now() + milliseconds);
    started.loader.refreshIfOutdated();
    // Old and new feeds share their section keys here, so the ids of the events are what tells
    // them apart: "popular_events" and "old" come from the first load.
    const eids = () =>
      started.loader.getState().buckets.flatMap(({ data }) => data.events?.map(({ eid }) => eid) ?? []);
    return { ...started, eids };
  }

  // After 0.9 hours, 54 minutes, no request is made. At 23:50 the feed is many hours old, which
  // gives the second. At 0:10 the next one is just 20 minutes old, but the day has changed, which
  // gives the third.
  it('keeps one that is newer than an hour, and of the same day', async () => {
    const { loader } = await returnAfter(0.9 * HOUR);
    expect(requests).toHaveLength(1);
    jest.setSystemTime(new Date(2026, 5, 14, 23, 50));
    loader.refreshIfOutdated();
    await answer([section('two')]);
    jest.setSystemTime(new Date(2026, 5, 15, 0, 10));
    loader.refreshIfOutdated();
    expect(requests).toHaveLength(3);
  });

  it('replaces an older one as soon as the new one is whole', async () => {
    const { eids, feed } = await returnAfter(HOUR);
    answerHolistic(holistic);
    let answerCity: (buckets: FeedBucket[]) => void = () => {};
    await answer([section('all_top_recs', ['new'])], {
      cityBrowsePromise: new Promise(resolve => {
        answerCity = resolve;
      }),
    });
    // The new sections and the holistic one have arrived, but the city's events are still open, so
    // the old feed stays as it was. No loading sign shows either, as the user didn't ask for this
    // refresh.
    expect(eids()).toEqual(['popular_events', 'old']);
    expect(feed()).toMatchObject({ isRefreshing: false, isSecondaryLoading: false });
    answerCity([bucket('popular_events', ['new city'])]);
    await pass();
    expect(eids()).toEqual(['new city', 'new']);
  });

  it.each([
    ['a pull', (loader: FeedLoader) => loader.refresh()],
    ['the top', (loader: FeedLoader) => loader.showFreshFeed()],
  ])('lets the new one wait for %s while the user reads further down', async (_, end) => {
    const { loader, eids, isAtTop } = await returnAfter(HOUR);
    isAtTop.mockReturnValue(false);
    await answer([section('all_top_recs', ['new'])], {
      cityBrowsePromise: Promise.resolve([bucket('popular_events', ['new city'])]),
    });
    // While the user is further down, even this call must leave the old feed in place, since a
    // swap would move the list under their eyes.
    loader.showFreshFeed();
    expect(eids()).toEqual(['popular_events', 'old']);
    isAtTop.mockReturnValue(true);
    end(loader);
    // Two requests in all: the first load and the refresh. The pull must show what is waiting
    // instead of fetching a third time.
    expect([requests.length, eids()]).toEqual([2, ['new city', 'new']]);
  });

  it('keeps the old one after a failure, says so, and tries again the next time', async () => {
    const { loader, eids, onRefreshFailed } = await returnAfter(HOUR);
    await fail();
    // Ten seconds is well past the two-second delay of a retry, so two requests prove that a
    // failed refresh isn't repeated on its own.
    await pass(10_000);
    expect([requests.length, eids()]).toEqual([2, ['popular_events', 'old']]);
    expect(onRefreshFailed).toHaveBeenCalledTimes(1);
    loader.refreshIfOutdated();
    expect(requests).toHaveLength(3);
  });

  // The chosen tab's feed can't show yet as requests aren't allowed. Until they are, the feed of
  // "For You" stays in view instead of an empty list, and the choice takes effect afterwards.
  it('shows no empty tab when one was chosen just before the user left', async () => {
    const { loader, change, chooseTab, keys } = await startFeed({}, { withTabs: true });
    await chooseTab(SOCIAL);
    await change({ mayRequest: false });
    await answerTabs();
    jest.setSystemTime(Date.now() + HOUR);
    loader.refreshIfOutdated();
    expect(keys()).toEqual([FOR_YOU]);
    await change({ mayRequest: true });
    expect(keys()).toEqual([SOCIAL]);
  });

  it('stays on the chosen tab, and refreshes the others when they show', async () => {
    const { chooseTab, keys, loader } = await startFeed({}, { withTabs: true });
    await answerTabs();
    await chooseTab(SOCIAL);
    await answerTabs();
    // Loops over all requests, but those of the first load are settled already, so the "new"
    // sections reach just the ones made by the refresh.
    async function answerRefresh() {
      for (const { resolve, useCaseType } of requests)
        resolve({ feedSections: [section(`new ${useCaseType}`)] });
      await pass();
    }
    jest.setSystemTime(Date.now() + HOUR);
    loader.refreshIfOutdated();
    await answerRefresh();
    expect(keys()).toEqual([`new ${SOCIAL}`]);
    await chooseTab(FOR_YOU);
    // The tab's old feed shows at once on the switch; its own refresh replaces it when the answer
    // comes.
    expect(keys()).toEqual([FOR_YOU]);
    await answerRefresh();
    expect(keys()).toEqual([`new ${FOR_YOU}`]);
  });
});

describe('a late response', () => {
  // The last row signs out without giving the loader new inputs, so it must notice the change of
  // user by itself. The second hides the feed, where a move must still discard the open load.
  it.each<[string, (change: (changes: Partial<FeedInputs>) => Promise<void>) => Promise<unknown>]>([
    ['a change of place', change => change({ location: miami })],
    ['a change of place behind the results', change => change({ location: miami, showsFeed: false })],
    ['a sign-out that has not been rendered yet', () => signOut()],
  ])('is neither shown nor kept after %s', async (_, leave) => {
    const { change, keys, useCases } = await startFeed();
    // Saved before leaving, because the load for the new place may start a holistic fetch that
    // overwrites the shared handle.
    const lateHolistic = answerHolistic;
    await leave(change);
    lateHolistic(holistic);
    await answer([section('late')], {
      index: 0,
      cityBrowsePromise: Promise.resolve([bucket('popular_events')]),
    });
    expect(keys()).toEqual([]);
    // Besides the screen, a late feed could survive in the store's feeds per tab or in the cache,
    // so both are checked.
    expect(useCases.getState().seenFeeds).toEqual({});
    expect(await storage.getAllKeys()).not.toContain(CACHE);
  });
});

describe('failures', () => {
  // Fails attempts one to three and proves the delay between them: 1.9 seconds after a failure the
  // count is unchanged, and 0.1 seconds later the next attempt is due. A caller that still counts
  // three knows that no fourth followed.
  async function failThreeTimes() {
    for (const attempt of [1, 2, 3]) {
      expect(requests).toHaveLength(attempt);
      await fail();
      await pass(1900);
      expect(requests).toHaveLength(attempt);
      await pass(100);
    }
  }

  it('retries twice, two seconds apart, and then waits for the user', async () => {
    const { loader, feed, keys } = await startFeed();
    await failThreeTimes();
    expect([requests.length, feed().hasFailed]).toEqual([3, true]);

    // The failure's own button, and the return to the app.
    loader.retry();
    // The load started by retry is still open, so returning to the app adds nothing and the count
    // stays at four.
    loader.refreshIfOutdated();
    expect([requests.length, feed().isLoading]).toEqual([4, true]);
    await fail();
    // The failure after a retry by hand is again followed by an automatic attempt: the user's
    // retry starts the count anew.
    await pass(2000);
    await answer([section('one')]);
    expect([keys(), feed().hasFailed]).toEqual([['one'], false]);
  });

  it.each([
    ['nothing', []],
    ['only the holistic section', ['all_top_recs_holistic']],
  ])('says so after one attempt that has kept the user waiting before %s', async (_, expected) => {
    const { feed, keys } = await startFeed();
    if (expected.length > 0) answerHolistic(holistic);
    // A timeout has already used up the user's patience, so with no full feed to show it is
    // reported at once. An ordinary error would first be retried.
    await fail(new TimeoutError());
    expect([keys(), feed().hasFailed]).toEqual([expected, true]);
  });

  it('keeps the cached feed, and replaces it when the network is back', async () => {
    await cacheFeed([section('old')]);
    const { loader, feed, keys, onRefreshFailed } = await startFeed();
    await fail(new TimeoutError());
    await pass(2000);
    // With a cached feed in view nobody is waiting, so here even a timeout is retried after two
    // seconds, and nothing is reported yet.
    expect([requests.length, onRefreshFailed.mock.calls.length]).toEqual([2, 0]);
    await fail();
    await pass(2000);
    await fail();
    // The third failure ends the attempts. It is reported once through the handler, not as a
    // failed feed, since there is still one to read.
    expect([keys(), feed().hasFailed, onRefreshFailed.mock.calls.length]).toEqual([['old'], false, 1]);

    // No time has passed, so the feed's age can't be the reason for this request: a cached feed
    // left by a failed load is enough.
    loader.refreshIfOutdated();
    await answer([section('fresh')]);
    expect(keys()).toEqual(['fresh']);
  });

  it('keeps the cached feed below a new holistic section when the rest fails', async () => {
    await cacheFeed([section('all_top_recs_holistic', ['old'], LARGE), section('popular_events')]);
    const { keys, feed, onRefreshFailed } = await startFeed();
    answerHolistic(holistic);
    await pass();
    // The new holistic section takes the place of the cached one with the same key instead of
    // adding a second. Event "a" proves that it is the new one.
    expect(keys()).toEqual(['all_top_recs_holistic', 'popular_events']);
    expect(feed().buckets[0]?.data.events).toMatchObject([{ eid: 'a' }]);
    await failThreeTimes();
    expect([keys().length, feed().hasFailed, onRefreshFailed.mock.calls.length]).toEqual([2, false, 1]);
  });

  it('keeps every tab after a pull that fails, without a further attempt', async () => {
    const { loader, chooseTab, feed, keys, onRefreshFailed } = await startFeed({}, { withTabs: true });
    await answerTabs();
    await chooseTab(SOCIAL);
    await answerTabs();
    for (const pull of [1, 2]) {
      const before = requests.length;
      loader.refresh();
      expect([keys(), feed().isRefreshing]).toEqual([[SOCIAL], true]);
      // Rejects just the requests that this pull made; the earlier ones have been answered. The
      // count of reported failures must then match the number of pulls, however many tabs failed.
      for (const { reject } of requests.slice(before)) reject(new Error('down'));
      await pass(10_000);
      expect([keys(), feed().isRefreshing, onRefreshFailed.mock.calls.length]).toEqual([
        [SOCIAL],
        false,
        pull,
      ]);
    }
    await chooseTab(FOR_YOU);
    expect(keys()).toEqual([FOR_YOU]);
  });

  // Two failures are used up before the success. If they still counted, the first failure in Miami
  // would be the third and would end the attempts instead of leading to a retry.
  it('starts counting again after a success', async () => {
    const { loader, change } = await startFeed();
    for (const _ of [1, 2]) {
      await fail();
      await pass(2000);
    }
    await answer([section('one')]);
    await change({ location: miami });
    await fail();
    expect(loader.getState().status).toBe('retrying');
  });

  it('drops the automatic retry when the user retries first', async () => {
    const { loader } = await startFeed();
    await fail();
    loader.retry();
    await answer([section('one')]);
    // Lets the moment pass at which the automatic retry was due. The count stays at two: the first
    // attempt and the user's own.
    await pass(2000);
    expect([requests.length, loader.getState().status]).toEqual([2, 'loaded']);
  });

  it('makes up for a retry that fell due behind the results', async () => {
    const { change } = await startFeed();
    await fail();
    await change({ showsFeed: false });
    // The retry falls due after two seconds, while the results show. It may not go out then, but
    // it must not be lost either: the return to the feed makes it at once.
    await pass(5000);
    expect(requests).toHaveLength(1);
    await change({ showsFeed: true });
    expect(requests).toHaveLength(2);
  });
});

describe('with use cases', () => {
  it('fetches the other tabs ahead, so that a switch needs no wait, and caches only "For You"', async () => {
    const { chooseTab, keys } = await startFeed({}, { withTabs: true });
    // Five tabs are requested together at the start. With tabs there is no separate fetch of the
    // holistic section.
    expect(requests).toHaveLength(5);
    expect(fetchHolisticBucket).not.toHaveBeenCalled();
    await answerTabs();
    await chooseTab(SOCIAL);
    expect(keys()).toEqual([SOCIAL]);
    // Skips the five requests of the start. Choosing a tab makes the loader fetch again ahead of
    // the next switch, here at least for PARTY.
    expect(requests.slice(5).map(request => request.useCaseType)).toContain(PARTY);
    expect(await storage.get(CACHE)).toContain(FOR_YOU);
  });

  it('serves a tab that was chosen during a load', async () => {
    const { chooseTab, keys } = await startFeed({}, { withTabs: true });
    await chooseTab(SOCIAL);
    await answerTabs();
    expect(keys()).toEqual([SOCIAL]);
  });

  it('replaces the cached feed when another tab is chosen', async () => {
    await cacheFeed([section('old')]);
    const { chooseTab, keys } = await startFeed({}, { withTabs: true });
    await chooseTab(SOCIAL);
    await answerTabs();
    expect(keys()).toEqual([SOCIAL]);
  });

  it('comes back to the fresh feed of "For You", not to the cached one that it waits behind', async () => {
    await cacheFeed([section('all_top_recs', ['old'])]);
    const { chooseTab, loader } = await startFeed({}, { withTabs: true });
    await answer([section('all_top_recs', ['fresh'])], {
      index: requests.findIndex(({ useCaseType }) => useCaseType === FOR_YOU),
      cityBrowsePromise: Promise.resolve([bucket('popular_events')]),
    });
    await answerTabs();
    await chooseTab(SOCIAL);
    await chooseTab(FOR_YOU);
    const eids = loader.getState().buckets.flatMap(({ data }) => data.events?.map(({ eid }) => eid));
    // The kept feed of the tab must be the fresh one with the city's events in it, although the
    // cached one was still on screen when it arrived.
    expect(eids).toEqual(['popular_events', 'fresh']);
  });

  // The cache belongs to "For You". A read that ends after the switch must not put its section
  // under SOCIAL, even though that tab is empty.
  it('shows no late cache read under another tab', async () => {
    const finishRead = delayCacheRead();
    const { chooseTab, keys } = await startFeed({}, { withTabs: true });
    await fail();
    await chooseTab(SOCIAL);
    await finishRead();
    expect(keys()).toEqual([]);
  });

  it('stays on a tab that fails, while the others work', async () => {
    const { chooseTab, keys, feed, useCases } = await startFeed({}, { withTabs: true });
    await answerTabs();
    await chooseTab(SOCIAL);
    await answerTabs();
    // Empties the feed that was fetched ahead for PARTY, so that choosing the tab has to load it
    // and can fail.
    useCases.handleSetSeenFeeds(PARTY, []);
    await chooseTab(PARTY);
    for (const _ of [1, 2, 3]) {
      await fail();
      await pass(2000);
    }
    expect([useCases.getState().activeUseCase, keys(), feed().hasFailed]).toEqual([PARTY, [], true]);
    // The failure belongs to PARTY alone: going back shows the kept SOCIAL feed with no sign of
    // it.
    await chooseTab(SOCIAL);
    expect([keys(), feed().hasFailed]).toEqual([[SOCIAL], false]);
  });

  it('adds no attempt for a tap on the tab that was loading', async () => {
    const { chooseTab, feed } = await startFeed({}, { withTabs: true });
    await chooseTab(FOR_YOU);
    // The first request is the one for "For You". Tapping that tab again mid-load must not start
    // another load, so the count stays at five and the timeout is reported directly.
    requests[0]?.reject(new TimeoutError());
    await answerTabs();
    expect([requests.length, feed().hasFailed]).toEqual([5, true]);
  });

  it('leaves a tab that keeps the user waiting for one that has loaded', async () => {
    const { chooseTab, keys, useCases } = await startFeed({}, { withTabs: true });
    await answerTabs();
    await chooseTab(SOCIAL);
    await answerTabs();
    useCases.handleSetSeenFeeds(PARTY, []);
    await chooseTab(PARTY);
    // PARTY's request is left unanswered on purpose. The switch that follows must not wait for it.
    expect(keys()).toEqual([]);
    await chooseTab(FOR_YOU);
    expect(keys()).toEqual([FOR_YOU]);
  });

  it('takes no feed from an earlier home screen, whose user may have left', async () => {
    const { useCases } = await startFeed({}, { withTabs: true });
    await answerTabs();
    stops.pop()?.();
    await signOut();
    await signIn(people.maya);
    // The same store is reused, so it could still hold the feeds of the earlier loader. Even
    // though the same person signs in again, a new loader must start empty.
    expect((await startFeed({}, { withTabs: true, useCases })).keys()).toEqual([]);
  });

  // City browse arrives apart from the sections, so it must be merged into the feed that is kept
  // for the tab, not just into the one on screen.
  it('has the city\'s events again on the return to "For You"', async () => {
    const { chooseTab, keys } = await startFeed({}, { withTabs: true });
    const cityBrowsePromise = Promise.resolve([bucket('popular_events')]);
    for (const { resolve } of requests)
      resolve({ feedSections: [section('all_top_recs')], cityBrowsePromise });
    await pass();
    await chooseTab(SOCIAL);
    await chooseTab(FOR_YOU);
    expect(keys()).toEqual(['popular_events', 'all_top_recs']);
  });

  it('requests the feed again on a pull', async () => {
    const { loader } = await startFeed({}, { withTabs: true });
    await answerTabs();
    loader.refresh();
    // The start takes indexes 0 to 4, so index 5 is the first request of the pull, and it is for
    // the tab that shows.
    expect(requests[5]?.useCaseType).toBe(FOR_YOU);
  });

  it('shows the chosen tab two seconds after its feed came, though another is silent', async () => {
    const { keys } = await startFeed({}, { withTabs: true });
    // Answers "For You" and leaves the other four open. The loader gives them two seconds to
    // arrive along with it: nothing shows after 1.9 seconds, and the feed does after 2.
    await answer([section(FOR_YOU)], { index: 0 });
    await pass(1900);
    expect(keys()).toEqual([]);
    await pass(100);
    expect(keys()).toEqual([FOR_YOU]);
  });

  it("ignores the failure of a tab that isn't shown", async () => {
    const { loader, keys } = await startFeed({}, { withTabs: true });
    // The latest request belongs to a tab fetched ahead. answerTabs can't undo its rejection, so
    // the load has to succeed with one tab missing.
    await fail();
    await answerTabs();
    expect([loader.getState().status, keys()]).toEqual(['loaded', [FOR_YOU]]);
  });
});

describe('the suggested people', () => {
  // A stored mark that asks for new suggestions. It must outlive a call that comes too early and
  // go once the people have been dealt with, also after a failure.
  const MARK = 'PEOPLE_YOU_MAY_KNOWN_PENDING_REFRESH';
  const PEOPLE = 'people_you_may_know';

  it.each([
    ['are replaced', () => Promise.resolve({ key: PEOPLE, name: 'Fresh' }), { name: 'Fresh' }],
    ['are emptied by a failure', () => Promise.reject(new Error('down')), { profiles: [] }],
  ])('%s once the feed has loaded', async (_, response, expected) => {
    jest.mocked(fetchPeopleYouMayKnowBucket).mockImplementation(response);
    await storage.set(MARK, 'true');
    const { loader } = await startFeed();
    // No feed has arrived, so there are no people to replace. The mark must stay, or the later
    // call would find nothing to do.
    await loader.refreshPeople();
    expect(await storage.get(MARK)).toBe('true');

    await answer([section(PEOPLE)]);
    await loader.refreshPeople();
    // On failure the section stays but its profiles become empty, so people who are out of date
    // don't linger. In both cases it must stop loading.
    expect(loader.getState().buckets[0]?.data).toMatchObject({ ...expected, isLoading: false });
    expect(await storage.get(MARK)).toBeNull();
  });

  it.each([
    ['another tab', false],
    ['a cached feed', true],
  ])('are replaced also in a feed that waits behind %s', async (_, isCached) => {
    if (isCached) await cacheFeed([section(PEOPLE)]);
    let respond: (people: FeedBucket) => void = () => {};
    jest.mocked(fetchPeopleYouMayKnowBucket).mockReturnValue(
      new Promise(resolve => {
        respond = resolve;
      }),
    );
    await storage.set(MARK, 'true');
    const { loader, chooseTab } = await startFeed({}, { withTabs: true });
    for (const { resolve } of requests) resolve({ feedSections: [section(PEOPLE)] });
    await pass();

    // Not awaited, because the response is given further down; waiting for it here could block the
    // test.
    loader.refreshPeople();
    await pass();
    if (!isCached) await chooseTab(SOCIAL);
    respond({ key: PEOPLE, name: 'Fresh' });
    await pass();
    // Brings the waiting feed on screen, by a pull for the cached case and by a switch back for
    // the other, to see whether the new people got there.
    if (isCached) loader.refresh();
    else await chooseTab(FOR_YOU);
    expect(loader.getState().buckets[0]?.data).toMatchObject({ name: 'Fresh', isLoading: false });
  });
});

it('reports one end for each page load that it starts', async () => {
  const { change } = await startFeed();
  answerHolistic(holistic);
  await answer([section('one')]);
  await change({ location: miami });
  await fail();
  const actions = host.callsOf('StatsigClientBridge', 'logActionEvent').map(([action]) => action);
  // The holistic section and the feed that follows it give a single finish. The move to Miami
  // starts a second page load, and its failure ends that one as abandoned.
  expect(actions).toEqual(['PageLoadStart', 'PageLoadFinish', 'PageLoadStart', 'PageLoadAbandoned']);
});
