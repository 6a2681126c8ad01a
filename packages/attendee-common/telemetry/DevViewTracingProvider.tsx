import { createContext, type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import type { TraceInfo, ViewInfo } from '../devTracker/DevTrackerClient';
import { useStableCallback } from '../navigation/useStableCallback';
import { useDevTracing } from './useDevTracing';
import { useViewTracing } from './useViewTracing';

interface DevViewTracing {
  /** The host has responded to the start, even if it refused. Ending the trace need not wait for this. */
  ttiStarted: boolean;
  stopTtiIfNeeded: () => void;
  abandonTtiIfNeeded: () => void;
}

interface DevViewTracingProviderProps {
  ttiTraceInfo: TraceInfo;
  viewInfo?: ViewInfo;
  children: ReactNode;
}

/** Traces a screen: its time to interact once per mount, which the screen ends, and its view while in focus. */
export function DevViewTracingProvider({ ttiTraceInfo, viewInfo, children }: DevViewTracingProviderProps) {
  const { start, stopIfNeeded, abandonIfNeeded } = useDevTracing({ traceInfo: ttiTraceInfo });
  const [ttiStarted, setTtiStarted] = useState(false);
  const startRequested = useRef(false);

  const startOnce = useStableCallback(() => {
    if (startRequested.current) return;
    startRequested.current = true;
    start().then(() => setTtiStarted(true));
  });
  // A child's effects run before ours, so a screen that is ready at once ends the trace before we start it.
  const stopTtiIfNeeded = useStableCallback(() => {
    startOnce();
    stopIfNeeded();
  });
  const abandonTtiIfNeeded = useStableCallback(() => {
    startOnce();
    abandonIfNeeded();
  });

  useViewTracing(viewInfo);
  useEffect(() => startOnce(), [startOnce]);

  return (
    <DevViewTracingContext value={{ ttiStarted, stopTtiIfNeeded, abandonTtiIfNeeded }}>
      {children}
    </DevViewTracingContext>
  );
}

/** Does nothing outside a provider: missing telemetry must not break a screen. */
export const useDevViewTracingContext = () => useContext(DevViewTracingContext);

export const DevViewTracingContext = createContext<DevViewTracing>({
  ttiStarted: false,
  stopTtiIfNeeded() {},
  abandonTtiIfNeeded() {},
});
