/*
 * Counts how many filters a search applies: the single choices that are set, plus each tag and
 * each `places_or` entry; `q` and `date_range` add nothing.
 */
import { DateOption } from '../DateOption';
import { SortingCriteria } from '../SortingCriteria';
import type { EventSearchState } from './EventSearchState';

export function countAppliedFilters(criteria: EventSearchState): number {
  const singleChoices = [
    criteria.dates !== DateOption.CURRENT_FUTURE,
    criteria.price === 'free',
    criteria.online_events_only,
    criteria.sort !== SortingCriteria.RELEVANCE,
    criteria.price_range,
  ];
  return singleChoices.filter(Boolean).length + criteria.tags.length + (criteria.places_or?.length ?? 0);
}
