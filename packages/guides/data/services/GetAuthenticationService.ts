import { Authentication, whileSameAccount } from 'attendee-common';
import * as Context from 'effect/Context';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';
import { tryPromise } from '../runtime/tryPromise';

export class GetAuthenticationService extends Context.Service<
  GetAuthenticationService,
  {
    isAuthenticated(): Effect.Effect<boolean, unknown>;
    getAuthenticationToken(): Effect.Effect<string | undefined, unknown>;
    logout(): Effect.Effect<void>;
    /** The listener outlives the run, until the returned function is called. */
    subscribe(listener: (isAuthenticated: boolean) => void): Effect.Effect<() => void>;
  }
>()('GetAuthenticationService') {}

export const LiveAuthenticationService = Layer.succeed(GetAuthenticationService, {
  isAuthenticated: () => tryPromise(() => Authentication.isAuthenticated()),
  // What one user has asked for must not go out with the next user's token.
  getAuthenticationToken: () => tryPromise(() => whileSameAccount(Authentication.getAuthenticationToken())),
  logout: () => Effect.sync(() => Authentication.logout()),
  subscribe: listener => Effect.sync(() => Authentication.subscribe(listener)),
});
