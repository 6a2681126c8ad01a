/*
 * Connects one event of the guide to its card: it turns the event into texts, gives the card test
 * ids for its position, and handles opening. Likes pass straight through to the parent.
 */
import { useT } from 'attendee-common';
import type { GuideEvent } from '../../../data/model/Guide';
import {
  type SmallEventCardInfo,
  SmallEventCardInfoAdapter,
} from '../../../eventTexts/SmallEventCardInfoAdapter';
import { trackEvent } from '../../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS } from '../../../telemetry/heapEvents';
import { openAsAffiliate } from '../../openAsAffiliate';
import { GuideListViewTestId } from '../GuideListViewTestId';
import { SmallEventCard } from './SmallEventCard';

interface Props {
  eventIndex: number;
  event: GuideEvent;
  linkTo: (path: string) => void;
  onLikeEvent: (event: SmallEventCardInfo) => void;
}

/** Makes the card's texts only when the row renders: formatting the dates of a whole guide would delay its opening. */
export function EventRow({ eventIndex, event, linkTo, onLikeEvent }: Props) {
  const t = useT();

  // Records the click before navigating. The id is handed over raw, as the link encodes it: 1&x=2
  // becomes id=1%26x%3D2. Encoding it here as well would do so twice and spoil the analytics
  // value.
  function openEvent(eventId: string) {
    trackEvent({
      action: HEAP_EVENTS.VIEW_EVENT_CLICK,
      params: { eventId, pageArea: HEAP_SCREENS.LIST_VIEW },
    });
    openAsAffiliate(linkTo, '/event', eventId);
  }

  return (
    <SmallEventCard
      event={SmallEventCardInfoAdapter(event, t)}
      testIds={GuideListViewTestId.Indexed(eventIndex).Event}
      onPress={openEvent}
      onLikeEvent={onLikeEvent}
    />
  );
}
