/*
 * Drives the discover screen through a simulated host and backend and checks what the search
 * overlay shows, requests, stores and logs. The tests press and type through small helpers that
 * move time on after an event, because requests, toasts and late answers depend on pauses. Faults
 * on the backend and promises that a test resolves by hand put answers in an awkward order, such
 * as a position that arrives after a link. The mocked card and list share one counter, which the
 * last test resets and reads to show that typing leaves the screen behind the overlay alone.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { type EventCardProps, permissions, position, storage, UserLocation } from 'attendee-common';
import { installBackButton, pass, signIn, signOut, tap } from 'attendee-common/testing';
import { TextInput, View } from 'react-native';
import { host } from 'simulator/host';
import { backend, cities, people } from 'simulator/services';
import {
  CATEGORY_AUTOCOMPLETE_EXPERIMENT,
  IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT,
  ORGANIZER_AUTOCOMPLETE_EXPERIMENT,
  SEPARATE_LOCATION_EXPERIMENT,
} from '../../config/experiments';
import { saveLocationQueryToStorage } from '../../data/recents/recentLocations';
import { getSearchQueriesFromStorage } from '../../data/recents/recentSearches';
import * as autocomplete from '../../data/suggestions/searchAutocomplete';
import { openDiscover, trackedEvents } from '../../testing';

/**
 * Jest lifts the mock factories above the imports and lets them refer to outer variables only when
 * the name begins with "mock". The functions inside read the object when a component renders, by
 * which time it exists.
 */
const mockRenders = { lists: 0, cards: 0 };

jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  // Called as a function, so that renders caused by the card's own hooks count too.
  const SharedFullEventCard = (props: EventCardProps) => {
    mockRenders.cards += 1;
    return actual.SharedFullEventCard(props);
  };
  // Swaps a single export and reads the others from the real module at the moment of access, so
  // nothing is copied or evaluated ahead of time.
  return new Proxy(actual, {
    get: (exports, name) => (name === 'SharedFullEventCard' ? SharedFullEventCard : exports[name]),
  });
});

jest.mock('../../sharedViews/list/ShadowFlashList', () => {
  const actual = jest.requireActual('../../sharedViews/list/ShadowFlashList');
  const ShadowFlashList = (props: object) => {
    mockRenders.lists += 1;
    return actual.ShadowFlashList(props);
  };
  return { ...actual, ShadowFlashList };
});

const AUTOCOMPLETE = 'GET /destination/search/autocomplete';
/**
 * Props that open the screen on the results for New York instead of the feed. Tests spread them
 * and add a query or filters.
 */
const RESULTS = { isSearchResults: 'true', locationSlug: cities.newYork.slug };
const chicago = { id: '85940195', slug: 'il--chicago' };
const EXPERIMENTS = [
  IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT,
  CATEGORY_AUTOCOMPLETE_EXPERIMENT,
  ORGANIZER_AUTOCOMPLETE_EXPERIMENT,
];

/**
 * Limits a query to the overlay, since the feed or the results behind it can hold the same text.
 */
const overlay = () => within(screen.getByTestId('search-overlay'));
const eventField = () => screen.getByPlaceholderText('Search events...');
const suggestionList = () => screen.getByTestId('search-suggestions');

async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await pass();
}
const pressButton = (name: string | RegExp) => press(overlay().getByRole('button', { name }));
/**
 * Finds the bar by its text beginning with "in ", so it works only while such a text is on show.
 */
const openEventField = () => press(overlay().getByText(/^in /));
/**
 * Matches the whole text "New York", so it needs the event field to be open and the place to be
 * unchanged. A test that has moved elsewhere must press the new name itself, as the one with Miami
 * does.
 */
const openLocationField = () => press(overlay().getByText('New York'));

/**
 * The default pause outlasts the delay before a request, which the first test places between 240
 * and 260 ms. A shorter pause leaves the request waiting.
 */
async function type(text: string, pause = 300) {
  fireEvent.changeText(eventField(), text);
  await pass(pause);
}

/**
 * Places wait longer than events: nothing is looked up 490 ms after an edit, but 590 ms is enough,
 * so the default of 600 gets an answer.
 */
async function typePlace(text: string, pause = 600) {
  fireEvent.changeText(screen.getByPlaceholderText('Search for a city...'), text);
  await pass(pause);
}

/** As on a busy phone, where both events come before React renders. */
async function submit(text: string) {
  // One act around both events holds back the render between them, so the submit handler runs
  // while the component still has the text from before the edit.
  act(() => {
    fireEvent.changeText(eventField(), text);
    fireEvent(eventField(), 'submitEditing', { nativeEvent: { text } });
  });
  await pass();
}

/**
 * Searches without a page size go to the same endpoint and are left out. Without a match the
 * result is undefined, which fails a toMatchObject check.
 */
const lastSearch = () =>
  backend
    .requestsTo('POST /destination/search')
    .map(({ data }) => data.event_search as { page_size?: number; price?: string })
    .filter(search => search.page_size)
    .at(-1);

const placeLookups = () => backend.requestsTo('GET /maps/api/place/autocomplete/json');

/**
 * In a logged call the action stands at index 2, the object at 3 and the details, which are
 * returned, at 4.
 */
const loggedEvents = (action: string, object: string) =>
  host
    .callsOf('StatsigClientBridge', 'logEvent')
    .filter(call => call[2] === action && call[3] === object)
    .map(call => call[4]);

/**
 * Searches the whole call as JSON, so the position of the trace name among the arguments doesn't
 * matter. Calls for other traces give an empty list, which flatMap drops.
 */
const tracesOf = (method: 'startTrace' | 'stopTrace' | 'abandonTrace') =>
  host
    .callsOf('DevTrackerBridge', method)
    .flatMap(call => /react_search_autocomplete\w*/.exec(JSON.stringify(call)) ?? []);

beforeEach(() => {
  // Errors are left audible; only log and warn are silenced.
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation();
});
// Analytics leave in batches, and a late one would count for the next test.
afterEach(() => pass(11_000));

describe('suggestions', () => {
  // Three edits 240 ms apart send nothing, because a new edit restarts the wait. 20 ms later, 260
  // ms after "fol", one request leaves with the last text.
  it('sends one request for each pause and an exposure for each edit', async () => {
    await openDiscover();
    await openEventField();
    for (const text of ['f', 'fo', 'fol']) await type(text, 240);
    expect(backend.requestsTo(AUTOCOMPLETE)).toEqual([]);
    await pass(20);
    expect(backend.requestsTo(AUTOCOMPLETE).map(({ data }) => data)).toMatchObject([
      { q: 'fol', completion_types: 'query', online_events_only: 'false', place_id: cities.newYork.id },
    ]);
    // The order matters here: the fetch stops first, then the rendering, and the trace that spans
    // both stops last.
    expect(tracesOf('stopTrace')).toEqual(
      ['_network_fetch', '_rendering', ''].map(end => `react_search_autocomplete${end}`),
    );

    // Clearing after 100 ms comes before the request for "folk" is due and cancels it, so the
    // count is still one a second later.
    await type('folk', 100);
    await pressButton('Clear search');
    await pass(1000);
    expect(backend.requestsTo(AUTOCOMPLETE)).toHaveLength(1);
    const exposures = host.callsOf('StatsigClientBridge', 'manuallyExposeToExperiment').flat();
    // Four exposures belong to the four typed texts: f, fo, fol and folk. Clearing the field adds
    // none.
    for (const { key } of EXPERIMENTS) expect(exposures.filter(each => each === key)).toHaveLength(4);
  });

  // Folk sits under Music, so it counts as a subcategory and the plain category flags stay false,
  // both in the view and in the click.
  it('reports what was shown and what was picked', async () => {
    for (const { key } of EXPERIMENTS) host.state.experiments[key] = { enabled: 'TRUE' };
    await openDiscover();
    await openEventField();
    await type('fol');
    expect(loggedEvents('View', 'Autocomplete Results')).toMatchObject([
      {
        Screen: 'Autocomplete',
        query: 'fol',
        KeywordView: 'true',
        EventView: 'true',
        CategoryView: 'false',
        SubcategoryView: 'true',
        Organizer: 'false',
      },
    ]);
    await pressButton('Folk, Category • Music');
    expect(loggedEvents('Click', 'Autocomplete Results')).toMatchObject([
      {
        query: 'fol',
        KeywordClick: 'false',
        CategoryClick: 'false',
        SubcategoryClick: 'true',
        Organizer: 'false',
      },
    ]);
    // Picking a category isn't a text search, so it leaves nothing among the recent ones.
    expect(await getSearchQueriesFromStorage()).toEqual([]);
  });

  // Only the first call is held back by the spy; the one for "fol" goes to the simulated backend
  // and answers first. The late "salsa" must then change nothing. Later the fault stays set for
  // both remaining requests: "folk" continues "fol" and keeps its rows, while "salsa" is another
  // word and empties the list.
  it('drops the response to an earlier text, and keeps the rows of the same word when a request fails', async () => {
    await openDiscover();
    await openEventField();
    let respond = (_: Awaited<ReturnType<typeof autocomplete.searchAutocomplete>>) => {};
    jest.spyOn(autocomplete, 'searchAutocomplete').mockReturnValueOnce(
      new Promise(resolve => {
        // The promise runs this function at once, so respond is already the real resolver before
        // the first text is typed.
        respond = resolve;
      }),
    );
    await type('sal');
    await type('fol');
    respond({ query: ['salsa'], event: [], category: [], organizer: [] });
    await pass();
    expect(suggestionList()).toHaveTextContent('folk songs open mic');

    backend.faults.set(AUTOCOMPLETE, { status: 500 });
    await type('folk');
    expect(suggestionList()).toHaveTextContent('folk songs open mic');
    // Six is the three trace names twice over: once for the overtaken "sal" and once for the
    // failed "folk".
    expect(tracesOf('abandonTrace')).toHaveLength(6);
    await type('salsa');
    expect(suggestionList()).toHaveTextContent('');
  });

  // Both organizers take the same position in the list. The element found first is kept across the
  // change, and pressing it must neither open its own organizer nor the one that replaced it.
  it('opens no other organizer than the one under the finger when the next suggestions come', async () => {
    // The answer holds for a single request, so it has to be queued before the typing that asks
    // for it.
    const suggest = (title: string) =>
      jest.spyOn(autocomplete, 'searchAutocomplete').mockResolvedValueOnce({
        query: [],
        event: [],
        category: [],
        organizer: [{ organizer_id: title, organizer_name: title }],
      });
    await openDiscover();
    await openEventField();
    suggest('Harbour Folk');
    await type('fol');
    const touched = overlay().getByRole('button', { name: /^Harbour Folk/ });
    suggest('Folk Barn');
    await type('folk');
    fireEvent.press(touched);
    expect(overlay().getByRole('button', { name: /^Folk Barn/ })).toBeTruthy();
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
  });

  // "fol" fills the list first, so that "zit" has rows to clear away. Then only the stored
  // "zither" matches, and removing it must empty the list without also submitting it as a search.
  it('leaves no row behind when nothing matches any more', async () => {
    await storage.set('RECENT_SEARCH_TERMS', 'zither');
    await openDiscover();
    await openEventField();
    await type('fol');
    await type('zit');
    await pressButton('Remove zither from recent searches');
    expect(within(suggestionList()).queryAllByRole('button')).toEqual([]);
    expect(await trackedEvents('SearchSubmit')).toEqual([]);
  });
});

describe('the bar', () => {
  // The first search starts from the feed and the second from the results, which is why their
  // category and screen differ. Two blanks trim to an empty text, which shows as "All events" and
  // isn't stored.
  it('submits the trimmed text, and blanks as an empty search', async () => {
    await openDiscover();
    await pressButton('Search');
    await submit(' jazz ');
    await openEventField();
    expect(eventField()).toHaveDisplayValue('jazz');
    await submit('  ');
    expect(overlay().getByText('All events')).toBeTruthy();

    expect(await getSearchQueriesFromStorage()).toEqual(['jazz']);
    const place = { search_location: 'New York', search_location_id: cities.newYork.id };
    expect(await trackedEvents('SearchSubmit')).toMatchObject([
      { ...place, category: 'home-feed', screen: 'Feed', search_query: 'jazz' },
      { ...place, category: 'search', screen: 'SearchResults', search_query: '' },
    ]);
    // The magnifier doesn't count.
    expect(await trackedEvents('SearchbarTap')).toMatchObject([{ category: 'search' }]);
  });

  // The query holds three filters joined by double hyphens, hence "3 applied" in the label and one
  // value each for category, price and date.
  it('reports the applied filters when it opens the panel', async () => {
    await openDiscover({ ...RESULTS, filtersQuery: 'music--free--today' });
    await pressButton('Filters, 3 applied');
    expect(loggedEvents('Click', 'Filters Tab')).toMatchObject([
      {
        Screen: 'SearchResults',
        'Logged In': 'false',
        categories: 'Music - 103',
        price: 'free',
        date: 'today',
      },
    ]);
    expect(await trackedEvents('FiltersIconTap')).toMatchObject([{ category: 'search', label: 'New York' }]);
  });

  // "salsa" is never submitted. It survives the way to the location field and back, but closing
  // falls back to "jazz", the query of the results.
  it('keeps the typed text between the fields and forgets it on closing', async () => {
    await openDiscover({ ...RESULTS, query: 'jazz' });
    await openEventField();
    await type('salsa');
    await openLocationField();
    await press(overlay().getByText('salsa'));
    expect(eventField()).toHaveDisplayValue('salsa');
    await pressButton('Close');
    await openEventField();
    expect(eventField()).toHaveDisplayValue('jazz');
  });

  // Jest records the receiver of each call in contexts. The array is taken before the fields open
  // and keeps growing, so its last entry is the input that was focused last.
  it("selects the place's name on opening, so that typing replaces it", async () => {
    await openDiscover();
    // iOS selects the text only for this command.
    const { contexts } = jest.mocked(TextInput.prototype.focus).mock;
    await openEventField();
    await openLocationField();
    expect(contexts.at(-1)).toMatchObject({ props: { value: 'New York', selectTextOnFocus: true } });
  });

  // An emptied field has to count as an edit. If it were taken for "nothing typed", coming back
  // would fill in "jazz" from the results again.
  it("doesn't bring a deleted query back after a visit to the location field", async () => {
    await openDiscover({ ...RESULTS, query: 'jazz' });
    await openEventField();
    await pressButton('Clear search');
    await openLocationField();
    await press(overlay().getByText('Search events...'));
    expect(eventField()).toHaveDisplayValue('');
  });

  // Text queries skip elements that are hidden from accessibility, so null means hidden and not
  // necessarily unmounted. From the results the back button goes all the way to the feed and drops
  // "jazz" as well, which the empty field at the end shows.
  it('hides the results from screen readers while open, and uncovers the feed on the back button', async () => {
    const pressBack = installBackButton();
    await openDiscover({ ...RESULTS, query: 'jazz' });
    expect(screen.getByText('Categories')).toBeTruthy();
    await openEventField();
    expect(screen.queryByText('Categories')).toBeNull();

    // True tells the platform that the press was handled here, so it doesn't go on to leave the
    // screen.
    expect(pressBack()).toBe(true);
    await pass();
    expect(overlay().getByText('Find things to do')).toBeTruthy();
    expect(screen.getByTestId('feed-section-list')).toBeTruthy();
    await openEventField();
    expect(eventField()).toHaveDisplayValue('');
  });

  it('closes over the feed on the back button', async () => {
    const pressBack = installBackButton();
    await openDiscover();
    await openEventField();
    expect(pressBack()).toBe(true);
    await pass();
    expect(overlay().getByText('Find things to do')).toBeTruthy();
  });

  // The second tap of a double tap can land on the search button that now lies under the finger.
  // At 350 ms it must open nothing; another tap 450 ms later, 800 ms after the first, must open
  // the field.
  it.each([
    ['Close', openEventField, {}],
    ['Back', () => {}, RESULTS],
  ])('stays closed after a double tap on "%s", and opens at the next press', async (name, prepare, props) => {
    await openDiscover(props);
    await prepare();
    // Puts the press that opened the field well behind, so that it can't affect the taps that are
    // timed below.
    await pass(1000);
    tap(overlay().getByRole('button', { name }));
    for (const [interval, count] of [
      [350, 0],
      [450, 1],
    ] as const) {
      await pass(interval);
      tap(overlay().getByRole('button', { name: 'Search' }));
      expect(screen.queryAllByPlaceholderText('Search events...').length).toBe(count);
    }
  });

  it('hides the feed from the count of impressions while open', async () => {
    // Gives views a frame of 300 by 300 at the window's origin, so that the feed counts as on
    // screen and only the overlay can keep the impressions at zero.
    const measureInWindow = (done: (...frame: number[]) => void) => done(0, 0, 300, 300);
    Object.assign(View.prototype, { measureInWindow });
    const impressions = () => host.callsOf('AdsEngagementClientBridge', 'addRecord').length;
    await openDiscover();
    await openEventField();
    await pass(3000);
    expect(impressions()).toBe(0);
    await pressButton('Close');
    await pass(2000);
    expect(impressions()).toBeGreaterThan(0);
  });

  // The count of lookups stays at one after the place field is opened again, which shows that
  // "Chi" was forgotten and not merely hidden.
  it('closes over the feed when its user leaves, and forgets both texts', async () => {
    await signIn(people.maya);
    await openDiscover();
    await openEventField();
    await type('salsa');
    await openLocationField();
    await typePlace('Chi');
    expect(placeLookups()).toHaveLength(1);

    await signOut();
    await openEventField();
    expect(eventField()).toHaveDisplayValue('');
    await openLocationField();
    expect(placeLookups()).toHaveLength(1);
  });
});

// Runs the same two tests for three things that can cover the feed. The name goes into the title,
// and the function opens the cover from the closed bar.
describe.each<[string, () => Promise<void>]>([
  ['the event field', () => pressButton('Search')],
  ['the filter panel', () => pressButton('Filters')],
  ['the place screen', () => press(screen.getByTestId('location-button'))],
])('%s', (_, open) => {
  // Switches the experiment on before the screen opens, as the place screen is reached through its
  // own button. The check that the feed's bar is gone keeps the tests from passing when nothing
  // was opened.
  async function openOverFeed() {
    host.state.experiments[SEPARATE_LOCATION_EXPERIMENT.key] = { enabled: true };
    const discover = await openDiscover();
    await open();
    expect(screen.queryByText('Find things to do')).toBeNull();
    return discover;
  }

  it('gives way to the results of a link', async () => {
    const { openLink } = await openOverFeed();
    await openLink({ ...RESULTS, query: 'jazz' });
    expect(overlay().getByText('jazz')).toBeTruthy();
    expect(screen.getByText('Categories')).toBeTruthy();
  });

  it('closes when its user leaves', async () => {
    await signIn(people.maya);
    await openOverFeed();
    await signOut();
    expect(screen.getByText('Find things to do')).toBeTruthy();
  });
});

// The offset of 0.001 degrees of latitude is about 110 metres. With the same place id that must
// not repeat the search, whereas London has another id and takes "jazz" along to its own
// coordinates.
it('leaves the results alone after a fix in the same place, and moves the search to another', async () => {
  const fixIn = ({ id, name, latitude, longitude }: typeof cities.london, offset = 0) => ({
    place_id: id,
    name,
    coordinates: { latitude: latitude + offset, longitude },
    location_type: 'gps' as const,
  });
  await storage.set('location', JSON.stringify(fixIn(cities.newYork)));
  await openDiscover();
  await pressButton('Search');
  await submit('jazz');
  // Forgets the requests made so far, so that the empty list below speaks only about the new fix.
  backend.requests = [];
  await UserLocation.set(fixIn(cities.newYork, 0.001));
  await pass();
  expect(backend.requestsTo('POST /destination/search')).toEqual([]);

  await UserLocation.set(fixIn(cities.london));
  await pass();
  expect(lastSearch()).toMatchObject({ q: 'jazz', point_radius: { latitude: cities.london.latitude } });
});

describe('choosing a place', () => {
  // Makes London the only stored recent place, so the recent button at index 0 in these tests is
  // London.
  beforeEach(async () => {
    await saveLocationQueryToStorage({
      place_id: cities.london.id,
      name: 'London',
      location_type: 'google_place_selection',
    });
  });

  /** Chooses the current place; the returned function lets the device find itself in London. */
  async function shareLocation() {
    // Replaced when the promise below is created, so the returned function resolves the very
    // position that the press is waiting for.
    let arrive = () => {};
    jest.spyOn(permissions, 'request').mockResolvedValue('granted');
    jest.spyOn(permissions, 'check').mockResolvedValue('granted');
    jest.spyOn(position, 'current').mockReturnValue(
      new Promise(resolve => {
        arrive = () => resolve(cities.london);
      }),
    );
    await pressButton(/Share location|Current Location/);
    // Leaves the position pending for a second, long enough for the tests to act in between.
    await pass(1000);
    return async () => {
      arrive();
      await pass(500);
    };
  }

  // No toast may appear on the press itself, since the place isn't known yet. Six seconds after
  // the arrival it is gone and hasn't come back.
  it('announces the current place when it arrives, and only once', async () => {
    await openDiscover();
    await openEventField();
    await openLocationField();
    const arrive = await shareLocation();
    expect(screen.queryByRole('alert')).toBeNull();
    await arrive();
    expect(screen.getByRole('alert')).toHaveTextContent('Location changed to London');
    await pass(6000);
    expect(screen.queryByRole('alert')).toBeNull();
  });

  // The position belongs to the earlier choice, so its arrival must not overwrite "Mia" in the
  // field. The second half picks a suggestion and reopens the field, which has to show the picked
  // place rather than London.
  it('keeps what the user types for another place while the current one arrives', async () => {
    await openDiscover();
    await openEventField();
    await openLocationField();
    const arrive = await shareLocation();
    await openEventField();
    await openLocationField();
    await typePlace('Mia');
    await arrive();
    expect(screen.getByPlaceholderText('Search for a city...')).toHaveDisplayValue('Mia');

    await press(screen.getByTestId('autocomplete-location-button-0'));
    await openEventField();
    await press(overlay().getByText(/^Miami/));
    expect(screen.getByPlaceholderText('Search for a city...')).toHaveDisplayValue(/^Miami/);
  });

  // Finding the event field proves that the overlay stayed open after the choice. It is empty
  // because the query was cleared before, and "jazz" must not return.
  it('moves on to the event field over the results, without a toast', async () => {
    await openDiscover({ ...RESULTS, query: 'jazz' });
    await openEventField();
    await pressButton('Clear search');
    await openLocationField();
    await press(screen.getByTestId('recent-location-button-0'));
    expect(eventField()).toHaveDisplayValue('');
    expect(overlay().getByText('London')).toBeTruthy();
    expect(screen.queryByRole('alert')).toBeNull();
  });

  // The row "before" types without submitting, and the search that follows the position has no
  // price. The row "after" submits while the position is pending, and that search keeps "free".
  // The second column serves only the title.
  it.each([
    ['before', 'without', undefined],
    ['after', 'with', 'free'],
  ])(
    'keeps the text typed %s choosing a position that arrives late, %s the filters',
    async (when, _, price) => {
      await openDiscover({ ...RESULTS, filtersQuery: 'free' });
      await openEventField();
      if (when === 'before') await type('folk');
      await openLocationField();
      const arrive = await shareLocation();
      if (when === 'after') await submit('folk');
      await arrive();
      expect(lastSearch()).toMatchObject({
        q: 'folk',
        point_radius: { longitude: expect.closeTo(cities.london.longitude) },
      });
      expect(lastSearch()?.price).toBe(price);
    },
  );

  // The coordinates arrive, but looking up their place fails, so the choice never completes. A
  // later move of the app must still carry the search along with its filter. This fix has no
  // coordinates, so the search names the place by id instead of a point and radius.
  it('goes on with the search when the device never finds itself and the app moves later', async () => {
    await openDiscover({ isSearchResults: 'true', filtersQuery: 'free' });
    await openEventField();
    await openLocationField();
    backend.faults.set('GET /geo/hierarchy_from_coordinates', 'network');
    // The inner await gives the function that lets the position arrive, and the outer one waits
    // for that arrival.
    await (await shareLocation())();
    await pass(6000);
    await UserLocation.set({ place_id: chicago.id, name: 'Chicago', location_type: 'gps' });
    await pass();
    expect(lastSearch()).toMatchObject({ price: 'free', places: [chicago.id] });
  });

  // The same check runs before and after the arrival: the first shows that the link took effect,
  // the second that the late London didn't replace Chicago.
  it('lets a link win over a position that was asked for earlier', async () => {
    const { openLink } = await openDiscover();
    await openEventField();
    await openLocationField();
    const arrive = await shareLocation();
    await openLink({ isSearchResults: 'true', locationSlug: chicago.slug, query: 'jazz' });
    expect(lastSearch()).toMatchObject({ q: 'jazz', places: [chicago.id] });
    await arrive();
    expect(lastSearch()).toMatchObject({ q: 'jazz', places: [chicago.id] });
  });

  // The last link differs from the first only by its affiliate code, yet it must undo the choice
  // of London and bring back both "jazz" and New York.
  it('gives way to a later link to the former place, also when only its affiliate code is new', async () => {
    const link = { ...RESULTS, query: 'jazz' };
    const { openLink } = await openDiscover(link);
    await openEventField();
    await pressButton('Clear search');
    await openLocationField();
    await press(screen.getByTestId('recent-location-button-0'));
    expect(lastSearch()).toMatchObject({ q: '', places: [cities.london.id] });
    await openLink({ ...link, aff: 'mail' });
    expect(lastSearch()).toMatchObject({ q: 'jazz', places: [cities.newYork.id] });
  });

  /** The place of a link is being looked up meanwhile. */
  async function openPlacesDuringLookup() {
    const { openLink } = await openDiscover();
    // Set only after the screen has opened, so that just the lookup for Chicago hangs. Until it
    // ends the bar already shows "jazz" but still New York, which is the text that
    // openLocationField presses.
    backend.faults.set('GET /geo/place_from_location_slug', 'hang');
    await openLink({ isSearchResults: 'true', locationSlug: chicago.slug, query: 'jazz' });
    await press(overlay().getByText('jazz'));
    await openLocationField();
  }

  // The words and the place come from different sources here: "jazz" from the link, London from
  // the user. Chicago must not win once the faults are gone.
  it("takes a link's words to a place that the user chose while the link's was being looked up", async () => {
    await openPlacesDuringLookup();
    await press(screen.getByTestId('recent-location-button-0'));
    backend.faults.clear();
    await pass();
    expect(lastSearch()).toMatchObject({ q: 'jazz', places: [cities.london.id] });
  });

  // The fault is set before the press and lifted after it, so it hits the lookup of the chosen
  // place. With neither that place nor the link's in hand, closing must still uncover results.
  it("shows results again when the place that the user chose instead of a link's can't be found", async () => {
    await openPlacesDuringLookup();
    await typePlace('Mia');
    backend.faults.set('GET /geo/place_from_google_place_id', { status: 500 });
    await press(screen.getByTestId('autocomplete-location-button-0'));
    backend.faults.clear();
    await pass();
    await pressButton('Close');
    expect(screen.getByText('Categories')).toBeTruthy();
  });

  // The text was never submitted, so choosing the place has to start the search itself, with
  // "folk" trimmed of its blanks.
  it('searches for the text that was typed over the feed', async () => {
    await openDiscover();
    await openEventField();
    await type(' folk ');
    await openLocationField();
    await press(screen.getByTestId('recent-location-button-0'));
    expect(overlay().getByText('folk')).toBeTruthy();
    expect(lastSearch()).toMatchObject({ q: 'folk', places: [cities.london.id] });
  });

  // "Mia" filters London out of the recent places. Closing has to forget that text, or the list
  // would still be filtered at the next opening.
  it('offers all recent places again after a search that was closed while typing', async () => {
    await openDiscover();
    await openEventField();
    await openLocationField();
    await typePlace('Mia');
    expect(screen.queryByTestId('recent-location-button-0')).toBeNull();
    await pressButton('Close');
    await openEventField();
    await openLocationField();
    expect(screen.getByTestId('recent-location-button-0')).toHaveTextContent('London');
  });

  // "C" and "Chi" are each followed by 490 ms of rest, which is too short. At 590 ms one lookup
  // leaves, for "Chi" alone.
  it('looks up places only after a pause', async () => {
    await openDiscover();
    await openEventField();
    await openLocationField();
    for (const text of ['C', 'Chi']) await typePlace(text, 490);
    expect(placeLookups()).toEqual([]);
    await pass(100);
    expect(placeLookups()).toMatchObject([{ data: { input: 'Chi' } }]);
  });
});

it.each([
  ['results', RESULTS],
  ['feed', {}],
])('re-renders neither the %s nor its cards while the user types', async (_, link) => {
  await openDiscover(link);
  await openEventField();
  await pass(3000);
  // Both counters must have moved by now; otherwise the mocks would be out of use and the zeros at
  // the end would prove nothing.
  expect(Math.min(mockRenders.lists, mockRenders.cards)).toBeGreaterThan(0);
  Object.assign(mockRenders, { lists: 0, cards: 0 });

  // The empty text in the middle also covers the switch from suggestions to recent searches and
  // back.
  for (const text of ['f', 'fo', '', 'fol']) await type(text);
  expect(suggestionList()).toHaveTextContent('folk songs open mic');
  await openLocationField();
  fireEvent.changeText(screen.getByPlaceholderText('Search for a city...'), 'Lon');
  await pass(1000);
  expect(screen.getByTestId('autocomplete-location-button-0')).toBeTruthy();
  expect(mockRenders).toEqual({ lists: 0, cards: 0 });
});
