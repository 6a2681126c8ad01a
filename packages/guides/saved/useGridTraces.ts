/*
 * Measures how long the saved guides take to appear. The trace starts on mount and stops the first
 * time `pending` is false, together with the startup trace.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { useRunTask } from '../data/runtime/useRunTask';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import {
  SAVED_GUIDES_TTI,
  startTrace,
  stopStartupTrace,
  stopTrace,
  traceSavedGuidesGridView,
} from '../telemetry/traces';
import { useViewTrace } from '../telemetry/useViewTrace';

/** Traces the view while it is mounted, and the time until it first stops being pending. */
export function useGridTraces(pending: boolean) {
  // An effect event gives the effect below the current runner without being a dependency, so that
  // effect depends on `pending` alone.
  const run = useEffectEvent(useRunTask());
  // A retry can make the view pending again, and this keeps the traces from being stopped twice.
  const areStopped = useRef(false);

  useViewTrace(traceSavedGuidesGridView);
  useExecuteEffect(
    {
      task: () => startTrace(SAVED_GUIDES_TTI),
      onError: cause => GuidesLogger.error(`Failed to start guide load TTI trace: ${cause}`),
    },
    [],
  );

  // Placed after the start of the trace, because effects run in order and a view with stored
  // guides is not pending even on its first render.
  useEffect(() => {
    if (pending || areStopped.current) return;
    areStopped.current = true;
    run({ task: stopStartupTrace() });
    run({ task: stopTrace(SAVED_GUIDES_TTI) });
  }, [pending]);
}
