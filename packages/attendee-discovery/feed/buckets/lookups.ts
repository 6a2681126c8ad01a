/*
 * Finds sections and buckets by key or by source. A key lookup returns the first match or
 * undefined, the source lookup all matches in their order.
 */
import type { BucketSource } from '../model/BucketSource';
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import type { FeedSection } from '../model/FeedSection';

export const findFeedSection = (key: string, sections: readonly FeedSection[]) =>
  sections.find(section => section.data.key === key);

/**
 * Returns the list's own object, so callers can recognise it by identity.
 */
export const findBucket = ({ find: key, in: buckets }: { find: string; in: readonly FeedBucket[] }) =>
  buckets.find(bucket => bucket.key === key);

export const getByBucketSource = (source: BucketSource, buckets: readonly FeedBucket[]) =>
  buckets.filter(bucket => bucket.bucket_source === source);

export const isHolisticSection = ({ data }: FeedSection) =>
  data.key === RecommendationsBucketKeys.RecommendationsForYouHolistic;
