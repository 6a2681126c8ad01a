import {
  extractDynamicCategoriesFromAggregations,
  sortDynamicCategoriesByDocCount,
} from '../categories/dynamicCategories';

/** The categories and subcategories in a response's `aggs`, in display order. Either list may be empty. */
export function extractSortedCategories(aggs: unknown) {
  const { categories, subcategories } = extractDynamicCategoriesFromAggregations(aggs);
  return sortDynamicCategoriesByDocCount(categories, subcategories, aggs);
}
