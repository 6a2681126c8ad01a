import { useHiddenEvents } from 'attendee-common';
import { useEffect, useMemo, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLocation } from '../../location/LocationProvider';
import type { FeedSection } from '../model/FeedSection';
import { getFeedEntries } from './getFeedEntries';
import { type SetFeedData, useLazyOrganizersSection } from './useLazyOrganizersSection';
import { useSectionImpressions } from './useSectionImpressions';
import { useThrottled } from './useThrottled';

export interface FeedListOptions {
  feedData: readonly FeedSection[];
  isAuthenticated?: boolean;
  /** More sections are on their way. */
  isSecondaryLoadingVisible: boolean;
  shouldCalculateDistance: boolean;
  setFeedData: SetFeedData;
  setFeedPercentageViewed: (update: (viewed: number) => number) => void;
  /** Without it there is neither pull-to-refresh nor a button in the empty state. */
  onRefresh?: () => void;
}

const LAZY_FETCH_PERCENTAGE = 5;
const SCROLL_THROTTLE_MS = 160;
const SCROLL_REST_MS = 300;

export function useFeedListView(options: FeedListOptions) {
  const { feedData, isAuthenticated = false, isSecondaryLoadingVisible, onRefresh } = options;
  const { setFeedData, setFeedPercentageViewed, shouldCalculateDistance } = options;
  const location = useLocation().location ?? undefined;
  const { ids: hiddenIds } = useHiddenEvents();

  // New entries re-render every mounted row.
  const feedEntries = useMemo(
    () => getFeedEntries(feedData, { isAuthenticated, location, hiddenIds }),
    [feedData, isAuthenticated, location, hiddenIds],
  );
  const impressions = useSectionImpressions(feedData);
  const organizers = useLazyOrganizersSection({
    feedData,
    isAuthenticated,
    location,
    hiddenIds,
    shouldCalculateDistance,
    setFeedData,
  });

  const percentageTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(percentageTimer.current), []);

  // Throttled here and not by `scrollEventThrottle`: the list needs every event to have its rows ready in time.
  const trackPercentage = useThrottled((percentage: number) => {
    // The section's placeholder comes with the full feed. An earlier response would find no place.
    if (percentage >= LAZY_FETCH_PERCENTAGE && !isSecondaryLoadingVisible) organizers.load();

    clearTimeout(percentageTimer.current);
    percentageTimer.current = setTimeout(
      () => setFeedPercentageViewed(viewed => Math.max(viewed, percentage)),
      SCROLL_REST_MS,
    );
  }, SCROLL_THROTTLE_MS);

  function handleTrackScrollPercentage({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    trackPercentage(getScrollPercentage(nativeEvent));
  }

  function onRefreshHandler() {
    organizers.reset();
    impressions.reset();
    onRefresh?.();
  }

  return {
    feedEntries,
    onRefreshHandler,
    handleViewableItemsChanged: impressions.handleViewableItemsChanged,
    handleTrackScrollPercentage,
  };
}

/** At most 100: iOS bounces past the end. */
function getScrollPercentage({ contentOffset, contentSize, layoutMeasurement }: NativeScrollEvent) {
  const scrollable = contentSize.height - layoutMeasurement.height;
  return scrollable > 0 ? Math.min(100, (contentOffset.y / scrollable) * 100) : 0;
}
