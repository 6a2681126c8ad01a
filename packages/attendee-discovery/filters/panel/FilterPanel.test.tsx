/*
 * Opens the filter panel with given search criteria and route parameters, presses its controls and
 * checks what comes out: the search state in `home`, the tracked events and the calls to the
 * simulated native side in `host`. Lists of neighbourhoods and categories are put into `home`
 * while the panel is open, as they can arrive late in use. Experiments are switched on before
 * opening. Most checks turn on the difference between the panel's working copy and the search,
 * which changes on Apply.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { required } from 'attendee-common';
import { pass, tap } from 'attendee-common/testing';
import { FlatList } from 'react-native';
import { host } from 'simulator/host';
import {
  DISTANCE_SORT_WITH_LABELS_EXPERIMENT as DISTANCE_SORT,
  PRICE_FILTER_EXPERIMENT as PRICE_FILTER,
  PRICE_SORT_EXPERIMENT as PRICE_SORT,
} from '../../config/experiments';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { trackedEvents } from '../../testing';
import { button, checkbox, home, isModalOpen, openFilters, press, radio } from '../testing';

/**
 * The prefix "mock" is required: Jest moves `jest.mock` above the imports and refuses other
 * outside variables in its factory.
 */
let mockLocale: string | undefined;

// The proxy looks the locale up at each access, so a test can change it after the modules have
// loaded. While `mockLocale` is undefined, the real value shows through.
jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  return new Proxy(actual, {
    get: (exports, name) => (name === 'USER_CURRENT_LOCALE' && mockLocale) || exports[name],
  });
});

// Before the experiments' due dates, which would fill the output with warnings.
beforeEach(() => jest.setSystemTime(new Date(2024, 11, 15)));

// Sends what a test has tracked, so that the next one doesn't find it in its batch.
afterEach(() => pass(11_000));

afterEach(() => {
  mockLocale = undefined;
  jest.restoreAllMocks();
});

const MUSIC = 'QuorviaCategory/103';
const OTHER = { type: 'category', tag: 'QuorviaCategory/199', displayName: 'Other' } as const;

function enable(...experiments: { key: string }[]) {
  for (const { key } of experiments) host.state.experiments[key] = { enabled: 'true' };
}

/**
 * For a count of 2, offers the keys n0 and n1, named "Area 0" and "Area 1". A count of 0 takes the
 * list away again.
 */
function offerNeighborhoods(count: number) {
  const list = Array.from({ length: count }, (_, n) => ({
    key: `n${n}`,
    display_name: `Area ${n}`,
    doc_count: 1,
  }));
  act(() => home.setNeighborhoods(list));
}

/**
 * The test renderer lays nothing out, so the size of the list's content has to be reported by
 * hand.
 */
function layOutList() {
  fireEvent(screen.getByTestId('filter-sections'), 'contentSizeChange', 390, 2000);
}

/** What the native stack reports of the modal's own screen. */
function reportTransition(event: string) {
  const [modal] = screen.UNSAFE_getAllByProps({ stackPresentation: 'fullScreenModal' });
  fireEvent(required(modal, 'modal'), event);
}

/**
 * In the order on the screen, with the panel's own title first.
 */
const headings = () => screen.getAllByRole('header').map(heading => heading.props.children);
/**
 * Gives an empty array if the view has no such role, which lets a test state that a control is
 * absent.
 */
const labelsIn = (testID: string, role: string) =>
  within(screen.getByTestId(testID))
    .queryAllByRole(role)
    .map(element => element.props.accessibilityLabel);
const bridgeCalls = (method: string) =>
  host.calls.filter(call => call.method === method).map(call => call.args);
/**
 * Searches within the categories only, since the footer has a "Reset" too.
 */
const categoryButton = (name: string) =>
  within(screen.getByTestId('categories-filters-view')).getByRole('button', { name });

describe('the sections', () => {
  it('ends with the sort while no experiment is on', async () => {
    await openFilters();
    // There is no "Neighborhood" among the headings, because no list has been offered.
    expect(headings()).toEqual(['Filter', 'Date', 'Category', 'Ticket price', 'Event type', 'Sort by']);
    expect(labelsIn('sort-by-view', 'radio')).toEqual(['Relevance', 'Date']);
    expect(labelsIn('ticket-price-view', 'switch')).toEqual(['Show only free events']);
  });

  it('starts with the sort and offers price ranges in the experiments', async () => {
    enable(DISTANCE_SORT, PRICE_SORT, PRICE_FILTER);
    await openFilters();
    offerNeighborhoods(2);
    expect(headings().slice(0, 5)).toEqual([
      'Sort and Filter',
      'Sort by',
      'Date',
      'Neighborhood',
      'Category',
    ]);
    expect(labelsIn('sort-by-view', 'radio')).toEqual(['Best match', 'Date', 'Distance', 'Price']);
    expect(labelsIn('ticket-price-view', 'radio')).toEqual([
      'Free events only',
      '$25 and under',
      '$50 and under',
      'Any price',
    ]);
    // The price filter is the one experiment read without exposure.
    expect(bridgeCalls('getExperimentWithoutExposure')).toEqual([[PRICE_FILTER.key]]);
  });

  it('keeps the price experiments from other locales', async () => {
    mockLocale = 'en-GB';
    enable(PRICE_SORT, PRICE_FILTER);
    await openFilters();
    expect(labelsIn('sort-by-view', 'radio')).toEqual(['Relevance', 'Date']);
    expect(labelsIn('ticket-price-view', 'radio')).toEqual([]);
    // Though both price experiments are enabled, the native side is asked about neither of them
    // outside the default locale.
    expect(bridgeCalls('getExperiment')).toEqual([[DISTANCE_SORT.key]]);

    // Reports the price section as seen. In this locale that must not count as exposure to the
    // experiment.
    fireEvent(screen.UNSAFE_getByType(FlatList), 'viewableItemsChanged', {
      viewableItems: [{ item: { type: 'price' } }],
    });
    await pass();
    expect(bridgeCalls('manuallyExposeToExperiment')).toEqual([]);
  });

  it('scrolls once to the section of a pill, also when it appears late', async () => {
    const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
    await openFilters({}, 'scrollTo=neighborhood');
    layOutList();
    await pass(1000);
    // Without neighbourhoods their section doesn't exist, so the request to scroll there has to
    // wait.
    expect(scrollToIndex).not.toHaveBeenCalled();

    // The first list brings the section and the scroll. Its loss and its return must not scroll a
    // second time.
    for (const count of [2, 0, 3]) {
      offerNeighborhoods(count);
      await pass(1000);
    }
    // Index 1 is the place right after "Date", as the sort comes last without the experiment.
    expect(scrollToIndex.mock.calls).toEqual([[{ index: 1, animated: true, viewPosition: 0 }]]);
  });

  // On iOS an interrupted appearance goes straight on to `willDisappear`.
  it.each(['appear', 'willDisappear'])('holds the scroll back while the modal opens, until %s', async end => {
    const scrollToIndex = jest.spyOn(FlatList.prototype, 'scrollToIndex').mockImplementation();
    await openFilters({}, 'scrollTo=price');
    // From here the modal counts as moving, and the layout that follows must not start the scroll.
    reportTransition('willAppear');
    layOutList();
    await pass(1000);
    expect(scrollToIndex).not.toHaveBeenCalled();

    // Either event ends the wait, so an interrupted opening doesn't hold the scroll back for good.
    reportTransition(end);
    await pass(300);
    expect(scrollToIndex).toHaveBeenCalledTimes(1);
  });
});

describe('the working copy', () => {
  it('reaches the search on Apply and ends a "see all"', async () => {
    await openFilters({}, 'isActiveSearch=true&isLoggedIn=true');
    act(() =>
      home.setCityBrowseSearchState({ displayTitle: 'Popular', searchKey: 'popular', isActive: true }),
    );
    await press(radio('Today'));
    await press(checkbox('Music'));
    fireEvent(screen.getByRole('switch', { name: 'Show only free events' }), 'valueChange', true);
    // Three filters are changed by now, but only in the working copy.
    expect(home.appliedFiltersCount).toBe(0);

    await press(button('Apply filters'));
    expect(isModalOpen()).toBe(false);
    expect(home.eventSearchState).toMatchObject({ dates: 'today', tags: [MUSIC], price: 'free' });
    expect(home.cityBrowseSearchState.isActive).toBe(false);
    // The untouched sort is reported as "default", and the category with both its name and its id.
    const payload = { categories: 'Music - 103', date: 'today', price: 'free', sort: 'default' };
    expect(await trackedEvents('SearchShowEvents')).toMatchObject([{ category: 'search', ...payload }]);
    expect(bridgeCalls('logEvent')).toMatchObject([
      [
        'All',
        'All',
        'Click',
        'Filters Applied',
        { Screen: 'SearchResults', 'Logged In': 'true', ...SCRIPT_SIDE_MARKER, ...payload },
      ],
    ]);
  });

  it('writes nothing when untouched, but still reports', async () => {
    // "True" with a capital letter doesn't count as a set flag, so the report below is that of the
    // home feed.
    await openFilters({ price: 'paid' }, 'isActiveSearch=True');
    act(() =>
      home.setCityBrowseSearchState({ displayTitle: 'Popular', searchKey: 'popular', isActive: true }),
    );
    const before = home.eventSearchState;
    await press(button('Apply filters'));
    // Compares identity: an equal copy would already be a write.
    expect(home.eventSearchState).toBe(before);
    expect(home.cityBrowseSearchState.isActive).toBe(true);
    expect(await trackedEvents('HomeShowEvents')).toMatchObject([{ category: 'home-feed', price: 'paid' }]);
  });

  it('gives up the "paid" of a link for "Any price"', async () => {
    enable(PRICE_FILTER);
    await openFilters({ price: 'paid' });
    // "Any price" is also the default, yet choosing it has to clear the "paid" that came with the
    // link.
    await press(radio('Any price'));
    await press(button('Apply filters'));
    expect(home.eventSearchState.price).toBeUndefined();
  });

  it('is dropped on Close, also after Reset', async () => {
    await openFilters({ dates: 'tomorrow', online_events_only: true, sort: 'date_and_time' });
    const before = home.eventSearchState;
    await press(button('Reset'));
    // Reset covers the dates too, although they are kept apart from the rest of the draft.
    expect(radio('Any date')).toBeChecked();
    expect(radio('Relevance')).toBeChecked();
    expect(screen.getByRole('switch', { name: 'Show online events' })).not.toBeChecked();
    expect(button('Reset')).toBeDisabled();

    await press(button('Close'));
    expect(isModalOpen()).toBe(false);
    // Reset has changed the working copy alone, so closing leaves the very same search object in
    // place.
    expect(home.eventSearchState).toBe(before);
    expect(await trackedEvents('ResetAllFilters')).toMatchObject([{ category: 'search' }]);
    expect(await trackedEvents('CloseFilters')).toMatchObject([{ category: 'search' }]);
  });

  it('takes late lists into the values that the user has not changed', async () => {
    await openFilters({ places_or: ['n1'] });
    // Changes the categories only. The neighbourhoods are still untouched and follow the list that
    // arrives next.
    await press(checkbox('Music'));
    offerNeighborhoods(2);
    act(() => home.setDynamicSubcategories([...fallbackSubcategories]));
    expect(checkbox('Music')).toBeChecked();
    expect(checkbox('Area 1')).toBeChecked();

    // Now the neighbourhoods are the user's own choice, and the longer list must not overwrite
    // them. The result keeps the order of choice: n1 from the search, then n0.
    await press(checkbox('Area 0'));
    offerNeighborhoods(3);
    await press(button('Apply filters'));
    expect(home.eventSearchState).toMatchObject({ tags: [MUSIC], places_or: ['n1', 'n0'] });
  });

  it("doesn't write a former search back when another place has ended it meanwhile", async () => {
    await openFilters({ price: 'free', sort: 'date_and_time', online_events_only: true });
    // Ends the search underneath the open panel. Its old filters were never edited here, so Apply
    // has nothing to write.
    act(() => {
      home.startAtChosenPlace();
      home.setLocation({ place_id: '1', name: 'Elsewhere', location_type: 'google_place_selection' });
    });
    const before = home.eventSearchState;
    await press(button('Apply filters'));
    expect(home.eventSearchState).toBe(before);
    expect(home.appliedFiltersCount).toBe(0);
  });

  it('forgets the neighbourhoods of a former place', async () => {
    await openFilters();
    offerNeighborhoods(2);
    await press(checkbox('Area 0'));
    await press(checkbox('Music'));
    act(() =>
      home.setLocation({ place_id: '1', name: 'Elsewhere', location_type: 'google_place_selection' }),
    );
    await press(button('Apply filters'));
    // The category holds at any place and survives the move, while the key n0 belonged to the
    // former list.
    expect(home.eventSearchState.tags).toEqual([MUSIC]);
    expect(home.eventSearchState.places_or).toBeUndefined();
  });
});

describe('neighbourhoods', () => {
  it('shows eight without further controls, and turns the online switch off', async () => {
    await openFilters({ online_events_only: true }, 'isActiveSearch=false');
    offerNeighborhoods(8);
    await press(checkbox('Area 7'));
    expect(screen.getByRole('switch', { name: 'Show online events' })).not.toBeChecked();
    // These are the footer's "Reset" and the categories' "Show all". Eight neighbourhoods bring no
    // buttons of their own, even with one selected.
    expect(screen.getAllByRole('button', { name: 'Reset' })).toHaveLength(1);
    expect(screen.getAllByRole('button', { name: 'Show all' })).toHaveLength(1);

    // The report carries the display name, not the key n7.
    const selected_option = 'places_or: Area 7';
    expect(await trackedEvents('FiltersItemTap')).toMatchObject([{ category: 'search', selected_option }]);
    expect(bridgeCalls('logActionEvent')).toMatchObject([
      ['FiltersItemTap', { Screen: 'Feed', ...SCRIPT_SIDE_MARKER, selected_option }],
    ]);
  });

  it('reports expanding, resetting and collapsing a long list', async () => {
    await openFilters({ places_or: ['n8'] }, 'isActiveSearch=false');
    offerNeighborhoods(9);
    for (const name of ['Show all', 'Reset']) {
      // The neighbourhoods stand above the categories and the footer, so the first match is
      // theirs.
      await press(required(screen.getAllByRole('button', { name })[0], 'button'));
    }
    expect(checkbox('Area 8')).not.toBeChecked();
    await press(button('Show less'));
    for (const action of ['ShowAllCategoryFilters', 'ResetCategoryFilters', 'ShowLessCategoryFilters']) {
      expect(await trackedEvents(action)).toMatchObject([{ category: 'home-feed' }]);
    }
    // Clearing the selection by Reset is not reported as a tap on an item.
    expect(await trackedEvents('FiltersItemTap')).toEqual([]);
  });

  it('keeps a ninth selected while its row is hidden', async () => {
    await openFilters();
    offerNeighborhoods(9);
    await press(required(screen.getAllByRole('button', { name: 'Show all' })[0], 'button'));
    await press(checkbox('Area 8'));
    await press(button('Show less'));
    expect(screen.queryByText('Area 8')).toBeNull();
    // The second "Reset" is the section's own and shows that the hidden row still counts as
    // selected.
    expect(screen.getAllByRole('button', { name: 'Reset' })).toHaveLength(2);
    await press(button('Apply filters'));
    expect(home.eventSearchState.places_or).toEqual(['n8']);
  });
});

describe('categories', () => {
  const shown = () => labelsIn('categories-filters-view', 'checkbox');

  // Over eight categories, eight are shown and the rest wait behind "Show all". Four to eight are
  // shown as they are. Three are too few, so the button offers the whole catalogue. "Other" is
  // neither shown nor counted.
  it.each([
    [12, [], 8, true],
    [8, [OTHER], 8, false],
    [4, [OTHER], 4, false],
    [3, [OTHER], 3, true],
  ])('shows of %i and %j: %i rows, "Show all" %s', async (count, other, rows, hasShowAll) => {
    const offered = fallbackCategories.slice(-count);
    await openFilters();
    act(() => home.setDynamicCategories([...other, ...offered]));
    expect(shown()).toHaveLength(rows);
    expect(screen.queryByText('Show all') !== null).toBe(hasShowAll);
    if (!hasShowAll) return;

    await press(button('Show all'));
    // The offered categories keep their place at the top and the rest of the catalogue follows.
    // For 3, the last three catalogue items come first.
    expect(shown()).toEqual(
      [...offered, ...fallbackCategories.slice(0, -count)].map(item => item.displayName),
    );
  });

  it('ticks none of the rows that a double tap on "Show all" has brought under the finger', async () => {
    await openFilters();
    await pass(1000);
    tap(button('Show all'));
    await pass(350);
    // By now the list has grown, and this tap hits its last row. It has to be ignored.
    tap(required(screen.getAllByRole('checkbox').at(-1), 'checkbox'));
    expect(screen.queryAllByRole('checkbox', { checked: true })).toEqual([]);
  });

  it('ties subcategories to their category', async () => {
    await openFilters();
    await press(screen.getByTestId(`expand-category-${MUSIC}`));
    // A ticked subcategory narrows its category, which then shows as partly checked.
    await press(checkbox('Country'));
    expect(checkbox('Music')).toBePartiallyChecked();
    // Without its last subcategory the category stays selected as a whole.
    await press(checkbox('Country'));
    expect(checkbox('Music')).toBeChecked();

    await press(checkbox('Country'));
    // Unticking the category drops its subcategories and folds them away, so ticking it again
    // starts with none.
    await press(checkbox('Music'));
    expect(screen.queryByText('Country')).toBeNull();
    await press(checkbox('Music'));
    expect(checkbox('Country')).not.toBeChecked();
    expect((await trackedEvents('FiltersItemTap')).at(-1)).toMatchObject({
      selected_option: `categories: Music - ${MUSIC}`,
    });
  });

  it('offers to reset a selection that no row shows', async () => {
    // "Other" has no row to untick, which leaves Reset as the way to remove it.
    await openFilters({ tags: [OTHER.tag] });
    await press(screen.getByTestId(`expand-category-${MUSIC}`));
    await press(categoryButton('Reset'));
    // Reset also folds the expanded category.
    expect(screen.queryByText('Country')).toBeNull();
    await press(button('Apply filters'));
    expect(home.eventSearchState.tags).toEqual([]);
  });
});
