/*
 * Renders nothing and passes view focus on to `onFocusChange`; a callback with a stable identity
 * avoids repeated subscriptions.
 */
import { useViewFocusEffect } from 'attendee-common';
import { useCallback } from 'react';

export function HomeScreenFocusTracker({ onFocusChange }: { onFocusChange: (hasFocus: boolean) => void }) {
  useViewFocusEffect(
    useCallback(() => {
      onFocusChange(true);
      return () => onFocusChange(false);
    }, [onFocusChange]),
  );
  return null;
}
