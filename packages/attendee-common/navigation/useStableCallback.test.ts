/*
 * Checks that a function kept from the first render stays current.
 */
import { renderHook } from '@testing-library/react-native';
import { useStableCallback } from './useStableCallback';

it('keeps its identity and calls the callback of the latest render', () => {
  const { result, rerender } = renderHook((factor: number) => useStableCallback((n: number) => n * factor), {
    initialProps: 2,
  });
  const first = result.current;

  rerender(3);

  expect(result.current).toBe(first);
  // `first` dates from factor 2, yet yields 5 × 3.
  expect(first(5)).toBe(15);
});
