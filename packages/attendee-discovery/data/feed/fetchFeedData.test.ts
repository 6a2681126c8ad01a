/*
 * Loads whole feeds against a simulated phone and backend, and checks the requests that go out and
 * the sections that come back. The cases share `load` and a few readers that reduce sections to
 * keys, events or ad positions. Faults make an endpoint fail or hang until they are cleared, and
 * `pass` lets time go by. A slow guides check is tried for both kinds of visitor, then come the
 * signed-out and the signed-in feed.
 */
import { storage } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { hasSuggestedGuides } from 'guides';
import { host } from 'simulator/host';
import { backend, cities, otherCities, people } from 'simulator/services';
import { setEnvironment } from '../../config/environment';
import { findFeedSection } from '../../feed/buckets/lookups';
import type { FeedSection } from '../../feed/model/FeedSection';
import { DEFAULT_ONLINE_LOCATION } from '../../location/model/onlineLocation';
import { type FeedRequest, fetchFeedData } from './fetchFeedData';
import { fetchHolisticBucket } from './fetchHolisticBucket';
import { fetchUseCases } from './fetchUseCases';
import { locationOf, newYork, silenceConsole, tracked } from './testing';

// Guides are answered by the mock, so each test decides whether a place has them and when the
// answer comes.
jest.mock('guides', () => ({ hasSuggestedGuides: jest.fn() }));

const CITY_BROWSE = 'POST /destination/city-browse';
const RECOMMENDATIONS = 'GET /destination/users/me/recommendations';
const PROMOTED = 'POST /promoted/events';
const VIBES = 'vibe-list-experiment-v3-endpoint-v2';

/**
 * The simulated phone's current user decides which feed loads, so signing in beforehand is enough.
 * Fields of `request` replace the defaults.
 */
const load = (request: Partial<FeedRequest> = {}) =>
  fetchFeedData({
    isAuthenticated: host.state.user !== null,
    location: newYork,
    getHolisticSection: () => undefined,
    withDistances: false,
    ...request,
  });
const sectionsOf = async (request?: Partial<FeedRequest>) => (await load(request)).feedSections;
const keysOf = (sections: FeedSection[]) => sections.map(({ data }) => data.key);
const eventsOf = (key: string, sections: FeedSection[]) => findFeedSection(key, sections)?.data.events ?? [];
/**
 * One flag per event shows where the ads are: `[false, true, false]` means an ad in second place.
 */
const adsIn = (key: string, sections: FeedSection[]) =>
  eventsOf(key, sections).map(event => Boolean(event.promoted_listing_metadata));
/**
 * Other posts, such as the one for ads, still reach the simulated backend.
 */
const answerCityBrowse = (buckets: unknown[]) =>
  host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) =>
    path.includes('city-browse') ? { buckets } : backend.platform('POST', path, body, null),
  );
const holisticOf = (eids: string[]): FeedSection => ({
  displayStyle: 'large_card_list',
  title: '',
  data: { key: 'all_top_recs_holistic', events: eids.map(eid => ({ eid })) },
});
/**
 * More events than the sections show, so that the tests also see where a list is cut.
 */
const eight = Array.from({ length: 8 }, (_, index) => ({ eid: String(index + 1) }));

beforeEach(() => {
  silenceConsole();
  setEnvironment('qa');
  jest.mocked(hasSuggestedGuides).mockResolvedValue(true);
});

// Each row names the request that the visitor's feed can't do without.
describe.each([
  ['a guest', undefined, CITY_BROWSE],
  ['a user', people.maya, RECOMMENDATIONS],
])('a slow guides service, for %s', (_, user, mainRequest) => {
  const onLoaded = jest.fn();
  // Empty until the feed has loaded, so a list that isn't empty also proves that loading has
  // ended.
  const loadedKeys = () => keysOf(onLoaded.mock.calls[0]?.[0] ?? []);
  let endCheck: (hasGuides: boolean) => void;

  // Runs after the outer `beforeEach` and replaces its immediate answer with a promise that stays
  // open until `endCheck` is called.
  beforeEach(async () => {
    if (user) await signIn(user);
    onLoaded.mockClear();
    jest.mocked(hasSuggestedGuides).mockReturnValue(
      new Promise(resolve => {
        endCheck = resolve;
      }),
    );
  });

  it('holds the feed for two seconds at most, and costs only its own section', async () => {
    sectionsOf().then(onLoaded);
    await pass();
    // The main request has gone out although the guides check is still open: neither waits for the
    // other to start.
    expect(backend.requestsTo(mainRequest)).toHaveLength(1);

    await pass(2000);
    expect(loadedKeys()).not.toEqual([]);
    expect(loadedKeys()).not.toContain('guides');
  });

  it('keeps its section on a network that is slow for the whole feed', async () => {
    backend.faults.set(mainRequest, 'hang');
    sectionsOf().then(onLoaded);
    await pass(5000);
    backend.faults.clear();
    await pass(1000);
    // The check ends about six seconds after the start, but only one second after the main
    // response was released. The two seconds therefore have to count from that response.
    endCheck(true);
    await pass();
    expect(loadedKeys()).toContain('guides');
  });

  it('does not hold a tab that shows no guides', async () => {
    // Nothing ends the check here, and no two seconds go by, so any wait for it would leave
    // `loadedKeys` empty.
    sectionsOf({ useCaseType: 'use_case_party_recommendation' }).then(onLoaded);
    await pass();
    expect(loadedKeys()).not.toEqual([]);
  });
});

describe('signed out', () => {
  it('starts with this weekend and the guides, and requests no ads unless they are on', async () => {
    const { feedSections, cityBrowsePromise } = await load();

    expect(keysOf(feedSections).slice(0, 3)).toEqual(['this_weekend', 'guides', 'popular_events']);
    expect(findFeedSection('popular_events', feedSections)?.displayStyle).toBe('small_card_list');
    expect(findFeedSection('music_events', feedSections)?.cityBrowseBucketSearch?.searchKey).toBe(
      'QuorviaCategory/103',
    );
    // A guest's sections are the city browse itself, so nothing is left to arrive later.
    expect(cityBrowsePromise).toBeUndefined();
    expect(backend.requestsTo(PROMOTED)).toEqual([]);
    expect(keysOf(await sectionsOf({ useCaseType: 'use_case_party_recommendation' }))).not.toContain(
      'guides',
    );
  });

  it.each([false, true])('makes room for the ads at their slots (distances: %s)', async withDistances => {
    answerCityBrowse(['popular_events', 'this_weekend', 'music_events'].map(key => ({ key, events: eight })));
    const sections = await sectionsOf({ promotedEnabled: true, withDistances });

    // Popular events show five cards with the ad first, this weekend three with the ad second.
    // Music has no slot for an ad and shows three of its own events.
    expect(adsIn('popular_events', sections)).toEqual([true, false, false, false, false]);
    expect(adsIn('this_weekend', sections)).toEqual([false, true, false]);
    expect(adsIn('music_events', sections)).toEqual([false, false, false]);
    // Popular events come third, after this weekend and the guides, which is why their first card
    // has rank 0 in its section but not in the feed.
    expect(eventsOf('popular_events', sections)[0]?.engagement_metadata).toMatchObject({
      rank: 0,
      absolute_rank: 200,
    });
  });

  it.each([
    ['qa', ['free_events', 'music_events']],
    ['prod', ['music_events']],
  ])('drops some buckets in %s', async (environment, expected) => {
    setEnvironment(environment);
    // Otherwise the guides section would be among the keys as well.
    jest.mocked(hasSuggestedGuides).mockResolvedValue(false);
    answerCityBrowse(['best_of_city_events', 'free_events', 'music_events'].map(key => ({ key })));
    expect(keysOf(await sectionsOf())).toEqual(expected);
  });

  it('leaves out sold-out and unreadable events and buckets', async () => {
    const soldOut = { eid: 'a', ticket_availability: { is_sold_out: true } };
    const unavailable = { eid: 'b', ticket_availability: { has_available_tickets: false } };
    // The unusable events come first on purpose. If the list were cut to three before they are
    // dropped, nothing would be left of it; this way events 1 to 3 show.
    answerCityBrowse([
      null,
      { name: 'No key' },
      { key: 'music_events', name: null, events: [soldOut, null, unavailable, ...eight] },
    ]);

    expect(await sectionsOf()).toMatchObject([
      { title: '', displayStyle: 'large_card_list', data: { events: eight.slice(0, 3) } },
      { displayStyle: 'guides' },
    ]);
  });

  it('loads without the recent searches when storage fails', async () => {
    const get = jest.spyOn(storage, 'get').mockRejectedValue(new Error('Disk full'));
    const sections = await sectionsOf({ promotedEnabled: true });
    // Restored before the assertions, so that a failing one doesn't leave the storage broken for
    // later tests.
    get.mockRestore();

    expect(adsIn('popular_events', sections)[0]).toBe(true);
    expect(backend.requestsTo(PROMOTED)[0]?.data.personalized_options).toEqual({ recent_searches: [] });
  });

  it('fails with the city browse, without trying again', async () => {
    backend.faults.set(CITY_BROWSE, { statusCode: 500 });
    await expect(load()).rejects.toThrow();
    expect(backend.requestsTo(CITY_BROWSE)).toHaveLength(1);
  });
});

describe('signed in', () => {
  beforeEach(async () => {
    await signIn(people.maya);
    host.state.featureFlags.social_graph_friends_carousel = true;
    host.state.experiments[VIBES] = { enabled: 'true' };
  });

  it('assembles "For You"', async () => {
    await storage.set('RECENT_SEARCH_TERMS', 'jazz,yoga');
    const sections = await sectionsOf({ promotedEnabled: true, withDistances: true });

    expect(sections.slice(0, 5).map(({ displayStyle }) => displayStyle)).toEqual([
      'vibe_list',
      'vibe_list',
      'info_item_list',
      'info_item_list',
      'info_item_list',
    ]);
    // The top picks are split into slices with other sections between them; `all_top_recs` holds
    // the rest.
    expect(keysOf(sections).slice(5)).toEqual([
      'all_top_recs_1',
      'guides',
      'all_top_recs_2',
      'people_you_may_know',
      'friends_recommendations',
      'all_top_recs_3',
      'user_organizers_following_inperson_events',
      'all_top_recs',
    ]);
    const friends = findFeedSection('friends_recommendations', sections)?.data;
    expect(friends?.events).toHaveLength(5);
    // The section shows five events, while the full list keeps those that were cut.
    expect(friends?.eventsFullList?.length).toBeGreaterThan(5);
    expect(friends?.events?.[0]?.distance).toMatch(/from central New York$/);
    // Index 3: the ad is the fourth card of the remaining picks.
    expect(adsIn('all_top_recs', sections).indexOf(true)).toBe(3);
    expect(backend.requestsTo(PROMOTED).map(({ data }) => data)).toMatchObject(
      ['this_weekend', 'popular_events', 'all_top_recs'].map(sub_interface => ({
        sub_interface,
        slots: 1,
        page: 1,
        personalized_options: { recent_searches: ['jazz', 'yoga'] },
        search: {
          dates: ['current_future'],
          place: { is_online: false, place_id: newYork.place_id, geo_point: { radius: 50 } },
        },
      })),
    );
  });

  it('uses the holistic order if that section has shown up by the time the responses are in', async () => {
    let shown: FeedSection | undefined;
    backend.faults.set(RECOMMENDATIONS, 'hang');
    // A function instead of a value: `shown` is still undefined when loading starts and is set
    // while the recommendations hang. A section read at the start would be missed.
    const loading = sectionsOf({ getHolisticSection: () => shown });
    await pass();
    shown = holisticOf(['elsewhere']);
    backend.faults.clear();

    expect(keysOf(await loading).slice(5, 9)).toEqual([
      'all_top_recs_holistic',
      'guides',
      'all_top_recs_1',
      'friends_recommendations',
    ]);
  });

  it.each([
    ['without guides', false, 9],
    ['with guides', true, 9],
    ['without guides, with a single pick', false, 1],
  ])('loses no top pick %s, and shows none twice', async (_, hasGuides, count) => {
    jest.mocked(hasSuggestedGuides).mockResolvedValue(hasGuides);
    const picks = Array.from({ length: count }, (_, index) => ({ eid: `pick ${index}` }));
    host.override('HTTPClientBridge', 'get', async () => ({
      buckets: [{ key: 'all_top_recs', events: picks }],
    }));
    // "pick 0" already shows in the holistic section, so it must disappear from the new buckets
    // and still be counted once.
    const sections = await sectionsOf({ getHolisticSection: () => holisticOf(['elsewhere', 'pick 0']) });

    const shown = sections.flatMap(({ data }) => data.events?.map(({ eid }) => eid) ?? []);
    const shownPicks = shown.filter(eid => eid.startsWith('pick'));
    // Sorting as text matches the numbering only while the numbers have one digit: "pick 10" would
    // come before "pick 2".
    expect(shownPicks.sort()).toEqual(picks.map(({ eid }) => eid));
  });

  it('gives every listing an engagement record, with a rank of its own', async () => {
    const request = fetchHolisticBucket(newYork, false);
    await pass();
    const holistic = await request;
    const { feedSections, cityBrowsePromise } = await load({
      getHolisticSection: () => holistic ?? undefined,
    });
    // Ranks must be unique across three sources: the holistic section, the other sections and the
    // buckets that arrive later. Awaiting the promise matters, because those buckets get their
    // ranks only on arrival.
    const buckets = [...feedSections.map(section => section.data), ...((await cityBrowsePromise) ?? [])];
    const ranks = buckets.flatMap(({ events = [] }) =>
      events.map(event => event.engagement_metadata?.absolute_rank),
    );
    expect(ranks).toEqual(expect.arrayContaining([0, 1, 2]));
    expect(ranks).not.toContain(undefined);
    expect(new Set(ranks).size).toBe(ranks.length);
  });

  it('requests only recommendations for another use case', async () => {
    // Forgets the requests made while signing in, since the whole list of paths is compared below.
    backend.requests = [];
    const feed = await load({ useCaseType: 'use_case_party_recommendation', promotedEnabled: true });

    expect(keysOf(feed.feedSections)).toEqual(['all_top_recs_1', 'all_top_recs']);
    expect(feed.cityBrowsePromise).toBeUndefined();
    expect(backend.requests.map(({ path }) => path)).toEqual([
      '/destination/users/me/recommendations/use_case_party_recommendation',
    ]);
  });

  it('reads the vibe experiment only when there are lists, and shows none while it is off', async () => {
    host.state.experiments[VIBES] = { enabled: 'false' };
    // This location brings no vibe lists, so the experiment must stay unread.
    await load({ location: DEFAULT_ONLINE_LOCATION });
    expect(host.callsOf('StatsigClientBridge', 'getExperiment')).toEqual([]);

    expect(keysOf(await sectionsOf())[0]).toBe('all_top_recs_1');
    expect(host.callsOf('StatsigClientBridge', 'getExperiment')).toEqual([[VIBES]]);
  });

  it('does not wait for the city browse', async () => {
    backend.faults.set(CITY_BROWSE, 'hang');
    // Would never return if loading waited for the city browse. The promise itself settles only
    // after the fault is cleared.
    const { cityBrowsePromise } = await load();
    backend.faults.clear();
    expect((await cityBrowsePromise)?.[0]?.key).toBe('popular_events');
  });

  it('does without the city browse after two attempts, and without the other services', async () => {
    for (const endpoint of [CITY_BROWSE, PROMOTED, 'GET /socialgraph', 'GET /vibes-lists'])
      backend.faults.set(endpoint, { status: 500 });
    const { feedSections, cityBrowsePromise } = await load({ promotedEnabled: true });

    expect(await cityBrowsePromise).toEqual([]);
    // The first attempt and the one repeat of `fetchWithRetry`.
    expect(backend.requestsTo(CITY_BROWSE)).toHaveLength(2);
    expect(eventsOf('all_top_recs_1', feedSections)).toHaveLength(3);
  });

  it.each(['GET /vibes-lists', 'GET /socialgraph', PROMOTED])(
    'shows the rest of the feed while %s hangs',
    async endpoint => {
      const onLoaded = jest.fn();
      backend.faults.set(endpoint, 'hang');
      sectionsOf({ promotedEnabled: true }).then(onLoaded);
      // Lets the recommendations arrive first; the two seconds for the optional request that hangs
      // begin only then.
      await pass();
      await pass(2000);
      expect(keysOf(onLoaded.mock.calls[0]?.[0] ?? [])).toContain('all_top_recs');
    },
  );

  it.each([
    ['failing recommendations', () => backend.faults.set(RECOMMENDATIONS, { statusCode: 500 })],
    ['a response without buckets', () => host.override('HTTPClientBridge', 'get', async () => ({}))],
  ])('fails with %s, and logs it once', async (_, fail) => {
    fail();
    await expect(load()).rejects.toThrow();
    // The error passes through several functions, but only the outermost one may log this action.
    expect(tracked('logAction', 'fetch_feed_data Error')).toHaveLength(1);
  });

  it.each([...Object.values(cities), ...otherCities])('has events under every tab in $name', async city => {
    const { useCases } = await fetchUseCases();
    const emptyTabs = [];
    // Empty tabs are collected instead of asserted one by one, so a failure lists all of them for
    // the city.
    for (const { rec_type } of Object.values(useCases).flatMap(tabs => tabs ?? [])) {
      const sections = await sectionsOf({ location: locationOf(city), useCaseType: rec_type });
      if (eventsOf('all_top_recs_1', sections).length === 0) emptyTabs.push(rec_type);
    }
    expect(emptyTabs).toEqual([]);
  });
});
