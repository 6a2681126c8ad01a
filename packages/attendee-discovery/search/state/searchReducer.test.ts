import type { QVLocation } from 'attendee-common';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import { DEFAULT_ONLINE_LOCATION } from '../../location/model/onlineLocation';
import { countAppliedFilters } from './countAppliedFilters';
import type { EventSearchState } from './EventSearchState';
import { initialSearchState, type SearchOrigin, type SearchState, searchReducer } from './searchReducer';

const coordinates = { latitude: 40.7, longitude: -73.9 };
const chosen: QVLocation = {
  place_id: 'ny',
  name: 'New York',
  location_slug: 'ny--new-york',
  coordinates,
  location_type: 'google_place_selection',
};
const gps: QVLocation = { ...chosen, location_type: 'gps' };
const london: QVLocation = { ...chosen, place_id: 'ldn', name: 'London', location_slug: 'london' };
const link = {
  isSearchResults: true,
  locationSlug: 'ny--new-york',
  query: 'jazz',
  filtersQuery: 'music--free--today',
  subcategories: '3004',
};
const choices = { q: 'folk', tags: ['QuorviaCategory/103'], sort: 'price', places_or: ['soho'] } as const;

const start = (origin: Partial<SearchOrigin>) => initialSearchState({ deepLink: {}, ...origin });
const change = (state: SearchState, origin: Partial<SearchOrigin>) =>
  searchReducer(state, { type: 'originChanged', origin: { ...state.origin, ...origin } });
const choose = (state: SearchState, fields: Partial<EventSearchState>) =>
  searchReducer(state, { type: 'criteriaSet', criteria: criteria => ({ ...criteria, ...fields }) });
const reset = (state: SearchState) => searchReducer(state, { type: 'criteriaReset' }).eventSearchState;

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
  for (const { places, point_radius } of [state.eventSearchState, reset(choose(state, choices))]) {
    expect({ places, point_radius }).toEqual(area);
  }
  expect(countAppliedFilters(reset(choose(state, choices)))).toBe(0);
});

it('counts the online location as a filter until the reset', () => {
  const state = start({ location: DEFAULT_ONLINE_LOCATION });
  expect(countAppliedFilters(state.eventSearchState)).toBe(1);
  expect(reset(state)).toMatchObject({ online_events_only: false, places: [] });
});

it('starts from the defaults at another place, and without its neighbourhoods', () => {
  const neighborhoods = [{ key: 'soho', display_name: 'SoHo' }];
  const state = searchReducer(choose(start({ location: chosen }), choices), {
    type: 'fieldsSet',
    fields: { neighborhoods },
  });
  expect(change(state, { location: london })).toEqual(start({ location: london }));
});

it('keeps the search when the same place comes as a new record', () => {
  const state = choose(start({ location: gps }), choices);
  const echoed = change(state, { location: JSON.parse(JSON.stringify(gps)) }).eventSearchState;
  expect(echoed.places).toBe(state.eventSearchState.places);
  expect(echoed.point_radius).toBe(state.eventSearchState.point_radius);

  const moved = change(state, { location: { ...gps, coordinates: { latitude: 41, longitude: -74 } } });
  expect(moved.eventSearchState).toMatchObject({ ...choices, point_radius: { latitude: 41 } });
});

it("applies a link's criteria once the location is the one that it names", () => {
  const waiting = start({ deepLink: link });
  expect(waiting.eventSearchState.q).toBe('');
  const arrived = change(waiting, { location: chosen });
  expect(arrived.eventSearchState).toMatchObject({
    q: 'jazz',
    dates: 'today',
    price: 'free',
    tags: ['QuorviaCategory/103', 'QuorviaSubCategory/3004'],
    places: ['ny'],
  });
  expect(change(arrived, { location: london }).eventSearchState.q).toBe('');
  expect(change(arrived, { customRadius: 10 }).eventSearchState.q).toBe('');
});

it("applies a link to the selected place once the lookup has given that place the link's slug", () => {
  const stored = { ...gps, location_slug: undefined };
  const waiting = change(start({ location: stored }), { deepLink: link });
  const arrived = change(waiting, { location: chosen });
  expect(arrived.eventSearchState).toMatchObject({ q: 'jazz', dates: 'today', price: 'free' });
  expect(change(choose(arrived, choices), { location: { ...chosen } }).eventSearchState.q).toBe('folk');
});

it('keeps the search when a new record of the place has lost its slug', () => {
  const state = choose(start({ location: gps }), choices);
  const echoed = change(state, { location: { ...gps, location_slug: undefined } });
  expect(echoed.eventSearchState).toMatchObject(choices);
});

it('merges a new link over the criteria that it says nothing about', () => {
  const state = choose(start({ location: chosen, deepLink: link }), choices);
  const next = change(state, { deepLink: { ...link, query: 'blues', filtersQuery: undefined } });
  expect(next.eventSearchState).toMatchObject({ q: 'blues', price: undefined, sort: 'price' });
});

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

it.each<[Partial<EventSearchState>, number]>([
  [{ q: 'jazz', price: 'paid', currencies: ['USD'], date_range: { from: 'a', to: 'b' } }, 0],
  [{ tags: ['a', 'b'], dates: 'today' }, 3],
  [{ places_or: ['a', 'b'], price: 'free', sort: 'distance' }, 4],
  [{ price_range: { minimum_price: 0, maximum_price: 2500, currency: 'USD' } }, 1],
])('counts %j as %i filters', (fields, count) => {
  expect(countAppliedFilters(choose(start({ location: chosen }), fields).eventSearchState)).toBe(count);
});

describe('a query carried to a chosen place', () => {
  const carried = searchReducer(choose(start({ location: chosen }), choices), {
    type: 'queryCarried',
    q: 'salsa ',
  });

  it('outlasts a new radius and one change of place, unlike the filters', () => {
    const moved = change(change(carried, { customRadius: 5 }), { location: london });
    expect(moved.eventSearchState).toMatchObject({ q: 'salsa ', tags: [], places: ['ldn'] });
    expect(change(moved, { location: chosen }).eventSearchState.q).toBe('');
  });

  it.each([
    ['a reset', searchReducer(carried, { type: 'criteriaReset' })],
    ['a new link', change(carried, { deepLink: link })],
  ])('is dropped by %s', (_, state) => {
    expect(change(state, { location: london }).eventSearchState.q).toBe('');
  });
});
