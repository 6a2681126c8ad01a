import type { TransferrableEventsQuery } from './transferRecords';

export const GET_EVENTS_PAGE_SIZE = 10;

export const unfilteredQuery = (order: string, attendee: string): TransferrableEventsQuery => ({
  order,
  attendee,
  page: 1,
  page_size: GET_EVENTS_PAGE_SIZE,
});

/** The service needs a sort order, a whole date range or a whole time range. */
export function areInvalid(query: TransferrableEventsQuery | undefined): boolean {
  const hasDates = query?.start_date_from && query.start_date_to;
  const hasTimes = query?.start_time_from && query.start_time_to;
  return !(query?.sort_by || hasDates || hasTimes);
}

/** An incomplete query is replaced by the default one, which keeps only its search text. */
export function toCompleteQuery(query: TransferrableEventsQuery): TransferrableEventsQuery {
  if (!areInvalid(query)) return query;
  return { ...unfilteredQuery(query.order, query.attendee), name: query.name, sort_by: 'start_date' };
}

/** The default list is a single page. */
export const isPaged = (query: TransferrableEventsQuery) => !areInvalid(query) || Boolean(query.name);

export function toQueryParams({
  order,
  attendee,
  ...fields
}: TransferrableEventsQuery): Record<string, string> {
  return Object.fromEntries(
    Object.entries(fields)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([name, value]) => [name, String(value)]),
  );
}
