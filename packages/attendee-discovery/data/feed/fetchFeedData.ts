/*
 * Loads the home feed and turns it into sections ready to show. Optional requests (guides, ads,
 * vibe lists) start before the main one and are waited for after it, so they can delay the feed a
 * little but not break it. The signed-in feed is then cleared of duplicates, ordered, labelled
 * with distances, cut to size and given its ads; the signed-out feed keeps the service's order
 * apart from this weekend and the guides. Engagement metadata comes last, because it depends on
 * the final positions.
 */
import { ExperimentsClient, isExperimentEnabled, phoneTimeZone, type QVLocation } from 'attendee-common';
import { hasSuggestedGuides } from 'guides';
import { VIBE_LIST_EXPERIMENT } from '../../config/experiments';
import { StorageKeys } from '../../config/StorageKeys';
import { includeEngagementMetadataForFeed } from '../../events/model/engagementMetadata';
import { addDistances } from '../../feed/buckets/addDistances';
import {
  getAdditionalAuthenticatedFeedBuckets,
  insertGuideBucket,
} from '../../feed/buckets/additionalSections';
import { getAuthenticatedFeedBucketOrder, orderAuthenticatedFeedBuckets } from '../../feed/buckets/feedOrder';
import { filterRecommendationsForUseCase } from '../../feed/buckets/filterRecommendationsForUseCase';
import { filterVibeBuckets } from '../../feed/buckets/filterVibeBuckets';
import { findFeedSection, isHolisticSection } from '../../feed/buckets/lookups';
import { type PromotedEvents, processBuckets } from '../../feed/buckets/processBuckets';
import {
  reinsertRecommendationEventsIfNotInFeed,
  splitRecommendationsForYouBucket,
} from '../../feed/buckets/recommendationSlices';
import { removeDuplicateEvents } from '../../feed/buckets/removeDuplicateEvents';
import {
  CityBrowseBucketKeys,
  FriendsRecommendationsBucketKey,
  PeopleYouMayKnowBucketKey,
  RecommendationsBucketKeys,
} from '../../feed/model/bucketKeys';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import type { FeedSection } from '../../feed/model/FeedSection';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { fetchBulkPromoted } from '../promoted/fetchPromoted';
import { startOptionalRequest } from '../startOptionalRequest';
import { fetchAuthenticatedFeed, isForYou } from './fetchAuthenticatedFeed';
import { fetchUnauthorizedCityBrowseFeed } from './fetchUnauthorizedCityBrowseFeed';
import { fetchVibesLists } from './fetchVibesLists';
import { readHistory } from './getRecommendationRequestOptions';
import {
  getPromotedRequestBodies,
  getPromotedSubInterfaceDetails,
  mergeBucketsWithPromotedEvents,
} from './promotedSlots';

export interface FeedRequest {
  isAuthenticated: boolean;
  location: QVLocation;
  /** The section that already shows, for its place among the others. Called when the responses are in. */
  getHolisticSection: () => FeedSection | undefined;
  withDistances: boolean;
  /** Defaults to "For You". */
  useCaseType?: string;
  /**
   * Leaving it out means no ads.
   */
  promotedEnabled?: boolean;
}

export interface FeedData {
  feedSections: FeedSection[];
  /** Only on the signed-in "For You" feed: buckets that arrive after the sections. Never rejects. */
  cityBrowsePromise?: Promise<FeedBucket[]>;
}

/** The home feed's sections, in display order. */
export async function fetchFeedData(request: FeedRequest): Promise<FeedData> {
  try {
    // The `await` keeps a rejection inside this `try`; returning the bare promise would bypass the
    // log.
    const feed = await (request.isAuthenticated ? fetchSignedInFeed(request) : fetchSignedOutFeed(request));
    // The holistic section got its metadata when it was fetched, as the feed's first section.
    const newSections = feed.feedSections.filter(section => !isHolisticSection(section));
    // 1 if the holistic section is in the feed, otherwise 0, so the new sections are numbered
    // after it.
    const firstIndex = feed.feedSections.length - newSections.length;
    includeEngagementMetadataForFeed(newSections, firstIndex);
    // The metadata is written into the events themselves, so the same buckets can be returned.
    // Their numbering goes on where the sections end: after 13 sections, the first late bucket has
    // index 13.
    const cityBrowsePromise = feed.cityBrowsePromise?.then(buckets => {
      const sections = buckets.map(data => ({ data }));
      includeEngagementMetadataForFeed(sections, feed.feedSections.length);
      return buckets;
    });
    return { ...feed, cityBrowsePromise };
  } catch (error) {
    logAction(getErrorLogAction(LogActions.FETCH_FEED_DATA), { error });
    throw error;
  }
}

async function fetchSignedInFeed(request: FeedRequest): Promise<FeedData> {
  const { location, useCaseType } = request;
  // Started ahead of the main request to run alongside it. A use case other than "For You" returns
  // below without waiting for the answer.
  const waitForGuides = startGuidesCheck(location);

  if (!isForYou(useCaseType)) {
    const { recommendationsBuckets } = await fetchAuthenticatedFeed(location, useCaseType);
    return { feedSections: arrange(request, filterRecommendationsForUseCase(recommendationsBuckets)) };
  }

  const waitForVibeLists = startOptionalRequest(
    'vibe lists',
    fetchVibesLists(location.coordinates?.latitude, location.coordinates?.longitude),
    [],
  );
  const waitForAds = startAds(request);
  const feed = await fetchAuthenticatedFeed(location, useCaseType);
  // Waiting together makes the time limits overlap instead of adding up. They begin here, after
  // the main response, so a network that is slow for everything doesn't cost the optional
  // sections.
  const [vibeLists, ads, hasGuides] = await Promise.all([waitForVibeLists(), waitForAds(), waitForGuides()]);
  const buckets = [
    ...feed.recommendationsBuckets,
    feed.friendsRecommendationBucket,
    feed.peopleYouMayKnowBucket,
    ...(await chooseVibeLists(vibeLists)),
  ].filter(bucket => bucket !== undefined);
  const sections = arrange(request, buckets, getAdditionalAuthenticatedFeedBuckets(hasGuides, location));
  // The lists are cut only after `arrange` has removed duplicates, so a repeated event doesn't use
  // up one of the few places.
  return {
    feedSections: capAndAddAds(request, sections, ads, [
      RecommendationsBucketKeys.FromOrganizersYouFollow,
      FriendsRecommendationsBucketKey,
      PeopleYouMayKnowBucketKey,
    ]),
    cityBrowsePromise: feed.cityBrowsePromise,
  };
}

async function fetchSignedOutFeed(request: FeedRequest): Promise<FeedData> {
  const { location, useCaseType } = request;
  const waitForGuides = startGuidesCheck(location);
  const waitForAds = startAds(request);
  const citySections = await fetchUnauthorizedCityBrowseFeed(location);
  // For another use case this is `false` at once, without waiting for the guides check.
  const [ads, hasGuides] = await Promise.all([waitForAds(), isForYou(useCaseType) && waitForGuides()]);
  const sections = capAndAddAds(request, weekendFirst(labelDistances(request, citySections)), ads, [
    CityBrowseBucketKeys.PopularEvents,
    CityBrowseBucketKeys.ThisWeekend,
  ]);
  // The guides go in after the cut and the ads, once this weekend has its place at the front.
  return { feedSections: hasGuides ? insertGuideBucket(sections, location) : sections };
}

const startGuidesCheck = (location: QVLocation) =>
  startOptionalRequest('guides', hasSuggestedGuides(location), false);

/**
 * The empty object stands for "no ads", both when they are off and when the request fails.
 */
const startAds = (request: FeedRequest) => startOptionalRequest('ads', fetchAds(request), {});

async function fetchAds({
  isAuthenticated,
  location,
  promotedEnabled,
}: FeedRequest): Promise<PromotedEvents> {
  if (!promotedEnabled) return {};
  const slots = getPromotedSubInterfaceDetails(isAuthenticated);
  // The history is one text with commas: "jazz,yoga" becomes two searches. Without a history the
  // ads are requested with an empty list.
  const recentSearches = (await readHistory(StorageKeys.RECENT_SEARCH_TERMS))?.split(',') ?? [];
  return fetchBulkPromoted(getPromotedRequestBodies(slots, phoneTimeZone(), recentSearches, location));
}

/** Reading the experiment is an exposure, so it is only read where there are lists to show. */
async function chooseVibeLists(lists: FeedBucket[]): Promise<FeedBucket[]> {
  if (lists.length === 0) return [];
  return isExperimentEnabled(await ExperimentsClient.getExperiment(VIBE_LIST_EXPERIMENT))
    ? filterVibeBuckets(lists)
    : [];
}

/** The only place that orders the feed: what is missing here could not be given its place later. */
function arrange(request: FeedRequest, buckets: FeedBucket[], additionalFeedSections: FeedSection[] = []) {
  // Read once, so that removing duplicates, choosing the order and placing the section all work
  // with the same state of the screen.
  const holistic = request.getHolisticSection();
  // Comes before the split, so the slices are cut from events that will really show and don't
  // shrink afterwards.
  const newBuckets = removeDuplicateEvents(holistic?.data.events, buckets);
  const ordered = orderAuthenticatedFeedBuckets({
    bucketOrder: getAuthenticatedFeedBucketOrder(() => holistic !== undefined),
    authenticatedFeedBuckets: splitRecommendationsForYouBucket(newBuckets),
    additionalFeedSections: holistic ? [holistic, ...additionalFeedSections] : additionalFeedSections,
  });
  // Needs the finished order: only then is it known which slices of the top picks found no place
  // and have to be put back.
  return labelDistances(request, reinsertRecommendationEventsIfNotInFeed(ordered));
}

const labelDistances = ({ withDistances, location }: FeedRequest, sections: FeedSection[]) =>
  withDistances ? sections.map(section => addDistances(section, location)) : sections;

/**
 * Moves this weekend to the front and keeps the order of the rest: popular, weekend, music becomes
 * weekend, popular, music. Without such a section the list stays as it is.
 */
function weekendFirst(sections: FeedSection[]): FeedSection[] {
  const weekend = findFeedSection(CityBrowseBucketKeys.ThisWeekend, sections);
  return weekend ? [weekend, ...sections.filter(section => section !== weekend)] : sections;
}

/**
 * Both steps get the same ads, because the first makes the room that the second fills. Of eight
 * popular events four remain, and the ad makes five cards.
 */
const capAndAddAds = (
  { isAuthenticated }: FeedRequest,
  feedSections: FeedSection[],
  promotedEvents: PromotedEvents,
  keysToFind: readonly string[],
) =>
  mergeBucketsWithPromotedEvents(
    processBuckets({ promotedEvents, feedSections, keysToFind }),
    promotedEvents,
    getPromotedSubInterfaceDetails(isAuthenticated),
  );
