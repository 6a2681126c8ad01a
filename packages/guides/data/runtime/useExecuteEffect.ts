import { type DependencyList, use, useEffect, useEffectEvent, useRef } from 'react';
import { GuidesLogger } from '../../telemetry/GuidesLogger';
import { EffectReactContext } from './EffectReactContext';
import { type Execution, executeEffect } from './executeEffect';
import { singleSignal } from './singleSignal';

/**
 * Runs the task on mount and whenever a watched value changes. A newer run or the unmount aborts the one
 * under way. The callbacks are those of the latest render.
 */
export function useExecuteEffect<Value>(execution: Execution<Value>, watched: DependencyList) {
  const layer = use(EffectReactContext);
  const controller = useRef(new AbortController());
  const latest = useEffectEvent(() => execution);

  useEffect(() => {
    executeEffect(
      {
        task: latest().task,
        onSuccess: value => latest().onSuccess?.(value),
        onError: cause => latest().onError?.(cause),
      },
      layer,
      controller.current.signal,
    ).catch(logAndRethrow);
    return () => void singleSignal(controller);
  }, [layer, ...watched]);
}

function logAndRethrow(error: unknown) {
  GuidesLogger.error(`Encountered Unexpected Error: ${error}`);
  throw error;
}
