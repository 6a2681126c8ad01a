/*
 * Loads the curated guides for some coordinates and keeps the last result along with the
 * coordinates it belongs to. New coordinates start a new load, while a failed one is repeated when
 * the user returns.
 */
import { type QVLocation, useRetryOnReturn } from 'attendee-common';
import { useRef, useState } from 'react';
import { FeedType } from '../data/model/constants';
import type { Guide } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { traceSuggestedGuidesTTI } from '../telemetry/traces';
import { fetchGuidesFeed } from './fetchGuidesFeed';

/** The curated guides near the coordinates; none if they can't be loaded. */
export function useSuggestedGuides(coordinates: QVLocation['coordinates']) {
  // Undefined until a load has ended; an entry without `guides` stands for a failure.
  const [loaded, setLoaded] = useState<{ coordinates: typeof coordinates; guides?: readonly Guide[] }>();
  const isFirstLoad = useRef(true);

  const retry = useExecuteEffect(
    {
      task() {
        // Read before it is cleared, so the first load is traced, and later places and retries
        // aren't.
        const isTraced = isFirstLoad.current;
        isFirstLoad.current = false;
        const near = { latitude: coordinates?.latitude || 0, longitude: coordinates?.longitude || 0 };
        return traceSuggestedGuidesTTI(fetchGuidesFeed(FeedType.DISCOVERY, near), isTraced);
      },
      onSuccess: ({ items }) => setLoaded({ coordinates, guides: items }),
      onError(cause) {
        GuidesLogger.error(`Failed to load feed: ${cause}`);
        setLoaded({ coordinates });
      },
    },
    [coordinates],
  );
  // An empty list counts as loaded and isn't retried.
  useRetryOnReturn(loaded !== undefined && !loaded.guides, retry);

  // Compares by identity. After a change the old guides are still returned, but as pending.
  return { guides: loaded?.guides ?? NONE, pending: !loaded || loaded.coordinates !== coordinates };
}

/**
 * One shared array, so an empty result keeps its identity between renders.
 */
const NONE: readonly Guide[] = [];
