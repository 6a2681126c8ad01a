/**
 * Lists the feature flags, each under the key that code uses, with its name at the flag service
 * and a fallback value.
 */
export interface FeatureFlagDefinition {
  name: string;
  /** Used when the flag service can't be reached. */
  default: boolean;
}

/**
 * "satisfies" checks each entry against the definition, while "as const" keeps the literal names
 * and defaults in the type. Without the flag service only enableHolisticBucketFetch is on.
 */
export const FeatureFlags = {
  enableFeedCache: { name: 'enable_feed_cache', default: false },
  enableFeedPullToRefresh: { name: 'enable_feed_pull_to_refresh', default: false },
  enableHolisticBucketFetch: { name: 'enable_holistic_bucket_fetch', default: true },
  enableOrganizerRecommendationSheet: { name: 'enable_organizer_recommendation_sheet', default: false },
  enableFeedAds: { name: 'enable_feed_ads', default: false },
  enableNLSearch: { name: 'enable_nl_search', default: false },
} as const satisfies Record<string, FeatureFlagDefinition>;
