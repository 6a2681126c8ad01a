import { Status, useCommonDataStore, useRetryOnReturn } from 'attendee-common';
import { useState } from 'react';
import type { Guide } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { guideKey } from '../data/storeKeys';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { fetchFollowingGuides } from './fetchFollowingGuides';

type Get = ReturnType<typeof useCommonDataStore>['get'];

interface Shown {
  status: Status;
  guides: readonly Guide[];
  /** The followed ids and the store as they were when this was shown. */
  guideIds: readonly string[];
  get: Get;
}

/** The followed guides: those at hand at once, then the fetched list. A failure leaves what is shown. */
export function useSavedGuides(guideIds: readonly string[]) {
  const { get } = useCommonDataStore();
  const [shown, setShown] = useState(() => atHand(guideIds, get, Status.Loading));

  if (shown.guideIds !== guideIds) setShown(atHand(guideIds, get, Status.Loading, shown.guides));
  else if (shown.get !== get && shown.status !== Status.Ready) setShown(atHand(guideIds, get, shown.status));

  const [hasFailed, setFailed] = useState(false);

  const fetchAgain = useExecuteEffect(
    {
      task: () => fetchFollowingGuides({ expectCount: guideIds.length }),
      onSuccess({ items }) {
        const fetched = new Map(items.map(guide => [guide.guideId, guide]));
        // The service can lag behind what the user has just pressed, which the ids have.
        const guides = guideIds.flatMap(id => fetched.get(id) ?? get<Guide>(guideKey(id)) ?? []);
        const isUnreadable = guides.length === 0 && guideIds.length > 0;
        setShown({ guideIds, get, status: isUnreadable ? Status.Error : Status.Ready, guides });
        setFailed(isUnreadable);
      },
      onError(cause) {
        GuidesLogger.error(`Failed to load saved guides feed: ${cause}`);
        if (shown.guides.length === 0) setShown({ ...shown, status: Status.Error });
        setFailed(true);
      },
    },
    [guideIds],
  );

  function retry() {
    if (shown.guides.length === 0) setShown({ ...shown, status: Status.Loading });
    fetchAgain();
  }
  useRetryOnReturn(hasFailed, retry);

  return { guides: shown.guides, status: shown.status, retry };
}

/** The guides that are shown already are newer than the stored ones. */
function atHand(
  guideIds: readonly string[],
  get: Get,
  statusIfEmpty: Status,
  shownGuides: readonly Guide[] = [],
): Shown {
  const guides = guideIds.flatMap(
    id => shownGuides.find(({ guideId }) => guideId === id) ?? get<Guide>(guideKey(id)) ?? [],
  );
  return { guideIds, get, guides, status: guides.length > 0 ? Status.Ready : statusIfEmpty };
}
