import type { CategoryLists } from '../categories/CategoryItem';
import { completed, generateAllCategoriesAndSubcategories } from '../categories/catalogueItems';
import {
  extractDynamicCategoriesFromAggregations,
  sortDynamicCategoriesByDocCount,
} from '../categories/dynamicCategories';

/**
 * The categories in a response's `aggs`, in display order, and all subcategories: one can be chosen and have no events
 * among the results. Either list may be empty.
 */
export function extractSortedCategories(aggs: unknown): CategoryLists {
  const counted = extractDynamicCategoriesFromAggregations(aggs);
  const sorted = sortDynamicCategoriesByDocCount(counted.categories, counted.subcategories, aggs);
  if (sorted.subcategories.length === 0) return sorted;
  const catalogue = generateAllCategoriesAndSubcategories();
  return { ...sorted, subcategories: completed(sorted.subcategories, catalogue.subcategories) };
}
