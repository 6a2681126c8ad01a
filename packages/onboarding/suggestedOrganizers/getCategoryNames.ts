import type { FetchSuggestedOrganizersResponse } from '../data/fetchSuggestedOrganizers';
import { type Interest, tagOf } from '../data/Interest';

/** The category under which each organizer is suggested, by the organizer's id. Some categories aren't in the catalogue. */
export function getCategoryNames(
  suggestedOrganizers: FetchSuggestedOrganizersResponse,
  allInterests: readonly Interest[],
): ReadonlyMap<string, string> {
  const namesByTag = new Map(allInterests.map(interest => [tagOf(interest), interest.name_localized]));
  return new Map(
    [...suggestedOrganizers].flatMap(([tag, entries]) => {
      const name = namesByTag.get(tag);
      return name ? entries.map(({ organizer }) => [organizer.id, name] as const) : [];
    }),
  );
}
