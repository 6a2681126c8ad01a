/*
 * Drives the hook with a task whose promises the test settles by hand. `setUp` collects the
 * resolve and reject functions in `ends` in the order of the calls, so `ends[0]` settles the first
 * task. `press` takes the function of the latest render, as a real button would.
 */
import { act, renderHook } from '@testing-library/react-native';
import { leaveApp, pass, returnToApp } from '../testing';
import { LONGEST_TASK, useOneAtATime } from './useOneAtATime';

function setUp() {
  const ends: { resolve: () => void; reject: (error: Error) => void }[] = [];
  const task = jest.fn(
    (_text: string) => new Promise<void>((resolve, reject) => ends.push({ resolve, reject })),
  );
  const { result, rerender } = renderHook(({ itemId }: { itemId: string }) => useOneAtATime(task, itemId), {
    initialProps: { itemId: 'one' },
  });
  return {
    task,
    ends,
    press: (text: string) => act(() => result.current[0](text)),
    isRunning: () => result.current[1],
    showItem: (itemId: string) => rerender({ itemId }),
    result,
  };
}

it('runs one task for two presses in a frame', async () => {
  const { task, result, isRunning } = setUp();
  // Both presses use the function of one render, in which the state still says that nothing runs.
  // Only the ref in the hook can stop the second.
  const [run] = result.current;
  act(() => {
    run('first');
    run('second');
  });
  expect(task.mock.calls).toEqual([['first']]);
  expect(isRunning()).toBe(true);
});

it.each(['resolve', 'reject'] as const)('takes the next press after a "%s"', async outcome => {
  jest.spyOn(console, 'log').mockImplementation();
  const { task, ends, press, isRunning } = setUp();
  press('first');
  // Both functions get the error, but a promise resolved with an error is still fulfilled.
  ends[0]?.[outcome](new Error('no'));
  await pass();
  expect(isRunning()).toBe(false);
  press('second');
  expect(task).toHaveBeenCalledTimes(2);
});

it('takes presses again although a task never ends, and guards the next task like any other', async () => {
  const { task, ends, press, isRunning } = setUp();
  press('first');
  await pass(LONGEST_TASK);
  expect(isRunning()).toBe(false);
  press('second');
  // The first task ends only after its limit has released the button. Its `end` finds the second
  // task in `running` and must leave it there, or the third press would get through.
  ends[0]?.resolve();
  await pass();
  press('third');
  expect(task.mock.calls).toEqual([['first'], ['second']]);
});

it('still guards a task after the phone has frozen the app', async () => {
  const { task, press, isRunning } = setUp();
  press('first');
  leaveApp();
  // Twice the limit goes by while the app is away, yet the task must still count as running. A
  // further `LONGEST_TASK` in front then ends it.
  await returnToApp(LONGEST_TASK * 2);
  press('second');
  expect(task).toHaveBeenCalledTimes(1);
  await pass(LONGEST_TASK);
  expect(isRunning()).toBe(false);
});

it("doesn't take another item's task for its own", () => {
  const { task, press, isRunning, showItem } = setUp();
  press('first');
  // The same hook instance now serves another item, as in a reused list row. The first task still
  // runs, but its id "one" differs from "two".
  showItem('two');
  expect(isRunning()).toBe(false);
  press('second');
  expect(task).toHaveBeenCalledTimes(2);
});
