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
  /** "Initial" until the first load has ended, then "Loading" for each further one. */
  const [load, setLoad] = useState<Status>(Status.Initial);
  if (shown.guideIds !== guideIds) {
    setShown({ guideIds, guides: followedOf(shown.guides) });
    if (load !== Status.Initial) setLoad(Status.Loading);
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
        setLoad(guides.length === 0 && guideIds.length > 0 ? Status.Error : Status.Ready);
      },
      onError(cause) {
        GuidesLogger.error(`Failed to load saved guides feed: ${cause}`);
        setLoad(Status.Error);
      },
    },
    [guideIds],
  );

  function retry() {
    setLoad(Status.Loading);
    fetchAgain();
  }
  useRetryOnReturn(load === Status.Error, retry);

  const { guides } = shown;
  // What stands below the guides must not move under the finger when the first response brings those that are missing.
  const keepsPlaces = load === Status.Initial || guides.length === 0;
  return {
    guides,
    /** What each place of the grid shows: undefined for a guide that is still loading. */
    places: keepsPlaces ? guideIds.map(id => guides.find(({ guideId }) => guideId === id)) : guides,
    status: guides.length > 0 ? Status.Ready : load,
    retry,
  };
}
