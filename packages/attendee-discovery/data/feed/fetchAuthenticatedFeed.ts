/*
 * Gathers the buckets of the signed-in feed. The request options come first because the other use
 * cases, the top picks and the city browse depend on them. For "For You", the city browse, friends
 * and people requests start before the recommendations are awaited, so all four overlap. Only the
 * recommendations decide whether the feed fails; the others fall back to an empty value.
 */
import { type QVLocation, required, TimeoutError } from 'attendee-common';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { startOptionalRequest } from '../startOptionalRequest';
import { fetchCityBrowseEvents, getCityBrowseBody } from './fetchCityBrowseEvents';
import { fetchFriendsRecommendationsBucket } from './fetchFriendsRecommendations';
import { fetchPeopleYouMayKnowBucket } from './fetchPeopleYouMayKnow';
import { fetchRecommendations } from './fetchRecommendations';
import { getRecommendationRequestOptions } from './getRecommendationRequestOptions';

interface AuthenticatedFeed {
  recommendationsBuckets: FeedBucket[];
  /** Still under way, so that the feed need not wait for it. Never rejects. */
  cityBrowsePromise: Promise<FeedBucket[]>;
  friendsRecommendationBucket?: FeedBucket;
  peopleYouMayKnowBucket?: FeedBucket;
}

/** A use case other than "For You" has recommendations only. */
export async function fetchAuthenticatedFeed(
  location: QVLocation,
  useCaseType?: string,
): Promise<AuthenticatedFeed> {
  const options = await getRecommendationRequestOptions(location);
  if (!isForYou(useCaseType)) {
    const recommendations = await fetchRecommendations(useCaseType, options);
    return {
      recommendationsBuckets: required(recommendations, 'buckets'),
      cityBrowsePromise: Promise.resolve([]),
    };
  }

  // The city browse gets the same `stable_id` as the options of the recommendations. The empty
  // list is what a second failure or a timeout leads to, which is why callers need no error
  // handling.
  const cityBrowsePromise = fetchWithRetry(
    () => fetchCityBrowseEvents(getCityBrowseBody(location, options.stable_id)),
    [],
  );
  const waitForFriends = startOptionalRequest(
    "friends' events",
    fetchFriendsRecommendationsBucket(),
    undefined,
  );
  const waitForPeople = startOptionalRequest('people to follow', fetchPeopleYouMayKnowBucket(), undefined);
  const recommendations = await fetchRecommendations(RecommendationType.MEGA_BUCKET, options);
  // The wait functions are called only now, so the time that the optional requests may still take
  // counts from the arrival of the recommendations.
  const [friendsRecommendationBucket, peopleYouMayKnowBucket] = await Promise.all([
    waitForFriends(),
    waitForPeople(),
  ]);
  return {
    recommendationsBuckets: required(recommendations, 'buckets'),
    cityBrowsePromise,
    friendsRecommendationBucket,
    peopleYouMayKnowBucket,
  };
}

/**
 * An empty string counts as "For You", just like a missing use case.
 */
export const isForYou = (useCaseType?: string) =>
  !useCaseType || useCaseType === RecommendationType.USE_CASE_FOR_YOU;

/** Tries twice, without a pause. After a timeout the request has been repeated already. */
export const fetchWithRetry = <Result>(request: () => Promise<Result>, fallback: Result): Promise<Result> =>
  request()
    .catch(error => (error instanceof TimeoutError ? fallback : request()))
    .catch(() => fallback);
