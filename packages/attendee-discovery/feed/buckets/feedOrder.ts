/*
 * Puts the feed's sections in display order. The caller picks one of two fixed orders, and that
 * order is then walked entry by entry, each entry pulling its sections out of the given ones. The
 * order therefore decides both the sequence and what appears at all.
 */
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
import { findFeedSection } from './lookups';

/** Bucket keys, or bucket sources, each of which stands for all of its sections. */
type BucketOrder = readonly string[];

/**
 * Takes a function, so the condition is evaluated at the time of the call.
 */
export const getAuthenticatedFeedBucketOrder = (isHolisticShown: () => boolean): BucketOrder =>
  isHolisticShown() ? HOLISTIC_ORDER : PLAIN_ORDER;

/**
 * Turns the buckets into sections first, then appends the additional ones. If both hold the same
 * key, the bucket's section wins, because a key stands for the first match.
 */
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

/** Leaves out what the order doesn't name. A key stands for its first section. */
export const orderFeedBuckets = (order: BucketOrder, sections: readonly FeedSection[]): FeedSection[] =>
  order.flatMap(entry =>
    SOURCES.includes(entry)
      ? sections.filter(section => section.data.bucket_source === entry)
      : (findFeedSection(entry, sections) ?? []),
  );

/**
 * Tells the two kinds of entry apart: one found here expands to all sections of that source, any
 * other is looked up as a key.
 */
const SOURCES: readonly string[] = Object.values(BucketSource);

/**
 * Here the first slice of top picks comes before the guides, and the remaining top picks close the
 * feed.
 */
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

/**
 * The holistic section takes the place of the first slice, and the slices move further down.
 */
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
