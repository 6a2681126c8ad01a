/*
 * Fetches further events for a section, choosing the source by the bucket's key, and sends nothing
 * for vibe lists. The result is dropped once the screen closes.
 */
import { useAccountQuery } from 'attendee-common';
import { fetchEventsFromFollowedOrganizers } from '../../data/feed/fetchEventsFromFollowedOrganizers';
import { fetchFriendsRecommendations } from '../../data/feed/fetchFriendsRecommendations';
import { FriendsRecommendationsBucketKey } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';

/** One request for each visit of the screen. It may repeat events of the bucket. */
export function useMoreSectionEvents({ key, display_style }: FeedBucket, placeId: string | undefined) {
  // With `gcTime` at 0 no earlier answer is reused on the next visit, and without retries a
  // failure ends the loading state at once.
  return useAccountQuery({
    queryKey: ['discovery', 'moreSectionEvents', key, placeId],
    // Any key other than the friends' one goes to the followed organizers, and only that request
    // uses the place.
    queryFn: () =>
      key === FriendsRecommendationsBucketKey
        ? fetchFriendsRecommendations()
        : fetchEventsFromFollowedOrganizers(placeId),
    enabled: display_style !== FeedSectionDisplayStyle.VibeListSection,
    gcTime: 0,
    retry: false,
    refetchOnReconnect: false,
    refetchOnWindowFocus: false,
  });
}
