import { useIsCurrentScreen, useOneAtATime } from 'attendee-common';

/** Runs a step's task once at a time. A press that comes after the task has led on does nothing either. */
export function useSingleRun(task: () => Promise<void>) {
  const isCurrentScreen = useIsCurrentScreen();
  const [run, isRunning] = useOneAtATime(task);
  return { run: () => isCurrentScreen() && run(), isRunning };
}
