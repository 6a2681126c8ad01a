import type { TraceInfo } from 'attendee-common';
import { createContext, type ReactNode, use } from 'react';
import { useDevTracing } from '../telemetry/useDevTracing';

export const DevTracingContext = createContext<ReturnType<typeof useDevTracing> | null>(null);

/** Shares one trace between the screen that starts it and the tabs that end it. */
export function DevTracingProvider({ traceInfo, children }: { traceInfo: TraceInfo; children: ReactNode }) {
  return <DevTracingContext value={useDevTracing({ traceInfo })}>{children}</DevTracingContext>;
}

export function useDevTracingContext() {
  const tracing = use(DevTracingContext);
  if (!tracing) throw new Error('useDevTracingContext must be used within a DevTracingProvider');
  return tracing;
}
