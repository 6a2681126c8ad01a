/*
 * Gives the app one shared client and short functions for reporting through it.
 */
import { AnalyticsClient, type AnalyticsEvent } from './AnalyticsClient';
import type { AnalyticsProperties } from './analyticsOutbox';
import { CATEGORY } from './heapEvents';

export const analyticsClient = new AnalyticsClient();

/**
 * The default applies to an undefined category, not to an empty one. A category inside params wins
 * over both, as sendEvent spreads params last.
 */
export function trackEvent({ action, category = CATEGORY, params, label }: Omit<AnalyticsEvent, 'value'>) {
  analyticsClient.sendEvent({ action, category, params, label });
}

export function trackScreenView(screen: string, params?: AnalyticsProperties) {
  analyticsClient.sendScreenView(screen, params);
}
