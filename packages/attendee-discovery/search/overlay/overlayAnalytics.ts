import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  fireAndForget,
  getDeviceType,
  getPlatformLabel,
  getStatsigMetadata,
  type QVLocation,
  t,
} from 'attendee-common';
import {
  DISTANCE_SORT_WITH_LABELS_EXPERIMENT,
  PRICE_FILTER_EXPERIMENT,
  PRICE_SORT_EXPERIMENT,
} from '../../config/experiments';
import { SUBCATEGORY_TAG_PREFIX } from '../../data/categories/categoryTags';
import { getAppliedFilters } from '../../filters/analytics/getAppliedFilters';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { homeCategoryOf, homeScreenOf } from '../../telemetry/homeSurface';
import type { SearchFields } from '../state/searchReducer';

interface OverlayContext {
  isActiveSearch: boolean;
  location: QVLocation | null;
}

export function trackSearchbarTap(isActiveSearch: boolean) {
  trackEvent({ action: HEAP_EVENTS.SEARCHBAR_TAP, params: { category: homeCategoryOf(isActiveSearch) } });
  logActionEvent(AnalyticsAction.SEARCHBAR_TAP, {
    Screen: homeScreenOf(isActiveSearch),
    Platform: getPlatformLabel(),
    'Device Type': getDeviceType(),
  });
}

export function trackSearchSubmit(search_query: string, { isActiveSearch, location }: OverlayContext) {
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
  logActionEvent(AnalyticsAction.SEARCH_SUBMIT, {
    Screen: isActiveSearch ? AnalyticsScreen.SEARCH : AnalyticsScreen.FEED,
    search_query,
    search_location,
  });
}

export function trackFiltersTap(
  search: SearchFields,
  { isActiveSearch, isAuthenticated, location }: OverlayContext & { isAuthenticated: boolean },
) {
  trackEvent({
    action: HEAP_EVENTS.FILTERS_ICON_TAP,
    params: { category: homeCategoryOf(isActiveSearch), label: location?.name || 'online event' },
  });
  fireAndForget(AnalyticsObject.FILTERS_TAB, () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      AnalyticsAction.CLICK,
      AnalyticsObject.FILTERS_TAB,
      getStatsigMetadata({
        screen: homeScreenOf(isActiveSearch),
        isAuthenticated,
        customMetadata: describeFilters(search, location),
      }),
      [PRICE_FILTER_EXPERIMENT, DISTANCE_SORT_WITH_LABELS_EXPERIMENT, PRICE_SORT_EXPERIMENT],
    ),
  );
}

function describeFilters(search: SearchFields, location: QVLocation | null) {
  const {
    tags,
    places_or = [],
    dates,
    price,
    price_range,
    sort,
    online_events_only,
  } = search.eventSearchState;
  return getAppliedFilters({
    categories: search.fetchedCategories,
    selectedCategories: tags,
    subcategories: search.dynamicSubcategories,
    selectedSubcategories: tags.filter(tag => tag.startsWith(SUBCATEGORY_TAG_PREFIX)),
    neighborhoods: search.neighborhoods,
    selectedNeighborhoods: places_or,
    date: dates,
    price,
    price_range,
    sort,
    online_events_only,
    location,
  });
}

function logActionEvent(action: string, metadata: Record<string, string>) {
  fireAndForget(action, () => ExperimentsClient.logActionEvent(action, metadata));
}
