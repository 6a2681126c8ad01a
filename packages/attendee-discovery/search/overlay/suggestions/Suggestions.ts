/*
 * Describes the suggestions that travel together from a response to the list, as read-only arrays,
 * so that a consumer has to copy before it changes them.
 */
import type { CategoryItem } from '../../../data/categories/CategoryItem';
import type { AutocompleteOrganizer } from '../../../data/suggestions/mapOrganizer';
import type { AutocompleteEvent } from '../../../data/suggestions/readAutocompleteResponse';

/** The four lists that one autocomplete response yields. */
export interface Suggestions {
  querySearchAutocompleteResults: readonly string[];
  eventSearchAutocompleteResults: readonly AutocompleteEvent[];
  categorySearchAutocompleteResults: readonly CategoryItem[];
  organizerSearchAutocompleteResults: readonly AutocompleteOrganizer[];
}

/**
 * A single shared value, so using it repeatedly gives the same reference and doesn't look like a
 * change.
 */
export const NO_SUGGESTIONS: Suggestions = {
  querySearchAutocompleteResults: [],
  eventSearchAutocompleteResults: [],
  categorySearchAutocompleteResults: [],
  organizerSearchAutocompleteResults: [],
};
