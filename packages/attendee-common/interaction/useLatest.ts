import { useEffect, useRef } from 'react';

/** Tells the newest of several overlapping requests from the stale ones. After unmount all are stale. */
export function useLatest() {
  const newest = useRef(0);

  function start() {
    const own = ++newest.current;
    return { isLatest: () => own === newest.current };
  }

  useEffect(
    () => () => {
      newest.current++;
    },
    [],
  );
  return { start, drop: () => void start() };
}
