/*
 * Turns city-browse buckets into feed sections and merges sections that arrive late into the ones
 * already there. FeedLoader uses the merge for the holistic section as well as for city browse,
 * and stores the result itself.
 */
import type { FeedRequest } from '../../data/feed/fetchFeedData';
import { addDistances } from '../../feed/buckets/addDistances';
import { getAuthenticatedFeedBucketOrder, orderFeedBuckets } from '../../feed/buckets/feedOrder';
import { isHolisticSection } from '../../feed/buckets/lookups';
import { setPopularBucketToSmallListStyle } from '../../feed/buckets/setPopularBucketToSmallListStyle';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../../feed/model/FeedSection';

/**
 * FeedLoader passes the load that fetched the buckets, so distances are measured from that load's
 * place.
 */
export function getCityBrowseSections(
  buckets: readonly FeedBucket[],
  { location, withDistances }: Pick<FeedRequest, 'location' | 'withDistances'>,
) {
  const sections = setPopularBucketToSmallListStyle(buckets).map(getFeedSectionProps);
  return withDistances ? sections.map(section => addDistances(section, location)) : sections;
}

/** A shown section keeps its place over a new one with the same key. */
export const insertInFeedOrder = (shown: readonly FeedSection[], added: readonly FeedSection[]) =>
  orderFeedBuckets(
    getAuthenticatedFeedBucketOrder(() => shown.some(isHolisticSection)),
    [...shown, ...added],
  );
