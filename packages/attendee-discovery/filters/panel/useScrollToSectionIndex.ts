/*
 * Scrolls a list to a requested section after a short delay, once the list is ready and the
 * section's index is known.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { FlatListInstance } from 'react-native';

const SCROLL_DELAY = 300;

/** Brings a section to the top once, so that the user's own scrolling is never overridden. */
export function useScrollToSectionIndex(
  target: string | undefined,
  isReady: boolean,
  list: RefObject<Pick<FlatListInstance, 'scrollToIndex'> | null>,
  indexByType: ReadonlyMap<string, number>,
) {
  const lastTarget = useRef<string>(undefined);
  const index = target === undefined ? undefined : indexByType.get(target);

  // The target is noted only when the timer fires. A change before that cancels the timer and
  // starts a new one; after it, a shifted index no longer moves the list.
  useEffect(() => {
    if (!isReady || index === undefined || target === lastTarget.current) return undefined;
    const timer = setTimeout(() => {
      list.current?.scrollToIndex({ index, animated: true, viewPosition: 0 });
      lastTarget.current = target;
    }, SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [target, isReady, list, index]);
}
