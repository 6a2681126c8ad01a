/*
 * Builds the function that commits a filter draft. The draft is combined with the search state,
 * the picker's dates and the subcategory list into criteria, which go to the search context only
 * if they are a different object. Then the filters are described once and sent to two analytics
 * calls. The date isn't taken from the draft: it comes from the date picker context.
 */
import { AnalyticsObject, logEventAction } from 'attendee-common';
import { categoryIdOf } from '../../data/categories/categoryTags';
import { useLocation } from '../../location/LocationProvider';
import { useSearchContext } from '../../search/state/SearchProvider';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { homeScreenOf } from '../../telemetry/homeSurface';
import { trackFilterEvent } from '../analytics/filterEvents';
import { getAppliedFilters } from '../analytics/getAppliedFilters';
import { useDatePickerContext } from '../datePicker/DatePickerProvider';
import { applyDraft } from './applyDraft';
import type { FilterDraft } from './FilterDraft';
import { priceFieldsOf } from './priceChoice';

/** Writes a draft to the search if it changes anything, and reports it either way. */
export function useApplyFilters(isActiveSearch: boolean, isLoggedIn: boolean) {
  const search = useSearchContext();
  const dates = useDatePickerContext();
  const { location } = useLocation();

  // Pairs the chosen keys with the lists they come from. Category tags are turned into ids here,
  // while subcategories and neighborhoods go in as they are.
  const describe = (draft: FilterDraft) =>
    getAppliedFilters({
      categories: search.dynamicCategories.map(({ tag, displayName }) => ({
        id: categoryIdOf(tag),
        name: displayName,
      })),
      selectedCategories: draft.categories,
      subcategories: search.dynamicSubcategories,
      selectedSubcategories: draft.subcategories,
      neighborhoods: search.neighborhoods,
      selectedNeighborhoods: draft.neighborhoods,
      date: dates.selectedDate,
      ...priceFieldsOf(draft.priceRange, draft.isPaidOnly),
      sort: draft.sort,
      online_events_only: draft.isOnlineOnly,
      location,
    });

  return (draft: FilterDraft) => {
    const criteria = applyDraft(search.eventSearchState, draft, dates, search.dynamicSubcategories);
    // This compares identity, not content, so applyDraft has to return the object it was given
    // when nothing changes. An equal copy would count as a change.
    if (criteria !== search.eventSearchState) search.setEventSearchState(criteria);

    // Described from the draft, because the search value in this closure is still the one from
    // before the update.
    const appliedFilters = describe(draft);
    const action = isActiveSearch ? HEAP_EVENTS.SEARCH_SHOW_EVENTS : HEAP_EVENTS.HOME_SHOW_EVENTS;
    trackFilterEvent(action, isActiveSearch, appliedFilters);
    logEventAction('Click', AnalyticsObject.FILTERS_APPLIED, {
      screen: homeScreenOf(isActiveSearch),
      isAuthenticated: isLoggedIn,
      customMetadata: { ...SCRIPT_SIDE_MARKER, ...appliedFilters },
    });
  };
}
