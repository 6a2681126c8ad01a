import { useCommonDataStore } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import type { Guide } from '../data/model/Guide';
import { useRunTask } from '../data/runtime/useRunTask';
import { fetchAndCacheGuideDetails } from '../data/useCases/fetchAndCacheGuideDetails';

/** Fetches the guides of new cards into the store, so that they open at once. Runs are left to finish. */
export function useCachedGuideDetails(guides: readonly Guide[]) {
  const { get, set } = useCommonDataStore();
  const run = useRunTask();
  const cacheDetails = useEffectEvent(() => run({ task: fetchAndCacheGuideDetails(guides, get, set) }));

  // Not after a change of the store: a guide that can't be fetched would be requested with each of them.
  useEffect(() => {
    if (guides.length > 0) cacheDetails();
  }, [guides]);
}
