/*
 * Reports location clicks and choices twice, once through `trackEvent` and once through
 * `logActionEvent`. The home variants derive both the category and the screen from
 * `isActiveSearch`, so the two reports of one action agree on where it happened.
 */
import { AnalyticsAction, AnalyticsScreen, getDeviceType, getPlatformLabel } from 'attendee-common';
import { logActionEvent, trackEvent } from '../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../telemetry/heapEvents';
import { homeCategoryOf, homeScreenOf } from '../telemetry/homeSurface';

/**
 * The overlay has a fixed category, passed beside `params`, whereas the home variants below put
 * theirs inside `params`.
 */
export function trackOverlayChoice(label: string) {
  trackEvent({
    action: HEAP_EVENTS.LOCATION_ADJUSTMENT,
    category: HEAP_CATEGORIES.SEARCH,
    params: { label },
  });
  logLocationAction(AnalyticsAction.LOCATION_ADJUSTMENT, { Screen: AnalyticsScreen.SEARCH, label });
}

export function trackScreenChoice(label: string, isActiveSearch: boolean) {
  const category = homeCategoryOf(isActiveSearch);
  trackEvent({ action: HEAP_EVENTS.LOCATION_ADJUSTMENT, params: { category, label } });
  logLocationAction(AnalyticsAction.LOCATION_ADJUSTMENT, { Screen: homeScreenOf(isActiveSearch), label });
}

export function trackLocationClick(isActiveSearch: boolean) {
  const category = homeCategoryOf(isActiveSearch);
  trackEvent({ action: HEAP_EVENTS.LOCATION_CLICK, params: { category } });
  logLocationAction(AnalyticsAction.LOCATION_CLICK, { Screen: homeScreenOf(isActiveSearch) });
}

function logLocationAction(action: AnalyticsAction, metadata: Record<string, string>) {
  // The device fields come after the spread, so a caller's metadata can't override them.
  logActionEvent(action, { ...metadata, 'Device Type': getDeviceType(), Platform: getPlatformLabel() });
}
