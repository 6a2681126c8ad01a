/*
 * Pins down the texts that describe the filters for analytics: the whole set of applied filters,
 * one checkbox section's selection, and the default neighbourhoods of a city. The expected values
 * are exact strings, so a change of separator, order or wording fails here.
 */
import { fallbackSubcategories } from '../../data/categories/catalogueItems';
import { checkboxSelectionPayload } from './checkboxSelectionPayload';
import { type FilterChoices, getAppliedFilters } from './getAppliedFilters';
import { getDefaultNeighborhoodCount, getDefaultNeighborhoodNames } from './parentLocations';

// The neighbourhood title becomes another word only when its context is passed, so a lookup
// without the context would fail the Barrio case.
jest.mock('attendee-common', () => ({
  ...jest.requireActual('attendee-common'),
  t: (text: string, { _context = '' } = {}) => (_context.includes('section header') ? 'Barrio' : text),
}));

const location = { name: 'New York', location_slug: 'ny--new-york' };

it('describes every filter, in a fixed order', () => {
  const applied = getAppliedFilters({
    categories: [
      { id: '103', name: 'Music' },
      { id: '110', name: 'Food' },
      { id: '101', name: 'Business' },
    ],
    selectedCategories: ['101', 'QuorviaCategory/103', 'QuorviaCategory/110'],
    subcategories: fallbackSubcategories,
    selectedSubcategories: ['QuorviaSubCategory/3027', 'QuorviaSubCategory/3007'],
    neighborhoods: [
      { key: 'a', display_name: 'Astoria' },
      { key: 'b', display_name: 'Bushwick' },
    ],
    selectedNeighborhoods: ['b', 'gone', 'a'],
    date: 'today',
    sort: 'default',
    online_events_only: false,
    price: 'paid',
    location,
  });
  // Entries are compared because toEqual on objects ignores key order. Music is missing since its
  // subcategories stand in for it. Food comes before Business as in the categories list, while
  // places_or follows the order of selection and drops the unknown key.
  expect(Object.entries(applied)).toEqual([
    ['categories', 'Food - 110, Business - 101'],
    ['subcategories', 'Folk - 3007, Jazz - 3027'],
    ['location', 'New York'],
    ['neighborhoods', '2'],
    ['places_or', 'Bushwick, Astoria'],
    ['date', 'today'],
    ['online_events_only', 'false'],
    ['price', 'paid'],
    ['sort', 'default'],
  ]);
});

it.each<[FilterChoices, object]>([
  [{ location, neighborhoods: [] }, {}],
  [
    { location, neighborhoods: null },
    { location: 'New York', neighborhoods: '27' },
  ],
  [{ categories: [{ id: '103' }], selectedCategories: ['103'] }, {}],
  [
    { subcategories: [{ type: 'subcategory', tag: 'S/7', displayName: '' }], selectedSubcategories: ['S/7'] },
    { subcategories: 'Subcategory 7 - 7' },
  ],
  [{ price: 'free', price_range: { maximum_price: 2500 } }, { price: '$25 and under' }],
  [{ price: 'free', price_range: { maximum_price: 10000 } }, { price: 'free' }],
])('describes %j', (choices, expected) => {
  // These two properties are present for each input, even when nothing is chosen; a row's own
  // price overrides the default.
  expect(getAppliedFilters(choices)).toEqual({
    online_events_only: 'undefined',
    price: 'any price',
    ...expected,
  });
});

it.each([
  ['Category', 'categories: A - a, B - b'],
  ['Barrio', 'places_or: A, B'],
  ['Subcategory', ''],
])('describes the checkboxes of %s', (title, text) => {
  expect(checkboxSelectionPayload(title, ['a', 'b'], key => key.toUpperCase())).toBe(text);
});

// The slug must begin with the whole city slug: il--chicago--loop gets Chicago's 21, but ca--san
// is too short for San Francisco and gets 0.
it("finds a city's default neighbourhoods by the start of a slug", () => {
  const slugs = ['ca--los-angeles', 'il--chicago--loop', 'ca--san-francisco', 'ca--san', '', undefined];
  expect(slugs.map(getDefaultNeighborhoodCount)).toEqual([15, 21, 16, 0, 0, 0]);
  expect(getDefaultNeighborhoodNames(['unknown', 'borough/421205771'])).toEqual(['Manhattan']);
});
