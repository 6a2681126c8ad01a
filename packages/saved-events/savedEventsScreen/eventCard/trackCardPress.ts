/*
 * Sends a card press to both tracking channels and sets the affiliate code between them. The
 * number of friends goes to trackEvent alone, while the title, badge and promotion go to
 * logEventAction.
 */
import { AnalyticsObject, AnalyticsScreen, analyticsClient, logEventAction } from 'attendee-common';
import type { FullEventCardInfo } from '../../data/cardData/SavedEventCardData';
import { Tracking } from '../../telemetry/Tracking';
import { trackEvent } from '../../telemetry/telemetry';

export const SAVED_EVENTS_AFF_CODE = 'qvesesliked';

/** Reports the press, and credits this screen with the order that may follow. */
export function trackCardPress(event: FullEventCardInfo, numberFriendsGoing: number) {
  const { id, title, badge, isPromotedEvent: isPromoted } = event;
  trackEvent(Tracking.Interaction.NavigateToEvent(id, numberFriendsGoing));
  // Has to happen before the event opens, so that a later order finds the code.
  analyticsClient.set(SAVED_EVENTS_AFF_CODE);
  logEventAction('Click', AnalyticsObject.EVENT_CARD, {
    screen: AnalyticsScreen.SAVED_EVENTS,
    isAuthenticated: true,
    eventMetadata: { id, title, badge, isPromoted },
    customMetadata: { AffiliateCode: SAVED_EVENTS_AFF_CODE },
  });
}
