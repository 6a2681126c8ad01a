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
import { timeLimits } from '../../timeLimits/timeLimits';
import { EventBookmarks } from './EventBookmarks';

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

interface Press {
  eventId: string;
  isSaved: boolean;
  pressedAt: number;
}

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
  const presses = useRef<readonly Press[]>([]);

  function show(list: readonly string[]) {
    latest.current = list;
    setBookmarks(list);
  }

  /** The host may still be saving what was pressed just now. */
  function withNewPresses(list: readonly string[]) {
    const since = Date.now() - timeLimits.request;
    const isShown = ({ eventId, isSaved }: Press) => latest.current.includes(eventId) === isSaved;
    return presses.current.filter(press => press.pressedAt > since && isShown(press)).reduce(withPress, list);
  }

  async function read() {
    const request = start();
    try {
      const list = await readSettled(latest);
      if (!request.isLatest()) return;
      const current = withNewPresses(list);
      if (String(current) !== String(latest.current)) show(current);
      setStatus('loaded');
    } catch {
      if (request.isLatest()) setStatus(known => (known === 'loaded' ? known : 'failed'));
    }
  }
  useRetryOnReturn(true, read);

  /**
   * For the host's lists after this root's own presses. They matter only where another root's list has replaced the shown
   * one before the host knew of the press. A list from before the latest press would undo it for a moment.
   */
  function correctsShown(list: readonly string[]) {
    const press = presses.current.at(-1);
    const isAfterPress = press && list.includes(press.eventId) === press.isSaved;
    return isAfterPress && String(list) !== String(latest.current);
  }

  const followHost = useEffectEvent((change: { identifier: string; bookmarks: readonly string[] }) => {
    if (change.identifier === identifier && !correctsShown(change.bookmarks)) return;
    show(change.bookmarks);
    setStatus('loaded');
  });
  function refresh() {
    if (hasFailed) setStatus('loading');
    read();
  }
  const startAfresh = useEffectEvent(() => {
    presses.current = [];
    show([]);
    setStatus('loading');
    read();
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
    const press = { eventId, isSaved: !latest.current.includes(eventId), pressedAt: Date.now() };
    presses.current = [...presses.current, press];
    show(withPress(latest.current, press));
    if (press.isSaved) EventBookmarks.addBookmark(eventId, identifier);
    else EventBookmarks.removeBookmark(eventId, identifier);
  }

  return (
    <EventBookmarksContext
      value={{ bookmarks, isLoading: status === 'loading', hasFailed, refresh, toggleBookmark }}
    >
      {children}
    </EventBookmarksContext>
  );
}

function withPress(ids: readonly string[], { eventId, isSaved }: Press): readonly string[] {
  if (!isSaved) return ids.filter(id => id !== eventId);
  return ids.includes(eventId) ? ids : [...ids, eventId];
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
