import { destinationEvent } from '../events/destinationEvent';
import { eventUrl, timesOf } from '../events/eventRecord';
import { byStart, comingEvents, type ListedEvent, listedEvents } from '../events/listedEvents';
import { type FakeOrganizer, organizers } from './organizers';

/** Past events have ids of their own, this much above those of the coming events that they preceded. */
const ID_DISTANCE = 2_000_000_000;
const DAYS_SINCE_LAST_EVENT = 3;

/** Soonest first. */
export const comingEventsOf = (organizer: FakeOrganizer) =>
  comingEvents()
    .filter(event => event.organizer === organizer)
    .sort(byStart);

/** Latest first. Every event has taken place before, except at the newcomer's. */
export function pastEventsOf(organizer: FakeOrganizer) {
  const coming = comingEventsOf(organizer);
  const all = listedEvents.filter(event => event.organizer === organizer);
  const previous = organizer === organizers.newcomer ? [] : all.map(previousOf);
  return [...all.filter(event => !coming.includes(event)), ...previous].sort(byStart).reverse();
}

const previousOf = (event: ListedEvent): ListedEvent => ({
  ...event,
  id: String(Number(event.id) + ID_DISTANCE),
  day: -(event.day + DAYS_SINCE_LAST_EVENT),
  isAd: false,
});

/** An event as organizers' pages and collections list it. `expand` is a list separated by commas. */
export function publicEvent(event: ListedEvent, expand: unknown) {
  const { id, title, picture, venue, isAd } = event;
  const expansions = String(expand).split(',');
  return {
    id,
    name: { text: title, html: title },
    url: eventUrl(event),
    ...timesOf(event),
    is_online_event: !venue,
    logo: picture && { id: `logo-${id}`, url: picture.wide, original: { url: picture.original } },
    ...(expansions.includes('venue') && { venue: venue && { id: `venue-${id}`, name: venue.name } }),
    ticket_availability: destinationEvent(event, expand).ticket_availability,
    ...(isAd && { promoted_listing_metadata: { adId: `ad-${id}`, isPromotedEvent: true } }),
  };
}

/** Records as the platform sometimes sends them: one with only what an event must have, one without a name. */
export const incompleteEvents = [
  { id: '985000000001', name: { text: 'To Be Announced' } },
  { id: '985000000002', name: null },
];
