/*
 * Turns the list's viewability changes into analytics events. Each row that becomes visible is
 * traced to its section key and from there to a label, and a set remembers the labels already
 * reported. `reset` empties the set, after which the sections can be reported again.
 */
import { AnalyticsScreen, useStableCallback } from 'attendee-common';
import { useState } from 'react';
import { logActionEvent, trackEvent } from '../../telemetry/analytics';
import { HEAP_BUCKETS, HEAP_EVENTS, HEAP_SCREENS } from '../../telemetry/heapEvents';
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedSection } from '../model/FeedSection';
import type { FeedEntry } from './FeedEntry';

interface ViewabilityChange {
  changed: readonly { isViewable: boolean; item?: FeedEntry }[];
}

/** Reports each section once, when one of its rows comes into view. */
export function useSectionImpressions(sections: readonly FeedSection[]) {
  // One set for the life of the component. It is changed in place without a setter, so a report
  // causes no render.
  const [seenLabels] = useState(() => new Set<string>());

  const handleViewableItemsChanged = useStableCallback(({ changed }: ViewabilityChange) => {
    for (const { isViewable, item } of changed) {
      if (!isViewable || !item || !('sectionKey' in item)) continue;
      const label = getLabel(item.sectionKey);
      if (seenLabels.has(label)) continue;
      seenLabels.add(label);
      trackSectionShown(
        label,
        sections.find(({ data }) => data.key === item.sectionKey),
      );
    }
  });

  return { handleViewableItemsChanged, reset: () => seenLabels.clear() };
}

const TOP_RECOMMENDATION_SLICES: readonly string[] = [
  RecommendationsBucketKeys.RecommendationsForYou1,
  RecommendationsBucketKeys.RecommendationsForYou2,
  RecommendationsBucketKeys.RecommendationsForYou3,
  RecommendationsBucketKeys.RecommendationsForYouHolistic,
];

/**
 * The slices share one label and count as one section: once the first is reported, the second
 * finds its label in the set. The slice seen first therefore decides which `bucket_source` the
 * report is based on.
 */
const getLabel = (sectionKey: string) =>
  TOP_RECOMMENDATION_SLICES.includes(sectionKey)
    ? RecommendationsBucketKeys.RecommendationsForYou
    : sectionKey;

function trackSectionShown(label: string, section?: FeedSection) {
  // A section that is not found in the feed is reported as a plain bucket.
  const isPersonalized = section?.data.bucket_source === HEAP_BUCKETS.RECOMMENDATIONS;
  const action = isPersonalized ? HEAP_EVENTS.PERSONALIZED_BUCKET_SHOWN : HEAP_EVENTS.BUCKET_SHOWN;
  const params = { Screen: AnalyticsScreen.FEED, personalizationBucketLabel: label };

  trackEvent({ action, category: HEAP_SCREENS.FEED, label, params });
  logActionEvent(action, { ...params, label });
}
