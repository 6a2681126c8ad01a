import { type AnalyticsEvent, analyticsClient, getDeviceType, getPlatformLabel } from 'attendee-common';
import { CATEGORY } from './heapEvents';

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
