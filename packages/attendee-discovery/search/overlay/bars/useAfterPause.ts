import { useStableCallback } from 'attendee-common';
import { useEffect, useRef } from 'react';

/** Calls `onPause` with the last scheduled text once no other has followed for `pause` ms. Unmounting cancels. */
export function useAfterPause(onPause: (text: string) => void, pause: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fire = useStableCallback(onPause);
  const cancel = useStableCallback(() => clearTimeout(timer.current));

  useEffect(() => cancel, [cancel]);

  function schedule(text: string) {
    cancel();
    timer.current = setTimeout(() => fire(text), pause);
  }

  return { schedule, cancel };
}
