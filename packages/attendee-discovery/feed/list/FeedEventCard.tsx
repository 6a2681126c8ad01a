/*
 * Renders one event of the feed as a full or a small card. The outer component runs the hooks for
 * the bookmark and the press handlers, and hands their results to a memoised inner card that
 * builds the shared card props. Splitting them lets the outer part render often at little cost.
 */
import {
  AnalyticsCategory,
  AnalyticsScreen,
  EventFriendsProvider,
  FriendsAttendingEventList,
  SharedFullEventCard,
} from 'attendee-common';
import { memo } from 'react';
import { Surface } from '../../events/cards/affiliateCodes';
import { useIsEventBookmarked, withBookmark } from '../../events/cards/bookmarkLookups';
import { getEventCardProps } from '../../events/cards/getEventCardProps';
import { ListEventCardView } from '../../events/cards/ListEventCardView';
import { useEventCardActionHandlers } from '../../events/cards/useEventCardActionHandlers';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { HEAP_CATEGORIES } from '../../telemetry/heapEvents';
import { FriendsRecommendationsBucketKey } from '../model/bucketKeys';

interface Props {
  event: DiscoveryEvent;
  size: 'full' | 'small';
  sectionKey: string;
  isAuthenticated: boolean;
  /** Of a full card that doesn't fill the list's width. */
  itemWidth?: number;
  position?: number;
  /** Added to the card's own analytics. */
  trackingMetadata?: Record<string, string>;
  /** Added to the experiments event of a press. */
  extraMetadata?: Record<string, string>;
}

/**
 * Kept outside the component, so each render passes the same object.
 */
const TRACKABLE = { category: AnalyticsCategory.ALL, screen: AnalyticsScreen.FEED };

/**
 * Takes `extraMetadata` out of the props, as the press handlers need it and the card doesn't.
 */
export function FeedEventCard({ extraMetadata, ...props }: Props) {
  const { onPressEventCard, onPressBookmark } = useEventCardActionHandlers({
    surface: Surface.FEED,
    screen: AnalyticsScreen.FEED,
    isAuthenticated: props.isAuthenticated,
    bucketKey: props.sectionKey,
    extraMetadata,
  });
  return (
    <Card
      {...props}
      isBookmarked={useIsEventBookmarked(props.event.eventId)}
      onPressEventCard={onPressEventCard}
      onPressBookmark={onPressBookmark}
    />
  );
}

/**
 * What the memo compares, shallowly: a handler or metadata object created anew on each render
 * would defeat it.
 */
interface CardProps extends Props {
  isBookmarked: boolean;
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
}

/** Memoised: every `FeedEventCard` renders when a heart is pressed, and only that heart's card may follow. */
const Card = memo(function Card({ event, size, sectionKey, isBookmarked, itemWidth, ...props }: CardProps) {
  // The event is combined with the current bookmark state here, so the heart doesn't depend on
  // what the event said when it was loaded.
  const card = getEventCardProps(
    withBookmark(event, isBookmarked),
    props.isAuthenticated,
    HEAP_CATEGORIES.HOME_FEED,
    props.onPressEventCard,
    props.onPressBookmark,
    TRACKABLE,
    false,
    false,
    sectionKey,
    isBookmarked,
    props.trackingMetadata,
    props.position,
  );

  // The full size wins over the section key, so a full card in the friends' section shows no
  // friends.
  if (size === 'full') return <SharedFullEventCard {...card} itemWidth={itemWidth} />;
  if (sectionKey !== FriendsRecommendationsBucketKey) return <ListEventCardView {...card} />;
  // The card and the list of friends sit under one provider, which is given the event's id once
  // for both.
  return (
    <EventFriendsProvider eventId={card.id} surface="friends_events_bucket">
      <ListEventCardView {...card} showFriends />
      <FriendsAttendingEventList />
    </EventFriendsProvider>
  );
});
