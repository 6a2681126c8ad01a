import { useEffect, useEffectEvent } from 'react';
import type { Guide } from '../data/model/Guide';
import { useRunTask } from '../data/runtime/useRunTask';
import { fetchAndCacheGuideDetails } from '../data/useCases/fetchAndCacheGuideDetails';

/** Fetches the guides of new cards into the store, so that they open at once. Runs are left to finish. */
export function useCachedGuideDetails(guides: readonly Guide[]) {
  const run = useRunTask();
  const cacheDetails = useEffectEvent(() => run({ task: fetchAndCacheGuideDetails(guides) }));

  useEffect(() => {
    if (guides.length > 0) cacheDetails();
  }, [guides]);
}
