/*
 * Turns search criteria into the body of a destination search. The criteria are copied with
 * `dedup` switched on, and correctOnlineLocationRequest makes the places and the online flag
 * agree. The stable id is awaited last, so the body is ready only once the experiments client has
 * answered.
 */
import { ExperimentsClient, getHeapMetadata, Logger } from 'attendee-common';
import type { EventSearchState } from '../../search/state/EventSearchState';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';
import { expandDestinationEvent } from './expansions';

export type EventSearch = Partial<EventSearchState> & { dedup?: boolean };

export interface DestinationSearchBody {
  event_search: EventSearch;
  'expand.destination_event'?: readonly string[];
  app_rebrand: true;
  browse_surface: 'search';
  stable_id?: string;
}

/** The first page asks for no expansions, so that it comes back quickly. */
export async function buildSearchBody(
  criteria: EventSearchState,
  page: number,
): Promise<DestinationSearchBody> {
  return {
    event_search: correctOnlineLocationRequest({ ...criteria, dedup: true }),
    ...(page > 0 && { 'expand.destination_event': expandDestinationEvent }),
    app_rebrand: true,
    browse_surface: 'search',
    stable_id: await readStableId(),
  };
}

/** An online search names no place, and an empty list of places is an online search. */
export function correctOnlineLocationRequest(criteria: EventSearch): EventSearch {
  if (criteria.online_events_only) {
    // Leaves the key out of a copy, so the caller's criteria keep their point.
    const { point_radius: _dropped, ...others } = criteria;
    return { ...others, places: [] };
  }
  // Only an empty list sets the flag. With `places` absent the length is undefined, not 0, and the
  // flag stays as given.
  return { ...criteria, ...(criteria.places?.length === 0 && { online_events_only: true }) };
}

async function readStableId(): Promise<string> {
  const stableId = await ExperimentsClient.stableID();
  // A missing id is logged and tracked but does not stop the search; destinationSearchPath then
  // leaves it out of the query.
  if (!stableId) {
    Logger.log('Stable ID is not set', stableId);
    trackEvent({
      action: HEAP_EVENTS.SEARCH_STABLE_ID_NOT_SET,
      params: getHeapMetadata({
        heapCategory: HEAP_CATEGORIES.SEARCH,
        customMetadata: { stable_id: stableId },
      }),
    });
  }
  return stableId;
}
