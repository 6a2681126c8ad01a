/*
 * Draws one event as a compact row or as a full card with its friends, and keeps its heart up to
 * date. The outer component reads the bookmark and passes it down as a plain boolean, so the
 * memoised inner one can skip renders that change nothing for its event.
 */
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventFriendsProvider,
  FriendsAttendingEventList,
  SharedFullEventCard,
} from 'attendee-common';
import { memo } from 'react';
import { useIsEventBookmarked, withBookmark } from '../../events/cards/bookmarkLookups';
import { getEventCardProps } from '../../events/cards/getEventCardProps';
import { ListEventCardView } from '../../events/cards/ListEventCardView';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { HEAP_CATEGORIES } from '../../telemetry/heapEvents';

interface Props {
  event: DiscoveryEvent;
  size: 'full' | 'small';
  bucketKey: string;
  isAuthenticated: boolean;
  /**
   * Both handlers should keep their identity between renders. `memo` compares props by reference,
   * so a new function on each render would make every card render again.
   */
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
  isActive?: boolean;
  showFriends?: boolean;
  neighborhood?: string;
}

const TRACKABLE = { category: AnalyticsCategory.ALL, screen: AnalyticsScreen.VIEW_ALL_DETAIL };

export function SeeAllCard(props: Props) {
  return <Card {...props} isBookmarked={useIsEventBookmarked(props.event.eventId)} />;
}

/** Memoised: every `SeeAllCard` renders when a heart is pressed, and only that heart's card may follow. */
const Card = memo(function Card({ event, isBookmarked, ...props }: Props & { isBookmarked: boolean }) {
  // The flag looked up now replaces the one the event was loaded with, and is also passed by
  // itself near the end.
  const card = getEventCardProps(
    withBookmark(event, isBookmarked),
    props.isAuthenticated,
    HEAP_CATEGORIES.HOME_FEED,
    props.onPressEventCard,
    props.onPressBookmark,
    TRACKABLE,
    props.isActive,
    false,
    props.bucketKey,
    isBookmarked,
  );
  // The compact row leaves here, without the friends provider and without `showFriends` or
  // `neighborhood`, which have no effect at this size.
  if (props.size === 'small') return <ListEventCardView {...card} />;
  return (
    <EventFriendsProvider eventId={event.id.organicId} surface="friends_events_bucket">
      <SharedFullEventCard {...card} showFriends={props.showFriends} neighborhood={props.neighborhood} />
      <FriendsAttendingEventList />
    </EventFriendsProvider>
  );
});
