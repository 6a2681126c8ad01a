import { isPendingStatus, type Status } from 'attendee-common';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { useRunTask } from '../data/runtime/useRunTask';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { GUIDE_TTI, startTrace, stopStartupTrace, stopTrace } from '../telemetry/traces';

/** Traces from mount until neither load is pending. The startup trace is stopped at every such change. */
export function useLoadTraces(guideStatus: Status, followedIdsStatus: Status) {
  const run = useRunTask();
  const isTtiStopped = useRef(false);

  useExecuteEffect(
    {
      task: () => startTrace(GUIDE_TTI),
      onError: cause => GuidesLogger.error(`Failed to start guide load TTI trace: ${cause}`),
    },
    [],
  );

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
    if (!isPendingStatus(guideStatus, followedIdsStatus)) stopTraces();
  }, [guideStatus, followedIdsStatus]);
}
