import {
  AccountChangedError,
  commonDataStore,
  isOutdated,
  Status,
  useCommonData,
  useFollowingGuidesList,
  useRetryOnReturn,
  useSession,
  useUserReturn,
} from 'attendee-common';
// Not `* as Cause`: that would load the effect runtime with this file, which the app's first screen needs.
import { squash } from 'effect/Cause';
import { useRef, useState } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { FOLLOWING_GUIDES_INITIALIZED } from '../data/storeKeys';
import { fetchFollowingGuideIds } from '../data/useCases/following';

interface Options {
  /** While false, the effect runtime stays unloaded. */
  enabled?: boolean;
  onError: (cause: unknown) => void;
}

/**
 * Loads the ids of the followed guides into the shared list, and again when somebody signs in. A failure leaves the
 * list as it is. The list counts as ready at once if another screen has filled it.
 */
export function useFollowedIdsLoad({ enabled, onError }: Options) {
  const isListFilled = useCommonData(FOLLOWING_GUIDES_INITIALIZED) === true;
  const { setGuidesList } = useFollowingGuidesList();
  const session = useSession();
  const [failedSession, setFailedSession] = useState<number>();
  const hasFailed = failedSession === session;
  const loadedAt = useRef<number>(undefined);

  const retry = useExecuteEffect(
    {
      enabled,
      // Not `task: fetchFollowingGuideIds`: the app's first screen would load the effect runtime when it renders.
      task: () => fetchFollowingGuideIds(),
      onSuccess({ items }) {
        setGuidesList(items.map(({ guideId }) => guideId));
        commonDataStore.set(FOLLOWING_GUIDES_INITIALIZED, true);
        setFailedSession(undefined);
        loadedAt.current = Date.now();
      },
      onError(cause) {
        // The next user's ids are already on their way.
        if (squash(cause) instanceof AccountChangedError) return;
        onError(cause);
        setFailedSession(session);
      },
    },
    [session],
  );
  useRetryOnReturn(hasFailed, () => {
    setFailedSession(undefined);
    retry();
  });
  useUserReturn(() => {
    if (loadedAt.current !== undefined && isOutdated(loadedAt.current)) retry();
  });

  return { status: isListFilled ? Status.Ready : hasFailed ? Status.Error : Status.Initial, retry };
}
