/*
 * Checks how an event's record becomes the item for its card, once with a full record and once
 * with the least that is accepted.
 */
import { mapToEvent } from './mapToEvent';

/**
 * 19:00 UTC is 3:00 pm in New York, where daylight time is four hours behind on this date. The
 * price counts hundredths, so 2500 is 25.00 GBP.
 */
const EVENT = {
  id: '7',
  name: { text: 'Late Jazz' },
  url: 'https://quorvia.example/e/7',
  logo: { original: { url: '/jazz.svg' } },
  start: { utc: '2025-03-15T19:00:00Z', timezone: 'America/New_York' },
  is_online_event: false,
  venue: { name: 'Boiler House' },
  ticket_availability: {
    is_free: false,
    is_sold_out: true,
    minimum_ticket_price: { currency: 'GBP', value: 2500 },
  },
  promoted_listing_metadata: { isPromotedEvent: true },
};

it('reads an event of either list; only an upcoming one can be sold out', () => {
  const upcoming = mapToEvent(EVENT, { isUpcoming: true });
  expect(upcoming).toEqual({
    id: '7',
    name: 'Late Jazz',
    eventUrl: 'https://quorvia.example/e/7',
    imageUrl: '/jazz.svg',
    dateTime: 'Sat, Mar 15, 2025 • 3:00 pm',
    venueName: 'Boiler House',
    ticketAvailability: {
      isFree: false,
      isSoldOut: true,
      minimumPrice: { currency: 'GBP', value: 2500 },
    },
    isPromotedEvent: true,
    badge: 'sold_out',
    startMs: Date.UTC(2025, 2, 15, 19),
  });
  // Only the badge goes: `ticketAvailability` still says that the event is sold out.
  expect(mapToEvent(EVENT, { isUpcoming: false })).toEqual({ ...upcoming, badge: undefined });
});

it('needs no more than an id and a name', () => {
  // The numeric id comes out as text. `toEqual` takes undefined properties for absent ones, so the
  // other fields needn't be listed.
  expect(mapToEvent({ id: 7, name: { text: 'Late Jazz' } }, { isUpcoming: true })).toEqual({
    id: '7',
    name: 'Late Jazz',
    isPromotedEvent: false,
  });
  expect(() => mapToEvent({ ...EVENT, name: null }, { isUpcoming: true })).toThrow('name.text');
});
