/*
 * Creates the one telemetry object that analytics and traces share.
 */
import { createTelemetry } from 'attendee-common';

export const telemetry = createTelemetry({ feature: 'Ticket Changes', category: 'ticket-change' });
