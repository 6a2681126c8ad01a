import { Status, useCommonDataStore, useRetryOnReturn } from 'attendee-common';
import { useState } from 'react';
import type { Guide } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { guideKey } from '../data/storeKeys';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { fetchFollowingGuides } from './fetchFollowingGuides';

/** The followed guides: those at hand at once, then the fetched list. A failure leaves what is shown. */
export function useSavedGuides(guideIds: readonly string[]) {
  const { get } = useCommonDataStore();

  /** The followed guides of a list, and from the store those that it lacks. */
  const followedOf = (guides: readonly Guide[]) =>
    guideIds.flatMap(id => guides.find(({ guideId }) => guideId === id) ?? get<Guide>(guideKey(id)) ?? []);

  const [shown, setShown] = useState(() => ({ guideIds, guides: followedOf([]) }));
  const [isLoading, setLoading] = useState(true);
  const [hasFailed, setFailed] = useState(false);
  if (shown.guideIds !== guideIds) {
    setShown({ guideIds, guides: followedOf(shown.guides) });
    setLoading(true);
  } else if (shown.guides.length === 0 && followedOf([]).length > 0) {
    // Another screen has stored some of them meanwhile.
    setShown({ guideIds, guides: followedOf([]) });
  }

  const fetchAgain = useExecuteEffect(
    {
      task: () => fetchFollowingGuides({ expectCount: guideIds.length }),
      onSuccess({ items }) {
        // The service can lag behind what the user has just pressed, which the ids have.
        const guides = followedOf(items);
        setShown({ guideIds, guides });
        setLoading(false);
        setFailed(guides.length === 0 && guideIds.length > 0);
      },
      onError(cause) {
        GuidesLogger.error(`Failed to load saved guides feed: ${cause}`);
        setLoading(false);
        setFailed(true);
      },
    },
    [guideIds],
  );

  function retry() {
    setLoading(true);
    fetchAgain();
  }
  useRetryOnReturn(hasFailed, retry);

  const statusIfEmpty = isLoading ? Status.Loading : hasFailed ? Status.Error : Status.Ready;
  return { guides: shown.guides, status: shown.guides.length > 0 ? Status.Ready : statusIfEmpty, retry };
}
