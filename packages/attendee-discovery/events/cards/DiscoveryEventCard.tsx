import {
  AnalyticsCategory,
  type AnalyticsScreen,
  EventFriendsProvider,
  FriendsAttendingEventList,
  SharedFullEventCard,
  usePhoneTimeZone,
  useT,
} from 'attendee-common';
import { memo } from 'react';
import { HEAP_CATEGORIES } from '../../telemetry/heapEvents';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';
import { Surface } from './affiliateCodes';
import { useIsEventBookmarked, withBookmark } from './bookmarkLookups';
import { getEventCardProps } from './getEventCardProps';
import { ListEventCardView } from './ListEventCardView';
import { useDistance } from './useDistance';
import { useEventCardActionHandlers } from './useEventCardActionHandlers';

interface Props {
  event: DiscoveryEvent;
  size: 'full' | 'small';
  surface: Surface;
  screen: AnalyticsScreen;
  isAuthenticated: boolean;
  /** Of the feed section that the event belongs to. */
  sectionKey?: string;
  position?: number;
  isActive?: boolean;
  /** Says which friends go. A press on them opens the list of all. */
  showFriends?: boolean;
  /** Of a full card. */
  neighborhood?: string;
  /** Of a full card that doesn't fill the list's width. */
  itemWidth?: number;
  /** Added to the card's own analytics. */
  trackingMetadata?: Record<string, string>;
  /** Added to the experiments event of a press. */
  extraMetadata?: Record<string, string>;
}

/** An event in Discover's lists, with its heart and what a press does. */
export function DiscoveryEventCard({ extraMetadata, ...props }: Props) {
  const { event, surface, screen, isAuthenticated, sectionKey: bucketKey } = props;
  const { onPressEventCard, onPressBookmark } = useEventCardActionHandlers({
    surface,
    screen,
    isAuthenticated,
    bucketKey,
    extraMetadata,
  });
  return (
    <Card
      {...props}
      isBookmarked={useIsEventBookmarked(event.eventId)}
      distance={useDistance(event)}
      onPressEventCard={onPressEventCard}
      onPressBookmark={onPressBookmark}
    />
  );
}

interface CardProps extends Omit<Props, 'extraMetadata'> {
  isBookmarked: boolean;
  distance: string | undefined;
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
}

/** Memoised: every `DiscoveryEventCard` renders when a heart is pressed, and only that heart's card may follow. */
const Card = memo(function Card({ event, size, isBookmarked, distance, showFriends, ...props }: CardProps) {
  // The compiler would keep the texts of the former language and time zone.
  'use no memo';
  useT();
  usePhoneTimeZone();
  const cardProps = getEventCardProps(
    withBookmark(event, isBookmarked),
    props.isAuthenticated,
    props.surface === Surface.SEARCH ? HEAP_CATEGORIES.SEARCH : HEAP_CATEGORIES.HOME_FEED,
    props.onPressEventCard,
    props.onPressBookmark,
    { category: AnalyticsCategory.ALL, screen: props.screen },
    props.isActive,
    false,
    props.sectionKey,
    isBookmarked,
    props.trackingMetadata,
    props.position,
  );
  const shown = { ...cardProps, distance, showFriends };
  const card =
    size === 'small' ? (
      <ListEventCardView {...shown} />
    ) : (
      <SharedFullEventCard {...shown} neighborhood={props.neighborhood} itemWidth={props.itemWidth} />
    );
  if (!showFriends) return card;
  return (
    <EventFriendsProvider eventId={event.id.organicId} surface="friends_events_bucket">
      {card}
      <FriendsAttendingEventList />
    </EventFriendsProvider>
  );
});
