import { useCommonDataStore } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import type { Guide } from '../data/model/Guide';
import { useRunTask } from '../data/runtime/useRunTask';
import { fetchAndCacheGuideDetails } from '../data/useCases/fetchAndCacheGuideDetails';

/** Keeps the guides of the cards in the store, so that they open at once. Runs are left to finish. */
export function useCachedGuideDetails(guides: readonly Guide[]) {
  const { get, set } = useCommonDataStore();
  const run = useEffectEvent(useRunTask());

  useEffect(() => {
    if (guides.length > 0) run({ task: fetchAndCacheGuideDetails(guides, get, set) });
  }, [guides, get, set]);
}
