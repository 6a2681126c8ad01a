import { AnalyticsAction, getDeviceType, getPlatformLabel } from 'attendee-common';
import { logActionEvent, trackEvent } from '../../telemetry/analytics';
import { HEAP_CATEGORIES, HEAP_EVENTS } from '../../telemetry/heapEvents';
import { homeCategoryOf, homeScreenOf } from '../../telemetry/homeSurface';

/** Reports under the surface over which the filters were opened: the results or the feed. */
export function trackFilterEvent(
  action: string,
  isActiveSearch: boolean | undefined,
  params?: Record<string, string>,
) {
  const category = homeCategoryOf(isActiveSearch);
  trackEvent({ action, params: { category, ...params } });
}

export function trackRadioTap(selected_option: string, isActiveSearch: boolean | undefined) {
  trackFilterEvent(HEAP_EVENTS.FILTERS_ITEM_TAP, isActiveSearch, { selected_option });
  logItemTap(selected_option, isActiveSearch);
}

/** Checkboxes report under "search" over the feed too. */
export function trackCheckboxTap(selected_option: string) {
  trackEvent({
    action: HEAP_EVENTS.FILTERS_ITEM_TAP,
    params: { category: HEAP_CATEGORIES.SEARCH, selected_option },
  });
}

/** The tap as the experiment service gets it. */
export function logItemTap(selected_option: string, isActiveSearch: boolean | undefined) {
  logActionEvent(AnalyticsAction.FILTERS_ITEM_TAP, {
    Screen: homeScreenOf(isActiveSearch),
    Platform: getPlatformLabel(),
    'Device Type': getDeviceType(),
    selected_option,
  });
}
