/*
 * Gives the popular events bucket the small list style.
 */
import { CityBrowseBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import { findBucket } from './lookups';

/** Returns a new list; the given buckets stay as they are. */
export function setPopularBucketToSmallListStyle(buckets: readonly FeedBucket[]): FeedBucket[] {
  const popular = findBucket({ find: CityBrowseBucketKeys.PopularEvents, in: buckets });
  // Compares by identity, so a second bucket with the same key keeps its style. Without a popular
  // bucket, the list is copied unchanged.
  return buckets.map(bucket =>
    bucket === popular ? { ...bucket, display_style: FeedSectionDisplayStyle.SmallEventListSection } : bucket,
  );
}
