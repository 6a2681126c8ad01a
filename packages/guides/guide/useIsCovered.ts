import { useViewFocusEffect } from 'attendee-common';
import { useCallback, useState } from 'react';

/** Whether another screen, of this stack or of the host, has opened over this one. */
export function useIsCovered() {
  const [isCovered, setCovered] = useState(false);
  useViewFocusEffect(
    // A new function would run the cleanup.
    useCallback(() => {
      setCovered(false);
      return () => setCovered(true);
    }, []),
  );
  return isCovered;
}
