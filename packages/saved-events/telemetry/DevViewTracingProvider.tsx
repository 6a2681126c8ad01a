import {
  DevViewTracingProvider as CommonTracingProvider,
  type TraceInfo,
  useDevViewTracingContext,
} from 'attendee-common';
import { type ReactNode, useEffect } from 'react';
import { stopStartupTrace } from './telemetry';

interface Props {
  ttiTraceInfo: TraceInfo;
  children: ReactNode;
}

/** Traces a screen's time to interact, which `useStopTraces` ends. */
export function DevViewTracingProvider({ ttiTraceInfo, children }: Props) {
  useEffect(() => void stopStartupTrace(), []);
  return <CommonTracingProvider ttiTraceInfo={ttiTraceInfo}>{children}</CommonTracingProvider>;
}

/** Ends the traces once the user can do something with the screen. */
export function useStopTraces(isInteractive: boolean) {
  const { stopTtiIfNeeded } = useDevViewTracingContext();
  useEffect(() => {
    if (!isInteractive) return;
    stopStartupTrace();
    stopTtiIfNeeded();
  }, [isInteractive, stopTtiIfNeeded]);
}
