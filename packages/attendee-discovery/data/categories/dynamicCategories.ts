/*
 * Turns the category buckets of a search's aggregations into category lists and sorts them by
 * event count. The extraction splits the buckets by tag prefix, adds the catalogue's subcategories
 * for each counted category, and lets counted subcategories replace those. Items carry no counts,
 * so the sort reads the buckets again and needs the same `aggs`.
 */
import { asList, asNumber, asRecord, asText, USER_CURRENT_LOCALE } from 'attendee-common';
import type { CategoryItem, CategoryLists } from './CategoryItem';
import { generateAllSubcategoriesForCategories } from './catalogueItems';
import { CATEGORY_CATALOGUE, OTHER_CATEGORY_ID } from './categoryCatalogue';
import { categoryTag, SUBCATEGORY_TAG_PREFIX } from './categoryTags';
import { OTHER_SUBCATEGORY_IDS } from './subcategoryCatalogue';
import { getLocalizedCategoryOrSubCategoryName } from './translatedCategoryNames';

/** The categories that a search's unchecked `aggs` count, each with all of its subcategories. Unsorted. */
export function extractDynamicCategoriesFromAggregations(aggs: unknown): CategoryLists {
  const categories: CategoryItem[] = [];
  const countedSubcategories: CategoryItem[] = [];
  for (const { tag, name } of readBuckets(aggs) ?? []) {
    const displayName = getLocalizedCategoryOrSubCategoryName(tag, name);
    const id = tag.slice(SUBCATEGORY_TAG_PREFIX.length);
    // Any tag without the subcategory prefix is taken for a category. `id` means something only
    // past this check.
    if (!tag.startsWith(SUBCATEGORY_TAG_PREFIX)) categories.push({ type: 'category', tag, displayName });
    else if (!OTHER_SUBCATEGORY_IDS.has(id)) {
      countedSubcategories.push({ type: 'subcategory', tag, ...parentOf(Number(id)), displayName });
    }
  }
  // A repeated key keeps its first position and its last value.
  const byTag = new Map(
    [...generateAllSubcategoriesForCategories(categories), ...countedSubcategories].map(item => [
      item.tag,
      item,
    ]),
  );
  return { categories, subcategories: [...byTag.values()] };
}

/** Most events first, then those without events by name, "Other" last. */
export function sortDynamicCategoriesByDocCount(
  categories: CategoryItem[],
  subcategories: CategoryItem[],
  aggs: unknown,
): CategoryLists {
  const buckets = readBuckets(aggs);
  // Without a list of buckets there is nothing to sort by, so the caller gets its own arrays back.
  if (!buckets) return { categories, subcategories };
  const counts = new Map(buckets.map(({ tag, count }) => [tag, count]));
  return {
    categories: sortItemsByDocCount(categories, counts),
    subcategories: sortItemsByDocCount(subcategories, counts),
  };
}

/**
 * Skips a bucket without a key. A missing count becomes 0, so that the item sorts like one the
 * search did not count.
 */
function readBuckets(aggs: unknown) {
  return asList(asRecord(asRecord(aggs)?.qv_category_tags)?.buckets, value => {
    const bucket = asRecord(value);
    const tag = asText(bucket?.key);
    if (!tag) return undefined;
    return { tag, name: asText(bucket?.display_name) ?? '', count: asNumber(bucket?.doc_count) ?? 0 };
  });
}

/** Category 100 + k owns the subcategory ids from k × 1000 + 1 to k × 1000 + 999. */
function parentOf(subcategoryId: number) {
  // For 10002 the remainder is 2 and the parent 100 + 10 = 110. 2000 has remainder 0, and an id
  // that is no number gives NaN, which fails the comparison; neither gets an id, and both fall to
  // "Other".
  const id = subcategoryId % 1000 >= 1 ? String(100 + Math.floor(subcategoryId / 1000)) : undefined;
  const parent = CATEGORY_CATALOGUE.find(entry => entry.id === id);
  return {
    parentCategoryTag: categoryTag(parent?.id ?? OTHER_CATEGORY_ID),
    parentCategoryName: parent?.name ?? 'Other',
  };
}

function sortItemsByDocCount(items: CategoryItem[], counts: ReadonlyMap<string, number>) {
  const collator = new Intl.Collator(USER_CURRENT_LOCALE);
  // Sorts a copy, because sort works in place and the argument may be a shared list such as the
  // fallback categories.
  return [...items].sort((a, b) => {
    if (isOther(a) !== isOther(b)) return isOther(a) ? 1 : -1;
    const countA = counts.get(a.tag) ?? 0;
    const countB = counts.get(b.tag) ?? 0;
    // Equal counts above zero give 0 and keep their order, as the sort is stable. Names decide
    // only when both counts are zero.
    return countA === 0 && countB === 0 ? collator.compare(a.displayName, b.displayName) : countB - countA;
  });
}

/**
 * The suffix finds "Other" subcategories that the extraction let through, such as 14999.
 */
const isOther = ({ tag }: CategoryItem) => tag === categoryTag(OTHER_CATEGORY_ID) || tag.endsWith('999');
