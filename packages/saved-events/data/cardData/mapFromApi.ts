/*
 * Turns an event of the platform into the record that a card is drawn from. One part holds the
 * ids, the other the texts and flags, each gathered by a small function from the fields that
 * concern it. Missing fields end as a fallback text, an empty text or undefined, so an event with
 * little more than an id still makes a card.
 */
import { currencySign, formatDateAndTimeToUtc, formatEventDateTime, t } from 'attendee-common';
import type { DestinationEvent } from '../DestinationEvent';
import { mapEventSignalOrUrgencySignal } from './mapEventSignalOrUrgencySignal';
import type { FullEventCardInfo, FullEventId, SavedEventCardData } from './SavedEventCardData';

export const mapFromApi = (event: DestinationEvent): SavedEventCardData => ({
  id: getFullEventId(event),
  fullEventCardInfo: getFullEventCardInfo(event),
});

function getFullEventId({
  quorvia_event_id,
  eid,
  promoted_listing_metadata: ad,
}: DestinationEvent): FullEventId {
  // Unlike the card's own id, this one falls back to eid.
  return { organicId: quorvia_event_id ?? eid, adId: ad?.adId, placementId: ad?.placementId };
}

function getFullEventCardInfo(event: DestinationEvent): FullEventCardInfo {
  return {
    id: event.quorvia_event_id ?? '',
    title: event.name ?? '',
    price: gatherPriceInfo(event),
    dateTime: gatherStartDateTime(event),
    venue: gatherVenueInfo(event),
    imageUrl: event.image_large?.url,
    badge: mapEventSignalOrUrgencySignal(event),
    eventUrl: event.url,
    isPromotedEvent: event.promoted_listing_metadata?.isPromotedEvent ?? false,
  };
}

function gatherPriceInfo({ ticket_availability: tickets }: DestinationEvent): string {
  // Comes before the price, so a free event that also has a minimum price of 2500 still reads
  // "Free".
  if (tickets?.is_free) return t('Free', { _comment: 'The event is free' });
  const { currency, value } = tickets?.minimum_ticket_price ?? {};
  // Compares with undefined because 0 is a price too, and gives "From" with a zero amount.
  if (value === undefined) {
    return t('See event for price', { _comment: 'The user should open the event to see its price' });
  }
  const currencyWithUnit = currencySign(currency) + formatHundredths(value);
  return t('From {currencyWithUnit}', { currencyWithUnit, _comment: 'The starting price of the event' });
}

/**
 * Two decimals unless the amount is whole: 1999 gives 19.99, 1950 gives 19.50 and 2000 gives 20.
 */
const formatHundredths = (value: number) => (value / 100).toFixed(value % 100 === 0 ? 0 : 2);

function gatherStartDateTime({
  quorvia_event,
  start_date,
  start_time,
  timezone,
  is_online_event: isOnline,
}: DestinationEvent) {
  // With || an empty UTC text also falls back to the date and time, which need all three parts to
  // give an instant.
  const start = quorvia_event?.start?.utc || formatDateAndTimeToUtc(start_date, start_time, timezone);
  return formatEventDateTime(start, timezone, { isOnline }) ?? '';
}

function gatherVenueInfo({ is_online_event, primary_venue }: DestinationEvent): string {
  // Goes first, so an online event doesn't show a venue even if it names one.
  if (is_online_event) return t('Online', { _comment: 'The event takes place online' });
  return (
    primary_venue?.name ??
    t('See Event for Venue', { _comment: 'The user should open the event to see its venue' })
  );
}
