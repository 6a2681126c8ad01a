/*
 * Draws one saved event as a card and handles what happens when it is shown or pressed. A
 * comparison of its own decides whether new props need a new render, while the friends context can
 * still cause one by itself. A press is reported first and then leads to the event, with the same
 * affiliate code in the link and in the reports.
 */
import {
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  analyticsClient,
  logEventAction,
  SharedFullEventCard,
  useEventFriendsContext,
  withQuery,
} from 'attendee-common';
import { memo, useEffect } from 'react';
import { View } from 'react-native';
import type { FullEventCardInfo } from '../../data/cardData/SavedEventCardData';
import { Spacing } from '../../styles';
import { Tracking } from '../../telemetry/Tracking';
import { trackEvent } from '../../telemetry/telemetry';

interface Props {
  event: FullEventCardInfo;
  isFirstEvent: boolean;
  itemWidth: number;
  /**
   * isSameCard leaves this out, so a card may go on using the function of an earlier render. A new
   * one has to do the same as the old.
   */
  linkTo: (path: string) => void;
}

/** Memoised by content: each load makes new records, and most of them show what their cards show already. */
export const FullEventCardSection = memo(function FullEventCardSection(props: Props) {
  const { event, isFirstEvent, itemWidth, linkTo } = props;
  const { id } = event;
  const { total, hasContacts } = useEventFriendsContext();
  // Compares with false because an undefined hasContacts isn't an answer yet. Only the first card
  // carries the hint, so the list doesn't repeat it.
  const showSeeIfFriendsAreGoing = isFirstEvent && hasContacts === false;

  // As an effect, this reports once when the hint appears and again if the card changes to another
  // event, but not on every render.
  useEffect(() => {
    if (showSeeIfFriendsAreGoing) trackEvent(Tracking.Interaction.SeeIfFriendsAreGoingShown(id));
  }, [showSeeIfFriendsAreGoing, id]);

  return (
    <View style={{ paddingVertical: Spacing.md }}>
      <SharedFullEventCard
        {...event}
        itemWidth={itemWidth}
        showFriends={total > 0}
        showSocialGraphIntro={showSeeIfFriendsAreGoing}
        trackingCategory="SavedEvents"
        analyticsTrackable={{ category: AnalyticsCategory.ALL, screen: AnalyticsScreen.SAVED_EVENTS }}
        onPressEventCard={() => {
          trackCardPress(event, total);
          linkTo(withQuery('/event', { id, aff: SAVED_EVENTS_AFF_CODE }));
        }}
      />
    </View>
  );
}, isSameCard);

function isSameCard(shown: Props, next: Props) {
  if (shown.isFirstEvent !== next.isFirstEvent || shown.itemWidth !== next.itemWidth) return false;
  // Takes the keys of both records, so a field that just one of them has, such as a new badge,
  // also counts as a change. Comparing with === is enough while the fields are plain values; a
  // nested object would differ after each load.
  const fields = Object.keys({ ...shown.event, ...next.event }) as (keyof FullEventCardInfo)[];
  return fields.every(field => shown.event[field] === next.event[field]);
}

const SAVED_EVENTS_AFF_CODE = 'qvesesliked';

/** Reports the press, and credits this screen with the order that may follow. */
function trackCardPress(event: FullEventCardInfo, numberFriendsGoing: number) {
  const { id, title, badge, isPromotedEvent: isPromoted } = event;
  trackEvent(Tracking.Interaction.NavigateToEvent(id, numberFriendsGoing));
  // Set before the caller opens the event, so the code is in place by the time an order can
  // follow.
  analyticsClient.set(SAVED_EVENTS_AFF_CODE);
  logEventAction('Click', AnalyticsObject.EVENT_CARD, {
    screen: AnalyticsScreen.SAVED_EVENTS,
    isAuthenticated: true,
    eventMetadata: { id, title, badge, isPromoted },
    customMetadata: { AffiliateCode: SAVED_EVENTS_AFF_CODE },
  });
}
