import { BucketSource } from '../model/BucketSource';
import { BucketType } from '../model/BucketType';
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import { findBucket, findFeedSection } from './lookups';

const TOP_KEY = RecommendationsBucketKeys.RecommendationsForYou;
const SLICE_KEYS = [
  RecommendationsBucketKeys.RecommendationsForYou1,
  RecommendationsBucketKeys.RecommendationsForYou2,
  RecommendationsBucketKeys.RecommendationsForYou3,
];
const SLICE_SIZE = 3;

/** A new list in which the first nine top picks are three buckets of their own, to be spread over the feed. */
export function splitRecommendationsForYouBucket(buckets: readonly FeedBucket[]): FeedBucket[] {
  const top = findBucket({ find: TOP_KEY, in: buckets });
  const events = top?.events ?? [];
  const slices = SLICE_KEYS.map((key, index) => ({
    ...top,
    key,
    name: 'Recommendations for you',
    type: BucketType.event,
    display_style: FeedSectionDisplayStyle.LargeEventListSection,
    bucket_source: BucketSource.Recommendations,
    events: events.slice(index * SLICE_SIZE, (index + 1) * SLICE_SIZE),
  }));
  const rest = events.slice(SLICE_KEYS.length * SLICE_SIZE);
  return [
    ...buckets.map(bucket => (bucket === top ? { ...bucket, events: rest } : bucket)),
    ...slices.filter(slice => slice.events.length > 0),
  ];
}

/** A new list in which the top picks start with the slices that the ordering dropped; without them if empty. */
export function reinsertRecommendationEventsIfNotInFeed(
  sections: readonly FeedSection[],
  buckets: readonly FeedBucket[],
): FeedSection[] {
  const top = findFeedSection(TOP_KEY, sections);
  const dropped = SLICE_KEYS.filter(key => !findFeedSection(key, sections)).flatMap(
    key => findBucket({ find: key, in: buckets })?.events ?? [],
  );
  return sections.flatMap(section => {
    if (section !== top) return section;
    const events = [...dropped, ...(section.data.events ?? [])];
    return events.length > 0 ? { ...section, data: { ...section.data, events } } : [];
  });
}
