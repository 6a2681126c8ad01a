import { AnalyticsScreen } from 'attendee-common';
import { HEAP_CATEGORIES } from './heapEvents';

// The analytics names of what the home screen shows: the results or the feed.

export const homeCategoryOf = (isActiveSearch: boolean | undefined) =>
  isActiveSearch ? HEAP_CATEGORIES.SEARCH : HEAP_CATEGORIES.HOME_FEED;

export const homeScreenOf = (isActiveSearch: boolean | undefined) =>
  isActiveSearch ? AnalyticsScreen.SEARCH_RESULTS : AnalyticsScreen.FEED;
