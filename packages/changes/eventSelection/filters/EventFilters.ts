/*
 * Describes the values of the filter bar and turns them into an events query. The query starts as
 * the unfiltered one for the order and attendee, and the filters are laid over it.
 */
import type { DayRange } from 'attendee-common';
import { unfilteredQuery } from '../../data/transfers/eventsQuery';
import type { EventSort, TransferrableEventsQuery } from '../../data/transfers/transferRecords';

export interface EventFilters {
  search: string;
  days: DayRange;
  /** Such as "08:00-12:00". */
  slot?: string;
  sort?: EventSort;
}

export const NO_FILTERS: EventFilters = { search: '', days: {} };

export function toEventsQuery(
  order: string,
  attendee: string,
  filters: EventFilters,
): TransferrableEventsQuery {
  // "08:00-12:00" gives "08:00" and "12:00"; without a slot both bounds are undefined.
  const [from, to] = filters.slot?.split('-') ?? [];
  // The spread must come first, or its fields would override the filters. An empty search is sent
  // as undefined, not as an empty name.
  return {
    ...unfilteredQuery(order, attendee),
    name: filters.search || undefined,
    start_date_from: filters.days.start,
    start_date_to: filters.days.end,
    start_time_from: from,
    start_time_to: to,
    sort_by: filters.sort,
  };
}
