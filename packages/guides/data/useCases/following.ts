import { asList, asRecord, asTextOrDigits } from 'attendee-common';
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../bff/GetGuidesMobileBff';
import type { FollowingIds } from '../model/Guide';
import type { GuidesTask } from '../runtime/getDefaultContext';
import { getAuthStatus } from './authentication';

/** Empty for a guest, without a request. */
export const fetchFollowingGuideIds = (): GuidesTask<FollowingIds> =>
  Effect.gen(function* () {
    if (!(yield* getAuthStatus())) return { items: [] };
    const bff = yield* GetGuidesMobileBff;
    const items = asList(asRecord(yield* bff.getFollowingIds())?.items, readFollowedId);
    return items
      ? { items }
      : yield* Effect.fail(new Error('The followed guides response has no items list'));
  });

export const followGuide = (guideId: string) =>
  Effect.asVoid(GetGuidesMobileBff.use(bff => bff.startFollowing(guideId)));

export const unfollowGuide = (guideId: string) =>
  Effect.asVoid(GetGuidesMobileBff.use(bff => bff.stopFollowing(guideId)));

function readFollowedId(item: unknown) {
  const guideId = asTextOrDigits(asRecord(item)?.guideId);
  return guideId ? { guideId } : undefined;
}
