import type * as Cause from 'effect/Cause';
import * as Effect from 'effect/Effect';
import * as Exit from 'effect/Exit';
import type { GuidesLayer, GuidesTask } from './getDefaultContext';
import { runAsync } from './runAsync';

export interface Execution<Value, Result = unknown> {
  /** A function is called when the run starts, so it can set state at that moment. */
  task: GuidesTask<Value> | (() => GuidesTask<Value>);
  onSuccess?: (value: Value) => Result;
  onError?: (cause: Cause.Cause<unknown>) => Result;
}

/** Runs the task and returns what its callback returns. An aborted run calls neither callback. */
export async function executeEffect<Value, Result>(
  { task, onSuccess, onError }: Execution<Value, Result>,
  layer: GuidesLayer,
  signal?: AbortSignal,
): Promise<Result | undefined> {
  // Service tags are classes and tasks at once, so `typeof` can't tell a task from a function.
  const built = Effect.isEffect(task) ? (task as GuidesTask<Value>) : task();
  const exit = await runAsync(built, layer, signal);
  if (signal?.aborted) return undefined;
  return Exit.isSuccess(exit) ? onSuccess?.(exit.value) : onError?.(exit.cause);
}
