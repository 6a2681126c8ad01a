/*
 * Draws an event as a full or a small card with its bookmark state. The outer component subscribes
 * to the bookmark and passes down a plain boolean; the memoised inner one turns it, the event and
 * the actions into card props.
 */
import { AnalyticsCategory, AnalyticsScreen, SharedFullEventCard } from 'attendee-common';
import { memo } from 'react';
import { useIsEventBookmarked, withBookmark } from '../../events/cards/bookmarkLookups';
import { getEventCardProps } from '../../events/cards/getEventCardProps';
import { ListEventCardView } from '../../events/cards/ListEventCardView';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { HEAP_CATEGORIES } from '../../telemetry/heapEvents';

export interface CardActions {
  isAuthenticated: boolean;
  onPressEventCard(event: DiscoveryEvent): void;
  onPressBookmark(): void;
}

interface Props extends CardActions {
  event: DiscoveryEvent;
  size: 'full' | 'small';
}

/**
 * Shared by all cards, so its identity holds from render to render.
 */
const TRACKABLE = { category: AnalyticsCategory.ALL, screen: AnalyticsScreen.SEARCH_RESULTS };

/**
 * The memo below compares props shallowly, so `event` and both callbacks must keep their identity
 * between renders for a card to be skipped.
 */
export function ResultCard(props: Props) {
  return <Card {...props} isBookmarked={useIsEventBookmarked(props.event.eventId)} />;
}

/** Memoised: every `ResultCard` renders when a heart is pressed, and only that heart's card may follow. */
const Card = memo(function Card({
  event,
  size,
  isBookmarked,
  ...actions
}: Props & { isBookmarked: boolean }) {
  const card = getEventCardProps(
    withBookmark(event, isBookmarked),
    actions.isAuthenticated,
    HEAP_CATEGORIES.SEARCH,
    actions.onPressEventCard,
    actions.onPressBookmark,
    TRACKABLE,
    false,
    false,
    undefined,
    isBookmarked,
  );
  if (size === 'small') return <ListEventCardView {...card} />;
  return <SharedFullEventCard {...card} neighborhood={event.venue?.address?.city} />;
});
