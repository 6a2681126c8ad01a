/*
 * Tests the path from search criteria to a draft and back, and the rules between choices that
 * exclude each other. The helper apply builds criteria, derives a draft from them, overrides some
 * draft fields and applies the result. The tables then check three things: a single choice can be
 * counted and undone, an untouched draft changes nothing, and an edit alters just the expected
 * fields. The last group calls the interlock functions directly on drafts.
 */
import { fallbackSubcategories } from '../../data/categories/catalogueItems';
import { countAppliedFilters } from '../../search/state/countAppliedFilters';
import { defaultCriteria } from '../../search/state/criteriaSteps';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { dateSelectionOf } from '../datePicker/DatePickerProvider';
import { applyDraft } from './applyDraft';
import { DEFAULT_DRAFT, draftOf, type FilterDraft, isDefaultDraft } from './FilterDraft';
import { chooseNeighborhoods, chooseOnline, choosePrice, chooseSort } from './interlocks';

const MUSIC = 'QuorviaCategory/103';
const ARTS = 'QuorviaCategory/105';
/**
 * Its parent among the fallback subcategories is MUSIC, on which the expected tags below rely.
 */
const A_MUSIC_GENRE = 'QuorviaSubCategory/3004';
/**
 * Not among the fallback subcategories, so no parent can be found for it.
 */
const UNKNOWN_GENRE = 'QuorviaSubCategory/9';
const NEIGHBORHOODS = [{ key: 'soho', display_name: 'SoHo', doc_count: 1 }];
/**
 * Has to match what the mid price choice writes, down to the order of its keys: hasEqualValues
 * compares nested objects as JSON text, where the order counts.
 */
const UP_TO_25 = { minimum_price: 0, maximum_price: 2500, currency: 'USD' };

type Criteria = Partial<EventSearchState>;
type Draft = Partial<FilterDraft>;

/**
 * The first argument changes the criteria before the draft is derived, the second changes the
 * draft afterwards, as a user's edits would.
 */
function apply(given: Criteria, changes: Draft = {}) {
  // The query is a field that the draft does not control, so comparing whole results also shows
  // that it is carried over.
  const before = { ...defaultCriteria(), q: 'jazz', ...given };
  const draft = { ...draftOf(before, fallbackSubcategories, NEIGHBORHOODS), ...changes };
  // The dates are read from the same criteria, so a change in the draft never comes with a new
  // date choice.
  return { before, after: applyDraft(before, draft, dateSelectionOf(before), fallbackSubcategories) };
}

/**
 * Values that differ from the defaults, used one at a time because some exclude each other, such
 * as neighborhoods and online. The satisfies check stops compilation if a required draft field has
 * no value here.
 */
const ONE_OF_EACH = {
  categories: ['103'],
  subcategories: [A_MUSIC_GENRE],
  neighborhoods: ['soho'],
  priceRange: 'mid_price_filter',
  isPaidOnly: true,
  isOnlineOnly: true,
  sort: 'date_and_time',
} satisfies FilterDraft;

it.each(Object.entries(ONE_OF_EACH))('%s: %j is applied, counted and reset', (field, value) => {
  const { before, after } = apply({}, { [field]: value });
  // Identity is enough here, since applyDraft returns the given object when nothing changes.
  expect(after).not.toBe(before);
  // Only a link can ask for paid events.
  expect(countAppliedFilters(after)).toBe(field === 'isPaidOnly' ? 0 : 1);
  // A draft that differs from the default in this one field must be recognised as resettable.
  const canReset = !isDefaultDraft({ ...DEFAULT_DRAFT, [field]: value });
  // Applies the default draft to the changed criteria and expects the starting point back, query
  // included. The flag sits in the same array so that one assertion covers both.
  expect([canReset, apply(after, DEFAULT_DRAFT).after]).toEqual([true, before]);
});

describe('applying a draft', () => {
  // The tags in this table already stand in the order that applyDraft writes, subcategories first.
  // Another order would count as a change, because lists are compared by position.
  it.each<Criteria>([
    {},
    { dates: 'choose_a_date', date_range: { from: '2027-03-14', to: '2027-03-20' } },
    { dates: 'choose_a_date' },
    { places_or: ['soho'] },
    { places_or: [] },
    { tags: [A_MUSIC_GENRE, UNKNOWN_GENRE, ARTS] },
    { price: 'paid' },
    { price_range: UP_TO_25, sort: 'price', currencies: ['USD'] },
  ])('changes nothing when %j is left untouched', criteria => {
    const { before, after } = apply(criteria);
    // toBe asks for the same object, which is stricter than equal contents.
    expect(after).toBe(before);
  });

  // Each row gives a title, the starting criteria, the edits to the draft and the fields expected
  // to differ afterwards. Rows with empty edits show that applying can still tidy the criteria:
  // ARTS, MUSIC and a music genre become the genre and ARTS. Widening works because the draft
  // selects MUSIC along with its genre, so removing the genre leaves '103' and writes MUSIC.
  it.each<[string, Criteria, Draft, Criteria]>([
    [
      'puts subcategories first and leaves out their category',
      { tags: [ARTS, MUSIC, A_MUSIC_GENRE] },
      {},
      { tags: [A_MUSIC_GENRE, ARTS] },
    ],
    [
      'keeps the category beside an unknown subcategory',
      { tags: [MUSIC, UNKNOWN_GENRE] },
      {},
      { tags: [UNKNOWN_GENRE, MUSIC] },
    ],
    [
      'widens a subcategory to its category',
      { tags: [A_MUSIC_GENRE] },
      { subcategories: [] },
      { tags: [MUSIC] },
    ],
    [
      'drops a range that the date option does not show',
      { date_range: { from: '2027-03-14', to: '2027-03-20' } },
      {},
      { date_range: undefined },
    ],
    [
      'replaces free by a price range',
      { price: 'free' },
      { priceRange: 'mid_price_filter' },
      { price: undefined, price_range: UP_TO_25 },
    ],
    [
      'replaces a price range by free',
      { price_range: UP_TO_25 },
      { priceRange: 'free_events' },
      { price: 'free', price_range: undefined },
    ],
    ['keeps "paid" beside another change', { price: 'paid' }, { categories: ['103'] }, { tags: [MUSIC] }],
    ['drops "paid" after a reset', { price: 'paid' }, DEFAULT_DRAFT, { price: undefined }],
    ['limits the price sort to dollars', {}, { sort: 'price' }, { sort: 'price', currencies: ['USD'] }],
    [
      'lifts that limit with another sort',
      { sort: 'price', currencies: ['USD'] },
      { sort: 'date_and_time' },
      { sort: 'date_and_time', currencies: undefined },
    ],
    [
      'removes neighbourhoods from an online search',
      { places_or: ['soho'] },
      { isOnlineOnly: true },
      { online_events_only: true, places_or: undefined },
    ],
    [
      'removes neighbourhoods from a search by distance',
      { places_or: ['soho'] },
      { sort: 'distance' },
      { sort: 'distance', places_or: undefined },
    ],
  ])('%s', (_, criteria, changes, written) => {
    const { before, after } = apply(criteria, changes);
    // Expected fields are laid over the starting criteria, so an unexpected change elsewhere fails
    // too. toEqual treats undefined like a missing field, which is how a row says that a field
    // must be gone.
    expect(after).toEqual({ ...before, ...written });
  });
});

describe('choices that exclude each other', () => {
  // Each row gives a title, the draft before the choice, the choice and the draft after it, both
  // drafts written as differences from the default.
  it.each<[string, Draft, (draft: FilterDraft) => Draft, Draft]>([
    [
      'free ends the price sort',
      { sort: 'price' },
      draft => choosePrice(draft, 'free_events'),
      { priceRange: 'free_events' },
    ],
    [
      'a price limit keeps it and ends "paid"',
      { sort: 'price', isPaidOnly: true },
      draft => choosePrice(draft, 'max_price_filter'),
      { sort: 'price', priceRange: 'max_price_filter' },
    ],
    [
      'online ends neighbourhoods and the price sort',
      { sort: 'price', neighborhoods: ['soho'] },
      draft => chooseOnline(draft, true),
      { isOnlineOnly: true },
    ],
    [
      'online keeps the distance sort',
      { sort: 'distance' },
      draft => chooseOnline(draft, true),
      { sort: 'distance', isOnlineOnly: true },
    ],
    [
      'a neighbourhood ends online and the distance sort',
      { sort: 'distance', isOnlineOnly: true },
      draft => chooseNeighborhoods(draft, ['soho']),
      { neighborhoods: ['soho'] },
    ],
    [
      'no neighbourhood ends neither',
      { sort: 'distance', isOnlineOnly: true },
      draft => chooseNeighborhoods(draft, []),
      { sort: 'distance', isOnlineOnly: true },
    ],
    [
      'the distance sort ends neighbourhoods',
      { neighborhoods: ['soho'] },
      draft => chooseSort(draft, 'distance'),
      { sort: 'distance' },
    ],
    [
      'the price sort ends free and online',
      { priceRange: 'free_events', isOnlineOnly: true },
      draft => chooseSort(draft, 'price'),
      { sort: 'price' },
    ],
  ])('%s', (_, given, choose, expected) => {
    const draft = { ...DEFAULT_DRAFT, ...given };
    // The returned changes are merged over the draft before comparing. A field that the row leaves
    // out must be at its default: after choosing free, the missing sort means that the price sort
    // was undone.
    expect({ ...draft, ...choose(draft) }).toEqual({ ...DEFAULT_DRAFT, ...expected });
  });
});
