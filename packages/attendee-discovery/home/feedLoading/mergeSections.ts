import type { FeedRequest } from '../../data/feed/fetchFeedData';
import { addDistances } from '../../feed/buckets/addDistances';
import { getAuthenticatedFeedBucketOrder, orderFeedBuckets } from '../../feed/buckets/feedOrder';
import { findFeedSection } from '../../feed/buckets/lookups';
import { reinsertRecommendationEventsIfNotInFeed } from '../../feed/buckets/recommendationSlices';
import { removeDuplicateEvents } from '../../feed/buckets/removeDuplicateEvents';
import { setPopularBucketToSmallListStyle } from '../../feed/buckets/setPopularBucketToSmallListStyle';
import { RecommendationsBucketKeys } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../../feed/model/FeedSection';

/** The fetched feed around the holistic section that is already on screen, with no event twice. */
export function mergeWithHolistic(holistic: FeedSection, fetched: FeedSection[]): FeedSection[] {
  const others = removeDuplicateEvents(holistic.data.events, fetched);
  // Without guides between them, the first slice of the top picks gives way to the holistic section.
  return reinsertRecommendationEventsIfNotInFeed(
    inFeedOrder([holistic, ...others]),
    others.map(section => section.data),
  );
}

export function getCityBrowseSections(
  buckets: readonly FeedBucket[],
  { location, withDistances }: FeedRequest,
) {
  const sections = setPopularBucketToSmallListStyle(buckets).map(getFeedSectionProps);
  return withDistances ? sections.map(section => addDistances(section, location)) : sections;
}

/** Ordering alone would also drop a shown section whose neighbour the list has since removed as empty. */
export function insertInFeedOrder(
  shown: readonly FeedSection[],
  added: readonly FeedSection[],
): FeedSection[] {
  const ordered = inFeedOrder([...shown, ...added]);
  const result = [...shown];
  for (const [index, section] of ordered.entries()) {
    if (shown.includes(section)) continue;
    const next = ordered.slice(index).find(later => shown.includes(later));
    result.splice(next ? result.indexOf(next) : result.length, 0, section);
  }
  return result;
}

/** The holistic section counts wherever it stands: vibe lists come before it, and the other order would drop it. */
function inFeedOrder(sections: readonly FeedSection[]): FeedSection[] {
  const holistic = findFeedSection(RecommendationsBucketKeys.RecommendationsForYouHolistic, sections);
  return orderFeedBuckets(
    getAuthenticatedFeedBucketOrder(() => holistic !== undefined),
    sections,
  );
}
