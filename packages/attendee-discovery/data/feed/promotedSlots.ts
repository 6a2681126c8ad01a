/*
 * Places ads among the events of the home feed. The slots say which buckets take ads and where,
 * one request body is built for each of those buckets, and the ads that come back are merged into
 * the sections. The bucket key links all three steps, so requests and merge should be given the
 * same slots.
 */
import { getAppFromPlatform, PromotedInterface, type QVLocation } from 'attendee-common';
import { mergeResultPromotedEvents } from '../../events/model/mergeResultPromotedEvents';
import type { PromotedEvents } from '../../feed/buckets/processBuckets';
import { CityBrowseBucketKeys, RecommendationsBucketKeys } from '../../feed/model/bucketKeys';
import { type FeedSection, updateEvents } from '../../feed/model/FeedSection';
import { DateOption } from '../../search/DateOption';
import { GEO_POINT_RADIUS, type PromotedRequestBody } from '../promoted/getPromotedRequestBody';

/** The positions that ads take among the events of each bucket key. */
type PromotedSlots = Record<string, readonly number[]>;

/**
 * A guest gets slots in two buckets. Signing in adds the recommendations, since spreading `false`
 * adds nothing.
 */
export const getPromotedSubInterfaceDetails = (isAuthenticated: boolean): PromotedSlots => ({
  [CityBrowseBucketKeys.ThisWeekend]: [1],
  [CityBrowseBucketKeys.PopularEvents]: [0],
  ...(isAuthenticated && { [RecommendationsBucketKeys.RecommendationsForYou]: [3] }),
});

export function getPromotedRequestBodies(
  slots: PromotedSlots,
  timeZone: string,
  recentSearches: readonly string[],
  location: QVLocation,
): Record<string, PromotedRequestBody> {
  // The service is told how many ads are wanted, not where they go: positions [3] ask for one
  // slot. The positions matter again only in the merge.
  const getBody = (key: string, positions: readonly number[]): PromotedRequestBody => ({
    slots: positions.length,
    page: 1,
    interface: PromotedInterface.HOMEPAGE,
    app: getAppFromPlatform(),
    search: { dates: [DateOption.CURRENT_FUTURE], client_timezone: timeZone, place: getPlace(location) },
    personalized_options: { recent_searches: recentSearches },
    sub_interface: key,
  });
  return Object.fromEntries(Object.entries(slots).map(([key, positions]) => [key, getBody(key, positions)]));
}

/**
 * A location with neither an id nor coordinates is searched as online. One that has both sends
 * both.
 */
const getPlace = ({ place_id, coordinates }: QVLocation) => ({
  is_online: !place_id && !coordinates,
  ...(place_id && { place_id }),
  ...(coordinates && {
    geo_point: { lat: coordinates.latitude, lon: coordinates.longitude, radius: GEO_POINT_RADIUS },
  }),
});

/** A new list in which the sections have their ads. */
export const mergeBucketsWithPromotedEvents = (
  sections: readonly FeedSection[],
  promotedEvents: PromotedEvents,
  slots: PromotedSlots,
): FeedSection[] =>
  sections.map(section => {
    const ads = promotedEvents[section.data.key];
    // A section without ads is returned as the same object, not a copy.
    if (!ads?.length) return section;
    return updateEvents(section, events => {
      // The merge changes the list it is given, so it works on a copy and the section's own events
      // stay untouched.
      const merged = [...events];
      mergeResultPromotedEvents(merged, ads, slots[section.data.key] ?? []);
      return merged;
    });
  });
