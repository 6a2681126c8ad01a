/*
 * Turns an event into the contents of a small card. The price, the date and place lines and the
 * statuses come from the same helpers that the immersive view uses, so a change there shows in
 * both.
 */
import type { ScreenText } from 'attendee-common';
import type { UrgencyStatusSignal } from '../data/model/constants';
import type { GuideEvent } from '../data/model/Guide';
import { InfoSummaryAdapter } from './InfoSummaryAdapter';
import { knownSignals } from './knownSignals';
import { PriceAdapter } from './PriceAdapter';

export interface SmallEventCardInfo
  extends Pick<GuideEvent, 'eventId' | 'coverMedia' | 'isLiked' | 'friendsGoing'> {
  title: string;
  startingPrice: string;
  /**
   * Holds up to two lines, the date before the place; it can be empty, so don't rely on an index.
   */
  infoSummary: string[];
  statuses: UrgencyStatusSignal[];
}

export function SmallEventCardInfoAdapter(event: GuideEvent, t: ScreenText): SmallEventCardInfo {
  const { startDateTime } = event;
  return {
    eventId: event.eventId,
    title: event.name,
    startingPrice: PriceAdapter(t, event.ticketPricing),
    infoSummary: InfoSummaryAdapter(t, startDateTime.dateUtc, startDateTime.timeZone, event.location),
    coverMedia: event.coverMedia,
    isLiked: event.isLiked,
    friendsGoing: event.friendsGoing,
    statuses: knownSignals(event.statuses),
  };
}
