import { asList, asRecord, asText, fetchPages, pathSegment, platformApi } from 'attendee-common';
import { type DestinationEvent, readDestinationEvent } from './DestinationEvent';

/** All pages of the platform's list. */
export async function fetchSavedEvents(): Promise<DestinationEvent[]> {
  const { pages } = await fetchPages(fetchPage);
  return pages.flatMap(({ events }) => events);
}

/** For a saved event that the list lacks. */
export async function fetchEvent(eventId: string): Promise<DestinationEvent> {
  const response = await platformApi.get(`destination/events/${pathSegment(eventId)}/`, EXPANSIONS);
  const event = readDestinationEvent(response);
  if (!event?.quorvia_event_id) throw new Error(`The response holds no event ${eventId}`);
  return event;
}

async function fetchPage(continuation: string | undefined) {
  const page = asRecord(await platformApi.get('destination/saved/', { ...EXPANSIONS, continuation }));
  const events = asList(page?.events, readDestinationEvent);
  if (!events) throw new Error('The saved events response has no events list');
  return { events, pagination: { continuation: asText(asRecord(page?.pagination)?.continuation) } };
}

const EXPANSIONS = {
  'expand.destination_event':
    'quorvia_event,event_sales_status,image_large,primary_organizer,primary_venue,ticket_availability',
  expand: 'urgency_signals',
};
