/*
 * Checks the card's and the details' wording of a place on one event, built from a simulated order
 * with the place's fields laid over it.
 */
import { t } from 'attendee-common';
import { buildOrder } from 'simulator/services';
import type { ClientEvent } from '../data/orders/ClientOrder';
import { mapOrderResponseToClientData } from '../data/orders/mapOrderResponseToClientData';
import { getEventLocation, getOrderResponseEventLocation } from './eventLocation';

const hall = { venueName: 'Hall', venueCity: 'Austin', venueRegion: 'TX', venueCountry: 'US' };

// Outside the US the region is dropped, without a venue name the city goes too, and an online
// event hides even a complete venue.
it.each<[Partial<ClientEvent>, string, string]>([
  [hall, 'Hall · Austin, TX', 'Hall Austin, TX'],
  [{ ...hall, venueCountry: 'CA' }, 'Hall · Austin', 'Hall Austin'],
  [{ ...hall, venueName: '' }, 'TBD', 'TBD'],
  [{ ...hall, isOnlineEvent: true }, 'Online', 'Online event'],
])('names the place of %j', (place, onCard, inDetails) => {
  const event = { ...mapOrderResponseToClientData(buildOrder()).event, ...place };
  expect(getEventLocation(event, t)).toBe(onCard);
  expect(getOrderResponseEventLocation(event, t)).toBe(inDetails);
});
