import { EventBookmarksContext } from 'attendee-common';
import { use } from 'react';

// Outside the bookmarks provider nothing counts as saved.

export function useMultipleEventBookmarks(eventIds: readonly string[]): Map<string, boolean> {
  const saved = new Set(use(EventBookmarksContext)?.bookmarks);
  return new Map(eventIds.map(id => [id, saved.has(id)]));
}

export function useIsEventBookmarked(eventId: string): boolean {
  return use(EventBookmarksContext)?.bookmarks.includes(eventId) ?? false;
}
