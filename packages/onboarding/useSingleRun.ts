import { Logger, useIsCurrentScreen } from 'attendee-common';
import { useRef, useState } from 'react';

/** Runs the task once at a time. A press while it's under way does nothing, nor does one after it has led on. */
export function useSingleRun(task: () => Promise<void>) {
  const isCurrentScreen = useIsCurrentScreen();
  const runs = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  async function run() {
    if (runs.current || !isCurrentScreen()) return;
    runs.current = true;
    setIsRunning(true);
    await task().catch(error => Logger.log('Logger', 'The onboarding stays on this step', error));
    runs.current = false;
    setIsRunning(false);
  }

  return { run, isRunning };
}
