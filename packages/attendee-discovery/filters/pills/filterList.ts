/*
 * Builds the pills in two steps: first the names that apply, without values, then the labels from
 * the search criteria, with the set filters moved to the front. A filter counts as set by its
 * labels and not by its criteria, so a selection that no label can be found for looks unset.
 */
import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import type { PlatformCategory } from '../../data/categories/getCategories';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { type FilterKey, FilterKeys, type FilterListItem } from './FilterKeys';
import {
  getCategoryLabel,
  getDateLabel,
  getNeighborhoodsLabel,
  getOnlineLabel,
  getPriceLabel,
  getPriceRangeLabel,
  getSortLabel,
} from './filterLabels';

export function defaultFilterList(hasNeighborhoods = false): FilterListItem[] {
  return Object.values(FilterKeys)
    .filter(name => name !== FilterKeys.NEIGHBORHOOD || hasNeighborhoods)
    .map(name => ({ name, selectedValues: [] }));
}

/** The pills with their values filled in, the set ones first. */
export function derivedFilterList(
  filters: readonly FilterListItem[],
  criteria: EventSearchState,
  categories: readonly PlatformCategory[],
  neighborhoods: readonly NeighborhoodItem[],
  subcategories: readonly CategoryItem[],
): FilterListItem[] {
  // A price value takes precedence over a price range: with both 'free' and a $25 limit, the pill
  // reads "Free".
  const values: Record<FilterKey, string[]> = {
    Date: getDateLabel(criteria.dates, criteria.date_range?.from, criteria.date_range?.to),
    Categories: getCategoryLabel(criteria.tags, categories, subcategories),
    Neighborhood: getNeighborhoodsLabel(neighborhoods, criteria.places_or),
    Price: criteria.price ? getPriceLabel(criteria.price) : getPriceRangeLabel(criteria.price_range),
    Online: getOnlineLabel(criteria.online_events_only),
    Sort: getSortLabel(criteria.sort),
  };
  // Only the names of the incoming items are used; their values are replaced.
  const filled = filters.map(({ name }) => ({ name, selectedValues: values[name] }));
  // Both halves keep their order. With Date and Sort set, the row is Date, Sort, and then the
  // others as before.
  return [...filled.filter(isSet), ...filled.filter(filter => !isSet(filter))];
}

export const isSet = (filter: FilterListItem) => filter.selectedValues.length > 0;
