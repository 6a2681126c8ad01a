/*
 * Writes an event's place as one line: a label for an online event, otherwise the venue, for which
 * cards and details differ only in the separator.
 */
import type { t as translate } from 'attendee-common';
import type { ClientEvent } from '../data/orders/ClientOrder';

type Translate = typeof translate;

/** Where the event is, for the ticket cards. */
export function getEventLocation(event: ClientEvent, t: Translate): string {
  if (event.isOnlineEvent) return t('Online');
  return venueText(event, t, ' · ');
}

/** Where the event is, for the ticket's details. */
export function getOrderResponseEventLocation(event: ClientEvent, t: Translate): string {
  if (event.isOnlineEvent) return t('Online event');
  return venueText(event, t, ' ');
}

function venueText(
  { venueName, venueCity, venueRegion, venueCountry }: ClientEvent,
  t: Translate,
  separator: string,
): string {
  if (!venueName) return t('TBD', { _comment: 'To be determined. Please do not capitalize' });
  // "Hall", "Austin" and "TX" make "Hall · Austin, TX" on a card in the US, and "Hall · Austin"
  // elsewhere.
  const region = venueCountry === 'US' ? `, ${venueRegion}` : '';
  return `${venueName}${separator}${venueCity}${region}`;
}
