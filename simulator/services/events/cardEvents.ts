/*
 * Prepares the contents of event cards from the catalogue, one for each look. A common function
 * derives title, date, price and picture from the event, and each entry adds what is special about
 * its look. All of it is worked out once, when the module loads, so the date texts don't follow
 * the clock afterwards.
 */
import type { EventCardProps } from 'attendee-common';
import { formatInTimeZone } from 'date-fns-tz';
import { moneyText } from '../money/buildCosts';
import { eventCatalogue as catalogue, type FakeEvent } from './eventCatalogue';
import { eventUrl, timesOf } from './eventRecord';

/** What the shared event cards take of an event. */
type CardEvent = Omit<EventCardProps, 'analyticsTrackable' | 'onPressEventCard'>;

/** One event for every look of a card. Maya has friends at some of them. */
export const cardEvents = {
  withVideo: card(catalogue.harbourLights, 0, {
    badge: 'popular',
    video: { url: '/videos/harbour-lights.webm', status: 'READY' },
    images: ['/pictures/events/harbour-lights.svg', '/pictures/events/harbour-stage.svg'],
  }),
  promoted: card(catalogue.openAirFilm, 1, { badge: 'going_fast', isPromoted: true }),
  withFriends: card(catalogue.ceramics, 2, { showFriends: true, badge: 'few_tickets' }),
  series: card(catalogue.riverRun, 3, { numChildren: 8, badge: 'free', distance: '1.2 mi' }),
  soldOut: card(catalogue.lateJazz, 4, { badge: 'sold_out', focalPoint: { x: 0.5, y: 0.4 } }),
  withPictures: card(catalogue.lanternWalk, 5, {
    neighborhood: 'Shinjuku',
    images: [catalogue.lanternWalk, catalogue.ceramics, catalogue.riverRun].map(
      event => event.picture.original,
    ),
  }),
  discounted: card(catalogue.typeTalk, 6, {
    discountBadge: {
      type: 'discount_of',
      amount: '20',
      label: '20% off',
      accessibilityLabel: '20 percent off',
    },
  }),
  withoutPicture: card(catalogue.noonPoetry, 7, { badge: 'new' }),
} satisfies Record<string, CardEvent>;

/**
 * Has to remain a function declaration: `cardEvents` calls it further up, where a constant would
 * not be set yet. `look` is spread last, so it can override anything derived here.
 */
function card(event: FakeEvent, rank: number, look: Partial<CardEvent>): CardEvent {
  const { start } = timesOf(event);
  // The event needs at least one ticket class, since the minimum of nothing is Infinity. A single
  // free class is enough for "Free": prices of 0 and 2500 give 0.
  const lowestPrice = Math.min(...event.ticketClasses.map(({ price }) => price));
  return {
    id: event.id,
    title: event.title,
    dateTime: formatInTimeZone(start.utc, start.timezone, 'EEE, MMM d • h:mm a'),
    venue: event.venue?.name ?? 'Online event',
    price: lowestPrice === 0 ? 'Free' : `From ${moneyText(lowestPrice, event.currency)}`,
    summary: event.summary,
    eventUrl: eventUrl(event),
    ...(event.picture && {
      imageUrl: event.picture.wide,
      aspectRatio: 2,
      imageUrlOriginal: event.picture.original,
      aspectRatioOriginal: event.picture.aspectRatio,
    }),
    engagementMetadata: { event_id: event.id, absolute_rank: rank, rank, page: 0, urgency_signals: [] },
    ...look,
  };
}
