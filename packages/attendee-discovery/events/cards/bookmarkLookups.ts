import { EventBookmarksContext } from 'attendee-common';
import { use } from 'react';
import type { DiscoveryEvent } from '../model/DiscoveryEvent';

// Outside the bookmarks provider nothing counts as saved.

export function useMultipleEventBookmarks(eventIds: readonly string[]): Map<string, boolean> {
  const saved = new Set(use(EventBookmarksContext)?.bookmarks);
  return new Map(eventIds.map(id => [id, saved.has(id)]));
}

export function useIsEventBookmarked(eventId: string): boolean {
  return use(EventBookmarksContext)?.bookmarks.includes(eventId) ?? false;
}

/** The host's event screen starts from the partial listing, heart included. */
export const withBookmark = (event: DiscoveryEvent, isBookmarked: boolean): DiscoveryEvent =>
  event.isBookmarked === isBookmarked
    ? event
    : {
        ...event,
        isBookmarked,
        partialEventListing: event.partialEventListing && { ...event.partialEventListing, isBookmarked },
      };
