import {
  AnalyticsCategory,
  AnalyticsScreen,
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
import { SAVED_EVENTS_AFF_CODE, trackCardPress } from './trackCardPress';

interface Props {
  event: FullEventCardInfo;
  isFirstEvent: boolean;
  itemWidth: number;
  linkTo: (path: string) => void;
}

/** Memoised by content: each load makes new records, and most of them show what their cards show already. */
export const FullEventCardSection = memo(function FullEventCardSection(props: Props) {
  const { event, isFirstEvent, itemWidth, linkTo } = props;
  const { id } = event;
  const { total, hasContacts } = useEventFriendsContext();
  const showSeeIfFriendsAreGoing = isFirstEvent && hasContacts === false;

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
  const fields = Object.keys({ ...shown.event, ...next.event }) as (keyof FullEventCardInfo)[];
  return fields.every(field => shown.event[field] === next.event[field]);
}
