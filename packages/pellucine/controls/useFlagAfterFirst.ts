import { useEffect, useState } from 'react';

/** A flag that may have another value in the first render. */
export function useFlagAfterFirst(first: boolean | undefined, flag = false) {
  const [held, setHeld] = useState(first ?? flag);
  useEffect(() => setHeld(flag), [flag]);
  return held;
}
