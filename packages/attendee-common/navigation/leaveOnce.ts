import { Listeners } from '../listeners/Listeners';

const listeners = new Listeners();
let latest: string | undefined;
let forgetting: ReturnType<typeof setTimeout> | undefined;

/**
 * Asks the phone to show something else than the root. That takes it a moment, in which what was pressed can be
 * pressed again: the same request within a second is the same press, and is dropped.
 */
export function leaveOnce<Result>(request: unknown[], ask: () => Result): Result | undefined {
  const asked = JSON.stringify(request);
  if (asked === latest) return undefined;
  latest = asked;
  clearTimeout(forgetting);
  forgetting = setTimeout(() => {
    latest = undefined;
  }, 1000);
  listeners.notify();
  return ask();
}

/** Calls the listener with each request that isn't dropped. */
export const onLeaving = listeners.subscribe;
