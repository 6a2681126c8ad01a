/*
 * Creates the feature's tracking functions, bound to its name and category.
 */
import { createTelemetry } from 'attendee-common';
import { CATEGORY } from './heapEvents';

export const { trackEvent, trackScreenView } = createTelemetry({ feature: 'Guides', category: CATEGORY });
