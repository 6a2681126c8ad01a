/*
 * Rewrites a search result into the field names of the destination API, so that the shared reader
 * and mapper can build the event from it. The id is picked from three candidates, prices and
 * ticket flags are regrouped, and the venue is added after reading because its fallback name needs
 * the locations the reader returns.
 */
import { asRecord, asTextOrDigits, type Unchecked } from 'attendee-common';
import type { DestinationEvent, EventPlace, EventVenue } from '../../events/model/DestinationEvent';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { getBestLocationLabel, mapEvent } from '../../events/model/mapEvent';
import { readDestinationEvent, readVenue } from '../../events/model/readDestinationEvent';

/** An event as the search service sends it. What isn't listed has the name and form of the destination API. */
interface EventResult extends DestinationEvent {
  quorvia_event_id: string;
  id: string;
  imageUrl: string;
  venue: EventVenue;
  isFree: boolean;
  isSoldOut: boolean;
  hasAvailableTickets: boolean;
  minPrice: { currency: string; minPriceValue: number };
  maxPrice: { currency: string; maxPriceValue: number };
}

/** Undefined for a result without an id, which nothing could open. */
export function mapEventResultToEvent(value: unknown): DiscoveryEvent | undefined {
  // Input that isn't a record becomes an empty result, which then fails for want of an id.
  const result = asRecord<EventResult>(value) ?? {};
  const { imageUrl } = result;
  const event = readDestinationEvent({
    eid: [result.eid, result.quorvia_event_id, result.id].map(asTextOrDigits).find(Boolean),
    name: result.name,
    summary: result.summary,
    url: result.url,
    parent_url: result.parent_url,
    start_date: result.start_date,
    start_time: result.start_time,
    timezone: result.timezone,
    num_children: result.num_children,
    is_online_event: result.is_online_event,
    locations: result.locations,
    urgency_signals: result.urgency_signals,
    tickets_url: result.tickets_url,
    tickets_by: result.tickets_by || 'Quorvia',
    image_large: imageUrl ? { url: imageUrl, original: { url: imageUrl } } : undefined,
    ticket_availability: toAvailability(result),
  });
  // Without an event from the reader the chain stops here, before locations is touched.
  return event && mapEvent({ ...event, primary_venue: toVenue(result.venue, event.locations) }, false);
}

function toAvailability({ isFree, isSoldOut, hasAvailableTickets, ...result }: Unchecked<EventResult>) {
  // A missing price stays undefined. If the record is there but its fields aren't, toPrice fills
  // them in.
  const lowest = asRecord<EventResult['minPrice']>(result.minPrice);
  const highest = asRecord<EventResult['maxPrice']>(result.maxPrice);
  return {
    is_free: isFree,
    is_sold_out: isSoldOut,
    has_available_tickets: hasAvailableTickets,
    minimum_ticket_price: lowest && toPrice(lowest.currency, lowest.minPriceValue),
    maximum_ticket_price: highest && toPrice(highest.currency, highest.maxPriceValue),
  };
}

/**
 * { minPriceValue: 2500 } becomes { currency: 'USD', value: 2500 }. An empty currency is replaced
 * as well.
 */
const toPrice = (currency: unknown, value: unknown) => ({ currency: currency || 'USD', value: value || 0 });

function toVenue(value: unknown, places: readonly EventPlace[] = []): EventVenue | undefined {
  const venue = readVenue(value);
  // A place alone is enough for a venue, so an event with locations but no venue still gets a name
  // to show.
  if (!venue && places.length === 0) return undefined;
  // The name comes after the spread, so that it replaces an empty one while the address is kept.
  return { ...venue, name: venue?.name || getBestLocationLabel(places) };
}
