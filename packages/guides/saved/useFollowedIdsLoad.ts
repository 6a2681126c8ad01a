import { Status, useCommonDataStore, useFollowingGuidesList } from 'attendee-common';
import { useRef, useState } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { FOLLOWING_GUIDES_INITIALIZED } from '../data/storeKeys';
import { fetchFollowingGuideIds } from '../data/useCases/following';
import { GuidesLogger } from '../telemetry/GuidesLogger';

/** Refreshes the shared list of followed guides. It counts as ready at once if another screen has filled it. */
export function useFollowedIdsLoad() {
  const store = useCommonDataStore();
  const { setGuidesList } = useFollowingGuidesList();
  const [status, setStatus] = useState<Status>(Status.Initial);
  const hasLocalChanges = useRef(false);

  if (status !== Status.Ready && store.get(FOLLOWING_GUIDES_INITIALIZED) === true) setStatus(Status.Ready);

  useExecuteEffect(
    {
      task: fetchFollowingGuideIds,
      onSuccess({ items }) {
        if (!hasLocalChanges.current) setGuidesList(items.map(({ guideId }) => guideId));
        setStatus(Status.Ready);
      },
      onError(cause) {
        GuidesLogger.warn(`Unable to load Saved Guides IDs: ${cause}`);
        setStatus(Status.Error);
      },
    },
    [],
  );

  /** A response that is still on its way is older than the user's press, and must not undo it. */
  function keepLocalChanges() {
    hasLocalChanges.current = true;
  }

  return { status, keepLocalChanges };
}
