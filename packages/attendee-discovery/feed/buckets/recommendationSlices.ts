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

/**
 * Two large-card lists in a row would read as one. A slice that follows another list gives way, and its events
 * lead the rest of the top picks; that section leaves the feed if it is empty.
 */
export function reinsertRecommendationEventsIfNotInFeed(sections: readonly FeedSection[]): FeedSection[] {
  const top = findFeedSection(TOP_KEY, sections);
  if (!top) return [...sections];
  const givesWay = (section: FeedSection, index: number) =>
    isSlice(section) && isLargeCardList(section) && isLargeCardList(sections[index - 1]);
  const events = [...sections.filter(givesWay), top].flatMap(section => section.data.events ?? []);
  return sections.flatMap((section, index) => {
    if (givesWay(section, index)) return [];
    if (section !== top) return section;
    return events.length > 0 ? { ...top, data: { ...top.data, events } } : [];
  });
}

const isSlice = ({ data }: FeedSection) => SLICE_KEYS.some(key => key === data.key);

const isLargeCardList = (section: FeedSection | undefined) =>
  section?.displayStyle === FeedSectionDisplayStyle.LargeEventListSection;
