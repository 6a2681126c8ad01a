/*
 * Creates the telemetry object that the package's trackers share.
 */
import { createTelemetry } from 'attendee-common';
import { MY_TICKETS_CATEGORY } from './heapEvents';

export const telemetry = createTelemetry({ feature: 'MyTickets', category: MY_TICKETS_CATEGORY });
