import { useEffect, useState } from 'react';
import { addDismissedId, readDismissedIds } from '../../data/feed/dismissedSuggestions';

/** The people and organizers whom the user has dismissed for good. */
export function useDismissedProfiles() {
  const [dismissedIds, setDismissedIds] = useState<readonly string[]>([]);

  // The feed on screen or in the cache may be older than a dismissal.
  useEffect(() => {
    readDismissedIds().then(
      stored => stored.length > 0 && setDismissedIds(ids => [...ids, ...stored]),
      error => console.error('Error reading the dismissed suggestions: ', error),
    );
  }, []);

  /** Resolves to whether the dismissal was stored. */
  async function dismiss(id: string) {
    try {
      await addDismissedId(id);
    } catch (error) {
      console.error('Error dismissing card from carousel: ', error);
      return false;
    }
    setDismissedIds(ids => [...ids, id]);
    return true;
  }

  return { dismissedIds, dismiss };
}
