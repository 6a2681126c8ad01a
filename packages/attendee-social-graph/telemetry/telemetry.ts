/*
 * Creates the feature's one telemetry object and exports its functions by name, so callers never
 * pass the feature or category and can import just what they use.
 */
import { createTelemetry } from 'attendee-common';

export const SOCIAL_ONBOARDING_CATEGORY = 'SocialOnboarding';

export const telemetry = createTelemetry({
  feature: 'SocialGraph',
  category: SOCIAL_ONBOARDING_CATEGORY,
  categoryInScreenViews: true,
});

export const {
  trackEvent,
  trackScreenView,
  startTrace,
  stopTrace,
  abandonTrace,
  logAction,
  startView,
  stopView,
} = telemetry;

export const stopStartupTrace = () => telemetry.stopStartupTrace('social_graph');
