/*
 * Decides which sections have something to show, either by the content that belongs to their type
 * or by their events alone.
 */
import { BucketType } from '../model/BucketType';
import type { FeedBucket } from '../model/FeedBucket';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';

/** A bucket without a type counts as empty. */
export const removeEmptySections = (sections: readonly FeedSection[]) =>
  sections.filter(({ data }) => hasContent(data));

/**
 * Looks at events only, so a section of profiles without events gives false here.
 */
export const shouldRenderFeedSection = (section?: FeedSection) =>
  section?.displayStyle === FeedSectionDisplayStyle.GuidesSection || Boolean(section?.data.events?.length);

function hasContent(bucket: FeedBucket): boolean {
  // Guides have no entry in the table below, so they must return before the lookup.
  if (bucket.type === BucketType.guides) return true;
  return Boolean(bucket.type && bucket[CONTENT_OF_TYPE[bucket.type]]?.length);
}

/**
 * Names the bucket field that has to be non-empty for each type.
 */
const CONTENT_OF_TYPE = {
  [BucketType.event]: 'events',
  [BucketType.friendsRecommendations]: 'events',
  [BucketType.profile]: 'profiles',
  [BucketType.peopleYouMayKnow]: 'profiles',
  [BucketType.collections]: 'collections',
  [BucketType.mood_events]: 'mood_events',
} as const;
