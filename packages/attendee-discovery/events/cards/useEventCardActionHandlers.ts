/*
 * Bundles the press handlers and visibility tracking that a list of event cards shares. A press
 * goes through `useEventListingLink`, a bookmark press goes to the reminders provider, and
 * viewability changes set the one visible item's id. That id lives in this hook's state, and its
 * setter is returned too, so the screen can also change it directly.
 */
import { type AnalyticsScreen, asRecord, asText, useStableCallback } from 'attendee-common';
import { useState } from 'react';
import { useReminders } from '../../reminders/ReminderProvider';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';
import type { Surface } from './affiliateCodes';
import { useEventListingLink } from './useEventListingLink';

interface Options {
  surface?: Surface;
  screen: AnalyticsScreen;
  isAuthenticated?: boolean;
  bucketKey?: string;
  extraMetadata?: Record<string, string>;
}

interface ViewableItem {
  isViewable: boolean;
  /** Lists mix events with headings and other rows. */
  item: unknown;
}

/**
 * An item counts as viewable once 60 percent of it has shown for 300 ms. Kept outside the hook
 * because React Native lists don't accept a config that changes between renders.
 */
const viewabilityConfig = { itemVisiblePercentThreshold: 60, minimumViewTime: 300 };

/** What a list of event cards needs. The functions keep their identity, so they never re-render a card. */
export function useEventCardActionHandlers({
  surface,
  screen,
  isAuthenticated,
  bucketKey,
  extraMetadata,
}: Options) {
  // This is a new function on each render, so it is wrapped below before a list gets it.
  const openEvent = useEventListingLink({ source: surface }, screen, bucketKey, extraMetadata);
  const { handleShowNotificationReminder } = useReminders();
  const [visibleItemId, setVisibleItemId] = useState<string | null>(null);

  const onPressEventCard = useStableCallback((event: DiscoveryEvent) => openEvent(event, isAuthenticated));
  const onPressBookmark = useStableCallback(() => void handleShowNotificationReminder());
  // Takes the first viewable item that has an id. If only headings are in view, the result is
  // null.
  const onViewableItemsChanged = useStableCallback(
    ({ viewableItems }: { viewableItems: readonly ViewableItem[] }) =>
      setVisibleItemId(viewableItems.map(visibleIdOf).find(Boolean) ?? null),
  );

  return {
    onPressEventCard,
    onPressBookmark,
    visibleItemId,
    setVisibleItemId,
    viewabilityConfig,
    onViewableItemsChanged,
  };
}

/**
 * Items are untyped, so the path `item.id.organicId` is read step by step, and a row without it
 * gives undefined.
 */
const visibleIdOf = ({ isViewable, item }: ViewableItem) =>
  isViewable ? asText(asRecord(asRecord(item)?.id)?.organicId) : undefined;
