/*
 * Answers which coming events the friends of a user attend, as a list of cards. The route collects
 * the event ids that the friends attend, keeps the coming events among them, puts those of the
 * home city first and shapes what is left through destinationEvent. Users can ask only with their
 * own id in the path.
 */
import { type Routes, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { destinationEvent } from '../events/destinationEvent';
import { comingEvents, type ListedEvent } from '../events/listedEvents';
import type { Relationships } from '../people/Relationships';
import { homeCity } from '../places/cities';
import { rank } from './feedEvents';

const MAX_EVENTS = 12;

export const friendsEventsRoutes = (relationships: Relationships): Routes => ({
  /** The request names no place. Everybody lives in the home city, so its events come first. */
  'GET /socialgraph/api/v1/users/:id/followings/events': ({ user, params }) => {
    if (signedIn(user).id !== params.id) throw new ServiceError(403, 'These are not your followings');
    const attended = new Set(relationships.friendsOf(params.id).flatMap(({ attending }) => attending));
    // Filtering the coming events, not the ids, gives one card for an event that several friends
    // attend, and drops what is no longer coming.
    const events = comingEvents().filter(({ id }) => attended.has(id));
    const atHome = events.filter(({ city }) => city === homeCity);
    const elsewhere = events.filter(({ city }) => city !== homeCity);
    // Only the home events are shuffled, with the user's id as a fixed seed. The cut comes last,
    // so twelve events at home leave no room for others.
    return { eventCards: [...rank(atHome, params.id), ...elsewhere].slice(0, MAX_EVENTS).map(eventCard) };
  },
});

function eventCard(event: ListedEvent) {
  const record = destinationEvent(event);
  // The empty object covers a record without a price: value is then undefined, and isFree comes
  // out false.
  const { currency, value } = record.ticket_availability?.minimum_ticket_price ?? {};
  return {
    id: event.id,
    name: record.name,
    url: record.url,
    startDate: record.start_date,
    startTime: record.start_time,
    timezone: record.timezone,
    venue: record.primary_venue,
    imageUrl: event.picture?.wide,
    organizerName: event.organizer.name,
    organizerFollowerCount: event.organizer.followers,
    isOnlineEvent: record.is_online_event,
    isFree: value === 0,
    minPrice: { currency, minPriceValue: value },
    maxPrice: { currency, maxPriceValue: value },
    ticketsBy: record.tickets_by,
    ticketsUrl: record.tickets_url,
    eventSalesStatus: {
      salesStatus: record.event_sales_status?.sales_status,
      messageCode: record.event_sales_status?.message_code,
    },
  };
}
