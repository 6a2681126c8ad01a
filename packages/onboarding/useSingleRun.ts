import { useRef, useState } from 'react';

/** Runs the task once at a time: a press while it's under way does nothing. */
export function useSingleRun(task: () => Promise<void>) {
  const runs = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  async function run() {
    if (runs.current) return;
    runs.current = true;
    setIsRunning(true);
    await task().finally(() => {
      runs.current = false;
      setIsRunning(false);
    });
  }

  return { run, isRunning };
}
