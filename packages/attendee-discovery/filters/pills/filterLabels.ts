/*
 * Turns search criteria into the texts on the pills. The label functions return arrays with one
 * entry per value, and getFilterDisplayLabel joins such an array into a single text. An empty
 * array matters beyond the wording: a filter without labels counts as not set, which decides the
 * pill's place, its look and whether it can be cleared.
 */
import { t } from 'attendee-common';
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { CATEGORY_TAG_PREFIX, convertCategoriesTagsToIDs } from '../../data/categories/categoryTags';
import type { PlatformCategory } from '../../data/categories/getCategories';
import { formatAPItoDate } from '../../formatting/apiDays';
import { DateOption } from '../../search/DateOption';
import { MAX_PRICE_LIMIT, MID_PRICE_LIMIT } from '../../search/PriceRangeCriteria';
import { SortingCriteria } from '../../search/SortingCriteria';
import { getDateOptionTitle } from '../getDateOptionTitle';
import { getScaleNeighborhoodNames } from '../getScaleNeighborhoodNames';

/** A pill's text: its name, or up to two values and a count of the rest. */
export function getFilterDisplayLabel(selectedValues: readonly string[], name: string): string {
  if (selectedValues.length === 0) return name;
  // Values a, b and c give "a, b, +1...", because the two shown are taken off the count.
  const shown = selectedValues.slice(0, 2).join(', ');
  return selectedValues.length > 2 ? `${shown}, +${selectedValues.length - 2}...` : shown;
}

export function getDateLabel(option: DateOption, from?: string, to?: string): string[] {
  // The default option counts as no filter, even if a range comes with it.
  if (option === DateOption.CURRENT_FUTURE) return [];
  const startDate = from ? formatAPItoDate(from) : undefined;
  const endDate = to ? formatAPItoDate(to) : undefined;
  return [getDateOptionTitle({ key: option, startDate, endDate })];
}

/** A chosen subcategory stands in for its category. */
export function getCategoryLabel(
  tags: readonly string[],
  categories: readonly PlatformCategory[],
  subcategories: readonly CategoryItem[],
): string[] {
  // An id without a matching category adds nothing, because flatMap flattens the empty array away.
  const namesOf = (categoryTags: readonly string[]) =>
    convertCategoriesTagsToIDs(categoryTags).flatMap(
      id => categories.find(each => each.id === id)?.name_localized ?? [],
    );

  // Tags that aren't known subcategories drop out here; category tags are handled below.
  const chosen = tags.flatMap(tag => subcategories.find(each => each.tag === tag) ?? []);
  // A category is left out if a chosen subcategory names it as its parent, so Music together with
  // its subcategory Jazz gives just Jazz. The remaining categories come before the subcategories,
  // whatever the order of the tags.
  const covered = new Set(chosen.map(each => each.parentCategoryTag));
  const names = [
    ...namesOf(tags.filter(tag => tag.startsWith(CATEGORY_TAG_PREFIX) && !covered.has(tag))),
    ...chosen.map(each => each.displayName),
  ];
  // The second lookup finds bare category ids.
  return (names.length > 0 ? names : namesOf(tags)).map(name => t(name));
}

export const getNeighborhoodsLabel = (
  neighborhoods: readonly NeighborhoodItem[],
  keys: readonly string[] = [],
) => getScaleNeighborhoodNames(neighborhoods, keys);

/**
 * 'free' is the one price with its own wording. Another value serves as its own translation key.
 */
export const getPriceLabel = (price: string): string[] => [price === 'free' ? t('Free') : t(price)];

/**
 * Only the two known limits have a label. Another maximum, or no range, gives an empty list, and
 * the pill then shows as unset.
 */
export function getPriceRangeLabel(range?: { maximum_price?: number }): string[] {
  if (range?.maximum_price === MID_PRICE_LIMIT) return [t('Under $25')];
  return range?.maximum_price === MAX_PRICE_LIMIT ? [t('Under $50')] : [];
}

export const getOnlineLabel = (isOnline?: boolean): string[] => (isOnline ? [t('Online')] : []);

/**
 * Relevance is the default order and gives no label, so the sort pill counts as set only for the
 * other three.
 */
export function getSortLabel(sort: SortingCriteria): string[] {
  switch (sort) {
    case SortingCriteria.RELEVANCE:
      return [];
    case SortingCriteria.DATE_AND_TIME:
      return [t('Sort: Date')];
    case SortingCriteria.DISTANCE:
      return [t('Sort: Distance')];
    case SortingCriteria.PRICE:
      return [t('Sort: Price')];
  }
}
