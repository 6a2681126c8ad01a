/*
 * Turns an event into the texts and values that the immersive view shows. Price, date line and
 * place come from the shared adapters, so they read the same as on the small card; the rest is
 * copied or given a default.
 */
import type { ScreenText } from 'attendee-common';
import type { UrgencyStatusSignal } from '../data/model/constants';
import type { GuideEvent } from '../data/model/Guide';
import { InfoSummaryAdapter, placeName } from './InfoSummaryAdapter';
import { knownSignals } from './knownSignals';
import { PriceAdapter } from './PriceAdapter';

export interface ImmersiveEvent
  extends Pick<GuideEvent, 'eventId' | 'name' | 'summary' | 'coverMedia' | 'isLiked' | 'friendsGoing'> {
  /**
   * The venue's name, or else its address. An event with only an address therefore shows it here,
   * while venueName stays empty.
   */
  location: string;
  price: string;
  /** The start as ISO 8601 text, for analytics; the current time for an event without one. */
  date: string;
  statuses: UrgencyStatusSignal[];
  venueName: string;
  venueAddress: string;
  infoSummary: string[];
}

/**
 * Missing text becomes an empty string, but startDateTime and location must be objects, since
 * their fields are read directly.
 */
export function ImmersiveEventAdapter(event: GuideEvent, t: ScreenText): ImmersiveEvent {
  const { startDateTime, location } = event;
  return {
    eventId: event.eventId,
    name: event.name,
    summary: event.summary,
    coverMedia: event.coverMedia,
    location: placeName(location),
    price: PriceAdapter(t, event.ticketPricing),
    date: startDateTime.dateUtc ?? new Date().toISOString(),
    friendsGoing: event.friendsGoing,
    statuses: knownSignals(event.statuses),
    isLiked: event.isLiked,
    venueName: location.name ?? '',
    venueAddress: location.localizedAddress ?? '',
    infoSummary: InfoSummaryAdapter(t, startDateTime.dateUtc, startDateTime.timeZone, location),
  };
}
