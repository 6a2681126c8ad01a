/*
 * Checks which runs of the two hooks still call back after a rerender or an unmount. Each task
 * sleeps for ms and then yields ms, so the callback's argument tells which run has finished.
 */
import { renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import * as Effect from 'effect/Effect';
import { useAsyncEffect } from './useAsyncEffect';
import { useExecuteEffect } from './useExecuteEffect';

it('calls back only for the latest run, and for none after the unmount', async () => {
  const callback = jest.fn();
  // The rerender aborts the run of 500 and the unmount that of 200, so 100 is the one value
  // reported. onError is the same mock, so an abort reported as an error would show up too.
  const { rerender, unmount } = renderHook(
    (ms: number) =>
      useExecuteEffect({ task: Effect.as(Effect.sleep(ms), ms), onSuccess: callback, onError: callback }, [
        ms,
      ]),
    { initialProps: 500 },
  );
  await pass();
  rerender(100);
  await pass(1000);
  rerender(200);
  await pass();
  unmount();
  await pass(1000);
  expect(callback.mock.calls).toEqual([[100]]);
});

it('calls a cleanup that arrives after the unmount', async () => {
  const cleanUp = jest.fn();
  // The unmount comes before the promise has resolved, so the hook has no cleanup to call yet.
  renderHook(() => useAsyncEffect(async () => cleanUp, [])).unmount();
  await pass();
  expect(cleanUp).toHaveBeenCalledTimes(1);
});
