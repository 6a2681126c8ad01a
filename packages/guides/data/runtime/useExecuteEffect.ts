import { type DependencyList, use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { GuidesLogger } from '../../telemetry/GuidesLogger';
import { EffectReactContext } from './EffectReactContext';
import { type Execution, executeEffect } from './executeEffect';

interface Options<Value> extends Execution<Value> {
  /** While false, nothing runs and the effect runtime is not loaded. */
  enabled?: boolean;
}

/**
 * Runs the task on mount and whenever a watched value changes. A newer run or the unmount aborts the one
 * under way. The callbacks are those of the latest render. Returns a function that runs it again.
 */
export function useExecuteEffect<Value>(execution: Options<Value>, watched: DependencyList) {
  const [repeats, setRepeats] = useState(0);
  const layer = execution.enabled === false ? undefined : use(EffectReactContext);
  const controller = useRef(new AbortController());
  const latest = useEffectEvent(() => execution);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each repeat is a new run
  useEffect(() => {
    if (!layer) return;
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
  }, [layer, repeats, ...watched]);

  return () => setRepeats(count => count + 1);
}

/** Aborts the held controller, replaces it and returns the new one's signal. */
function singleSignal(holder: { current: AbortController }): AbortSignal {
  holder.current.abort();
  holder.current = new AbortController();
  return holder.current.signal;
}

function logAndRethrow(error: unknown) {
  GuidesLogger.error(`Encountered Unexpected Error: ${error}`);
  throw error;
}
