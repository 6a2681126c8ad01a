import type { NeighborhoodItem } from '../../data/aggregations/extractSortedNeighborhoods';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import {
  CATEGORY_TAG_PREFIX,
  convertCategoriesTagsToIDs,
  SUBCATEGORY_TAG_PREFIX,
} from '../../data/categories/categoryTags';
import { PriceRangeCriteria } from '../../search/PriceRangeCriteria';
import { SortingCriteria } from '../../search/SortingCriteria';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { hasEqualValues } from './hasEqualValues';
import { getPriceRangeCriteriaFromEventSearchProps } from './priceChoice';

/** The panel's working copy, apart from the dates, which it shares with the date picker. */
export interface FilterDraft {
  /** Category ids. */
  categories: readonly string[];
  /** Subcategory tags. */
  subcategories: readonly string[];
  /** Neighbourhood keys. */
  neighborhoods: readonly string[];
  priceRange: PriceRangeCriteria;
  /** A link can ask for paid events, which the panel has no choice for. It holds until a price is chosen. */
  isPaidOnly: boolean;
  isOnlineOnly: boolean;
  sort: SortingCriteria;
}

export const DEFAULT_DRAFT: FilterDraft = {
  categories: [],
  subcategories: [],
  neighborhoods: [],
  priceRange: PriceRangeCriteria.ANY_PRICE,
  isPaidOnly: false,
  isOnlineOnly: false,
  sort: SortingCriteria.RELEVANCE,
};

export const isDefaultDraft = (draft: FilterDraft) => hasEqualValues(draft, DEFAULT_DRAFT);

/** The search's filters. The location's lists may arrive while the panel is open. */
export function draftOf(
  criteria: EventSearchState,
  knownSubcategories: readonly CategoryItem[],
  knownNeighborhoods: readonly NeighborhoodItem[],
): FilterDraft {
  const { tags, places_or = [] } = criteria;
  const subcategories = tags.filter(tag => tag.startsWith(SUBCATEGORY_TAG_PREFIX));
  const categoryTags = [
    ...tags.filter(tag => tag.startsWith(CATEGORY_TAG_PREFIX)),
    ...parentTagsOf(subcategories, knownSubcategories),
  ];
  return {
    categories: convertCategoriesTagsToIDs([...new Set(categoryTags)]),
    subcategories,
    neighborhoods: knownNeighborhoods.length > 0 ? places_or : [],
    priceRange: getPriceRangeCriteriaFromEventSearchProps(criteria),
    isPaidOnly: criteria.price === 'paid',
    isOnlineOnly: criteria.online_events_only,
    sort: criteria.sort,
  };
}

export const parentTagsOf = (tags: readonly string[], knownSubcategories: readonly CategoryItem[]) =>
  knownSubcategories.filter(({ tag }) => tags.includes(tag)).flatMap(item => item.parentCategoryTag ?? []);
