/*
 * Serves themed lists of events near a point. The route finds the nearby events once, and each
 * entry of VIBES then picks its kinds from them, ranks them and cuts the result to size. vibeEvent
 * shapes what remains, partly from the destination record and partly from the event itself.
 */
import { type Routes, signedIn } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { destinationEvent } from '../events/destinationEvent';
import type { ListedEvent } from '../events/listedEvents';
import { feedEvents, ofKinds, type Point, rank, whereabouts } from './feedEvents';

const MAX_EVENTS = 14;

/**
 * Each entry holds an id, a name, a subtitle and the kinds, in the order in which the route takes
 * them apart. The kinds must match the names of picture files, or they select nothing.
 */
const VIBES = [
  [
    'date-night',
    'Date night',
    'Low lights and good company',
    'jazz wine strings supper salsa theatre stars comedy shorts',
  ],
  [
    'out-late',
    'Out past midnight',
    'For when one more song is the plan',
    'house beats reggae indie salsa soul comedy jazz beer',
  ],
  [
    'slow-mornings',
    'Slow mornings',
    'Fresh air before the city wakes up',
    'yoga run bikes trees history vintage painting breath',
  ],
  [
    'hands-on',
    'Make something',
    'Leave with more than you came with',
    'dumplings painting robots trees design wine folk pitch',
  ],
  [
    'new-in-town',
    'New in town',
    'Easy ways to meet people',
    'games language books pitch run gallery folk history beer',
  ],
  ['big-screen', 'On the big screen', 'Films and the people who make them', 'shorts'],
] as const;

export const vibeListRoutes: Routes = {
  'GET /vibes-lists/mobile-bff/v2/vibes-lists': ({ user, data }) => {
    // Called for its check alone; the lists do not depend on who the user is.
    signedIn(user);
    if (typeof data.location !== 'string') throw new ServiceError(400, 'The location is missing');
    // Only a point is passed on, so the search covers 50 km around it.
    const nearby = feedEvents(whereabouts(undefined, JSON.parse(data.location) as Point));
    // The lists can share events, as jazz belongs to both of the first two. The list's id is the
    // seed, so a shared event can stand at a different place in each.
    const lists = VIBES.map(([id, name, subtitle, kinds]) => ({
      vibesListId: `vibe-${id}`,
      vibesListName: name,
      vibesListSubtitle: subtitle,
      vibesListDescription: `${subtitle}, picked by our editors.`,
      events: rank(ofKinds(nearby, kinds), id).slice(0, MAX_EVENTS).map(vibeEvent),
    }));
    // A list for which nothing was found nearby is left out.
    return { data: lists.filter(({ events }) => events.length > 0) };
  },
};

function vibeEvent(event: ListedEvent) {
  const record = destinationEvent(event);
  const {
    name,
    summary,
    is_online_event,
    urgency_signals,
    start_date,
    start_time,
    timezone,
    tickets_by,
    tickets_url,
  } = record;
  // The one known price, the minimum, serves as both ends of the range.
  const price = record.ticket_availability?.minimum_ticket_price;
  return {
    quorvia_event_id: event.id,
    quorvia_event: { url: record.url },
    name,
    summary,
    is_online_event,
    urgency_signals,
    start_date,
    start_time,
    timezone,
    tickets_by,
    tickets_url,
    image_large: event.picture && { url: event.picture.wide },
    ticket_availability: {
      is_free: record.ticket_availability?.is_free,
      minimum_ticket_price: price,
      maximum_ticket_price: price,
    },
    primary_venue: event.venue && { name: event.venue.name, address: event.venue.address },
  };
}
