/*
 * Reports presses on a card and on its heart. Both go through one helper to the app's event
 * tracking, and a heart press is logged as an event action as well, with the card's details and
 * the screen.
 */
import { AnalyticsObject, type AnalyticsScreen, type EventCardProps, logEventAction } from 'attendee-common';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';

type Card = Pick<
  EventCardProps,
  | 'id'
  | 'title'
  | 'badge'
  | 'isPromoted'
  | 'engagementMetadata'
  | 'trackingCategory'
  | 'bucketKey'
  | 'showFriends'
  | 'isAuthenticated'
  | 'isBookmarked'
>;

export const trackCardClick = (card: Card) => trackCardEvent(HEAP_EVENTS.EVENT_CARD_CLICK, card);

/** `isBookmarked` is the state before the press. */
export function trackHeartPress(card: Card, screen: AnalyticsScreen) {
  const { id, title, badge, isPromoted, engagementMetadata, bucketKey } = card;
  const { isAuthenticated = false, isBookmarked = false } = card;
  const vars = {
    screen,
    isAuthenticated,
    bucketKey,
    eventMetadata: { id, title, badge, isPromoted, engagementMetadata },
  };
  // A signed-out press is logged as a like even on a saved event, and without the success that
  // follows for a signed-in user.
  const object = isAuthenticated && isBookmarked ? AnalyticsObject.UNLIKE_EVENT : AnalyticsObject.LIKE_EVENT;
  logEventAction('Click', object, vars);
  if (isAuthenticated) logEventAction('Success', object, vars);
  // This event goes by the saved state alone, signed in or not.
  trackCardEvent(isBookmarked ? HEAP_EVENTS.UNLIKE_EVENT : HEAP_EVENTS.LIKE_EVENT, card);
}

function trackCardEvent(
  action: string,
  { id, trackingCategory, bucketKey, engagementMetadata, showFriends }: Card,
) {
  // Numbers and flags are sent as text, such as rank "3" and socialGraph "false". Without
  // engagement metadata, rank and page are left out altogether.
  trackEvent({
    action,
    category: trackingCategory ?? HEAP_CATEGORIES.HOME_FEED,
    label: bucketKey,
    params: {
      eventId: id,
      ...(engagementMetadata && {
        rank: String(engagementMetadata.rank),
        page: String(engagementMetadata.page),
      }),
      socialGraph: String(showFriends === true),
    },
  });
}
