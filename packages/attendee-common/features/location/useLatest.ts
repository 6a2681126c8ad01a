import { useEffect, useRef } from 'react';

/** Of several answers under way, lets only the newest count, and none once the component has gone. */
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
