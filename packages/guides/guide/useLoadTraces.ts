/*
 * Starts the guide's load trace on mount and stops it, along with the startup trace, once
 * `pending` is false.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { useRunTask } from '../data/runtime/useRunTask';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { GUIDE_TTI, startTrace, stopStartupTrace, stopTrace } from '../telemetry/traces';

/** Traces from mount until the screen first stops being pending. The startup trace is stopped each time. */
export function useLoadTraces(pending: boolean) {
  const run = useRunTask();
  // A ref, so it outlives renders: if `pending` turns true and false again, the load trace is not
  // stopped twice.
  const isTtiStopped = useRef(false);

  useExecuteEffect(
    {
      task: () => startTrace(GUIDE_TTI),
      onError: cause => GuidesLogger.error(`Failed to start guide load TTI trace: ${cause}`),
    },
    [],
  );

  // An effect event sees the latest `run` without making it a dependency, so the effect below runs
  // only when `pending` changes.
  const stopTraces = useEffectEvent(() => {
    if (!isTtiStopped.current) {
      isTtiStopped.current = true;
      run({
        task: stopTrace(GUIDE_TTI),
        onError: cause => GuidesLogger.error(`Failed to stop guide load TTI trace: ${cause}`),
      });
    }
    run({ task: stopStartupTrace() });
  });

  useEffect(() => {
    if (!pending) stopTraces();
  }, [pending]);
}
