import { act } from '@testing-library/react-native';

const STEPS = 10;

/** Advances the fake clock in steps: React renders, and effects start their timers, only between two of them. */
export async function pass(milliseconds = 50) {
  let remaining = milliseconds;
  for (let steps = STEPS; steps > 0; steps--) {
    // Whole milliseconds, so that rounding never leaves the clock short of a timer.
    const step = Math.ceil(remaining / steps);
    remaining -= step;
    await act(() => jest.advanceTimersByTimeAsync(step));
  }
}
