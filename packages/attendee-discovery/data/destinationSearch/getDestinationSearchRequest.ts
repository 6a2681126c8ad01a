/*
 * Sends one destination search and checks the answer. An experiment first decides whether place
 * ids may stay beside another kind of place; the search is then corrected in a copy, posted and
 * read. A failed request and an unusable answer are treated alike: both are logged, with the body
 * passed through withoutPrivateFields, and rejected.
 */
import {
  asNumber,
  asRecord,
  asText,
  ExperimentsClient,
  isExperimentEnabled,
  platformApi,
  required,
} from 'attendee-common';
import { PLACE_ID_TO_SEARCH_EXPERIMENT } from '../../config/experiments';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvents } from '../../events/model/readDestinationEvent';
import { DYNAMIC_CATEGORY_AGGREGATIONS, NEIGHBORHOOD_AGGREGATIONS } from '../../search/aggregations';
import { SortingCriteria } from '../../search/SortingCriteria';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import type { DestinationSearchBody, EventSearch } from './buildSearchBody';
import { destinationSearchPath } from './destinationSearchPath';

export interface Pagination {
  object_count: number;
  page_size: number;
  /** The token of the next page; absent on the last. */
  continuation?: string;
}

interface DestinationSearchResponse {
  events: { pagination: Pagination; results: DestinationEvent[]; aggs?: unknown };
}

export async function getDestinationSearchRequest(
  given: DestinationSearchBody,
  signal?: AbortSignal,
): Promise<DestinationSearchResponse> {
  const keepsPlaceId = isExperimentEnabled(
    await ExperimentsClient.getExperiment(PLACE_ID_TO_SEARCH_EXPERIMENT),
  );
  const url = destinationSearchPath(given.stable_id);
  const body = { ...given, event_search: corrected(given.event_search, keepsPlaceId) };
  try {
    // Both the await and the reading belong inside the try, so that an answer without events is
    // logged too.
    return readResponse(await platformApi.post(url, body, { isRead: true, signal }));
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SEARCH), { error, url, body: withoutPrivateFields(body) });
    throw error;
  }
}

/** Without the experiment a search names one kind of place: neighbourhoods, else a point, else place ids. */
function corrected(given: EventSearch, keepsPlaceId: boolean): EventSearch {
  // The deletions below work on this copy and leave the caller's search as it was.
  const search = { ...given };
  // An explicit range replaces the named choice: 'choose_a_date' with a range sends only the
  // range.
  if (search.date_range) delete search.dates;
  // An online search has no place to measure a distance from.
  if (search.online_events_only && search.sort === SortingCriteria.DISTANCE) {
    search.sort = SortingCriteria.DATE_AND_TIME;
  }
  // Tests the length, so an empty list is removed and no longer counts as a place in the next
  // condition. That is why this step comes first.
  if (search.places_or?.length) delete search.point_radius;
  else delete search.places_or;
  // With places ['1'] and a point, the point alone is sent; with the experiment on, both are.
  if ((search.places_or || search.point_radius) && !keepsPlaceId) delete search.places;
  // The Set keeps the first position of each name, so ['places_borough', 'tags'] stays in front
  // and nothing is asked for twice.
  search.aggs = [
    ...new Set([...(search.aggs ?? []), ...NEIGHBORHOOD_AGGREGATIONS, ...DYNAMIC_CATEGORY_AGGREGATIONS]),
  ];
  return search;
}

function readResponse(response: unknown): DestinationSearchResponse {
  // Only `events` and its `results` are indispensable, and reading fails without them. Missing
  // page numbers become 0, and an empty continuation becomes undefined, which marks the last page.
  const events = required(asRecord(asRecord(response)?.events), 'events');
  const pagination = asRecord<Pagination>(events.pagination);
  return {
    events: {
      pagination: {
        object_count: asNumber(pagination?.object_count) ?? 0,
        page_size: asNumber(pagination?.page_size) ?? 0,
        continuation: asText(pagination?.continuation) || undefined,
      },
      results: required(readDestinationEvents(events.results), 'results'),
      aggs: asRecord(events.aggs),
    },
  };
}
