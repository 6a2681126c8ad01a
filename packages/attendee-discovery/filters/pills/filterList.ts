import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import type { PlatformCategory } from '../../data/categories/getCategories';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { FilterKeys, type FilterListItem } from './FilterKeys';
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
  const { DATE, CATEGORY, NEIGHBORHOOD, PRICE, ONLINE, SORT } = FilterKeys;
  const names = [DATE, CATEGORY, ...(hasNeighborhoods ? [NEIGHBORHOOD] : []), PRICE, ONLINE, SORT];
  return names.map(name => ({ name, selectedValues: [] }));
}

/** The pills with their values filled in, the set ones first. */
export function derivedFilterList(
  filters: readonly FilterListItem[],
  criteria: EventSearchState,
  categories: readonly PlatformCategory[],
  neighborhoods: readonly NeighborhoodItem[],
  subcategories: readonly CategoryItem[],
): FilterListItem[] {
  const valuesByName = new Map([
    [FilterKeys.DATE, getDateLabel(criteria.dates, criteria.date_range?.from, criteria.date_range?.to)],
    [FilterKeys.CATEGORY, getCategoryLabel(criteria.tags, categories, subcategories)],
    [FilterKeys.NEIGHBORHOOD, getNeighborhoodsLabel(neighborhoods, criteria.places_or)],
    [
      FilterKeys.PRICE,
      criteria.price ? getPriceLabel(criteria.price) : getPriceRangeLabel(criteria.price_range),
    ],
    [FilterKeys.ONLINE, getOnlineLabel(criteria.online_events_only)],
    [FilterKeys.SORT, getSortLabel(criteria.sort)],
  ]);
  const filled = filters.map(({ name, selectedValues }) => ({
    name,
    selectedValues: valuesByName.get(name) ?? selectedValues,
  }));
  return [...filled.filter(isSet), ...filled.filter(filter => !isSet(filter))];
}

export const isSet = (filter: FilterListItem) => filter.selectedValues.length > 0;
