import {
  createContext,
  type ReactNode,
  type RefObject,
  use,
  useEffect,
  useEffectEvent,
  useRef,
  useState,
} from 'react';
import { onSessionChange } from '../../account/accountScope';
import { useLatest } from '../../interaction/useLatest';
import { useRetryOnReturn } from '../../navigation/useRetryOnReturn';
import { EventBookmarks } from './EventBookmarks';

interface EventBookmarksContextValue {
  /** The ids of the saved events, in the host's order. */
  bookmarks: readonly string[];
  /** Until the host has answered, an empty list doesn't mean that the user has saved nothing. */
  isLoading: boolean;
  /** The host could not tell what is saved. It is asked again when the user is back. */
  hasFailed: boolean;
  retry(): void;
  /** Saves the event, or removes it where it is saved. Shows at once. */
  toggleBookmark(eventId: string): void;
}

export const EventBookmarksContext = createContext<EventBookmarksContextValue | undefined>(undefined);

interface Props {
  /** The native container of the root, or empty text: the host names it to the others when this root changes the list. */
  identifier: string;
  children: ReactNode;
}

/** Mirrors the host's list of saved events for the screens of one root. Stands inside of the root's container. */
export function EventBookmarksProvider({ identifier, children }: Props) {
  const [bookmarks, setBookmarks] = useState<readonly string[]>([]);
  const [status, setStatus] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const hasFailed = status === 'failed';
  const { start, drop } = useLatest();
  // A second press can come before the first one is drawn.
  const latest = useRef(bookmarks);
  const latestPress = useRef<{ eventId: string; isSaved: boolean }>(undefined);

  function show(list: readonly string[]) {
    latest.current = list;
    setBookmarks(list);
  }

  async function read() {
    const request = start();
    try {
      const list = await readSettled(latest);
      if (!request.isLatest()) return;
      show(list);
      setStatus('loaded');
    } catch {
      // The list stays as it is.
      if (request.isLatest()) setStatus('failed');
    }
  }
  useRetryOnReturn(hasFailed, read);

  /**
   * For the host's lists after this root's own presses. They matter only where another root's list has replaced the shown
   * one before the host knew of the press. A list from before the latest press would undo it for a moment.
   */
  function correctsShown(list: readonly string[]) {
    const press = latestPress.current;
    const isAfterPress = press && list.includes(press.eventId) === press.isSaved;
    return isAfterPress && String(list) !== String(latest.current);
  }

  const followHost = useEffectEvent((change: { identifier: string; bookmarks: readonly string[] }) => {
    if (change.identifier === identifier && !correctsShown(change.bookmarks)) return;
    show(change.bookmarks);
    setStatus('loaded');
  });
  function retry() {
    setStatus('loading');
    read();
  }
  const startAfresh = useEffectEvent(() => {
    show([]);
    retry();
  });
  const readFirst = useEffectEvent(read);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another container has its own list to read
  useEffect(() => {
    const subscriptions = [
      EventBookmarks.subscribe(change => followHost(change)),
      onSessionChange(() => startAfresh()),
    ];
    readFirst();
    return () => {
      drop();
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, [identifier]);

  function toggleBookmark(eventId: string) {
    const isSaved = !latest.current.includes(eventId);
    latestPress.current = { eventId, isSaved };
    if (isSaved) {
      show([...latest.current, eventId]);
      EventBookmarks.addBookmark(eventId, identifier);
    } else {
      show(latest.current.filter(id => id !== eventId));
      EventBookmarks.removeBookmark(eventId, identifier);
    }
  }

  return (
    <EventBookmarksContext
      value={{ bookmarks, isLoading: status === 'loading', hasFailed, retry, toggleBookmark }}
    >
      {children}
    </EventBookmarksContext>
  );
}

/** An answer may be older than what has changed since, here or in another root. Then the host is asked again. */
async function readSettled(shown: RefObject<readonly string[]>) {
  for (;;) {
    const before = shown.current;
    const list = await EventBookmarks.getBookmarks();
    if (shown.current === before) return list;
  }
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
