/*
 * Reports what the autocomplete list showed and what the user picked from it. The exported
 * functions only work out the flags; `log` sends them all with the same object, screen and typed
 * query. Flags are the strings 'true' and 'false', not booleans.
 */
import { AnalyticsObject, AnalyticsScreen, logEventAction } from 'attendee-common';
import { type CategoryItem, isCategory, isSubCategory } from '../../../data/categories/CategoryItem';
import type { Suggestions } from './Suggestions';

interface Typing {
  query: string;
  isAuthenticated: boolean;
}

/**
 * One flag for each kind of result, not a count. A list with just one subcategory gives
 * `CategoryView` 'false' and `SubcategoryView` 'true'.
 */
export function trackSuggestionsView(suggestions: Suggestions, typing: Typing) {
  const categories = suggestions.categorySearchAutocompleteResults;
  log('View', typing, {
    KeywordView: String(suggestions.querySearchAutocompleteResults.length > 0),
    EventView: String(suggestions.eventSearchAutocompleteResults.length > 0),
    CategoryView: String(categories.some(isCategory)),
    SubcategoryView: String(categories.some(isSubCategory)),
    Organizer: String(suggestions.organizerSearchAutocompleteResults.length > 0),
  });
}

export function trackCompletionClick(typing: Typing) {
  log('Click', typing, { KeywordClick: 'true' });
}

/**
 * Categories and subcategories arrive through the same callback, so the two flags are derived from
 * the item.
 */
export function trackCategoryClick(category: CategoryItem, typing: Typing) {
  log('Click', typing, {
    KeywordClick: 'false',
    CategoryClick: String(isCategory(category)),
    SubcategoryClick: String(isSubCategory(category)),
    Organizer: 'false',
  });
}

export function trackOrganizerClick(typing: Typing) {
  log('Click', typing, {
    KeywordClick: 'false',
    CategoryClick: 'false',
    Organizer: 'true',
  });
}

/**
 * `fields` is spread after `query`, so a field of that name would replace the typed text.
 */
function log(action: 'View' | 'Click', { query, isAuthenticated }: Typing, fields: Record<string, string>) {
  logEventAction(action, AnalyticsObject.AUTOCOMPLETE_RESULTS, {
    screen: AnalyticsScreen.AUTOCOMPLETE,
    isAuthenticated,
    customMetadata: { query, ...fields },
  });
}
