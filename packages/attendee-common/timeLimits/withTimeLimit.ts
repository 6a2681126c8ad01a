import { startTimeLimit } from './startTimeLimit';
import { timeLimits } from './timeLimits';

/** No response within the time limit. The status is the one that HTTP has for this. */
export class TimeoutError extends Error {
  readonly status = 408;

  constructor() {
    super('There was no response in time');
    this.name = 'TimeoutError';
  }
}

/** Settles like the task, but rejects with a `TimeoutError` once the limit has passed. A later result is ignored. */
export function withTimeLimit<Result>(
  task: PromiseLike<Result>,
  milliseconds: number = timeLimits.request,
): Promise<Result> {
  return new Promise((resolve, reject) => {
    const cancelLimit = startTimeLimit(() => reject(new TimeoutError()), milliseconds);
    task.then(
      result => {
        cancelLimit();
        resolve(result);
      },
      error => {
        cancelLimit();
        reject(error);
      },
    );
  });
}

interface Abortable {
  /** The caller's own, which aborts the request as well. */
  signal?: AbortSignal;
  timeoutMs?: number;
}

/** `withTimeLimit` for a direct request, which is aborted at the limit, or earlier by the `abort` that `send` gets. */
export async function abortInTime<Result>(
  send: (signal: AbortSignal, abort: () => void) => Promise<Result>,
  { signal, timeoutMs }: Abortable = {},
): Promise<Result> {
  // React Native's `AbortSignal.any` would leave its listener on the caller's signal.
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal?.aborted) abort();
  signal?.addEventListener('abort', abort);
  try {
    return await withTimeLimit(send(controller.signal, abort), timeoutMs);
  } catch (error) {
    if (error instanceof TimeoutError) abort();
    throw error;
  } finally {
    signal?.removeEventListener('abort', abort);
  }
}
