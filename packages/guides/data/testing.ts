import { pass } from 'attendee-common/testing';
import * as Cause from 'effect/Cause';
import * as Exit from 'effect/Exit';
import { type GuidesTask, getDefaultContext } from './runtime/getDefaultContext';
import { runAsync } from './runtime/runAsync';

export const API = 'GET /guides/mobile-bff/api';

/** Runs the task on the default layer, with time enough for its retries. */
export async function outcomeOf<Value>(task: GuidesTask<Value>): Promise<{ value?: Value; error?: unknown }> {
  const running = runAsync(task, getDefaultContext());
  await pass(1000);
  const exit = await running;
  return Exit.isSuccess(exit) ? { value: exit.value } : { error: Cause.squash(exit.cause) };
}

/** Silences the log, and returns a reader of the lines written since. */
export function captureLog() {
  const log = jest.spyOn(console, 'log').mockImplementation();
  log.mockClear();
  return () => log.mock.calls.map(([line]) => String(line));
}
