import type { DayGroups } from './groupEventsByDate';

/** The groups without the events that are no longer bookmarked, and without the days that this empties. */
export function removeRecentlyRemoved(bookmarks: readonly string[], groups: DayGroups): DayGroups {
  const bookmarked = new Set<string | undefined>(bookmarks);
  return Object.fromEntries(
    Object.entries(groups)
      .map(([label, events]) => [label, events.filter(({ id }) => bookmarked.has(id.organicId))] as const)
      .filter(([, events]) => events.length > 0),
  );
}
