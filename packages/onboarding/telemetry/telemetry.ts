/*
 * Sets up onboarding's telemetry and exports its event and screen-view trackers as plain
 * functions.
 */
import { createTelemetry } from 'attendee-common';
import { ONBOARDING_CATEGORY } from './events';

export const telemetry = createTelemetry({
  feature: 'Onboarding',
  category: ONBOARDING_CATEGORY,
  categoryInScreenViews: true,
});

export const { trackEvent, trackScreenView } = telemetry;
