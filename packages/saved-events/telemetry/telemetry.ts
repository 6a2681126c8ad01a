/*
 * Creates the feature's one telemetry object and exports its trackers, traces and view, so that
 * all share the same feature and category.
 */
import { createTelemetry } from 'attendee-common';
import { Tracking } from './Tracking';

const telemetry = createTelemetry({ feature: 'Saved', category: Tracking.Category });

export const { trackEvent, trackScreenView } = telemetry;

export const SAVED_EVENTS_TTI = telemetry.ttiTrace('ReactNativeSaved');
export const SAVED_EVENTS_GUEST_TTI = telemetry.ttiTrace('ReactNativeSavedGuest');
export const SAVED_EVENTS_VIEW = telemetry.view('ReactNative.SavedScreen');

/**
 * Both the tracing provider and `useStopTraces` call this, so one screen can call it repeatedly.
 */
export const stopStartupTrace = () => telemetry.stopStartupTrace('saved_events');
