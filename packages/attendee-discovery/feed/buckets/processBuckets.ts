/*
 * Caps the events of chosen sections so that events and ads together fit a fixed number of places.
 */
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import {
  CityBrowseBucketKeys,
  FriendsRecommendationsBucketKey,
  PeopleYouMayKnowBucketKey,
  RecommendationsBucketKeys,
} from '../model/bucketKeys';
import { type FeedSection, updateEvents } from '../model/FeedSection';

/** The ads for each bucket key. */
export type PromotedEvents = Partial<Record<string, DestinationEvent[]>>;

/** A new list with the events of the given keys capped, leaving room for their ads. */
export function processBuckets({
  promotedEvents,
  feedSections,
  keysToFind,
}: {
  promotedEvents: PromotedEvents;
  feedSections: readonly FeedSection[];
  keysToFind: readonly string[];
}): FeedSection[] {
  // A later entry overwrites an earlier one in a Map, so of several sections with the same key
  // just the last is capped.
  const lastOfKey = new Map(feedSections.map(section => [section.data.key, section]));
  return feedSections.map(section => {
    const { key } = section.data;
    if (!keysToFind.includes(key) || lastOfKey.get(key) !== section) return section;
    // With a cap of 5 and 2 ads, 3 events stay. With a cap of 3 and 4 ads the difference is -1,
    // and slice(0, -1) would keep nearly everything, hence the floor of 0.
    const room = Math.max(0, getEventCap(key) - countPromotedEvents(promotedEvents, key));
    return updateEvents(section, events => events.slice(0, room));
  });
}

export const countPromotedEvents = (promotedEvents: PromotedEvents, key: string) =>
  promotedEvents[key]?.length ?? 0;

const getEventCap = (key: string) => (LONGER_BUCKETS.includes(key) ? 5 : 3);

const LONGER_BUCKETS: readonly string[] = [
  CityBrowseBucketKeys.PopularEvents,
  RecommendationsBucketKeys.FromOrganizersYouFollow,
  FriendsRecommendationsBucketKey,
  PeopleYouMayKnowBucketKey,
];
