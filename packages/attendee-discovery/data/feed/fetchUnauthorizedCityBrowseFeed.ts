/*
 * Builds the feed for signed-out users from the city browse buckets of a location. Unwanted
 * buckets are dropped by key, with a longer list in production, and each one left becomes a
 * section with a few events that still have tickets. A failed request is not caught here.
 */
import { ExperimentsClient, type QVLocation } from 'attendee-common';
import { getEnvironment } from '../../config/environment';
import { hasAvailableTickets, isEventSoldOut } from '../../events/model/salesStatus';
import { getCityBrowseSearchProps } from '../../feed/buckets/cityBrowseSearch';
import { setPopularBucketToSmallListStyle } from '../../feed/buckets/setPopularBucketToSmallListStyle';
import { CityBrowseBucketKeys } from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { type FeedSection, getFeedSectionProps } from '../../feed/model/FeedSection';
import { fetchCityBrowseEvents, getCityBrowseBody } from './fetchCityBrowseEvents';

/** The sections of the signed-out feed, in the service's order. */
export async function fetchUnauthorizedCityBrowseFeed(location: QVLocation): Promise<FeedSection[]> {
  const dropped = getEnvironment() === 'prod' ? DROPPED_IN_PRODUCTION : ALWAYS_DROPPED;
  const buckets = await fetchCityBrowseEvents(
    getCityBrowseBody(location, await ExperimentsClient.stableID()),
  );
  return setPopularBucketToSmallListStyle(buckets)
    .filter(bucket => !dropped.includes(bucket.key))
    .map(toSection);
}

function toSection(bucket: FeedBucket): FeedSection {
  const { displayStyle, title } = getFeedSectionProps(bucket);
  // Filtering comes before the cut, so sold-out events take up no places: of five events with the
  // first two sold out, an ordinary bucket shows the last three. If none is left, the section
  // stays with an empty list.
  const events = bucket.events
    ?.filter(event => !isEventSoldOut(event) && hasAvailableTickets(event))
    .slice(0, bucket.key === CityBrowseBucketKeys.PopularEvents ? 5 : 3);
  return {
    displayStyle,
    title,
    data: { ...bucket, events },
    cityBrowseBucketSearch: getCityBrowseSearchProps(title, bucket.key),
  };
}

const ALWAYS_DROPPED: readonly string[] = [
  CityBrowseBucketKeys.PopularProfiles,
  CityBrowseBucketKeys.BestOfCityEvents,
];

/**
 * Has to stand below ALWAYS_DROPPED, whose keys it copies when the module loads.
 */
const DROPPED_IN_PRODUCTION = [
  ...ALWAYS_DROPPED,
  CityBrowseBucketKeys.FollowedProfiles,
  CityBrowseBucketKeys.FreeEvents,
  CityBrowseBucketKeys.NearByCities,
  CityBrowseBucketKeys.OtherCategories,
  CityBrowseBucketKeys.OnlineClasses,
  CityBrowseBucketKeys.OnlineEvents,
  CityBrowseBucketKeys.OnlineConferences,
  CityBrowseBucketKeys.PopularOnlineEvents,
  CityBrowseBucketKeys.NeighbourhoodEvents,
  CityBrowseBucketKeys.NightlifeEvents,
];
