/*
 * Prepares the category lists for the panel: it filters and, on request, extends the categories,
 * and groups the subcategories under their parents. The lists are derived again on each render;
 * only the catalogue and the toggle are kept as state.
 */
import { useState } from 'react';
import type { CategoryItem } from '../../../data/categories/CategoryItem';
import { completed, generateAllPossibleCategories } from '../../../data/categories/catalogueItems';
import { OTHER_CATEGORY_ID } from '../../../data/categories/categoryCatalogue';
import { categoryTag } from '../../../data/categories/categoryTags';

type Items = readonly CategoryItem[];

/** The location's categories without "Other"; with "Show all", followed by the rest of the catalogue. */
export function useDynamicCategories(categories: Items, subcategories: Items) {
  // The initializer function runs once per mount, so the catalogue is not generated again on later
  // renders.
  const [catalogue] = useState(() => generateAllPossibleCategories());
  const [showAllCategories, setShowAllCategories] = useState(false);

  // Removed before completing, so the catalogue is added to a list without it.
  const offered = categories.filter(({ tag }) => tag !== categoryTag(OTHER_CATEGORY_ID));
  const categoriesToUse = showAllCategories ? completed(offered, catalogue) : offered;

  return {
    categoriesToUse,
    subcategories,
    subcategoriesByParent: groupByParent(subcategories),
    showAllCategories,
    setShowAllCategories,
  };
}

/**
 * Keeps the incoming order within a group. Items without a parent tag share the undefined key,
 * which no category row looks up.
 */
function groupByParent(subcategories: Items): ReadonlyMap<string | undefined, Items> {
  const groups = new Map<string | undefined, Items>();
  for (const item of subcategories) {
    groups.set(item.parentCategoryTag, [...(groups.get(item.parentCategoryTag) ?? []), item]);
  }
  return groups;
}
