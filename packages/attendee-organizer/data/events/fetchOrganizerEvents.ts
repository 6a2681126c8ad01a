/*
 * Requests one page of an organizer's live or completed events and hands it on unread.
 * `useFetchOrganizerEvents` supplies the continuation for each page, and the status also goes into
 * the request's trace.
 */
import { type Page, pathSegment, platformApi } from 'attendee-common';
import { FETCH_ORGANIZER_EVENTS, traceRequest } from '../../telemetry/traces';

export type EventStatus = 'live' | 'completed';

interface EventsRequest {
  organizerId: string;
  status: EventStatus;
  /** Leaves out what started earlier. Only for completed events. */
  startDateRange?: string;
  /**
   * True unless the caller says otherwise.
   */
  onlyPublic?: boolean;
  continuation?: string;
}

/**
 * Sent as one list joined by commas. From `venue` and `ticket_availability`, `mapToEvent` takes
 * the place, the price and the sold-out state.
 */
const EXPANSIONS = [
  'event_sales_status',
  'ticket_availability',
  'image',
  'saves',
  'refund_policy',
  'music_properties',
  'series',
  'has_digital_content',
  'venue',
];

/** One page of an organizer's events. */
export function fetchOrganizerEvents({
  organizerId,
  status,
  startDateRange,
  onlyPublic = true,
  continuation,
}: EventsRequest): Promise<Page> {
  return traceRequest(FETCH_ORGANIZER_EVENTS, {
    // A `startDateRange` given for live events is dropped without an error.
    request: async () =>
      platformApi.get<Page>(`/organizers/${pathSegment(organizerId)}/events/`, {
        status,
        only_public: String(onlyPublic),
        include_count: 'false',
        expand: EXPANSIONS.join(','),
        'start_date.range_start': status === 'completed' ? startDateRange : undefined,
        continuation,
      }),
    failure: 'Failed to fetch organizer events',
    attributes: { status },
  });
}
