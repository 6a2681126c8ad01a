import * as Effect from 'effect/Effect';

/** A rejection or an exception becomes the task's failure as it is, without the runtime's wrapper. */
export const tryPromise = <Value>(start: () => PromiseLike<Value>): Effect.Effect<Value, unknown> =>
  Effect.tryPromise({ try: () => start(), catch: error => error });
