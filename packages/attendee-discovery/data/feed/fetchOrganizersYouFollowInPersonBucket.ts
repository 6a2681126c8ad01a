/*
 * Picks the bucket of followed organizers out of the recommendations requested for a location. A
 * failed request rejects, while an answer without that bucket gives null and a console warning.
 */
import type { QVLocation } from 'attendee-common';
import { findBucket } from '../../feed/buckets/lookups';
import { RecommendationsBucketKeys } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { fetchRecommendations } from './fetchRecommendations';
import { getRecommendationRequestOptions } from './getRecommendationRequestOptions';

export async function fetchOrganizersYouFollowInPersonBucket(
  location: QVLocation,
): Promise<FeedBucket | null> {
  const options = await getRecommendationRequestOptions(location);
  const buckets = await fetchRecommendations(RecommendationType.ORGANIZERS_YOU_FOLLOW, options);
  // The response may have no list of buckets at all, which is searched as an empty one.
  const bucket = findBucket({ find: RecommendationsBucketKeys.FromOrganizersYouFollow, in: buckets ?? [] });
  if (!bucket) console.warn('No matching bucket found for key: FromOrganizersYouFollow.');
  return bucket ?? null;
}
