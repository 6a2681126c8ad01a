import { useRef } from 'react';

/** How long it takes until a screen covers the control that opened it. */
export const PRESS_PAUSE = 1500;

/** Lets one press through, and then none until the screen that it opens has had its time to appear. */
export function usePressGuard<Args extends unknown[]>(press: (...args: Args) => void) {
  const isOpen = useRef(true);
  return (...args: Args) => {
    if (!isOpen.current) return;
    isOpen.current = false;
    setTimeout(() => {
      isOpen.current = true;
    }, PRESS_PAUSE);
    press(...args);
  };
}
