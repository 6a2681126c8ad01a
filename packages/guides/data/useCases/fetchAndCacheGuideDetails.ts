import { commonDataStore } from 'attendee-common';
import * as Effect from 'effect/Effect';
import type { Guide } from '../model/Guide';
import { guideKey } from '../storeKeys';
import { fetchGuide } from './fetchGuide';

/** The stored guides are shown first, and the fetched list that follows them starts another run. */
const underWay = new Set<string>();

/** Stores the guides that the store lacks, all at once. One that can't be fetched is skipped. */
export const fetchAndCacheGuideDetails = (guides: readonly Guide[]) =>
  Effect.forEach(
    guides,
    ({ guideId }) =>
      Effect.suspend(() => {
        if (underWay.has(guideId) || commonDataStore.get(guideKey(guideId))) return Effect.void;
        underWay.add(guideId);
        return cacheGuide(guideId).pipe(Effect.ensuring(Effect.sync(() => underWay.delete(guideId))));
      }),
    { concurrency: 'unbounded', discard: true },
  );

/** The same, one after another, for work that nobody waits for. */
export const cacheGuidesInTurn = (guideIds: readonly string[]) =>
  Effect.forEach(guideIds, guideId =>
    commonDataStore.get(guideKey(guideId)) ? Effect.void : cacheGuide(guideId),
  );

const cacheGuide = (guideId: string) =>
  Effect.match(fetchGuide(guideId), {
    onSuccess: guide => commonDataStore.set(guideKey(guideId), guide),
    // The guide screen fetches its guide anyway, and reports the failure.
    onFailure: () => {},
  });
