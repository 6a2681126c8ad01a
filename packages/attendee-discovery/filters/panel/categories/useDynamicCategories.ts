import { useState } from 'react';
import type { CategoryItem } from '../../../data/categories/CategoryItem';
import { generateAllCategoriesAndSubcategories } from '../../../data/categories/catalogueItems';
import { OTHER_CATEGORY_ID } from '../../../data/categories/categoryCatalogue';
import { categoryTag } from '../../../data/categories/categoryTags';

type Items = readonly CategoryItem[];

/** The location's categories without "Other"; with "Show all", followed by the rest of the catalogue. */
export function useDynamicCategories(categories: Items, subcategories: Items) {
  const [catalogue] = useState(() => generateAllCategoriesAndSubcategories());
  const [showAllCategories, setShowAllCategories] = useState(false);

  const offered = categories.filter(({ tag }) => tag !== categoryTag(OTHER_CATEGORY_ID));
  const categoriesToUse = showAllCategories ? completed(offered, catalogue.categories) : offered;
  const subcategoriesToUse = showAllCategories
    ? completed(subcategories, catalogue.subcategories)
    : subcategories;

  return {
    categoriesToUse,
    subcategoriesToUse,
    subcategoriesByParent: groupByParent(subcategoriesToUse),
    showAllCategories,
    setShowAllCategories,
  };
}

function completed(items: Items, catalogue: Items): Items {
  const tags = new Set(items.map(({ tag }) => tag));
  return [...items, ...catalogue.filter(({ tag }) => !tags.has(tag))];
}

function groupByParent(subcategories: Items): ReadonlyMap<string | undefined, Items> {
  const groups = new Map<string | undefined, Items>();
  for (const item of subcategories) {
    groups.set(item.parentCategoryTag, [...(groups.get(item.parentCategoryTag) ?? []), item]);
  }
  return groups;
}
