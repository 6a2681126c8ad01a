/*
 * Requests one page of a collection's public events, either the current and future ones or the
 * past ones. The page is handed on as it came; `useEventList` reads the records in it.
 */
import { type Page, pathSegment, platformApi } from 'attendee-common';
import { FETCH_COLLECTION_EVENTS, traceRequest } from '../../telemetry/traces';

export type TimeFilter = 'current_future' | 'past';

interface CollectionEventsRequest {
  collectionId: string;
  timeFilter: TimeFilter;
  continuation?: string;
}

/** One page of a collection's events, the closest to today first. */
export const fetchCollectionEvents = ({
  collectionId,
  timeFilter,
  continuation,
}: CollectionEventsRequest): Promise<Page> =>
  traceRequest(FETCH_COLLECTION_EVENTS, {
    // The order turns with the filter. On March 15, ascending starts put March 16 before April 1,
    // and descending ones put March 14 before March 1.
    request: async () =>
      platformApi.get<Page>(`/collections/${pathSegment(collectionId)}/events/public/`, {
        expand: 'logo,venue,ticket_availability,promoted_listing_metadata',
        continuation,
        order_by: timeFilter === 'current_future' ? 'start_asc' : 'start_desc',
        time_filter: timeFilter,
      }),
    failure: 'Failed to fetch collection events',
  });
