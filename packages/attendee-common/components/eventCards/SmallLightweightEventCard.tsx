/*
 * Shows a small card from a handful of props, with the sign-in state taken from the caller and
 * assumed to be false if not given. It builds its tracking data by hand and sends one analytics
 * event per press. Its pause between presses is state, not a guard, because the card is also
 * disabled while it lasts.
 */
import { useEffect, useState } from 'react';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEventAction } from '../../analytics/trackEventAction';
import { PRESS_PAUSE } from '../../interaction/usePressGuard';
import { PromotedLabel } from '../adEngagement/PromotedLabel';
import { SquarePicture } from '../images/SquarePicture';
import type { EventCardProps } from './EventCardProps';
import { SmallCard } from './SmallCard';

type SmallLightweightEventCardProps = Pick<
  EventCardProps,
  | 'id'
  | 'title'
  | 'analyticsTrackable'
  | 'onPressEventCard'
  | 'onPressBookmark'
  | 'imageUrl'
  | 'dateTime'
  | 'venue'
  | 'price'
  | 'badge'
  | 'discountBadge'
  | 'distance'
  | 'numChildren'
  | 'showFriends'
  | 'trackingCategory'
  | 'isPromoted'
  | 'isAuthenticated'
>;

/** A small card that reports nothing to the ads service, and so offers no way to hide or report an ad. */
export function SmallLightweightEventCard(event: SmallLightweightEventCardProps) {
  const { id, title, badge, discountBadge, isPromoted = false, isAuthenticated = false } = event;
  const [isPaused, setIsPaused] = useState(false);
  // Ends the pause after PRESS_PAUSE. It depends on isPaused alone, so a re-render for other
  // reasons doesn't restart the timer, and the cleanup clears it if the card unmounts first.
  useEffect(() => {
    if (!isPaused) return;
    const timer = setTimeout(() => setIsPaused(false), PRESS_PAUSE);
    return () => clearTimeout(timer);
  }, [isPaused]);

  const tracking = {
    screen: event.analyticsTrackable.screen,
    heapCategory: event.trackingCategory,
    isAuthenticated,
    customMetadata: { socialGraph: String(event.showFriends === true) },
    eventMetadata: { id, title, badge, discountBadge, isPromoted },
  };

  // The pause is set first, so the card is disabled from the next render on, even if the caller's
  // handler throws.
  function press() {
    setIsPaused(true);
    trackEventAction(HEAP_EVENTS.EVENT_CARD_CLICK, tracking);
    event.onPressEventCard();
  }

  return (
    <SmallCard
      event={event}
      picture={<SquarePicture size={88} imageUrl={event.imageUrl} />}
      promotedTag={isPromoted && <PromotedLabel />}
      isAuthenticated={isAuthenticated}
      tracking={tracking}
      isReadAsOne
      disabled={isPaused}
      onPress={press}
    />
  );
}
