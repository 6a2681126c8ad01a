/*
 * Requests recommendation buckets of one type and reads them into feed buckets. The location picks
 * the form of the request: a point goes as a POST body with real arrays and booleans, anything
 * else as a GET query of texts. Both forms go through the same traced wrapper, which attaches the
 * URL and the request fields, less the private ones, to a logged error. The response is read after
 * the trace, so an error in reading it is not covered.
 */
import { LocationType, pathSegment, platformApi, type QVLocation } from 'attendee-common';
import type { FeedBucket } from '../../feed/model/FeedBucket';
import { RecommendationType } from '../../feed/model/RecommendationType';
import { readFeedBuckets } from '../../feed/model/readFeedBucket';
import { feedTelemetry } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { MetricTraceLabel } from '../../telemetry/MetricTraceLabel';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import { expandDestinationEvent } from '../destinationSearch/expansions';
import type { RecommendationRequestOptions } from './getRecommendationRequestOptions';

/** Undefined if the response has no list of buckets. */
export async function fetchRecommendations(
  type: string = RecommendationType.MEGA_BUCKET,
  options: RecommendationRequestOptions,
): Promise<FeedBucket[] | undefined> {
  const sentType = type === RecommendationType.USE_CASE_FOR_YOU ? RecommendationType.MEGA_BUCKET : type;
  const url = `/destination/users/me/recommendations/${pathSegment(sentType)}/`;
  // Looked up by the type the caller gave, not the one sent. Types without an entry, such as
  // use_case_party_recommendation, share the mega bucket's diagnostics.
  const { label, action } = DIAGNOSTICS[type] ?? MEGA_BUCKET_DIAGNOSTICS;
  const traced = (fields: object, request: () => Promise<unknown>) =>
    feedTelemetry.traceRequest({ label, errorAction: getErrorLogAction(action) }, request, {
      error: error => ({ error, url, ...withoutPrivateFields(fields) }),
    });

  if (isSentAsPoint(options.location)) {
    const body = getBody(options);
    return readFeedBuckets(await traced(body, () => platformApi.post(url, body, { isRead: true })));
  }
  const query = getQuery(options);
  return readFeedBuckets(await traced(query, () => platformApi.get(url, query)));
}

/**
 * A gps location counts as a point even without coordinates; the body then has no point_radius. An
 * ip location without them goes as a query, with its place_id if it has one.
 */
const isSentAsPoint = ({ location_type, coordinates }: QVLocation) =>
  location_type === LocationType.gps || (location_type === LocationType.ip && Boolean(coordinates));

const getBody = (options: RecommendationRequestOptions) => ({
  'expand.destination_event': expandDestinationEvent,
  app_rebrand: true,
  ...getPreferences(options),
  experiments: getExperiments(options),
  timezone: options.timezone,
  ...(options.location.coordinates && { point_radius: options.location.coordinates }),
  stable_id: options.stable_id,
});

/**
 * Lists are joined by commas and the boolean is spelled out. An empty list becomes an empty text,
 * so the experiments key is still sent.
 */
const getQuery = (options: RecommendationRequestOptions) => ({
  'expand.destination_event': expandDestinationEvent.join(','),
  app_rebrand: 'true',
  ...getPreferences(options),
  experiments: getExperiments(options).join(','),
  timezone: options.timezone,
  ...(options.location.place_id && { place_id: options.location.place_id }),
  stable_id: options.stable_id,
});

const getPreferences = (options: RecommendationRequestOptions) => ({
  locale: options.locale,
  rec_options: options.recommendationOptions,
  user_recent_searches: options.userRecentSearches,
  user_recent_views: options.userRecentEventViews,
});

/**
 * Flags 'a' and null become just 'a'. Left in, the null would add an empty entry to the joined
 * query, giving 'a,'.
 */
const getExperiments = ({ experimentFlags }: RecommendationRequestOptions) =>
  experimentFlags.filter(flag => flag !== null);

const MEGA_BUCKET_DIAGNOSTICS = {
  label: MetricTraceLabel.REACT_RECOMMENDATIONS_MEGABUCKET,
  action: LogActions.MEGA_BUCKET,
};

const DIAGNOSTICS: Partial<Record<string, { label: string; action: string }>> = {
  [RecommendationType.HOLISTIC]: {
    label: MetricTraceLabel.REACT_RECOMMENDATIONS_HOLISTIC,
    action: LogActions.TWO_TOWERS,
  },
  [RecommendationType.ORGANIZERS_YOU_FOLLOW]: {
    label: MetricTraceLabel.REACT_RECOMMENDATIONS_ORGANIZERS_YOU_FOLLOW,
    action: LogActions.ORGANIZERS_YOU_FOLLOW,
  },
  [RecommendationType.MY_FEED_RECOMMENDATIONS_ALL]: {
    label: MetricTraceLabel.REACT_RECOMMENDATIONS_ALL,
    action: LogActions.MY_FEED_RECOMMENDATIONS_ALL,
  },
};
