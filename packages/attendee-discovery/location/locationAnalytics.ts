import { AnalyticsAction, AnalyticsScreen, getDeviceType, getPlatformLabel } from 'attendee-common';
import { logActionEvent, trackEvent } from '../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../telemetry/heapEvents';

export function trackOverlayChoice(label: string) {
  trackEvent({
    action: HEAP_EVENTS.LOCATION_ADJUSTMENT,
    category: HEAP_CATEGORIES.SEARCH,
    params: { label },
  });
  logLocationAction(AnalyticsAction.LOCATION_ADJUSTMENT, { Screen: AnalyticsScreen.SEARCH, label });
}

export function trackScreenChoice(label: string, isActiveSearch: boolean) {
  const { category, screen } = getSurfaceNames(isActiveSearch);
  trackEvent({ action: HEAP_EVENTS.LOCATION_ADJUSTMENT, params: { category, label } });
  logLocationAction(AnalyticsAction.LOCATION_ADJUSTMENT, { Screen: screen, label });
}

export function trackLocationClick(isActiveSearch: boolean) {
  const { category, screen } = getSurfaceNames(isActiveSearch);
  trackEvent({ action: HEAP_EVENTS.LOCATION_CLICK, params: { category } });
  logLocationAction(AnalyticsAction.LOCATION_CLICK, { Screen: screen });
}

const getSurfaceNames = (isActiveSearch: boolean) =>
  isActiveSearch
    ? { category: HEAP_CATEGORIES.SEARCH, screen: AnalyticsScreen.SEARCH_RESULTS }
    : { category: HEAP_CATEGORIES.HOME_FEED, screen: AnalyticsScreen.FEED };

function logLocationAction(action: AnalyticsAction, metadata: Record<string, string>) {
  logActionEvent(action, { ...metadata, 'Device Type': getDeviceType(), Platform: getPlatformLabel() });
}
