/*
 * Builds the live guides service: each method picks a token, sends its client request and reports
 * a success to the circuit breaker. `asAnyone` falls back to the guest token, while `asUser` fails
 * without a user. `send` ties the response to the account that asked, so a change of user
 * meanwhile becomes an error. The client takes its host from the environment when the layer is
 * built.
 */
import { AccountChangedError, whileSameAccount } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { GetEnvironment } from '../environment/GetEnvironment';
import { tryPromise } from '../runtime/tryPromise';
import { GetAuthenticationService } from '../services/GetAuthenticationService';
import { createGuidesRetryConfig, recordSuccess } from './createGuidesRetryConfig';
import { type BffResponse, GetGuidesMobileBff } from './GetGuidesMobileBff';
import { GuidesMobileBFFClient } from './GuidesMobileBFFClient';
import { MobileBffRestClient } from './MobileBffRestClient';

export const LiveGuidesMobileBff = Layer.effect(
  GetGuidesMobileBff,
  Effect.gen(function* () {
    const { qvHost } = yield* GetEnvironment;
    const client = new GuidesMobileBFFClient(new MobileBffRestClient(qvHost), {
      retryConfig: createGuidesRetryConfig(),
    });
    return GetGuidesMobileBff.of({
      _tag: 'live',
      getGuides: (curated, location) => asAnyone(auth => client.getGuides(auth, { curated, location })),
      getGuideById: (guideId, onlyActiveEvents) =>
        asAnyone(auth => client.getGuide(guideId, auth, { onlyActiveEvents })),
      getProfile: profileId => asAnyone(auth => client.getProfile(profileId, auth)),
      getFollowing: () => asUser(auth => client.getFollowing(auth)),
      getFollowingIds: () => asUser(auth => client.getFollowingIds(auth)),
      startFollowing: guideId => asUser(auth => client.startFollowing(guideId, auth)),
      stopFollowing: guideId => asUser(auth => client.stopFollowing(guideId, auth)),
    });
  }),
);

type Request = (authorization: string) => Promise<unknown>;

/** A guide names the user's friends, so a response that was meant for the previous user is requested again. */
function asAnyone(request: Request): BffResponse {
  // The token is read inside the retried effect, so after a sign-out the next try uses the guest
  // token.
  return userToken().pipe(
    Effect.flatMap(token => send(request, token || settings.guestAccessToken)),
    Effect.retry({ while: error => error instanceof AccountChangedError }),
  );
}

function asUser(request: Request): BffResponse {
  // Not retried after a change of account, since a follow must not be repeated for the next user.
  return Effect.flatMap(userToken(), token =>
    token
      ? send(request, token)
      : Effect.fail(new Error('Auth token is missing. Unable to make request to Guides BFF.')),
  );
}

const userToken = () => GetAuthenticationService.use(service => service.getAuthenticationToken());

/**
 * The request starts inside the callback, so each run of the effect sends a new one. A call that
 * succeeds after retries records one success.
 */
const send = (request: Request, token: string) =>
  tryPromise(() => whileSameAccount(request(`Bearer ${token}`))).pipe(
    Effect.tap(() => Effect.sync(recordSuccess)),
  );
