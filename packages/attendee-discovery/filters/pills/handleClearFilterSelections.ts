import { DateOption } from '../../search/DateOption';
import { SortingCriteria } from '../../search/SortingCriteria';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { FilterKeys } from './FilterKeys';

type SetCriteria = (update: (criteria: EventSearchState) => EventSearchState) => void;

/** Returns a function that clears the filter of the named pill. */
export const handleClearFilterSelections = (setEventSearchState: SetCriteria) => (name: string) =>
  setEventSearchState(criteria => withoutFilter(criteria, name));

function withoutFilter(criteria: EventSearchState, name: string): EventSearchState {
  const next = { ...criteria };
  switch (name) {
    case FilterKeys.CATEGORY:
      next.tags = [];
      break;
    case FilterKeys.SORT:
      next.sort = SortingCriteria.RELEVANCE;
      // The price sort restricts the currencies. Left behind, that would be a filter nobody can see.
      delete next.currencies;
      break;
    case FilterKeys.DATE:
      next.dates = DateOption.CURRENT_FUTURE;
      delete next.date_range;
      break;
    case FilterKeys.NEIGHBORHOOD:
      delete next.places_or;
      break;
    case FilterKeys.PRICE:
      delete next.price;
      delete next.price_range;
      break;
    case FilterKeys.ONLINE:
      next.online_events_only = false;
      break;
  }
  return next;
}
