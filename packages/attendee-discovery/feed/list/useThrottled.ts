/*
 * Limits how often a component's callback runs. The pause is kept in a ref and so outlasts
 * renders, and unmounting clears its timer, which also drops a value still waiting.
 */
import { useStableCallback } from 'attendee-common';
import { useEffect, useRef } from 'react';

/** Calls `handle` at once, and then at most once in each interval, with the latest value. */
export function useThrottled<Value>(handle: (value: Value) => void, interval: number) {
  const handleLatest = useStableCallback(handle);
  const pause = useRef<Pause<Value>>({});
  useEffect(() => () => clearTimeout(pause.current.timer), []);
  return (value: Value) => throttle(pause.current, handleLatest, interval, value);
}

interface Pause<Value> {
  timer?: ReturnType<typeof setTimeout>;
  /**
   * Wrapped in an object, so that a waiting 0 or undefined still counts as a value.
   */
  waiting?: { value: Value };
}

function throttle<Value>(
  pause: Pause<Value>,
  handle: (value: Value) => void,
  interval: number,
  value: Value,
) {
  if (pause.timer !== undefined) {
    // Replaces the value that waited before: of 1, 2 and 3 within one interval, 1 is handled at
    // once, 3 at the end and 2 never.
    pause.waiting = { value };
    return;
  }
  pause.waiting = undefined;
  pause.timer = setTimeout(() => {
    pause.timer = undefined;
    // Goes through `throttle` again to start a new interval, so the next value has to wait too.
    if (pause.waiting) throttle(pause, handle, interval, pause.waiting.value);
  }, interval);
  handle(value);
}
