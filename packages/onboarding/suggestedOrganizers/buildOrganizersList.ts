/*
 * Flattens the suggestions into one list.
 */
import type {
  FetchSuggestedOrganizersResponse,
  SuggestedOrganizerEntry,
} from '../data/fetchSuggestedOrganizers';

/** All suggestions, those of the ordered tags first. */
export function buildOrganizersList(
  suggestions: FetchSuggestedOrganizersResponse,
  tagOrder: readonly string[],
): SuggestedOrganizerEntry[] {
  // A Set keeps a repeated tag at its first position, so selected tags lead and no tag's entries
  // come twice.
  const tags = new Set([...tagOrder, ...suggestions.keys()]);
  return [...tags].flatMap(tag => suggestions.get(tag) ?? []);
}
