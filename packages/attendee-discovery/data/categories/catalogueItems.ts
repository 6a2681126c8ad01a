/*
 * Builds category and subcategory items from the fixed catalogues, and fills other lists up with
 * them. Categories come first, and each then yields its subcategories, which copy its tag and
 * display name. Without a `nameOf`, names are looked up in the translations at the time of the
 * call.
 */
import type { CategoryItem, CategoryLists } from './CategoryItem';
import { CATEGORY_CATALOGUE, OTHER_CATEGORY_ID } from './categoryCatalogue';
import { categoryTag, subcategoryTag } from './categoryTags';
import { OTHER_SUBCATEGORY_IDS, SUBCATEGORY_CATALOGUE } from './subcategoryCatalogue';
import { getLocalizedCategoryOrSubCategoryName } from './translatedCategoryNames';

type NameOf = (tag: string, catalogueName: string) => string;

/** Used while a location has no aggregation. Always in the catalogue's own names, however late this file loads. */
export const { categories: fallbackCategories, subcategories: fallbackSubcategories } =
  generateAllCategoriesAndSubcategories((_tag, name) => name);

/** The whole catalogue without its "Other" entries. */
export function generateAllCategoriesAndSubcategories(nameOf?: NameOf): CategoryLists {
  // The subcategories are made from this list, so leaving "Other" out of it also leaves out
  // anything filed under it.
  const categories = generateAllPossibleCategories(nameOf);
  return { categories, subcategories: generateAllSubcategoriesForCategories(categories, nameOf) };
}

/**
 * Has to stay a function declaration: the fallback lists call it while the module loads, before a
 * const at this place would have its value.
 */
export function generateAllPossibleCategories(
  nameOf: NameOf = getLocalizedCategoryOrSubCategoryName,
): CategoryItem[] {
  return CATEGORY_CATALOGUE.filter(({ id }) => id !== OTHER_CATEGORY_ID).map(({ id, name }) => ({
    type: 'category',
    tag: categoryTag(id),
    displayName: nameOf(categoryTag(id), name),
  }));
}

export function generateAllSubcategoriesForCategories(
  categories: readonly CategoryItem[],
  nameOf: NameOf = getLocalizedCategoryOrSubCategoryName,
): CategoryItem[] {
  // A category may also come from a search. One the catalogue doesn't know, such as
  // QuorviaCategory/555, adds no subcategories.
  return categories.flatMap(parent =>
    (SUBCATEGORY_CATALOGUE[parent.tag] ?? [])
      .filter(({ id }) => !OTHER_SUBCATEGORY_IDS.has(id))
      .map(({ id, name }) => ({
        type: 'subcategory',
        tag: subcategoryTag(id),
        parentCategoryTag: parent.tag,
        parentCategoryName: parent.displayName,
        displayName: nameOf(subcategoryTag(id), name),
      })),
  );
}

/** The items, followed by those that only the catalogue has. */
export function completed(items: readonly CategoryItem[], catalogue: readonly CategoryItem[]) {
  // Compares tags, so an item whose name differs from the catalogue's is not added a second time.
  const tags = new Set(items.map(({ tag }) => tag));
  return [...items, ...catalogue.filter(({ tag }) => !tags.has(tag))];
}
