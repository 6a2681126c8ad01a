/*
 * Fetches the page of guides that the signed-in user follows, and turns the raw response into a
 * model. The sign-in check comes first, then up to four requests, and the last response is the one
 * that is read.
 */
import { asRecord } from 'attendee-common';
import * as Effect from 'effect/Effect';
import { GetGuidesMobileBff } from '../data/bff/GetGuidesMobileBff';
import type { GuidesPage } from '../data/model/Guide';
import { readGuidesPage } from '../data/model/readGuide';
import type { GuidesTask } from '../data/runtime/getDefaultContext';
import { getAuthStatus } from '../data/useCases/authentication';

const MAX_REQUESTS = 4;

/** The service's list can lag behind a follow, so it is requested again until it has `expectCount` items. */
export function fetchFollowingGuides({ expectCount }: { expectCount?: number } = {}): GuidesTask<GuidesPage> {
  return Effect.gen(function* () {
    // A guest fails here, before any request is sent.
    if (!(yield* getAuthStatus())) {
      return yield* Effect.fail('Unauthenticated user detected. Guests do not have following guides.');
    }
    const bff = yield* GetGuidesMobileBff;
    let response: unknown;
    for (let request = 1; request <= MAX_REQUESTS; request++) {
      response = yield* bff.getFollowing();
      // An `expectCount` of 0 counts as none given, so the first response is taken. With 3
      // expected and 2 received, all four requests are sent and the fourth response is used.
      if (!expectCount || itemCount(response) === expectCount) break;
    }
    // What the reader throws becomes an ordinary failure of the task, which callers can handle,
    // and not a defect.
    return yield* Effect.try({ try: () => readGuidesPage(response), catch: error => error });
  });
}

/** Invalid guides count too. */
function itemCount(response: unknown) {
  const items = asRecord(response)?.items;
  return Array.isArray(items) ? items.length : undefined;
}
