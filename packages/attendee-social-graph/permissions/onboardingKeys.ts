/** A storage key. */
export const SOCIAL_GRAPH_ONBOARDING_COMPLETED = 'socialGraphOnboardingCompleted';

/**
 * The name of a feature flag, not a storage key.
 */
export const SOCIAL_GRAPH_FEATURE_LIMITED_CONTACT_ACCESS_FF = 'social_graph_limited_contact_access';
