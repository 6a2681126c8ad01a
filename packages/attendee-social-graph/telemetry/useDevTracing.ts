import { type TraceInfo, useDevTracing as useCommonDevTracing } from 'attendee-common';
import { stopStartupTrace } from './telemetry';

/** A time-to-interact trace. The functions keep their identity; call `start` before ending it. */
export function useDevTracing({ traceInfo }: { traceInfo: TraceInfo }) {
  const { start, stopIfNeeded, abandonIfNeeded } = useCommonDevTracing({ traceInfo });
  return { start, stopIfNeeded, abandonIfNeeded, stopStartup: stopStartupTrace };
}
