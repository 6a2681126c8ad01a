import { useCommonDataStore, useFollowingGuidesList } from 'attendee-common';
import { useState } from 'react';
import { isAccountChange } from '../data/runtime/isAccountChange';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { FOLLOWING_GUIDES_INITIALIZED } from '../data/storeKeys';
import { getAuthStatus } from '../data/useCases/authentication';
import { fetchFollowingGuideIds } from '../data/useCases/following';

/** Loads the followed ids into the shared list. `isLoading` is true until the first load has ended. */
export function useFollowingGuideIds() {
  const { set } = useCommonDataStore();
  const { guideIds, setGuidesList } = useFollowingGuidesList();
  const [isSignedIn, setSignedIn] = useState(false);
  const [isLoading, setLoading] = useState(true);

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
        setLoading(false);
      },
      onError(cause) {
        setLoading(false);
        // By now the list may be the next user's.
        if (isAccountChange(cause)) return;
        console.error('Failed to fetch following guide ids', cause);
        setGuidesList([]);
      },
    },
    [isSignedIn],
  );

  return { guideIds, isLoading };
}
