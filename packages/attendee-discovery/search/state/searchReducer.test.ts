/*
 * Checks which parts of a search survive a new place, a link, a further search or a reset. The
 * helpers below build a state with `initialSearchState` and pass it through `searchReducer`, so
 * each test is a chain of pure calls without a store or a rendered screen. A user's choice takes
 * two actions, `placeChosen` and then `areaChanged`, while a place that the app finds takes only
 * the second. That order decides whether the arrival starts from the default criteria or carries
 * the current ones over.
 */
import type { QVLocation } from 'attendee-common';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import { DEFAULT_ONLINE_LOCATION } from '../../location/model/onlineLocation';
import { countAppliedFilters } from './countAppliedFilters';
import type { SearchArea } from './criteriaSteps';
import type { DeepLink } from './DeepLinkContext';
import type { EventSearchState } from './EventSearchState';
import { initialSearchState, type SearchState, searchReducer } from './searchReducer';

/**
 * The locations derived from `chosen` share this position, London included, unless a test
 * overrides it. A move to London therefore shows in `places`, not in the coordinates.
 */
const coordinates = { latitude: 40.7, longitude: -73.9 };
const chosen: QVLocation = {
  place_id: 'ny',
  name: 'New York',
  location_slug: 'ny--new-york',
  coordinates,
  location_type: 'google_place_selection',
};
/**
 * The same `place_id` as `chosen`, but the GPS type makes `withPlace` set a `point_radius` besides
 * `places`.
 */
const gps: QVLocation = { ...chosen, location_type: 'gps' };
const london: QVLocation = { ...chosen, place_id: 'ldn', name: 'London', location_slug: 'london' };
/**
 * Its `filtersQuery` yields the tag `QuorviaCategory/103`, the price `free` and the dates `today`;
 * `subcategories` adds the tag `QuorviaSubCategory/3004`.
 */
const link = {
  isSearchResults: true,
  locationSlug: 'ny--new-york',
  query: 'jazz',
  filtersQuery: 'music--free--today',
  subcategories: '3004',
};
/**
 * Three applied filters: one tag, the sort and one neighbourhood. The words in `q` don't count.
 */
const choices = { q: 'folk', tags: ['QuorviaCategory/103'], sort: 'price', places_or: ['soho'] } as const;

/**
 * The empty link names no place, so `isLinkWaiting` starts as false unless a test passes a link
 * with a slug.
 */
const start = (area: SearchArea, link: DeepLink = {}) => initialSearchState({ area, link });
const open = (state: SearchState, link: DeepLink) => searchReducer(state, { type: 'linkOpened', link });
/** The app has found a place. */
const move = (state: SearchState, area: SearchArea) =>
  searchReducer(state, { type: 'areaChanged', area: { ...state.area, ...area } });
/** The user has chosen a place. */
const choosePlace = (state: SearchState, area: SearchArea, typedText = '') =>
  move(searchReducer(state, { type: 'placeChosen', typedText }), area);
/**
 * Goes through `withPlace` and ends a waiting link or a carried text, unless `fields` changes
 * `continuation`: then only the criteria are replaced.
 */
const search = (state: SearchState, fields: Partial<EventSearchState>) =>
  searchReducer(state, { type: 'criteriaSet', criteria: criteria => ({ ...criteria, ...fields }) });
const reset = (state: SearchState) => searchReducer(state, { type: 'criteriaReset' }).eventSearchState;

// The radius of 25 matters only for a search around a point, so the chosen place has no
// `point_radius`. `toEqual` treats undefined fields as absent: the last row demands that neither
// field is set.
it.each([
  ['a chosen place', chosen, { places: ['ny'] }],
  ['a GPS place', gps, { places: ['ny'], point_radius: { ...coordinates, radius: '25km' } }],
  [
    'a point on the map',
    { ...chosen, place_id: undefined },
    { point_radius: { ...coordinates, radius: '25km' } },
  ],
  ['no location', undefined, {}],
])('searches %s, also after a reset', (_, location, area) => {
  const state = start({ location, customRadius: 25 });
  for (const { places, point_radius } of [state.eventSearchState, reset(search(state, choices))]) {
    expect({ places, point_radius }).toEqual(area);
  }
  expect(countAppliedFilters(reset(search(state, choices)))).toBe(0);
});

// `initialSearchState` uses `withLocation`, which turns the online filter on here. The reset uses
// `withPlace`, which returns the default criteria untouched at the online location, so `places`
// stays empty.
it('counts the online location as a filter until the reset', () => {
  const state = start({ location: DEFAULT_ONLINE_LOCATION });
  expect(countAppliedFilters(state.eventSearchState)).toBe(1);
  expect(reset(state)).toMatchObject({ online_events_only: false, places: [] });
});

const seeAll = { displayTitle: 'This weekend', searchKey: 'this_weekend', isActive: true };
/**
 * The fields come after the search because a new search would set `cityBrowseSearchState` back to
 * its default.
 */
const filtered = searchReducer(search(start({ location: chosen }), choices), {
  type: 'fieldsSet',
  fields: { neighborhoods: [{ key: 'soho', display_name: 'SoHo' }], cityBrowseSearchState: seeAll },
});

// The empty typed text still counts as a choice, because `changeArea` compares `carriedQuery` with
// undefined. The second case stays in New York, but the new radius alone is enough to start over.
it('starts over at a place that the user chooses', () => {
  expect(choosePlace(filtered, { location: london })).toEqual(start({ location: london }));
  expect(choosePlace(filtered, { customRadius: 5 }).eventSearchState).toMatchObject({ q: '', tags: [] });
});

// The spread makes a new location object, so `isSameArea` is false although place and radius
// match. `changeArea` then only refreshes the place with `withPlace`, which is why the sort
// survives. The neighbourhood and the online filter are already gone by then: `inWholePlace`
// removes them at `placeChosen`, and `withDeepLink` does so for the link.
it.each<[string, (state: SearchState) => SearchState]>([
  ['before the choice', state => choosePlace(state, { location: { ...gps } }, 'jazz')],
  ['after it', state => search(choosePlace(state, { location: { ...gps } }), { q: 'jazz' })],
  [
    'before the position has come',
    state => {
      const waiting = searchReducer(state, { type: 'placeChosen', typedText: '' });
      return move(search(waiting, { q: 'jazz' }), { location: { ...gps } });
    },
  ],
  ['in a link', state => open(state, { ...link, filtersQuery: undefined, subcategories: undefined })],
])('searches the whole city that the user chooses once more, for the words typed %s', (_, act) => {
  const city = start({ location: gps });
  for (const filter of [{ online_events_only: true }, { places_or: ['brooklyn'] }]) {
    const { eventSearchState } = act(search(city, { ...filter, sort: 'price' }));
    expect(eventSearchState).toEqual({ ...city.eventSearchState, q: 'jazz', sort: 'price' });
  }
});

// `placeChosen` puts "salsa" into the criteria and into `carriedQuery`. On arrival the default
// criteria replace the old ones, which drops the tags, and the carried text is put back. It is
// used up there, so the next choice, made without a text, ends with an empty `q`.
it('keeps the text that was typed before choosing a place, also one that arrives late', () => {
  const moved = choosePlace(filtered, { location: london, customRadius: 5 }, 'salsa');
  expect(moved.eventSearchState).toMatchObject({ q: 'salsa', tags: [], places: ['ldn'] });
  expect(choosePlace(moved, { location: chosen }).eventSearchState.q).toBe('');
});

// The search in between clears `carriedQuery`. London then arrives like a place that the app has
// found, and `movedCriteria` keeps "folk" and the price.
it('keeps a search made between choosing a place and its arrival', () => {
  const waiting = searchReducer(filtered, { type: 'placeChosen', typedText: '' });
  expect(move(search(waiting, { price: 'free' }), { location: london }).eventSearchState).toMatchObject({
    q: 'folk',
    price: 'free',
    places: ['ldn'],
  });
});

// Without a custom radius the point gets 80km. Tags, sort and words come through `movedCriteria`
// unchanged.
it('goes on with the search at a place that the app finds, without the neighbourhoods of the former one', () => {
  const moved = move(filtered, { location: { ...london, location_type: 'gps' } });
  expect(moved.neighborhoods).toEqual([]);
  expect(moved.eventSearchState).toEqual({
    ...filtered.eventSearchState,
    places: ['ldn'],
    point_radius: { ...coordinates, radius: '80km' },
    places_or: undefined,
  });
});

// The first state is online only because of its location, so leaving that location clears the
// flag. The second had the flag set at a real place, which `movedCriteria` takes as the user's
// wish.
it('searches online only as long as the app has found no place, unless the user asks for it', () => {
  const nowhere = start({ location: DEFAULT_ONLINE_LOCATION });
  const onlineOnly = search(start({ location: chosen }), { online_events_only: true });
  const flags = [nowhere, onlineOnly].map(state => move(state, { location: london }).eventSearchState);
  expect(flags).toMatchObject([{ online_events_only: false }, { online_events_only: true }]);
});

// `toBe` matters here: `keepIfEqual` must hand back the old objects for equal values, or the
// results would start over. Really different coordinates replace the point but leave the other
// criteria alone, even the neighbourhood.
it('keeps the search when the same place comes as a new record', () => {
  const state = search(start({ location: gps }), choices);
  const echoed = move(state, { location: JSON.parse(JSON.stringify(gps)) }).eventSearchState;
  expect(echoed.places).toBe(state.eventSearchState.places);
  expect(echoed.point_radius).toBe(state.eventSearchState.point_radius);

  const moved = move(state, { location: { ...gps, coordinates: { latitude: 41, longitude: -74 } } });
  expect(moved.eventSearchState).toMatchObject({ ...choices, point_radius: { latitude: 41 } });
});

// `isSameArea` ignores `center`, so the criteria remain the very same object. The new centre waits
// in `area` until the next search passes through `withPlace`.
it('keeps the search when the phone moves on within its place, and starts the next one there', () => {
  const state = search(start({ location: gps }), choices);
  const center = { latitude: 40.8, longitude: -73.95 };
  const moved = move(state, { center });
  expect(moved.eventSearchState).toBe(state.eventSearchState);
  expect(search(moved, { q: 'salsa' }).eventSearchState).toMatchObject({ q: 'salsa', point_radius: center });
});

it.each<[string, (state: SearchState) => SearchState]>([
  ['another place', state => choosePlace(state, { location: london })],
  ['another radius', state => choosePlace(state, { customRadius: 5 })],
  ['a typed text at the same place', state => choosePlace(state, { location: { ...chosen } }, 'jazz')],
  ['another search', state => search(state, { tags: ['QuorviaCategory/110'] })],
  ['a link', state => open(state, { query: 'jazz', isSearchResults: true })],
  ['a reset', state => searchReducer(state, { type: 'criteriaReset' })],
])('ends a "see all" with %s, but not with its next page', (_, change) => {
  // A changed `continuation` marks a next page, so the reducer skips `startNewSearch` and "see
  // all" stays active.
  const nextPage = search(filtered, { continuation: 'from-20' });
  expect(nextPage.cityBrowseSearchState).toBe(seeAll);
  expect(change(nextPage).cityBrowseSearchState.isActive).toBe(false);
});

describe('a link', () => {
  // The link's criteria are in the state from the start; only `isLinkWaiting` changes when New
  // York arrives. Coming back later starts from the defaults, as the stored link isn't laid over
  // the criteria again. Opening a link anew does that.
  it('applies once, when its place arrives', () => {
    const waiting = start({}, link);
    expect(waiting.isLinkWaiting).toBe(true);
    const arrived = move(waiting, { location: chosen });
    expect(arrived.eventSearchState).toMatchObject({
      q: 'jazz',
      dates: 'today',
      price: 'free',
      tags: ['QuorviaCategory/103', 'QuorviaSubCategory/3004'],
      places: ['ny'],
    });
    const returned = choosePlace(choosePlace(arrived, { location: london }), { location: chosen });
    expect(returned.eventSearchState).toEqual(start({ location: chosen }).eventSearchState);
    expect(open(returned, { ...link, query: 'blues' }).eventSearchState.q).toBe('blues');
  });

  it("doesn't apply any more once the user has chosen a place", () => {
    const elsewhere = choosePlace(start({}, link), { location: london });
    expect(choosePlace(elsewhere, { location: chosen }).eventSearchState.q).toBe('');
  });

  // Both actions set `isLinkWaiting` to false and replace the link's "jazz", so the arriving place
  // carries over "folk" or the empty text.
  it.each<[string, (state: SearchState) => SearchState, string]>([
    ['a search', state => search(state, { q: 'folk' }), 'folk'],
    ['the return to the feed', state => searchReducer(state, { type: 'criteriaReset' }), ''],
  ])('gives way to %s before its place has arrived', (_, act, q) => {
    const waiting = open(start({ location: london }), link);
    expect(move(act(waiting), { location: chosen }).eventSearchState.q).toBe(q);
  });

  // `openLink` returns to the feed before it applies a link for another place, so the sort by
  // price is lost.
  it('starts over at its own place', () => {
    const waiting = open(search(start({ location: london }), choices), link);
    expect(move(waiting, { location: chosen }).eventSearchState).toMatchObject({
      q: 'jazz',
      sort: 'default',
    });
  });

  // An undefined slug doesn't match the link, so it waits even though the place is the right one.
  // A further record of that place must not bring "jazz" back over "folk".
  it('applies to the selected place once the lookup has given that place its slug', () => {
    const waiting = open(start({ location: { ...gps, location_slug: undefined } }), link);
    const arrived = move(waiting, { location: chosen });
    expect(arrived.eventSearchState).toMatchObject({ q: 'jazz', dates: 'today', price: 'free' });
    expect(move(search(arrived, choices), { location: { ...chosen } }).eventSearchState.q).toBe('folk');
  });

  it('keeps its words wherever the user is when it names no place', () => {
    const opened = start({}, { isSearchResults: true, query: 'jazz' });
    expect(move(opened, { location: chosen }).eventSearchState).toMatchObject({ q: 'jazz', places: ['ny'] });
  });

  // The link's place is already selected, so the sort stays. The price is still overwritten:
  // `withDeepLink` takes it from the link, which has none here.
  it('leaves alone what it says nothing about', () => {
    const state = search(start({ location: chosen }, link), choices);
    const next = open(state, { ...link, query: 'blues', filtersQuery: undefined });
    expect(next.eventSearchState).toMatchObject({ q: 'blues', price: undefined, sort: 'price' });
  });

  // `hasCriteria` is false for these links, so `openLink` keeps the default criteria of
  // `returnToFeed`.
  it.each<[string, DeepLink]>([
    ['nothing', {}],
    ['no more than an affiliate code', { aff: 'mail' }],
    ['only the place where the user is', { locationSlug: 'ny--new-york' }],
  ])('ends the search when it asks for %s', (_, plain) => {
    expect(open(filtered, plain).eventSearchState).toEqual(start({ location: chosen }).eventSearchState);
  });
});

// `categoriesLoaded` fills both `categoriesOfPlace` and the visible lists, whereas `fieldsSet`
// narrows only the visible ones. A next page keeps the narrowed list; a new search or a reset
// copies the place's lists back.
it("offers the place's categories again after a search with few of them", () => {
  const [music, food] = fallbackCategories;
  const categories = { dynamicCategories: [music, food] as CategoryItem[], dynamicSubcategories: [] };
  const loaded = searchReducer(filtered, { type: 'categoriesLoaded', categories });
  const fields = { dynamicCategories: [music] as CategoryItem[] };
  const narrowed = searchReducer(loaded, { type: 'fieldsSet', fields });
  expect(search(narrowed, { continuation: 'from-20' })).toMatchObject(fields);
  expect(search(narrowed, { q: 'salsa' })).toMatchObject(categories);
  expect(searchReducer(narrowed, { type: 'criteriaReset' })).toMatchObject(categories);
});

// An empty `dynamicCategories` alone triggers the fallback, which then replaces both lists.
it('falls back to the whole catalogue when the categories are emptied', () => {
  const state = searchReducer(start({}), {
    type: 'fieldsSet',
    fields: { dynamicCategories: [], dynamicSubcategories: [] },
  });
  expect([state.dynamicCategories, state.dynamicSubcategories]).toEqual([
    fallbackCategories,
    fallbackSubcategories,
  ]);
});

// In the first row "paid" isn't "free", and a `date_range` without a change of `dates` adds
// nothing. The third adds two neighbourhoods, the price and the sort: 2 + 1 + 1 = 4.
it.each<[Partial<EventSearchState>, number]>([
  [{ q: 'jazz', price: 'paid', currencies: ['USD'], date_range: { from: 'a', to: 'b' } }, 0],
  [{ tags: ['a', 'b'], dates: 'today' }, 3],
  [{ places_or: ['a', 'b'], price: 'free', sort: 'distance' }, 4],
  [{ price_range: { minimum_price: 0, maximum_price: 2500, currency: 'USD' } }, 1],
])('counts %j as %i filters', (fields, count) => {
  expect(countAppliedFilters(search(start({ location: chosen }), fields).eventSearchState)).toBe(count);
});
