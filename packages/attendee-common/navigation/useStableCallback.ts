import { useCallback, useInsertionEffect, useRef } from 'react';

/**
 * Returns a function that keeps its identity and calls the latest `callback`. For focus effects, which run
 * again whenever their identity changes: the result of `useEffectEvent` is new on every render.
 * Don't call it while rendering.
 */
export function useStableCallback<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  // Runs before the layout and passive effects that may call it.
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...args: Args) => latest.current(...args), []);
}
