import { useViewFocusEffect } from 'attendee-common';
import { useCallback, useState } from 'react';

/**
 * Whether the host shows the Discover container; `initiallyFocused` holds until it has said so.
 * Trackers use this because `useMixedFocusEffect` runs an effect twice for one focus, which would double events.
 */
export function useContainerFocus(initiallyFocused = false): boolean {
  const [hasFocus, setHasFocus] = useState(initiallyFocused);
  useViewFocusEffect(
    useCallback(() => {
      setHasFocus(true);
      return () => setHasFocus(false);
    }, []),
  );
  return hasFocus;
}
