/*
 * Checks the pills from criteria to display text: their order, their labels and what clearing one
 * removes. pillsFor lays a few criteria over an unfiltered search and runs the list builders, and
 * labelsOf gives the text of each pill. The clearing test compares the criteria with what they
 * would be if the filter had never been set.
 */
import { fallbackSubcategories } from '../../data/categories/catalogueItems';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { getFilterDisplayLabel } from './filterLabels';
import { defaultFilterList, derivedFilterList, isSet } from './filterList';
import { handleClearFilterSelections } from './handleClearFilterSelections';

/**
 * These criteria set no pill, and the query isn't a filter, so a label in a result comes from the
 * case itself.
 */
const unfiltered: EventSearchState = {
  aggs: [],
  dates: 'current_future',
  online_events_only: false,
  page_size: 20,
  q: 'jazz',
  sort: 'default',
  tags: [],
};
/**
 * The localized names differ from the plain ones, so a label that takes the wrong field fails.
 */
const categories = [
  { id: '103', name: 'Music', name_localized: 'Musik' },
  { id: '110', name: 'Food', name_localized: 'Essen' },
];
const neighborhoods = [{ key: 'a', display_name: 'Astoria' }];
/**
 * Amounts are in cents: 5000 is labelled "Under $50".
 */
const upTo = (maximum_price: number) => ({ minimum_price: 0, maximum_price, currency: 'USD' });

const pillsFor = (criteria: Partial<EventSearchState>) =>
  derivedFilterList(
    defaultFilterList(true),
    { ...unfiltered, ...criteria },
    categories,
    neighborhoods,
    fallbackSubcategories,
  );
const labelsOf = (pills: ReturnType<typeof pillsFor>) =>
  pills.map(pill => getFilterDisplayLabel(pill.selectedValues, pill.name));

it('puts the set pills first', () => {
  expect(labelsOf(pillsFor({ dates: 'today', sort: 'distance' }))).toEqual([
    'Today',
    'Sort: Distance',
    'Categories',
    'Neighborhood',
    'Price',
    'Online',
  ]);
  // Without neighborhoods their pill is missing, and the unset pills keep their default order.
  expect(labelsOf(defaultFilterList())).toEqual(['Date', 'Categories', 'Price', 'Online', 'Sort']);
});

// Among the edge cases, a one-day range shows a single day, dates that can't be parsed fall back
// to the option's title, unknown tags and neighborhoods give no label, and free wins over a range.
it.each<[Partial<EventSearchState>, string | undefined]>([
  [{ dates: 'choose_a_date', date_range: { from: '2026-06-14', to: '2026-06-14' } }, 'June 14'],
  [{ dates: 'choose_a_date', date_range: { from: '2026-06-30', to: '2026-07-01' } }, 'June 30 - July 1'],
  [{ dates: 'choose_a_date', date_range: { from: 'soon', to: 'later' } }, 'Choose a date'],
  [{ tags: ['QuorviaCategory/103', 'QuorviaSubCategory/3027'] }, 'Jazz'],
  [{ tags: ['QuorviaSubCategory/16001', 'QuorviaCategory/110'] }, "Essen, St. Patrick's Day"],
  [
    {
      tags: [
        'QuorviaCategory/110',
        'QuorviaCategory/103',
        'QuorviaSubCategory/1001',
        'QuorviaSubCategory/1002',
      ],
    },
    'Essen, Musik, +2...',
  ],
  [{ tags: ['103'] }, 'Musik'],
  [{ tags: ['QuorviaFormat/6', 'QuorviaCategory/555'] }, undefined],
  [{ places_or: ['gone', 'a'] }, 'Astoria'],
  [{ places_or: ['gone'] }, undefined],
  [{ price: 'free', price_range: upTo(2500) }, 'Free'],
  [{ price_range: upTo(5000) }, 'Under $50'],
  [{ price_range: upTo(10000) }, undefined],
  [{ online_events_only: true }, 'Online'],
])('labels %j as %p', (criteria, label) => {
  // Comparing the whole list also proves that no other pill became set. An undefined label means
  // that none is set.
  expect(labelsOf(pillsFor(criteria).filter(isSet))).toEqual(label ? [label] : []);
});

/**
 * No field appears in two entries, which lets the test below build the expected criteria by
 * leaving one entry out.
 */
const filters: Record<string, Partial<EventSearchState>> = {
  Date: { dates: 'choose_a_date', date_range: { from: '2026-06-14', to: '2026-06-15' } },
  Categories: { tags: ['QuorviaCategory/103', 'QuorviaFormat/6'] },
  Neighborhood: { places_or: ['a'] },
  Price: { price: 'free', price_range: upTo(2500) },
  Online: { online_events_only: true },
  Sort: { sort: 'price', currencies: ['USD'] },
};

// 'Unknown' has no entry, so nothing is left out and the criteria must keep their content.
it.each([...Object.keys(filters), 'Unknown'])('clears %s and nothing else', name => {
  const { [name]: _cleared, ...others } = filters;
  let criteria: EventSearchState = Object.assign({}, unfiltered, ...Object.values(filters));
  handleClearFilterSelections(update => {
    criteria = update(criteria);
  })(name);
  // toStrictEqual tells a missing key from one that is undefined, so optional fields such as
  // places_or have to be deleted when cleared.
  expect(criteria).toStrictEqual(Object.assign({}, unfiltered, ...Object.values(others)));
});
