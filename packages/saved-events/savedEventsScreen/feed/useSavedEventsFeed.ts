/*
 * Connects one SavedEventsLoader to React and turns its state into what the screen shows.
 * Bookmarks, stored events, language and time zone flow into the loader through effects; its
 * results come back through `onChange` into state, from which the items and the screen status are
 * derived on each render. A failure becomes a toast, stands in the list's place, or is remembered
 * until the user returns.
 */
import {
  isFinalStatus,
  Status,
  useCommonDataStore,
  useContainerFocus,
  useEventBookmarks,
  usePhoneTimeZone,
  useRetryOnReturn,
  useStableCallback,
  useT,
  useUserReturn,
  useViewTracing,
} from 'attendee-common';
import { useFollowingGuideIds } from 'guides';
import { useEffect, useRef, useState } from 'react';
import { useStopTraces } from '../../telemetry/DevViewTracingProvider';
import { Tracking } from '../../telemetry/Tracking';
import { SAVED_EVENTS_VIEW, trackScreenView } from '../../telemetry/telemetry';
import { buildEventCarouselItems, type EventCarouselItem } from './buildEventCarouselItems';
import { getScreenStatus, type ScreenStatus } from './getScreenStatus';
import { NOTHING_LOADED, SavedEventsLoader } from './SavedEventsLoader';
import { useShowToast } from './useShowToast';

export interface SavedEventsFeed {
  screenStatus: ScreenStatus;
  /** Whether the user follows guides. */
  showJubrelsSection: boolean;
  eventCarouselItems: EventCarouselItem[];
  /** For a pull. */
  requestDataRefresh: () => void;
  /** Loads what has failed. */
  retry: () => void;
}

/** @param setRefreshing shows and hides the indicator of a pull. */
export function useSavedEventsFeed(setRefreshing: (isRefreshing: boolean) => void): SavedEventsFeed {
  const t = useT();
  const { showToast } = useShowToast();
  const { bookmarks, ...hearts } = useEventBookmarks();
  // Bookmarks that are still loading or have failed must not reach the loader, which drops the
  // events they lack.
  const areHeartsKnown = !hearts.isLoading && !hearts.hasFailed;
  const guides = useFollowingGuideIds();
  const { get } = useCommonDataStore();

  const [savedEvents, setSavedEvents] = useState(NOTHING_LOADED);
  const { status } = savedEvents;
  const eventCarouselItems = buildEventCarouselItems(savedEvents.groups);
  const isVisible = useContainerFocus();
  const hasFailedUnseen = useRef(false);
  const reportFailure = useStableCallback(() => {
    // A failure while the screen is hidden is remembered, so that the user's return can load again
    // and tell of it.
    hasFailedUnseen.current = !isVisible;
    // Without an event to show, the failure stands in the list's place.
    const isShownInPlace =
      eventCarouselItems.length === 0 && (status !== Status.Ready || bookmarks.length > 0);
    // With a bookmark but no event, the list shows the failure itself and a toast would repeat it.
    // With events on screen, only the toast tells of it.
    if (isVisible && !isShownInPlace)
      showToast(t('Error loading saved events. Please try again later.'), 3000);
  });
  // The initializer runs once, so the loader keeps its loaded events, and the handlers of the
  // first render, as long as the component is mounted.
  const [loader] = useState(
    () =>
      new SavedEventsLoader({
        onChange: setSavedEvents,
        onRefreshing: setRefreshing,
        onFailure: reportFailure,
      }),
  );
  // Stands before the effect that sets the bookmarks, so the loader can look up stored events as
  // soon as it gets them.
  useEffect(() => loader.setStore(get), [loader, get]);
  const timeZone = usePhoneTimeZone();
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs again when the texts or the times have changed
  useEffect(() => loader.regroup(), [loader, t, timeZone]);

  useEffect(() => {
    if (!areHeartsKnown) return;
    loader.setBookmarks(bookmarks);
    // The effect runs for each new bookmarks array, so the view is tracked again with the new
    // count.
    const customDimensions = { savedEventCount: String(bookmarks.length) };
    trackScreenView({ screen: Tracking.View.SavedEvents.name, customDimensions });
  }, [loader, bookmarks, areHeartsKnown]);
  useRetryOnReturn(savedEvents.isIncomplete, () => loader.load());
  useUserReturn(() => {
    if (!hasFailedUnseen.current) return loader.refreshIfOutdated();
    // Cleared before the load, because a load that fails out of sight sets it again.
    hasFailedUnseen.current = false;
    // Also without a network: if it fails again, the user reads that something is missing.
    loader.loadMissing();
  });
  useViewTracing(SAVED_EVENTS_VIEW);
  useStopTraces(isFinalStatus(status));

  return {
    screenStatus: getScreenStatus(savedEvents, guides, bookmarks, hearts.hasFailed),
    showJubrelsSection: guides.guideIds.length > 0,
    eventCarouselItems,
    requestDataRefresh() {
      hearts.refresh();
      // While the bookmarks are unknown only they are refreshed. The effect above hands them to
      // the loader once they are there.
      if (areHeartsKnown) loader.load({ isRefresh: true });
    },
    retry() {
      // Without bookmarks there is nothing to load events for. When they arrive, the effect that
      // sets them starts the load if it is needed.
      if (hearts.hasFailed) hearts.refresh();
      else loader.load();
      if (guides.status === Status.Error) guides.retry();
    },
  };
}
