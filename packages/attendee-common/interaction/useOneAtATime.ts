import { useRef, useState } from 'react';
import { fireAndForget } from '../devTracker/fireAndForget';
import { startTimeLimit } from '../timeLimits/startTimeLimit';

/** Longer than any request takes. A task that never ends must not take its button away for good. */
export const LONGEST_TASK = 120_000;

/**
 * Runs the task of a press, and ignores further presses until it has ended or failed. Returns the function to press
 * and whether the task is running. Where a list reuses its rows, `itemId` tells the tasks of different items apart.
 */
export function useOneAtATime<Args extends unknown[]>(
  task: (...args: Args) => Promise<unknown>,
  itemId?: string,
) {
  // A second press can come before the render that shows the first.
  const running = useRef<{ itemId?: string }>(undefined);
  const [shown, setShown] = useState<{ itemId?: string }>();

  function run(...args: Args) {
    if (running.current && running.current.itemId === itemId) return;
    const own = { itemId };
    running.current = own;
    setShown(own);

    function end() {
      cancelLimit();
      if (running.current !== own) return;
      running.current = undefined;
      setShown(undefined);
    }
    const cancelLimit = startTimeLimit(end, LONGEST_TASK);
    fireAndForget('The task of a press failed', () => task(...args)).then(end);
  }

  return [run, shown !== undefined && shown.itemId === itemId] as const;
}
