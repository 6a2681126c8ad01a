import { useCommonDataStore, useFollowingGuidesList, useRetryOnReturn } from 'attendee-common';
import { useEffect, useState } from 'react';
import { isAccountChange } from '../data/runtime/isAccountChange';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { FOLLOWING_GUIDES_INITIALIZED } from '../data/storeKeys';
import { getAuthStatus } from '../data/useCases/authentication';
import { fetchFollowingGuideIds } from '../data/useCases/following';

const MAX_LOADING_MS = 3000;

/**
 * Loads the followed ids into the shared list. The saved tab shows nothing while `isLoading`, so that ends with
 * the first load or after a few seconds; late ids still reach the list.
 */
export function useFollowingGuideIds() {
  const { set } = useCommonDataStore();
  const { guideIds, setGuidesList } = useFollowingGuidesList();
  const [isSignedIn, setSignedIn] = useState(false);
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  const [retries, setRetries] = useState(0);
  useRetryOnReturn(hasFailed, () => setRetries(count => count + 1));

  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), MAX_LOADING_MS);
    return () => clearTimeout(timer);
  }, []);

  useExecuteEffect(
    {
      task: getAuthStatus,
      onSuccess(isAuthenticated) {
        setSignedIn(isAuthenticated);
        if (!isAuthenticated) setGuidesList([]);
      },
      onError(cause) {
        console.error('Failed to get authentication state for user', cause);
        setGuidesList([]);
      },
    },
    [],
  );

  useExecuteEffect(
    {
      task: fetchFollowingGuideIds,
      onSuccess({ items }) {
        setGuidesList(items.map(({ guideId }) => guideId));
        set(FOLLOWING_GUIDES_INITIALIZED, true);
        setFailed(false);
        setLoading(false);
      },
      onError(cause) {
        setLoading(false);
        // By now the list may be the next user's.
        if (isAccountChange(cause)) return;
        console.error('Failed to fetch following guide ids', cause);
        setFailed(true);
        // Since then the user may have followed a guide.
        if (retries === 0) setGuidesList([]);
      },
    },
    [isSignedIn, retries],
  );

  return { guideIds, isLoading };
}
