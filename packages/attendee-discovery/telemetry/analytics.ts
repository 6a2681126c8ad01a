/*
 * Passes events, screen views and experiment actions on to their clients, adding shared attributes
 * to the first and the last but none to screen views.
 */
import {
  type AnalyticsEvent,
  analyticsClient,
  ExperimentsClient,
  fireAndForget,
  getDeviceType,
  getPlatformLabel,
} from 'attendee-common';
import { CATEGORY } from './heapEvents';

/**
 * Only a missing category gets the default; an empty string is kept. The caller's params are
 * spread last, so they win over the two device attributes.
 */
export function trackEvent({ action, category, params, label }: Omit<AnalyticsEvent, 'value'>) {
  analyticsClient.sendEvent({
    action,
    category: category ?? CATEGORY,
    params: { Platform: getPlatformLabel(), 'Device Type': getDeviceType(), ...params },
    label,
  });
}

export function trackScreenView({ screen, params }: { screen: string; params?: AnalyticsEvent['params'] }) {
  analyticsClient.sendScreenView(screen, params);
}

/** Tells the experiment events of these screens from the ones that the host sends. */
export const SCRIPT_SIDE_MARKER = { isReactNative: 'true' } as const;

/**
 * Metadata with an `isReactNative` of its own would replace the marker.
 */
export function logActionEvent(action: string, metadata: Record<string, unknown>) {
  fireAndForget(action, () =>
    ExperimentsClient.logActionEvent(action, { ...SCRIPT_SIDE_MARKER, ...metadata }),
  );
}
