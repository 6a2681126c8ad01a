/*
 * Passes events and screen views on to the shared telemetry, limiting screen names to
 * `HeapScreen`.
 */
import type { ScreenView } from 'attendee-common';
import type { HeapScreen } from './heapEvents';
import { telemetry } from './telemetry';

export const trackEvent = telemetry.trackEvent;

export const trackScreenView = (view: ScreenView & { screen: HeapScreen }) => telemetry.trackScreenView(view);
