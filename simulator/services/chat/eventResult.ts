/*
 * Turns the platform's record of an event into the shape of a search result, renaming some fields
 * and passing the others on.
 */
import { destinationEvent } from '../events/destinationEvent';
import type { ListedEvent } from '../events/listedEvents';

/** An event as the search service lists it. */
export function eventResult(event: ListedEvent) {
  // Fields named here stay out of `record`; without that, the spread below would also send them
  // under their old names.
  const { image_large, primary_venue, ticket_availability, id, ...record } = destinationEvent(event);
  // Without availability the flags and the price are undefined, and JSON leaves them out.
  const {
    minimum_ticket_price: price,
    is_free,
    is_sold_out,
    has_available_tickets,
  } = ticket_availability ?? {};
  return {
    ...record,
    quorvia_event_id: id,
    imageUrl: image_large?.url,
    venue: primary_venue && {
      name: primary_venue.name,
      address: {
        city: primary_venue.address.city,
        region: primary_venue.address.region,
        country: primary_venue.address.country,
        latitude: Number(primary_venue.address.latitude),
        longitude: Number(primary_venue.address.longitude),
      },
    },
    isFree: is_free,
    isSoldOut: is_sold_out,
    hasAvailableTickets: has_available_tickets,
    minPrice: price && { currency: price.currency, minPriceValue: price.value },
  };
}
