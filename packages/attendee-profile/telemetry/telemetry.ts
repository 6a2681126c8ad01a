import { createTelemetry } from 'attendee-common';

export const USER_PROFILE_CATEGORY = 'user_profile';

export const telemetry = createTelemetry({
  feature: 'Profile',
  category: USER_PROFILE_CATEGORY,
  categoryInScreenViews: true,
});

export const { trackEvent, trackScreenView, startTrace, stopTrace, logAction } = telemetry;

/** The host starts this trace itself, under a name that differs from the feature of the others. */
export const stopStartupTrace = () => telemetry.stopStartupTrace('profile');
