/*
 * Wires the shared small card to the ads service and to analytics. The sign-in state comes from a
 * hook, not from the caller, and goes into both the tracking data and the card. The picture is
 * what gets watched for an impression, and the whole card shares one guarded press.
 */
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEventAction } from '../../analytics/trackEventAction';
import { usePressGuard } from '../../interaction/usePressGuard';
import { ImpressionableView } from '../adEngagement/ImpressionableView';
import { PromotedTag } from '../adEngagement/PromotedTag';
import { SquarePicture } from '../images/SquarePicture';
import type { EventCardProps } from './EventCardProps';
import { eventTracking } from './eventTracking';
import { SmallCard } from './SmallCard';
import { useAdEngagement } from './useAdEngagement';
import { useAuthentication } from './useAuthentication';

/**
 * Leaves out the props that this card gives no effect to or finds out itself, such as
 * isAuthenticated, so that passing them by name is a type error.
 */
type SharedSmallEventCardProps = Omit<
  EventCardProps,
  | 'imageUrlOriginal'
  | 'aspectRatioOriginal'
  | 'images'
  | 'isActive'
  | 'eventUrl'
  | 'summary'
  | 'enabledSummary'
  | 'enabledFeedback'
  | 'showSocialGraphIntro'
  | 'neighborhood'
  | 'itemWidth'
  | 'isAuthenticated'
>;

/** A small card that tells the ads service when its event has been seen and opened. */
export function SharedSmallEventCard(event: SharedSmallEventCardProps) {
  const { isAuthenticated } = useAuthentication();
  const { listing, reportClick } = useAdEngagement(event);
  const tracking = eventTracking(event, isAuthenticated);

  // Both reports go out before the event is opened, unlike on the full card, where opening comes
  // first. The guard drops a second press that follows too soon, so it is neither reported nor
  // opened.
  const press = usePressGuard(() => {
    reportClick();
    trackEventAction(HEAP_EVENTS.EVENT_CARD_CLICK, tracking);
    event.onPressEventCard();
  });

  return (
    <SmallCard
      event={event}
      picture={
        <ImpressionableView metadata={listing}>
          <SquarePicture {...event} size={88} />
        </ImpressionableView>
      }
      promotedTag={event.isPromoted && <PromotedTag metadata={event.engagementMetadata} />}
      isAuthenticated={isAuthenticated}
      tracking={tracking}
      isReadAsOne={false}
      onPress={press}
    />
  );
}
