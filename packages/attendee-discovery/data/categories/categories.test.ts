/*
 * Checks how category lists are built from the catalogue and from search aggregations, how they
 * are sorted, and how entities and platform records are read. Buckets come from aggsOf, whose ids
 * decide what kind of item they describe. The translations are shared module state, so they are
 * reset before each test.
 */
import { HTTPClient } from 'attendee-common';
import { mapCategory, mapSubCategory } from './CategoryEntity';
import {
  fallbackCategories,
  fallbackSubcategories,
  generateAllCategoriesAndSubcategories,
} from './catalogueItems';
import {
  extractDynamicCategoriesFromAggregations,
  sortDynamicCategoriesByDocCount,
} from './dynamicCategories';
import { getCategories } from './getCategories';
import {
  getLocalizedCategoryOrSubCategoryName,
  initializeTranslatedCategoryNames,
} from './translatedCategoryNames';

/**
 * An id of three characters makes a category key, any other length a subcategory key: '110' gives
 * QuorviaCategory/110 and '0005' gives QuorviaSubCategory/0005. A count left out is read as 0.
 */
const aggsOf = (...buckets: [id: string, count?: number][]) => ({
  qv_category_tags: {
    buckets: buckets.map(([id, doc_count]) => ({
      key: `${id.length === 3 ? 'QuorviaCategory' : 'QuorviaSubCategory'}/${id}`,
      display_name: `Bucket ${id}`,
      doc_count,
    })),
  },
});

// Translating everything to '' makes each lookup fall through to the name in the bucket or
// catalogue.
beforeEach(() => initializeTranslatedCategoryNames(() => ''));

it('translates new items but not the fallback lists, and leaves every "Other" out', () => {
  // Runs after the import has already made the fallback lists, which is why those still read
  // "Arts" and "Startups" below.
  initializeTranslatedCategoryNames(source => source.toUpperCase());
  const { categories, subcategories } = generateAllCategoriesAndSubcategories();
  expect([categories.length, subcategories.length]).toEqual([20, 197]);
  expect(subcategories[0]).toMatchObject({
    displayName: 'STARTUPS & SMALL BUSINESS',
    parentCategoryName: 'BUSINESS',
  });
  expect([fallbackCategories[4]?.displayName, fallbackSubcategories[0]?.displayName]).toEqual([
    'Arts',
    'Startups',
  ]);
  expect(getLocalizedCategoryOrSubCategoryName('QuorviaSubCategory/14099', 'fallback')).toBe('OTHER');
  expect(getLocalizedCategoryOrSubCategoryName('QuorviaSubCategory/20999', 'fallback')).toBe('fallback');
});

it("completes a counted category from the catalogue, keeping a counted subcategory's position", () => {
  // Category 110 brings its catalogue subcategories. 10002 keeps its place among them but takes
  // the counted item's value, and with it the catalogue's parent name instead of "Bucket 110".
  // 2001 comes last because its category was not counted, and 3999 and 14099 are dropped as
  // "Other".
  const { subcategories } = extractDynamicCategoriesFromAggregations(
    aggsOf(['2001'], ['10002'], ['110'], ['3999'], ['14099']),
  );
  expect(subcategories.map(item => [item.displayName, item.parentCategoryName])).toEqual([
    ['Beer', 'Bucket 110'],
    ['Bucket 10002', 'Food & Drink'],
    ['Food', 'Bucket 110'],
    ['Spirits', 'Bucket 110'],
    ['Bucket 2001', 'Science & Tech'],
  ]);
});

// 2000 has no remainder after the thousands, 21001 leads to 121 and 0005 to 100, which the
// catalogue lacks, and "jazz" is no number, so all four end up under 199.
it.each([
  ['14999', '114'],
  ['20001', '120'],
  ['2000', '199'],
  ['21001', '199'],
  ['0005', '199'],
  ['jazz', '199'],
])('files subcategory %s under %s', (id, parent) => {
  expect(extractDynamicCategoriesFromAggregations(aggsOf([id])).subcategories[0]?.parentCategoryTag).toBe(
    `QuorviaCategory/${parent}`,
  );
});

it('sorts by count, then by name, with "Other" last', () => {
  // 555 and 110 tie at 2 and keep the order of their buckets. Category 110 adds Beer, Food and
  // Wine without events, which sort by name. 199 and 14999 go last despite their high counts.
  const aggs = aggsOf(['199', 90], ['555', 2], ['110', 2], ['556', 7], ['14999', 50], ['10004', 1]);
  const { categories, subcategories } = extractDynamicCategoriesFromAggregations(aggs);
  const sorted = sortDynamicCategoriesByDocCount(categories, subcategories, aggs);
  expect(sorted.categories.map(item => item.displayName)).toEqual([
    'Bucket 556',
    'Bucket 555',
    'Bucket 110',
    'Bucket 199',
  ]);
  expect(sorted.subcategories.map(item => item.displayName)).toEqual([
    'Bucket 10004',
    'Beer',
    'Food',
    'Wine',
    'Bucket 14999',
  ]);
});

it.each([undefined, {}, { qv_category_tags: { buckets: 'none' } }])('copes with the aggregation %j', aggs => {
  expect(extractDynamicCategoriesFromAggregations(aggs)).toEqual({ categories: [], subcategories: [] });
  // toBe asks for the very same array: without readable buckets the input is handed back, not a
  // sorted copy.
  expect(sortDynamicCategoriesByDocCount(fallbackCategories, [], aggs).categories).toBe(fallbackCategories);
});

it('maps a completion only as its own kind', () => {
  const entity = {
    qv_entity_id: 'tag',
    qv_entity_type: 'QuorviaSubCategory',
    qv_parent_entity_id: 'parent',
    qv_parent_entity_name: 'Music',
    query: 'Jazz',
  };
  expect(mapCategory(entity)).toBeUndefined();
  expect(mapSubCategory(entity)).toEqual({
    type: 'subcategory',
    tag: 'tag',
    parentCategoryTag: 'parent',
    parentCategoryName: 'Music',
    displayName: 'Jazz',
  });
});

it("fetches the platform's list, skips broken records and rejects on an error record", async () => {
  jest.spyOn(console, 'log').mockImplementation();
  expect(await getCategories()).toContainEqual({ id: '103', name: 'Music', name_localized: 'Music' });

  const get = jest.spyOn(HTTPClient.prototype, 'get');
  // null is skipped, the numeric id becomes text, and the missing localised name is taken from
  // `name`.
  get.mockResolvedValueOnce({ categories: [null, { id: 110, name: 'Food' }] });
  expect(await getCategories()).toEqual([{ id: '110', name: 'Food', name_localized: 'Food' }]);
  // The call itself resolves here; the error record alone must make it reject.
  get.mockResolvedValueOnce({ status_code: 500 });
  await expect(getCategories()).rejects.toThrow();
});
