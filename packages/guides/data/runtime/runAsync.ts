import * as Effect from 'effect/Effect';
import type * as Exit from 'effect/Exit';
import type * as Layer from 'effect/Layer';

/** Builds the layer's services for this run alone. Never rejects: failures and aborts are in the exit. */
export function runAsync<Value, Services>(
  task: Effect.Effect<Value, unknown, NoInfer<Services>>,
  layer: Layer.Layer<Services, unknown>,
  signal?: AbortSignal,
): Promise<Exit.Exit<Value, unknown>> {
  return Effect.runPromiseExit(Effect.provide(task, layer), { signal });
}
