/*
 * Fetches saved events from the platform, either the whole list page by page or a single event by
 * its id. Both ways pass the response through readDestinationEvent and throw if its essential part
 * is missing.
 */
import {
  asList,
  asRecord,
  asText,
  fetchPages,
  pathSegment,
  platformApi,
  savedEventExpansions,
} from 'attendee-common';
import { type DestinationEvent, readDestinationEvent } from './DestinationEvent';

/** All pages of the platform's list. */
export async function fetchSavedEvents(): Promise<DestinationEvent[]> {
  const { pages } = await fetchPages(fetchPage);
  return pages.flatMap(({ events }) => events);
}

/** For a saved event that the list lacks. */
export async function fetchEvent(
  eventId: string,
  options: { hasFallback: boolean },
): Promise<DestinationEvent> {
  const path = `destination/events/${pathSegment(eventId)}/`;
  const response = await platformApi.get(path, savedEventExpansions, options);
  const event = readDestinationEvent(response);
  // Without this check, a record that no bookmark can match would pass as the event.
  if (!event?.quorvia_event_id) throw new Error(`The response holds no event ${eventId}`);
  return event;
}

async function fetchPage(continuation: string | undefined) {
  const page = asRecord(
    await platformApi.get('destination/saved/', { ...savedEventExpansions, continuation }),
  );
  const events = asList(page?.events, readDestinationEvent);
  // A malformed response must fail here, or it would look like a user who has saved nothing.
  if (!events) throw new Error('The saved events response has no events list');
  return { events, pagination: { continuation: asText(asRecord(page?.pagination)?.continuation) } };
}
