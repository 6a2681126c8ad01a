/*
 * Drives a `SearchDataManager` without any React, against the simulated backend and a fake clock.
 * `setUp` supplies the inputs that the screen would, and `search` hands over criteria and waits
 * briefly. Faults on three endpoints, for pages, details and ads, hold back or fail one stage at a
 * time, so the tests can check what is listed in between. Clearing a fault lets the requests it
 * held go on.
 */
import { storage } from 'attendee-common';
import { host } from 'simulator/host';
import { backend, homeCity } from 'simulator/services';
import { defaultCriteria } from '../../state/criteriaSteps';
import type { EventSearchState } from '../../state/EventSearchState';
import { SearchDataManager } from './SearchDataManager';

const SEARCH = 'POST /destination/search';
const DETAILS = 'GET /destination/events';
const ADS = 'POST /promoted/events';

/**
 * Runs 50 ms of fake time along with pending promises: enough for the simulated answers, but far
 * short of the waits of 2 and 15 seconds tested below.
 */
const settle = () => jest.advanceTimersByTimeAsync(50);
/**
 * Tokens of the searches in the order sent. An empty one asks for a first page, and `from-20` for
 * the page after 20 results.
 */
const sentTokens = () =>
  backend.requestsTo(SEARCH).map(({ data }) => (data.event_search as EventSearchState).continuation);
/**
 * The quotes around the label make it match a whole string, not the beginning of a longer label.
 */
const traceCalls = (label: string) =>
  host.calls
    .filter(call => call.module === 'DevTrackerBridge' && JSON.stringify(call.args).includes(`"${label}"`))
    .map(call => call.method);

/**
 * The manager gets a function that returns `inputs`, so a test can change a field later and the
 * manager sees it on its next read.
 */
function setUp() {
  let criteria: EventSearchState = { ...defaultCriteria(), places: [homeCity.id] };
  const inputs = {
    hiddenIds: [] as string[],
    shouldCalculateDistance: false,
    setEventSearchState: jest.fn(update => {
      // Stores what the manager writes back, such as the token, but does not hand it to
      // `setCriteria`; that waits for the next `search`.
      criteria = update(criteria);
    }),
    setDynamicCategories: jest.fn(),
    setDynamicSubcategories: jest.fn(),
    retryFailedLists: jest.fn(),
    isAtTop: jest.fn(() => true),
  };
  const manager = new SearchDataManager(() => inputs);
  return {
    inputs,
    manager,
    events: () => manager.getState().currentEvents,
    criteria: () => criteria,
    async search(fields: Partial<EventSearchState> = {}) {
      criteria = { ...criteria, ...fields };
      manager.setCriteria(criteria);
      await settle();
    },
  };
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

it('shows the first page with two ads on top, then fills in its details', async () => {
  await storage.set('RECENT_SEARCH_TERMS', 'rock,jazz');
  // Details stay pending, which makes the state between the page and its details visible.
  backend.faults.set(DETAILS, 'hang');
  const { manager, search, events, inputs } = setUp();
  await search();
  expect(events().map(event => Boolean(event.id.adId))).toEqual([true, true, ...Array(20).fill(false)]);
  // The first result follows two ads, so its rank is 2. Its metadata counts pages from 0, while
  // the state's `page` is already 1.
  expect(events()[2]).toMatchObject({ venue: undefined, engagementMetadata: { rank: 2, page: 0 } });
  expect(manager.getState()).toMatchObject({ loading: false, page: 1, searchPhase: 'expanded_loading' });
  expect(manager.getState().promotedBucket).toHaveLength(4);
  expect(backend.requestsTo(ADS)[0]?.data).toMatchObject({
    page: 1,
    personalized_options: { recent_searches: ['rock', 'jazz'] },
  });
  expect(inputs.setDynamicCategories).toHaveBeenCalled();

  backend.faults.clear();
  // The details go into the listed events, and only then is the phase complete.
  await settle();
  expect(events()[2]?.venue?.name).toEqual(expect.any(String));
  expect(manager.getState().searchPhase).toBe('expanded_complete');
  for (const label of ['feed', 'network_call', 'rendering', 'total_load_time']) {
    expect(traceCalls(`react_search_${label}`)).toEqual(['startTrace', 'stopTrace']);
  }
});

it('pages to the end, one request at a time, and starts a new search without the token', async () => {
  const { manager, search, criteria } = setUp();
  await search({ tags: ['QuorviaCategory/103'] });
  expect(criteria().continuation).toBe('from-20');
  // The criteria differ from the last ones only by the token written back, which must not start a
  // new search.
  await search();
  // Two calls at once share one request, for `from-20`. The next call fetches `from-40`, the last
  // page, and the one after it sends nothing.
  await Promise.all([manager.fetchSearchData(), manager.fetchSearchData()]);
  await manager.fetchSearchData();
  await manager.fetchSearchData();
  expect(manager.getState()).toMatchObject({ page: 3, continuation: undefined });
  expect(backend.requestsTo(ADS)).toHaveLength(4);

  await search({ sort: 'price' });
  // The final empty token belongs to the new sort order, which starts from its first page.
  expect(sentTokens()).toEqual(['', 'from-20', 'from-40', '']);
  expect(traceCalls('react_search_total_load_time')).toEqual(['startTrace', 'stopTrace']);
});

it('asks for no ads in chosen neighbourhoods', async () => {
  const { manager, search } = setUp();
  await search();
  // Drops the first search's ad requests from the log, so that an empty one speaks for the second
  // search alone.
  backend.requests = [];
  await search({ places_or: [`borough/${homeCity.neighborhoods[0]?.borough.id}`] });
  expect(backend.requestsTo(ADS)).toEqual([]);
  expect(manager.getState()).toMatchObject({ disableAds: true, promotedBucket: [] });
});

it('keeps later pages, and leaves out hidden ads, when the details come late', async () => {
  backend.faults.set(DETAILS, 'hang');
  const { manager, search, events, inputs } = setUp();
  await search();
  await manager.fetchSearchData();
  // The top row is an ad. The same event is also listed further down as a result.
  const hidden = events()[0]?.eventId ?? '';
  // The id goes in both ways: the call takes the ad out of the list now, and the input is there
  // for the manager to read when the late details arrive.
  inputs.hiddenIds = [hidden];
  manager.removeHiddenEvents([hidden]);
  const listings = events().map(event => event.id);

  backend.faults.clear();
  await settle();
  // The same listings in the same order: the details of page one neither drop page two nor bring
  // the ad back.
  expect(events().map(event => event.id)).toEqual(listings);
  // Only the ad is gone; the event's own result, which has no ad id, stays.
  expect(listings.filter(id => id.organicId === hidden)).toEqual([{ organicId: hidden }]);
  expect(events().every(event => event.venue)).toBe(true);
});

it('drops the page and the details of an earlier search', async () => {
  backend.faults.set(DETAILS, 'hang');
  const { manager, search, events, inputs } = setUp();
  await search();
  backend.faults.set(SEARCH, 'hang');
  // This search and the next both hang, so that clearing the faults releases them together with
  // the first search's details.
  await search({ q: 'jazz' });
  await search({ q: 'no such event' });
  // The first search has already set the categories, so the count starts again here.
  inputs.setDynamicCategories.mockClear();
  backend.faults.clear();
  await settle();
  expect(events()).toEqual([]);
  // An empty page has no details to wait for and stays at `initial_complete`.
  expect(manager.getState()).toMatchObject({ page: 1, searchPhase: 'initial_complete' });
  expect(inputs.setDynamicCategories).not.toHaveBeenCalled();
});

it('sends a late search again, but not an earlier one', async () => {
  backend.faults.set(SEARCH, 'hang');
  const { search } = setUp();
  await search({ q: 'jazz' });
  await search({ q: 'folk' });
  // After 15 seconds without an answer the current search goes out a second time, while the
  // replaced one for jazz does not.
  await jest.advanceTimersByTimeAsync(15_000);
  const texts = backend.requestsTo(SEARCH).map(({ data }) => (data.event_search as EventSearchState).q);
  expect(texts).toEqual(['jazz', 'folk', 'folk']);
});

it('keeps what it lists when a page fails, and fetches that page again', async () => {
  const { manager, search, events } = setUp();
  await search();
  backend.faults.set(SEARCH, { statusCode: 500 });
  await manager.fetchSearchData();
  // The 22 rows are the first page's 20 results and 2 ads.
  expect([events().length, manager.getState().hasPageFailed]).toEqual([22, true]);

  backend.faults.clear();
  await manager.fetchSearchData();
  // The failed page did not use up its token, so the same one is sent again and the list grows to
  // 44 without a gap.
  expect(sentTokens()).toEqual(['', 'from-20', 'from-20']);
  expect(events()).toHaveLength(44);
});

it("ignores an earlier search's failure while the next one loads", async () => {
  const failures: ((error: Error) => void)[] = [];
  // Ads answer at once with none. Each search stays open until the test rejects it through
  // `failures`.
  host.override('HTTPClientBridge', 'post', (path: string) =>
    path.includes('promoted') ? Promise.resolve([]) : new Promise((_, reject) => failures.push(reject)),
  );
  const { manager, search } = setUp();
  await search();
  await search({ q: 'jazz' });
  expect(failures).toHaveLength(2);
  // Fails the search that has been replaced. The state must go on describing the second one, which
  // is still loading.
  failures[0]?.(new Error('Timed out'));
  await settle();
  expect(manager.getState()).toMatchObject({ loading: true, hasFetchedData: false, hasPageFailed: false });
});

it('retries with the current criteria, not those of the search that failed', async () => {
  const { manager, search } = setUp();
  backend.faults.set(SEARCH, 'network');
  await search({ q: 'folk' });
  await search({ q: 'jazz' });
  backend.faults.clear();
  await manager.fetchSearchData();
  // Index 2 is the retry, after the two searches that failed. It has the newer text and an empty
  // token, as no page was ever loaded.
  expect(backend.requestsTo(SEARCH)[2]?.data.event_search).toMatchObject({ q: 'jazz', continuation: '' });
  await settle();
  const startAndEnd = ['startTrace', 'abandonTrace'];
  // Each failed search abandons its trace, and the retry adds none.
  expect(traceCalls('react_search_total_load_time')).toEqual([...startAndEnd, ...startAndEnd]);
});

it('reports no failure that comes after the screen has gone', async () => {
  backend.faults.set(SEARCH, 'hang');
  const { manager, search } = setUp();
  await search();
  manager.stop();
  // Going offline before the fault is lifted makes the held request fail instead of answering.
  backend.online = false;
  backend.faults.clear();
  await settle();
  // After `stop` the late failure leaves the state alone, and the open trace is abandoned instead
  // of left running.
  expect(manager.getState().hasPageFailed).toBe(false);
  expect(traceCalls('react_search_total_load_time')).toEqual(['startTrace', 'abandonTrace']);
});

it('keeps the page when its ads and details fail', async () => {
  backend.faults.set(ADS, { statusCode: 500 });
  backend.faults.set(DETAILS, 'network');
  const { manager, search, events } = setUp();
  await search();
  expect(events()).toHaveLength(20);
  // Failed details have their own flag. `hasPageFailed` is for the page itself, which did arrive,
  // so no retry for it is offered.
  expect(manager.getState()).toMatchObject({
    searchPhase: 'error',
    expandedDetailsError: true,
    hasPageFailed: false,
  });
});

it('shows the page soon although its ads keep it waiting', async () => {
  backend.faults.set(ADS, 'hang');
  const { search, events } = setUp();
  await search();
  await jest.advanceTimersByTimeAsync(2000);
  // Within about two seconds the 20 results are listed without ads, although the ad request is
  // still open.
  expect(events()).toHaveLength(20);
});

describe('on the return to results of an hour ago', () => {
  // Loads two pages, then moves the clock on by an hour. `isAtTop` stands for the scroll position
  // at the return.
  async function returnLater(isAtTop: boolean) {
    // No midnight comes between.
    jest.setSystemTime(new Date(2026, 5, 14, 9));
    const results = setUp();
    await results.search();
    await results.manager.fetchSearchData();
    results.inputs.isAtTop.mockReturnValue(isAtTop);
    // Called right after loading it sends nothing, as the two tokens below confirm.
    await results.manager.refreshIfOutdated();
    expect(sentTokens()).toEqual(['', 'from-20']);
    // Setting the time fires no timers, so the results simply become an hour old.
    jest.setSystemTime(Date.now() + 60 * 60 * 1000);
    return { ...results, listed: results.events() };
  }

  it('lists them until the new first page is there with its details', async () => {
    const { manager, events, listed, criteria } = await returnLater(true);
    backend.faults.set(DETAILS, 'hang');
    // Not awaited, because the refresh cannot finish while its details hang.
    manager.refreshIfOutdated();
    await settle();
    // `loading` stays false during a refresh, so the skeleton does not replace the old rows.
    expect([manager.getState().loading, events()]).toEqual([false, listed]);
    backend.faults.clear();
    await settle();
    // The new first page replaces both old ones, and paging goes on from `from-20` again.
    expect(events()).toHaveLength(22);
    expect(events()[2]?.venue?.name).toEqual(expect.any(String));
    expect(criteria().continuation).toBe('from-20');
  });

  it('waits with the new ones while the user reads further down', async () => {
    const { manager, events, listed, inputs } = await returnLater(false);
    await manager.refreshIfOutdated();
    manager.showFreshPage();
    // Not at the top, so the fresh page is held and the very same array stays listed.
    expect(events()).toBe(listed);
    inputs.isAtTop.mockReturnValue(true);
    // The renderer calls this on scroll, so arriving back at the top is what brings in the fresh
    // page.
    manager.showFreshPage();
    expect(events()).toHaveLength(22);
  });

  it('keeps them after a failure', async () => {
    const { manager, events, listed } = await returnLater(true);
    backend.faults.set(SEARCH, { status: 500 });
    await manager.refreshIfOutdated();
    // A refresh that fails changes nothing in the list and does not count as a failed page.
    expect([events(), manager.getState().hasPageFailed]).toEqual([listed, false]);
  });
});
