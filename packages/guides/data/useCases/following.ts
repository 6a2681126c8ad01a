/*
 * Reads and changes the list of guides that the user follows. Reading asks for the sign-in state
 * first, while a change goes straight to the service. A change can also read the list itself, to
 * learn what became of a write.
 */
import { asList, asRecord, asTextOrDigits, confirmWrite } from 'attendee-common';
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../bff/GetGuidesMobileBff';
import type { FollowingIds } from '../model/Guide';
import type { GuidesServices, GuidesTask } from '../runtime/getDefaultContext';
import { tryPromise } from '../runtime/tryPromise';
import { getAuthStatus } from './authentication';

/** Empty for a guest, without a request. */
export const fetchFollowingGuideIds = (): GuidesTask<FollowingIds> =>
  Effect.flatMap(getAuthStatus(), isAuthenticated =>
    isAuthenticated ? requestFollowedIds() : Effect.succeed({ items: [] }),
  );

export const followGuide = (guideId: string) => setFollowed(guideId, true);

export const unfollowGuide = (guideId: string) => setFollowed(guideId, false);

/** If the response is lost, the list of followed guides tells whether the change was made. */
const setFollowed = (guideId: string, isFollowed: boolean): GuidesTask<void> =>
  Effect.gen(function* () {
    const bff = yield* GetGuidesMobileBff;
    // confirmWrite works with promises, so the current services are captured here to run the inner
    // tasks outside the generator.
    const run = Effect.runPromiseWith(yield* Effect.context<GuidesServices>());
    yield* tryPromise(() =>
      confirmWrite(
        () => run(isFollowed ? bff.startFollowing(guideId) : bff.stopFollowing(guideId)),
        async () => {
          const { items } = await run(requestFollowedIds());
          // Compares with the wanted state: after an unfollow, a list without the guide gives
          // false === false, which confirms the change.
          return items.some(item => item.guideId === guideId) === isFollowed;
        },
      ),
    );
  });

const requestFollowedIds = (): GuidesTask<FollowingIds> =>
  Effect.gen(function* () {
    const bff = yield* GetGuidesMobileBff;
    const items = asList(asRecord(yield* bff.getFollowingIds())?.items, readFollowedId);
    // A response without a list must fail, because an empty result would read as "follows nothing"
    // and could confirm an unfollow.
    return items
      ? { items }
      : yield* Effect.fail(new Error('The followed guides response has no items list'));
  });

function readFollowedId(item: unknown) {
  const guideId = asTextOrDigits(asRecord(item)?.guideId);
  return guideId ? { guideId } : undefined;
}
