import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  type ExperimentDefinition,
  ExperimentsClient,
  fireAndForget,
  getStatsigMetadata,
} from 'attendee-common';
import {
  CATEGORY_AUTOCOMPLETE_EXPERIMENT,
  IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT,
  ORGANIZER_AUTOCOMPLETE_EXPERIMENT,
} from '../../../config/experiments';
import { type CategoryItem, isCategory, isSubCategory } from '../../../data/categories/CategoryItem';
import type { Suggestions } from './Suggestions';

interface Typing {
  query: string;
  isAuthenticated: boolean;
}

export function trackSuggestionsView(suggestions: Suggestions, typing: Typing) {
  const categories = suggestions.categorySearchAutocompleteResults;
  log(AnalyticsAction.VIEW, IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT, typing, {
    KeywordView: String(suggestions.querySearchAutocompleteResults.length > 0),
    EventView: String(suggestions.eventSearchAutocompleteResults.length > 0),
    CategoryView: String(categories.some(isCategory)),
    SubcategoryView: String(categories.some(isSubCategory)),
    Organizer: String(suggestions.organizerSearchAutocompleteResults.length > 0),
  });
}

export function trackCompletionClick(typing: Typing) {
  log(AnalyticsAction.CLICK, IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT, typing, { KeywordClick: 'true' });
}

export function trackCategoryClick(category: CategoryItem, typing: Typing) {
  log(AnalyticsAction.CLICK, CATEGORY_AUTOCOMPLETE_EXPERIMENT, typing, {
    KeywordClick: 'false',
    CategoryClick: String(isCategory(category)),
    SubcategoryClick: String(isSubCategory(category)),
    Organizer: 'false',
  });
}

export function trackOrganizerClick(typing: Typing) {
  log(AnalyticsAction.CLICK, ORGANIZER_AUTOCOMPLETE_EXPERIMENT, typing, {
    KeywordClick: 'false',
    CategoryClick: 'false',
    Organizer: 'true',
  });
}

function log(
  action: AnalyticsAction,
  experiment: ExperimentDefinition,
  { query, isAuthenticated }: Typing,
  fields: Record<string, string>,
) {
  fireAndForget(AnalyticsObject.AUTOCOMPLETE_RESULTS, () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      action,
      AnalyticsObject.AUTOCOMPLETE_RESULTS,
      getStatsigMetadata({
        screen: AnalyticsScreen.AUTOCOMPLETE,
        isAuthenticated,
        customMetadata: { query, ...fields },
      }),
      [experiment],
    ),
  );
}
