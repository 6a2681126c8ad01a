/*
 * Turns an edited draft back into search criteria. Fields that the draft controls are rebuilt from
 * it, dates come from the separate date selection, and the remaining fields are carried over.
 */
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { convertCategoriesToTags } from '../../data/categories/categoryTags';
import { getDateObjectForAPIRequests } from '../../search/getDateObjectForAPIRequests';
import { SortingCriteria } from '../../search/SortingCriteria';
import type { EventSearchState } from '../../search/state/EventSearchState';
import type { DateSelection } from '../datePicker/DatePickerProvider';
import { type FilterDraft, parentTagsOf } from './FilterDraft';
import { hasEqualValues } from './hasEqualValues';
import { PRICE_CURRENCY, priceFieldsOf } from './priceChoice';

/** The criteria with the draft's filters in place of their own; the same object if the draft changes nothing. */
export function applyDraft(
  criteria: EventSearchState,
  draft: FilterDraft,
  { selectedDate, startDate, endDate }: DateSelection,
  knownSubcategories: readonly CategoryItem[],
): EventSearchState {
  const { neighborhoods, isOnlineOnly, sort } = draft;
  // These fields are taken out first because the object below sets them only where they apply.
  // Left in, an old price of 'paid' or an old neighborhood list would survive a reset.
  const { date_range, price, price_range, currencies, places_or, ...kept } = criteria;
  // Holds the exclusions even if the draft breaks them: ['soho'] together with isOnlineOnly writes
  // no places_or.
  const keepsNeighborhoods = neighborhoods.length > 0 && !isOnlineOnly && sort !== SortingCriteria.DISTANCE;
  const next: EventSearchState = {
    ...kept,
    ...getDateObjectForAPIRequests(selectedDate, startDate, endDate),
    tags: tagsOf(draft, knownSubcategories),
    online_events_only: isOnlineOnly,
    ...priceFieldsOf(draft.priceRange, draft.isPaidOnly),
    sort,
    ...(sort === SortingCriteria.PRICE && { currencies: [PRICE_CURRENCY] }),
    ...(keepsNeighborhoods && { places_or: neighborhoods }),
  };
  // Callers can tell an unchanged search by identity. Criteria with an empty places_or also come
  // back as they were, although next has no such field.
  return hasEqualValues(next, criteria) ? criteria : next;
}

/** A chosen subcategory stands in for its category, whose own tag would widen the search again. */
function tagsOf({ categories, subcategories }: FilterDraft, knownSubcategories: readonly CategoryItem[]) {
  // With Music and one of its genres chosen, only the genre's tag is written. A subcategory that
  // is not among the known ones covers no category, so both tags stay.
  const covered = parentTagsOf(subcategories, knownSubcategories);
  return [...subcategories, ...convertCategoriesToTags(categories).filter(tag => !covered.includes(tag))];
}
