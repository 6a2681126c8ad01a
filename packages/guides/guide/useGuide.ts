import {
  commonDataStore,
  onUserLeft,
  Status,
  statusOf,
  useCommonData,
  useEventBookmarks,
  useFollowingGuidesList,
  useRetryOnReturn,
} from 'attendee-common';
import * as Cause from 'effect/Cause';
import { useEffect, useState } from 'react';
import { DisplayGuideAdapter } from '../data/model/DisplayGuideAdapter';
import type { Guide } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { guideKey } from '../data/storeKeys';
import { fetchGuide } from '../data/useCases/fetchGuide';
import { GuidesLogger } from '../telemetry/GuidesLogger';

interface Load {
  guideId: string;
  status: Status;
  guide?: Guide;
}

/**
 * The guide with the user's likes and follow: the cached one at once, then the fetched one. What is shown stays when its
 * refresh fails, unless the guide is gone.
 */
export function useGuide(guideId: string) {
  const { bookmarks } = useEventBookmarks();
  const { guideIds } = useFollowingGuidesList();
  const [load, setLoad] = useState<Load>({ guideId, status: Status.Loading });

  const stored = useCommonData<Guide>(guideKey(guideId));
  // The id comes from a link, and could make this the key of another record, such as a guide's title lines.
  const cached = stored?.guideId === guideId ? stored : undefined;
  if (load.guideId !== guideId) setLoad({ guideId, status: Status.Loading });
  // Copied into state, because the store is emptied when a guest signs in.
  else if (!load.guide && cached) setLoad({ guideId, status: Status.Ready, guide: cached });

  const refresh = useExecuteEffect(
    {
      task: () => fetchGuide(guideId),
      onSuccess(guide) {
        setLoad({ guideId, status: Status.Ready, guide });
        commonDataStore.set(guideKey(guide.guideId), guide);
      },
      onError(cause) {
        GuidesLogger.error(`Failed to fetch guide: ${cause}`);
        const isGone = statusOf(Cause.squash(cause)) === 404;
        if (isGone) commonDataStore.set(guideKey(guideId), undefined);
        setLoad(({ guide }) => ({ guideId, status: Status.Error, guide: isGone ? undefined : guide }));
      },
    },
    [guideId],
  );
  // With nothing to show, the error screen tries again.
  useRetryOnReturn(load.status === Status.Error && load.guide !== undefined, refresh);

  useEffect(
    () => onUserLeft(() => setLoad(held => ({ ...held, guide: held.guide && withoutFriends(held.guide) }))),
    [],
  );

  const liked = load.guide && withLikes(load.guide, bookmarks);
  return { guide: liked && DisplayGuideAdapter(liked, guideIds), status: load.status };
}

/** The friends are those of the user for whom the guide was fetched. */
function withoutFriends(guide: Guide): Guide {
  return { ...guide, events: guide.events.map(event => ({ ...event, friendsGoing: [] })) };
}

/** Copies only the events that differ, so that a like doesn't render every row again. */
function withLikes(guide: Guide, bookmarks: readonly string[]): Guide {
  const likedIds = new Set(bookmarks);
  return {
    ...guide,
    events: guide.events.map(event => {
      const isLiked = likedIds.has(event.eventId);
      return isLiked === Boolean(event.isLiked) ? event : { ...event, isLiked };
    }),
  };
}
