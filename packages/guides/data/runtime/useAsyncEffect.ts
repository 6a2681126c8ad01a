import { type DependencyList, useEffect, useEffectEvent } from 'react';

/** Like `useEffect`, with a cleanup that arrives later. One that arrives too late is called at once. */
export function useAsyncEffect(effect: () => Promise<unknown>, watched: DependencyList) {
  const start = useEffectEvent(effect);

  useEffect(() => {
    let hasEnded = false;
    let cleanUp: (() => void) | undefined;
    start().then(result => {
      if (typeof result !== 'function') return;
      if (hasEnded) result();
      else cleanUp = () => result();
    });
    return () => {
      hasEnded = true;
      cleanUp?.();
    };
  }, [...watched]);
}
