/*
 * Computes what a new choice changes in the draft, including the older choices it ends. The
 * functions only read the draft; the caller has to merge the returned fields over it.
 */
import { PriceRangeCriteria } from '../../search/PriceRangeCriteria';
import { SortingCriteria } from '../../search/SortingCriteria';
import type { FilterDraft } from './FilterDraft';

// Some choices exclude each other, and the newest wins. Each function returns the fields that a choice changes.

type Changes = Partial<FilterDraft>;

/**
 * Picking a price, even ANY_PRICE, ends a search for paid events only.
 */
export const choosePrice = (draft: FilterDraft, priceRange: PriceRangeCriteria): Changes => ({
  ...(priceRange === PriceRangeCriteria.FREE_EVENTS && withoutSort(draft, SortingCriteria.PRICE)),
  priceRange,
  isPaidOnly: false,
});

/**
 * Turning it on with the price sort and ['soho'] empties the neighborhoods and returns to
 * relevance. The distance sort stays, and turning it off restores nothing.
 */
export const chooseOnline = (draft: FilterDraft, isOnlineOnly: boolean): Changes => ({
  ...(isOnlineOnly && { neighborhoods: [], ...withoutSort(draft, SortingCriteria.PRICE) }),
  isOnlineOnly,
});

/**
 * An empty list excludes nothing, so clearing the neighborhoods leaves online and the sort alone.
 */
export const chooseNeighborhoods = (draft: FilterDraft, neighborhoods: readonly string[]): Changes => ({
  ...(neighborhoods.length > 0 && { isOnlineOnly: false, ...withoutSort(draft, SortingCriteria.DISTANCE) }),
  neighborhoods,
});

export function chooseSort(draft: FilterDraft, sort: SortingCriteria): Changes {
  if (sort === SortingCriteria.DISTANCE) return { sort, neighborhoods: [] };
  if (sort !== SortingCriteria.PRICE) return { sort };
  // Only free conflicts with the price sort; a price limit is kept.
  const isFree = draft.priceRange === PriceRangeCriteria.FREE_EVENTS;
  return { sort, isOnlineOnly: false, ...(isFree && { priceRange: PriceRangeCriteria.ANY_PRICE }) };
}

/**
 * The empty object adds no sort key when spread, so another sort survives the merge.
 */
const withoutSort = (draft: FilterDraft, sort: SortingCriteria): Changes =>
  draft.sort === sort ? { sort: SortingCriteria.RELEVANCE } : {};
