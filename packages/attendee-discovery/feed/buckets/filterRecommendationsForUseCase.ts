/*
 * Drops the bucket of followed organizers and keeps the others in their order.
 */
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';

export const filterRecommendationsForUseCase = (buckets: readonly FeedBucket[]) =>
  buckets.filter(bucket => bucket.key !== RecommendationsBucketKeys.FromOrganizersYouFollow);
