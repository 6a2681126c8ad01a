/*
 * Reports three actions of the search bar: tapping it, submitting a search and opening the
 * filters. Each goes to two destinations, first through `trackEvent` and then as an action log
 * entry with its own field names. A null location stands for an online search and gets a
 * substitute name. The filter report also describes the applied filters, built from the search
 * state.
 */
import {
  AnalyticsAction,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  fireAndForget,
  getDeviceType,
  getPlatformLabel,
  logEventAction,
  type QVLocation,
  t,
} from 'attendee-common';
import { SUBCATEGORY_TAG_PREFIX } from '../../data/categories/categoryTags';
import { getAppliedFilters } from '../../filters/analytics/getAppliedFilters';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { homeCategoryOf, homeScreenOf } from '../../telemetry/homeSurface';
import type { SearchFields } from '../state/searchReducer';

/**
 * The state at the time of the action; callers pass it in because these plain functions can't read
 * React context.
 */
interface OverlayContext {
  isActiveSearch: boolean;
  location: QVLocation | null;
}

export function trackSearchbarTap(isActiveSearch: boolean) {
  trackEvent({ action: HEAP_EVENTS.SEARCHBAR_TAP, params: { category: homeCategoryOf(isActiveSearch) } });
  logUnmarkedAction(AnalyticsAction.SEARCHBAR_TAP, {
    Screen: homeScreenOf(isActiveSearch),
    Platform: getPlatformLabel(),
    'Device Type': getDeviceType(),
  });
}

export function trackSearchSubmit(search_query: string, { isActiveSearch, location }: OverlayContext) {
  // `||` also replaces an empty name. The substitute is translated, so its wording depends on the
  // user's language, whereas the id `online` below is the same in all of them.
  const search_location = location?.name || t('Online Events');
  trackEvent({
    action: HEAP_EVENTS.SEARCH_SUBMIT,
    params: {
      category: homeCategoryOf(isActiveSearch),
      search_query,
      search_location,
      search_location_id: location?.place_id || 'online',
      screen: homeScreenOf(isActiveSearch),
    },
  });
  // Here the screen is chosen between `SEARCH` and `FEED` directly, while the event above takes it
  // from `homeScreenOf`.
  logUnmarkedAction(AnalyticsAction.SEARCH_SUBMIT, {
    Screen: isActiveSearch ? AnalyticsScreen.SEARCH : AnalyticsScreen.FEED,
    search_query,
    search_location,
  });
}

export function trackFiltersTap(
  search: SearchFields,
  { isActiveSearch, isAuthenticated, location }: OverlayContext & { isAuthenticated: boolean },
) {
  // Unlike the location name of a submitted search, this fallback label is not translated.
  trackEvent({
    action: HEAP_EVENTS.FILTERS_ICON_TAP,
    params: { category: homeCategoryOf(isActiveSearch), label: location?.name || 'online event' },
  });
  logEventAction('Click', AnalyticsObject.FILTERS_TAB, {
    screen: homeScreenOf(isActiveSearch),
    isAuthenticated,
    customMetadata: describeFilters(search, location),
  });
}

function describeFilters(search: SearchFields, location: QVLocation | null) {
  // These three are taken out because they are passed on under other names; the remaining search
  // fields go through unchanged.
  const { tags, places_or, dates, ...others } = search.eventSearchState;
  // `tags` mixes categories and subcategories. The full list is passed as the selected categories,
  // and the tags with the subcategory prefix are passed a second time as the selected
  // subcategories.
  return getAppliedFilters({
    ...others,
    categories: search.fetchedCategories,
    selectedCategories: tags,
    subcategories: search.dynamicSubcategories,
    selectedSubcategories: tags.filter(tag => tag.startsWith(SUBCATEGORY_TAG_PREFIX)),
    neighborhoods: search.neighborhoods,
    selectedNeighborhoods: places_or,
    date: dates,
    location,
  });
}

/** The search bar's actions go without the marker that `logActionEvent` adds to those of the other Discover screens. */
function logUnmarkedAction(action: string, metadata: Record<string, string>) {
  // The call is wrapped in a function, so `fireAndForget` starts it and the tap handler doesn't
  // wait for the result.
  fireAndForget(action, () => ExperimentsClient.logActionEvent(action, metadata));
}
