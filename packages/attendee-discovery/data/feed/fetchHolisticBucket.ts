/*
 * Makes one large-card section from the first bucket of the holistic recommendations, cut to a few
 * events and put under a fixed key. A failed request is not caught here, so the caller gets the
 * rejection, while an empty answer gives null.
 */
import type { QVLocation } from 'attendee-common';
import { includeEngagementMetadataForFeed } from '../../events/model/engagementMetadata';
import { addDistances } from '../../feed/buckets/addDistances';
import { RecommendationsBucketKeys } from '../../feed/model/bucketKeys';
import type { FeedSection } from '../../feed/model/FeedSection';
import { FeedSectionDisplayStyle } from '../../feed/model/FeedSectionDisplayStyle';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { fetchRecommendations } from './fetchRecommendations';
import { getRecommendationRequestOptions } from './getRecommendationRequestOptions';

const MAX_EVENTS = 3;

/** The best few recommendations, to show while the rest of the feed loads. */
export async function fetchHolisticBucket(
  location: QVLocation,
  withDistances: boolean,
): Promise<FeedSection | null> {
  const options = await getRecommendationRequestOptions(location);
  const bucket = (await fetchRecommendations(RecommendationType.HOLISTIC, options))?.[0];
  // Later buckets are not tried: if the first has no events, the result is null even where the
  // second has some.
  if (!bucket?.events?.length) return null;
  const section = {
    displayStyle: FeedSectionDisplayStyle.LargeEventListSection,
    title: bucket.name ?? '',
    data: {
      ...bucket,
      key: RecommendationsBucketKeys.RecommendationsForYouHolistic,
      events: bucket.events.slice(0, MAX_EVENTS),
    },
  };
  includeEngagementMetadataForFeed([section]);
  return withDistances ? addDistances(section, location) : section;
}
