/*
 * Holds the filter choices that aren't applied yet. State keeps only the fields the user changed,
 * and each render lays them over a draft derived from the current search. Handlers for price,
 * online, neighborhoods and sort go through interlock functions that see the whole draft, so one
 * choice can affect other fields. Dates stay in the picker context.
 */
import { useState } from 'react';
import { useLocation } from '../../location/LocationProvider';
import { isSamePlace } from '../../location/model/isSamePlace';
import { DateOption } from '../../search/DateOption';
import type { PriceRangeCriteria } from '../../search/PriceRangeCriteria';
import type { SortingCriteria } from '../../search/SortingCriteria';
import { useSearchContext } from '../../search/state/SearchProvider';
import { useDatePickerContext } from '../datePicker/DatePickerProvider';
import { DEFAULT_DRAFT, draftOf, type FilterDraft, isDefaultDraft } from './FilterDraft';
import { chooseNeighborhoods, chooseOnline, choosePrice, chooseSort } from './interlocks';

export type DraftHandlers = ReturnType<typeof useFilterDraft>['handlers'];

/** The working copy is the user's changes over the search, so a list that arrives late never undoes a tick. */
export function useFilterDraft() {
  const { eventSearchState, dynamicSubcategories, neighborhoods } = useSearchContext();
  const { selectedDate, resetDates } = useDatePickerContext();
  const [changes, setChanges] = useState<Partial<FilterDraft>>({});

  // The position can arrive while the panel is open. Neighbourhoods of the former city would match nothing.
  const { location } = useLocation();
  const [knownLocation, setKnownLocation] = useState(location);
  // Setting state during render makes React render again before any child sees the old
  // neighborhoods. knownLocation has to be updated in the same step, or the check would succeed
  // each time and the render would loop.
  if (!isSamePlace(knownLocation, location)) {
    setKnownLocation(location);
    setChanges(({ neighborhoods: _, ...others }) => others);
  }

  // The order of the spreads matters: with date order in the search and distance picked here, the
  // draft has distance. Untouched fields keep following the search.
  const draft = { ...draftOf(eventSearchState, dynamicSubcategories, neighborhoods), ...changes };
  const change = (fields: Partial<FilterDraft>) => setChanges(current => ({ ...current, ...fields }));

  return {
    draft,
    handlers: {
      setPriceRange: (choice: PriceRangeCriteria) => change(choosePrice(draft, choice)),
      handleShowOnlineEventsOnly: (isOn: boolean) => change(chooseOnline(draft, isOn)),
      handleSelectNeighborhoods: (keys: readonly string[]) => change(chooseNeighborhoods(draft, keys)),
      handleSorting: (sort: SortingCriteria) => change(chooseSort(draft, sort)),
      setSelectedDynamicCategories: (categories: readonly string[]) => change({ categories }),
      setSelectedDynamicSubcategories: (subcategories: readonly string[]) => change({ subcategories }),
    },
    canReset: selectedDate !== DateOption.CURRENT_FUTURE || !isDefaultDraft(draft),
    // Stores the defaults as changes. Emptying the changes instead would bring back the filters of
    // the search. The date isn't in the draft, so it needs its own reset.
    reset() {
      resetDates();
      change(DEFAULT_DRAFT);
    },
  };
}
