/*
 * Exercises the results screen through its real providers against a simulated backend and host.
 * `Screen` copies the context values into `controls` on each render; tests change criteria or
 * location through it, let time pass, then check the requests sent and what is on screen.
 * `showResults` has to run first, because `controls` is unset and no results are mounted before
 * it.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, screen } from '@testing-library/react-native';
import {
  type EngagementMetadata,
  EventBookmarksProvider,
  type EventCardProps,
  FlashList,
  HiddenEventsProvider,
  permissions,
  type QVLocation,
  required,
  storage,
  useHiddenEvents,
} from 'attendee-common';
import {
  leaveApp,
  pass,
  renderInRoot,
  returnToApp,
  setConnected,
  signIn,
  tap,
} from 'attendee-common/testing';
import { AccessibilityInfo, View } from 'react-native';
import { host } from 'simulator/host';
import { backend, cities, people } from 'simulator/services';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { LocationProvider, useLocation } from '../../location/LocationProvider';
import { ReminderProvider, useReminders } from '../../reminders/ReminderProvider';
import type { EventSearchState } from '../state/EventSearchState';
import { SearchProvider, useSearchContext } from '../state/SearchProvider';
import { SearchResultsRenderer } from './SearchResultsRenderer';

/**
 * Ids of full cards in render order. The name must begin with `mock`, or Jest refuses its use
 * inside the hoisted factory below.
 */
const mockCardRenders: string[] = [];

jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  // Called as a function, so that renders caused by the card's own hooks count too.
  const SharedFullEventCard = (props: EventCardProps) => {
    mockCardRenders.push(props.id);
    return actual.SharedFullEventCard(props);
  };
  // Other exports are looked up in the real module when they are used, so only the card is
  // replaced.
  return new Proxy(actual, {
    get: (exports, name) => (name === 'SharedFullEventCard' ? SharedFullEventCard : exports[name]),
  });
});

const SEARCH = 'POST /destination/search';
const HOUR = 60 * 60 * 1000;

/**
 * Builds a new object on each call, so two places made from one city are equal but not identical.
 */
const placeOf = ({ id, name, latitude, longitude }: typeof cities.london): QVLocation => ({
  place_id: id,
  name,
  coordinates: { latitude, longitude },
  location_type: 'google_place_selection',
});

const useControls = () => ({
  ...useSearchContext(),
  ...useLocation(),
  ...useReminders(),
  ...useHiddenEvents(),
});
let controls: ReturnType<typeof useControls>;

/**
 * Renders no results until a location is set, so the first search already has a place.
 */
function Screen({ onControls }: { onControls(current: typeof controls): void }) {
  const current = useControls();
  onControls(current);
  return current.location ? <SearchResultsRenderer isAuthenticated /> : null;
}

async function showResults() {
  await renderInRoot(
    <HiddenEventsProvider>
      <LocationProvider>
        <EventBookmarksProvider identifier="test">
          <ReminderProvider>
            <SearchProvider>
              <Screen
                onControls={current => {
                  controls = current;
                }}
              />
            </SearchProvider>
          </ReminderProvider>
        </EventBookmarksProvider>
      </LocationProvider>
    </HiddenEventsProvider>,
  );
  // Choosing New York mounts the renderer, which sends the first search.
  await change(() => controls.setLocation(placeOf(cities.newYork)));
}

/**
 * Applies the change inside `act`, then lets the requests and renders that it causes finish.
 */
async function change(action: () => void) {
  act(action);
  await pass();
}

/**
 * Merges into the current criteria, so earlier fields stay. With `{}` it yields a new object with
 * equal content.
 */
const searchFor = (fields: Partial<EventSearchState>) =>
  change(() => controls.setEventSearchState(criteria => ({ ...criteria, ...fields })));

/**
 * Counts only requests with a `page_size`; others to the same endpoint are left out. Requests that
 * failed are included.
 */
const searches = () =>
  backend
    .requestsTo(SEARCH)
    .map(({ data }) => data.event_search as EventSearchState)
    .filter(search => search.page_size);

/**
 * One heart stands for one listed card, which makes this a count of the cards on screen. The query
 * returns an empty array when there are none.
 */
const hearts = () => screen.queryAllByRole('button', { name: 'Add to favorites' });

beforeEach(() => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
});

it('re-renders no other card when a heart is pressed, even if a reminder opens', async () => {
  await storage.set('hasSkippedNotificationsScreen', 'true');
  await signIn(people.maya);
  await showResults();
  expect(hearts().length).toBeGreaterThan(2);

  // Emptied in place, because the mocked card holds on to this same array.
  mockCardRenders.length = 0;
  await change(() => fireEvent.press(required(hearts()[1], 'heart')));
  expect(controls.showNotificationReminderSheet).toBe(true);
  // The set folds repeated renders of one card into one id, which must be that of the event just
  // bookmarked.
  expect([...new Set(mockCardRenders)]).toEqual(host.state.bookmarks);
  expect(host.state.bookmarks).toHaveLength(1);
});

it('asks nobody to turn notifications on who has allowed them since', async () => {
  await storage.set('hasSkippedNotificationsScreen', 'true');
  // The rest matches the setup that opens the reminder above, so the granted permission alone
  // keeps it closed.
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  await signIn(people.maya);
  await showResults();
  await change(() => fireEvent.press(required(hearts()[1], 'heart')));
  // Restored before the assertion, so that a failure here leaves no granted permission to later
  // tests.
  check.mockRestore();
  expect(controls.showNotificationReminderSheet).toBe(false);
});

it('searches once for each change of the criteria, and not for the same place again', async () => {
  await showResults();
  await searchFor({ q: 'jazz' });
  // An equal place in a new object: comparing by identity would send a fourth search.
  await change(() => controls.setLocation(placeOf(cities.newYork)));
  await change(() => controls.setLocation(placeOf(cities.london)));
  expect(searches().map(({ q, places }) => [q, places?.[0]])).toEqual([
    ['', cities.newYork.id],
    ['jazz', cities.newYork.id],
    ['jazz', cities.london.id],
  ]);
});

it('searches for the same again after a failure', async () => {
  backend.online = false;
  await showResults();
  backend.online = true;
  // Unchanged criteria are sent again because their last search failed. The same step two lines on
  // sends nothing, as this one succeeded, so the total is two: the failure and its repeat.
  await searchFor({});
  expect(hearts()).not.toHaveLength(0);
  await searchFor({});
  expect(searches()).toHaveLength(2);
});

it('ends the filter of chosen days after the last of them', async () => {
  const date_range = { from: '2026-12-04', to: '2026-12-06' };
  // Months count from 0, so this is 6 December at 9:00, the last day of the range.
  jest.setSystemTime(new Date(2026, 11, 6, 9));
  await showResults();
  await searchFor({ q: 'jazz', dates: 'choose_a_date', date_range });
  leaveApp();
  // Fourteen hours later it is 23:00 on the same day, so the range still holds.
  await returnToApp(14 * HOUR);
  expect(controls.eventSearchState).toMatchObject({ dates: 'choose_a_date', date_range });

  leaveApp();
  // Two more hours make it 1:00 on 7 December, past `to`. The date filter falls back to
  // `current_future` while the search text stays.
  await returnToApp(2 * HOUR);
  expect(searches().at(-1)).toMatchObject({ q: 'jazz', dates: 'current_future', date_range: undefined });
  expect(hearts()).not.toHaveLength(0);
  expect(controls.appliedFiltersCount).toBe(0);
  // The next change builds on the stored criteria, so this shows that the expired range was
  // removed there and not merely from one request.
  await searchFor({ q: 'yoga' });
  expect(searches().at(-1)).toMatchObject({ q: 'yoga', dates: 'current_future', date_range: undefined });
});

it("drops an earlier location's neighbourhoods that come late", async () => {
  // Taken before the override, so that the replacement can pass requests on without calling
  // itself.
  const post = backend.platform;
  const late: (() => void)[] = [];
  host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) => {
    // Any request that mentions New York waits until its resolver in `late` is called; those for
    // London go straight through.
    if (JSON.stringify(body).includes(cities.newYork.id))
      await new Promise<void>(resolve => late.push(resolve));
    return post('POST', path, body, null);
  });
  await showResults();
  await change(() => controls.setLocation(placeOf(cities.london)));
  const { neighborhoods, dynamicCategories } = controls;
  expect(neighborhoods.map(each => each.display_name)).toContain('Hackney');

  await change(() => {
    for (const respond of late) respond();
  });
  // `toBe` compares identity, so even an equal list written by the late answer would fail.
  expect(controls.neighborhoods).toBe(neighborhoods);
  expect(controls.dynamicCategories).toBe(dynamicCategories);
});

it('loads the lists that failed again after a search that works', async () => {
  backend.online = false;
  await showResults();
  expect([controls.neighborhoods, controls.fetchedCategories]).toEqual([[], []]);
  // This search fails too, since the backend is still offline. The one for folk is the first to
  // work, and it brings the missing lists.
  await searchFor({ q: 'jazz' });
  backend.online = true;
  await searchFor({ q: 'folk' });
  expect(controls.neighborhoods).not.toEqual([]);
  expect(controls.fetchedCategories).not.toEqual([]);

  // Clearing the log leaves only what the next search causes: lists that have loaded are not
  // fetched again.
  backend.requests = [];
  await searchFor({ q: 'jazz' });
  expect(backend.requestsTo('GET /categories')).toEqual([]);
});

it('offers to try again at the end of the list when a later page fails', async () => {
  await showResults();
  const list = screen.UNSAFE_getByType(FlashList);
  backend.online = false;
  // Reaching the end twice sends one request. After the first failure the list waits for the
  // button, which makes two searches with the first page.
  for (let attempt = 0; attempt < 2; attempt += 1) {
    fireEvent(list, 'endReached');
    await pass();
  }
  expect(searches()).toHaveLength(2);
  expect(hearts()).not.toHaveLength(0);

  backend.online = true;
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass();
  // The button sends the third search, and its success removes the failure from the footer.
  expect(searches()).toHaveLength(3);
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

// Each row holds a name for the test title, a way to go away and a way to come back. The user's
// absence lasts a minute.
it.each([
  ['the network', () => setConnected(false), () => setConnected(true)],
  ['the user', leaveApp, () => returnToApp(60_000)],
])(
  'has pictures, places and prices once %s is back, also below a further page',
  async (_, leave, comeBack) => {
    const details = 'GET /destination/events';
    const list = () => screen.UNSAFE_getByType(FlashList);
    // An event is bare while it has none of the three things that its details bring.
    const isBare = ({ imageURL, venue, ticket_availability }: DiscoveryEvent) =>
      !imageURL && !venue && !ticket_availability;
    // Only the details fail; the search itself answers, so the rows appear without pictures,
    // places or prices.
    backend.faults.set(details, 'network');
    await showResults();
    fireEvent(list(), 'endReached');
    await pass();
    // The ads and the second page come with theirs.
    expect(list().props.data.filter(isBare)).toHaveLength(20);

    await leave();
    // The fault ends during the absence, so it takes the return to make the list ask again.
    backend.faults.clear();
    await comeBack();
    await pass(1000);
    expect(list().props.data.filter(isBare)).toHaveLength(0);
    // Still two searches, and 44 rows: two pages of 20 results and 2 ads. The details were filled
    // in without fetching the pages anew.
    expect([searches().length, list().props.data.length]).toEqual([2, 44]);

    // With nothing bare left, a second absence must cause no request for details.
    const before = backend.requestsTo(details).length;
    await leave();
    await comeBack();
    expect(backend.requestsTo(details)).toHaveLength(before);
  },
);

it('takes a tap on a card whose details have just come', async () => {
  // Holds the details back, so the title below is found while its card is still without them.
  backend.faults.set('GET /destination/events', 'hang');
  await showResults();
  // The finger may already be on it.
  const [, , title] = screen.getAllByRole('header');
  backend.faults.clear();
  await pass();
  // Prices on screen prove that the details have arrived before the tap.
  expect(screen.getAllByText(/^From \$/).length).toBeGreaterThan(2);
  // The element was found before the update. Had the details remounted the card, the tap would
  // reach a view that is gone and navigate nowhere.
  tap(required(title, 'title'));
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toHaveLength(1);
});

it('counts each impression once, also when the ad above is hidden', async () => {
  // Every view reports the same 300 by 300 frame at the window's origin, so that impressions can
  // be measured without a real layout.
  const measureInWindow = (done: (...frame: number[]) => void) => done(0, 0, 300, 300);
  Object.assign(View.prototype, { measureInWindow });
  const seen = () =>
    host
      .callsOf('AdsEngagementClientBridge', 'addRecord')
      .map(([record]) => (record as { metadata: EngagementMetadata }).metadata);
  await showResults();
  await pass(2000);
  const ad = required(
    seen().find(({ absolute_rank }) => absolute_rank === 0),
    'ad',
  );
  await change(() => controls.addId(ad.event_id));
  await pass(2000);
  const ranks = seen().map(({ absolute_rank }) => absolute_rank);
  // A rank reported twice would make the set shorter than the list.
  expect(ranks).toEqual([...new Set(ranks)]);
});

it('shows no ads in a chosen neighbourhood', async () => {
  await showResults();
  expect(screen.getAllByLabelText('PROMOTED').length).toBeGreaterThan(1);
  await searchFor({ places_or: controls.neighborhoods.slice(0, 1).map(({ key }) => key) });
  // Results are still listed, so the missing label means no ads and not an empty list.
  expect(hearts().length).toBeGreaterThan(2);
  expect(screen.queryByLabelText('PROMOTED')).toBeNull();
});

it('offers to reset the filters only when a tag is among them', async () => {
  await showResults();
  // Jazz has no match under this tag, which brings up the empty state with its button.
  await searchFor({ q: 'jazz', tags: ['QuorviaCategory/118'] });
  await change(() => fireEvent.press(screen.getByRole('button', { name: 'Reset filters' })));
  // Only the tags are cleared. The text stays, and without the tag it finds events.
  expect(searches().at(-1)).toMatchObject({ q: 'jazz', tags: [] });
  expect(hearts()).not.toHaveLength(0);

  // A date is a filter too, but the button clears only tags, so it is not offered here.
  await searchFor({ q: 'no such event', dates: 'today' });
  expect(screen.getByText("We couldn't find anything. Try another search term.")).toBeTruthy();
  expect(screen.queryByText('Reset filters')).toBeNull();
});

it('reads out once that nothing was found, and nothing when the filters are reset', async () => {
  const announce = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions).mockClear();
  await showResults();
  await searchFor({ q: 'jazz', tags: ['QuorviaCategory/118'] });
  const text = "We couldn't find anything. Try another search term or adjust your filters.";
  // The label joins title and body, so the whole message is found as one element.
  expect(screen.getByLabelText(`*Tumbleweeds*. ${text}`).props.accessibilityLiveRegion).toBe('polite');
  await change(() => fireEvent.press(screen.getByRole('button', { name: 'Reset filters' })));
  // Exactly one call: resetting the tags must not announce the shorter text in the moment before
  // the new search starts.
  expect(announce.mock.calls).toEqual([[text, { queue: true }]]);
});

it('names every chosen subcategory, also one that the word leaves no results in', async () => {
  await showResults();
  await searchFor({ q: 'yoga', tags: ['QuorviaSubCategory/3002', 'QuorviaSubCategory/7005'] });
  expect(hearts()).not.toHaveLength(0);
  // The button is named after both chosen tags, whichever of them the results contain.
  expect(screen.getByRole('button', { name: 'Blues & Jazz, Yoga' })).toBeTruthy();
});

it("shows a feed section's title in place of the filter pills", async () => {
  await showResults();
  expect(screen.getByTestId('filters-row')).toBeTruthy();
  await change(() =>
    controls.setCityBrowseSearchState({ displayTitle: 'This weekend', searchKey: 'weekend', isActive: true }),
  );
  expect(screen.getByRole('header', { name: 'This weekend' })).toBeTruthy();
  expect(screen.queryByTestId('filters-row')).toBeNull();

  // Keeps the next page loading, the state in which the title is hidden.
  backend.faults.set(SEARCH, 'hang');
  fireEvent(screen.UNSAFE_getByType(FlashList), 'endReached');
  await pass();
  // A query by role skips elements hidden from accessibility, so it misses the title although it
  // is still mounted.
  expect(screen.queryByRole('header', { name: 'This weekend' })).toBeNull();
  // Its place stays: the results must not move under the finger.
  expect(screen.getByText('This weekend', { includeHiddenElements: true })).toBeTruthy();
});
