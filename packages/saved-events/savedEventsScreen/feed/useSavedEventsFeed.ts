import {
  isFinalStatus,
  Status,
  useCommonDataStore,
  useEventBookmarks,
  useRetryOnReturn,
  useStableCallback,
  useT,
  useViewTracing,
} from 'attendee-common';
import { useFollowingGuideIds } from 'guides';
import { useEffect, useState } from 'react';
import { useShowToast } from '../../statusToast/useShowToast';
import { useStopTraces } from '../../telemetry/DevViewTracingProvider';
import { Tracking } from '../../telemetry/Tracking';
import { SAVED_EVENTS_VIEW, trackScreenView } from '../../telemetry/telemetry';
import { getScreenContents } from '../screenItems/getScreenContents';
import type { ScreenContentItem } from '../screenItems/ScreenContentItem';
import { buildEventCarouselItems, type EventCarouselItem } from './buildEventCarouselItems';
import { getScreenStatus, type ScreenStatus } from './getScreenStatus';
import { NOTHING_LOADED, SavedEventsLoader } from './SavedEventsLoader';

export interface SavedEventsFeed {
  requestDataRefresh: () => void;
  screenStatus: ScreenStatus;
  /** Whether there is a list, below the screen's title. */
  showHeader: boolean;
  /** What stands above the events in the list, or fills the screen without one. */
  screenContents: ScreenContentItem[];
  eventCarouselItems: EventCarouselItem[];
}

/** @param setRefreshing shows and hides the indicator of a pull. */
export function useSavedEventsFeed(setRefreshing: (isRefreshing: boolean) => void): SavedEventsFeed {
  const t = useT();
  const { showToast } = useShowToast();
  const { bookmarks, isLoading: areBookmarksLoading } = useEventBookmarks();
  const { guideIds, isLoading: areGuidesLoading } = useFollowingGuideIds();
  const { get } = useCommonDataStore();

  const [{ status, groups, isLoading }, setSavedEvents] = useState(NOTHING_LOADED);
  const reportFailure = useStableCallback(() =>
    showToast(t('Error loading saved events. Please try again later.'), 3000),
  );
  const [loader] = useState(
    () =>
      new SavedEventsLoader({
        onChange: setSavedEvents,
        onRefreshing: setRefreshing,
        onFailure: reportFailure,
      }),
  );
  useEffect(() => loader.setStore(get), [loader, get]);

  useEffect(() => {
    if (areBookmarksLoading) return;
    loader.setBookmarks(bookmarks);
    const customDimensions = { savedEventCount: String(bookmarks.length) };
    trackScreenView({ screen: Tracking.View.SavedEvents.name, customDimensions });
  }, [loader, bookmarks, areBookmarksLoading]);
  // What stands in for a list that failed to load can't be pulled down.
  useRetryOnReturn(status === Status.Error, () => loader.load());
  useViewTracing(SAVED_EVENTS_VIEW);
  useStopTraces(isFinalStatus(status));

  const eventCarouselItems = buildEventCarouselItems(groups);
  const hasSavedEvents = eventCarouselItems.length > 0;
  const showJubrelsSection = guideIds.length > 0;
  // Somebody who has just saved their first event must not read that there is none.
  const isFirstOnItsWay = isLoading && !hasSavedEvents && bookmarks.length > 0;
  const screenStatus = getScreenStatus(
    isFirstOnItsWay ? Status.Loading : status,
    areGuidesLoading ? Status.Loading : Status.Ready,
    hasSavedEvents || showJubrelsSection,
  );
  return {
    requestDataRefresh() {
      if (!areBookmarksLoading) loader.load({ isRefresh: true });
    },
    screenStatus,
    showHeader: screenStatus === 'LoadingEvents' || screenStatus === 'Content',
    screenContents: getScreenContents(screenStatus, showJubrelsSection, hasSavedEvents),
    eventCarouselItems,
  };
}
