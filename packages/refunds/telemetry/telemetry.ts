/*
 * Creates the telemetry object that analytics and traces share.
 */
import { createTelemetry } from 'attendee-common';

export const telemetry = createTelemetry({ feature: 'Refund Requests', category: 'refund-requests' });
