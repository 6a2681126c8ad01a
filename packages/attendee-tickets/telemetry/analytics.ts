import { AnalyticsClient, type AnalyticsEvent } from 'attendee-common';
import { type HeapScreen, MY_TICKETS_CATEGORY } from './heapEvents';

const analyticsClient = new AnalyticsClient();

export function trackEvent({ category = MY_TICKETS_CATEGORY, ...event }: AnalyticsEvent) {
  analyticsClient.sendEvent({ ...event, category });
}

export function trackScreenView({
  screen,
  customDimensions,
}: {
  screen: HeapScreen;
  customDimensions?: AnalyticsEvent['params'];
}) {
  analyticsClient.sendScreenView(screen, customDimensions);
}
