/*
 * Lets tasks add, remove and list bookmarked events through EventBookmarks. The calls are wrapped
 * in effects, so nothing happens until a task runs them.
 */
import { EventBookmarks } from 'attendee-common';
import type * as Cause from 'effect/Cause';
import * as Context from 'effect/Context';
import * as Effect from 'effect/Effect';
import * as Layer from 'effect/Layer';

export class GetBookmarkService extends Context.Service<
  GetBookmarkService,
  {
    addBookmark(eventId: string): Effect.Effect<void, Cause.UnknownError>;
    removeBookmark(eventId: string): Effect.Effect<void, Cause.UnknownError>;
    getBookmarks(): Effect.Effect<readonly string[], Cause.UnknownError>;
  }
>()('GetBookmarkService') {}

/** The service doesn't know which root uses it. */
const NO_CONTAINER = '';

export const LiveBookmarkService = Layer.succeed(GetBookmarkService, {
  // Effect.try turns what the call throws into an UnknownError around the original, unlike the
  // package's own tryPromise, which passes the error on as it is.
  addBookmark: eventId => Effect.try(() => EventBookmarks.addBookmark(eventId, NO_CONTAINER)),
  removeBookmark: eventId => Effect.try(() => EventBookmarks.removeBookmark(eventId, NO_CONTAINER)),
  getBookmarks: () => Effect.tryPromise(() => EventBookmarks.getBookmarks()),
});
