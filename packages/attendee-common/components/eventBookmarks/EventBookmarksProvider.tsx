import { createContext, type ReactNode, use, useEffect } from 'react';
import { useHostList } from '../../hostList/useHostList';
import { EventBookmarks, savedEvents } from './EventBookmarks';

interface EventBookmarksContextValue {
  /** The ids of the saved events, in the host's order. */
  bookmarks: readonly string[];
  /** Until the host has answered, an empty list doesn't mean that the user has saved nothing. */
  isLoading: boolean;
  /** The host could not tell what is saved. */
  hasFailed: boolean;
  /** Asks the host again, as each return of the user does. What is shown stays meanwhile, and when that fails. */
  refresh(): void;
  /** Saves the event, or removes it where it is saved. Shows at once. */
  toggleBookmark(eventId: string): void;
}

export const EventBookmarksContext = createContext<EventBookmarksContextValue | undefined>(undefined);

interface Props {
  /** The native container of the root, or empty text: the host names it to the others when this root changes the list. */
  identifier: string;
  children: ReactNode;
}

/** Gives the saved events to the screens of one root. Stands inside of the root's container. */
export function EventBookmarksProvider({ identifier, children }: Props) {
  const { ids: bookmarks, status } = useHostList(savedEvents);
  useEffect(
    () => EventBookmarks.subscribe(event => savedEvents.hear({ ...event, ids: event.bookmarks })),
    [],
  );

  function toggleBookmark(eventId: string) {
    // A second press can come before the first one is drawn.
    if (savedEvents.getIds().includes(eventId)) EventBookmarks.removeBookmark(eventId, identifier);
    else EventBookmarks.addBookmark(eventId, identifier);
  }

  return (
    <EventBookmarksContext
      value={{
        bookmarks,
        isLoading: status === 'loading',
        hasFailed: status === 'failed',
        refresh: savedEvents.refresh,
        toggleBookmark,
      }}
    >
      {children}
    </EventBookmarksContext>
  );
}

export function useEventBookmarks(): EventBookmarksContextValue {
  const saved = use(EventBookmarksContext);
  if (!saved) throw new Error('useEventBookmarks must be used within an EventBookmarksProvider');
  return saved;
}

/** One event, for a button that saves and removes it. */
export function useEventBookmark(eventId: string) {
  const { bookmarks, toggleBookmark } = useEventBookmarks();
  return { isBookmarked: bookmarks.includes(eventId), toggleBookmark: () => toggleBookmark(eventId) };
}
