import { AnalyticsClient, createTelemetry } from 'attendee-common';
import { CATEGORY } from './heapEvents';

export const analyticsClient = new AnalyticsClient();

export const { trackEvent, trackScreenView } = createTelemetry({ feature: 'Guides', category: CATEGORY });
