/*
 * Defines the experiments, one constant each, with the key, a due date and a default value that is
 * off throughout. The constants are built while the module loads, by the one function at the end.
 */
import type { ExperimentDefinition } from 'attendee-common';

/** The service sends `enabled` as a boolean or as text. */
type Toggle = { enabled?: boolean | string };

/**
 * The default is the text 'false' for some experiments and the boolean for others. The text is
 * truthy in JavaScript, so a reader of the value has to compare it and can't just test it.
 */
export const DISTANCE_EXPERIMENT = experiment('react-native-distance-experiment', '2025-06-01', 'false');
export const PRICE_FILTER_EXPERIMENT = experiment(
  'react-native-price-filter-experiment-v4',
  '2025-11-01',
  'false',
);
export const VIBE_LIST_EXPERIMENT = experiment('vibe-list-experiment-v3-endpoint-v2', '2025-09-08', false);
export const DISTANCE_SORT_WITH_LABELS_EXPERIMENT = experiment(
  'react-native-distance-sort-with-labels-v3',
  '2025-10-01',
  'false',
);
export const USE_CASES_EXPERIMENT = experiment('homefeed-use-cases-3', '2025-10-30', false);
export const PRICE_SORT_EXPERIMENT = experiment('react-native-price-sort-experiment', '2025-10-30', 'false');
export const IMPROVE_EVENT_AUTOCOMPLETE_EXPERIMENT = experiment(
  'react-native-improve-event-autocomplete-experiment',
  '2025-10-30',
  'false',
);
export const CATEGORY_AUTOCOMPLETE_EXPERIMENT = experiment(
  'react-native-category-autocomplete-experiment',
  '2025-11-30',
  'false',
);
export const ORGANIZER_AUTOCOMPLETE_EXPERIMENT = experiment(
  'react-native-organizer-autocomplete-experiment',
  '2025-11-30',
  'false',
);
export const NLSEARCH_EXPERIMENT = experiment('react-native-nl-search-experiment-v2', '2026-03-31', 'false');
export const SEPARATE_LOCATION_EXPERIMENT = experiment(
  'react-native-separate-location-experiment',
  '2025-12-30',
  false,
);
export const PLACE_ID_TO_SEARCH_EXPERIMENT = experiment(
  'react-native-place-id-to-search-experiment',
  '2026-01-30',
  false,
);
export const ORGANIZER_RECOMMENDATIONS_EXPERIMENT = experiment(
  'organizer_recommendations',
  '2026-05-01',
  false,
);

/**
 * Has to stay a function declaration: those are hoisted, so the constants above can call it. An
 * arrow function in a const would throw when the module loads.
 */
function experiment(key: string, dueDay: string, enabled: false | 'false'): ExperimentDefinition<Toggle> {
  // A date without a time is read as midnight UTC, so '2025-06-01' begins while it is still the
  // evening of 31 May in New York.
  return { key, dueDate: new Date(dueDay), defaultValue: { enabled } };
}
