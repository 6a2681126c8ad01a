/*
 * Wraps the platform's promise-based GET as an Effect service, so that tasks can depend on it and
 * tests can replace it.
 */
import { type PlatformParams, platformApi, whileSameAccount } from 'attendee-common';
import type * as Cause from 'effect/Cause';
import * as Context from 'effect/Context';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';

export class GetHttpClientService extends Context.Service<
  GetHttpClientService,
  { get(path: string, params: PlatformParams): Effect.Effect<unknown, Cause.UnknownError> }
>()('GetHttpClientService') {}

/**
 * A rejected promise becomes a failure of the task, typed as UnknownError.
 */
export const LiveHttpClientService = Layer.succeed(GetHttpClientService, {
  get: (path, params) => Effect.tryPromise(() => whileSameAccount(platformApi.get(path, params))),
});
