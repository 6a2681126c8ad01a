import { BucketSource } from '../model/BucketSource';
import {
  CityBrowseBucketKeys,
  FriendsRecommendationsBucketKey,
  GuidesBucketKey,
  PeopleYouMayKnowBucketKey,
  RecommendationsBucketKeys,
} from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import { findFeedSection } from './lookups';

/** Bucket keys, or bucket sources, each of which stands for all of its sections. */
type BucketOrder = readonly string[];

export const getAuthenticatedFeedBucketOrder = (isHolisticShown: () => boolean): BucketOrder =>
  isHolisticShown() ? HOLISTIC_ORDER : PLAIN_ORDER;

export const orderAuthenticatedFeedBuckets = ({
  bucketOrder,
  authenticatedFeedBuckets,
  additionalFeedSections = [],
}: {
  bucketOrder: BucketOrder;
  authenticatedFeedBuckets: readonly FeedBucket[];
  additionalFeedSections?: readonly FeedSection[];
}) =>
  orderFeedBuckets(bucketOrder, [
    ...authenticatedFeedBuckets.map(getFeedSectionProps),
    ...additionalFeedSections,
  ]);

/** Leaves out what the order doesn't name, and a large-card list right after another, except the top picks. */
export function orderFeedBuckets(order: BucketOrder, sections: readonly FeedSection[]): FeedSection[] {
  const named = order.flatMap(entry =>
    SOURCES.includes(entry)
      ? sections.filter(section => section.data.bucket_source === entry)
      : (findFeedSection(entry, sections) ?? []),
  );
  return named.filter(
    (section, index) =>
      section.data.key === RecommendationsBucketKeys.RecommendationsForYou ||
      !(isLargeCardList(section) && isLargeCardList(named[index - 1])),
  );
}

const isLargeCardList = (section: FeedSection | undefined) =>
  section?.displayStyle === FeedSectionDisplayStyle.LargeEventListSection;

const SOURCES: readonly string[] = Object.values(BucketSource);

const PLAIN_ORDER = [
  BucketSource.VibeList,
  RecommendationsBucketKeys.RecommendationsForYou1,
  GuidesBucketKey,
  RecommendationsBucketKeys.RecommendationsForYou2,
  PeopleYouMayKnowBucketKey,
  FriendsRecommendationsBucketKey,
  RecommendationsBucketKeys.RecommendationsForYou3,
  RecommendationsBucketKeys.FromOrganizersYouFollow,
  CityBrowseBucketKeys.PopularEvents,
  CityBrowseBucketKeys.SmallCityFallback,
  RecommendationsBucketKeys.RecommendationsForYou,
];

const HOLISTIC_ORDER = [
  BucketSource.VibeList,
  RecommendationsBucketKeys.RecommendationsForYouHolistic,
  GuidesBucketKey,
  RecommendationsBucketKeys.RecommendationsForYou1,
  FriendsRecommendationsBucketKey,
  PeopleYouMayKnowBucketKey,
  RecommendationsBucketKeys.RecommendationsForYou2,
  RecommendationsBucketKeys.FromOrganizersYouFollow,
  RecommendationsBucketKeys.RecommendationsForYou3,
  CityBrowseBucketKeys.PopularEvents,
  CityBrowseBucketKeys.SmallCityFallback,
  RecommendationsBucketKeys.RecommendationsForYou,
];
