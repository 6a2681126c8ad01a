/*
 * Declares the guides service that callers reach through `GetGuidesMobileBff.use`, whether a live
 * or a mock layer stands behind it.
 */
import * as Context from 'effect/Context';
import type * as Effect from 'effect/Effect';
import type { Coordinates } from '../model/Guide';
import type { GetAuthenticationService } from '../services/GetAuthenticationService';

/** The decoded body, unchecked: pass it through a reader of `data/model`. */
export type BffResponse = Effect.Effect<unknown, unknown, GetAuthenticationService>;

/**
 * The class is both the type of the service and the key under which a layer provides it, so both
 * layers must name this class.
 */
export class GetGuidesMobileBff extends Context.Service<
  GetGuidesMobileBff,
  {
    _tag: 'live' | 'mock';
    getGuides(curated: boolean, location: Coordinates): BffResponse;
    getGuideById(guideId: string, onlyActiveEvents: boolean): BffResponse;
    getProfile(profileId: string): BffResponse;
    getFollowing(): BffResponse;
    getFollowingIds(): BffResponse;
    startFollowing(guideId: string): BffResponse;
    stopFollowing(guideId: string): BffResponse;
  }
>()('GuidesMobileBff') {}
