import {
  DevViewTracingProvider,
  type TraceInfo,
  useDevViewTracingContext,
  type ViewInfo,
} from 'attendee-common';
import { createContext, type ReactNode, useContext, useState } from 'react';
import { stopStartupTrace } from './telemetry';

interface ViewDevTracingProviderProps {
  ttiTraceInfo: TraceInfo;
  viewInfo: ViewInfo;
  children: ReactNode;
}

/** Traces an onboarding page: its time to interact, which the page ends, and its view while in focus. */
export function ViewDevTracingProvider({ ttiTraceInfo, viewInfo, children }: ViewDevTracingProviderProps) {
  const [firstViewInfo] = useState(viewInfo);
  return (
    <DevViewTracingProvider ttiTraceInfo={ttiTraceInfo} viewInfo={firstViewInfo}>
      <TraceControls>{children}</TraceControls>
    </DevViewTracingProvider>
  );
}

/** Does nothing outside a provider: missing telemetry must not break a page. */
export const useViewDevTracingContext = () => useContext(ViewDevTracingContext);

export const ViewDevTracingContext = createContext({
  stopTtiIfNeeded() {},
  stopStartupTti() {},
  abandonTtiIfNeeded() {},
});

function TraceControls({ children }: { children: ReactNode }) {
  const { stopTtiIfNeeded, abandonTtiIfNeeded } = useDevViewTracingContext();
  return (
    <ViewDevTracingContext value={{ stopTtiIfNeeded, abandonTtiIfNeeded, stopStartupTti: stopStartupTrace }}>
      {children}
    </ViewDevTracingContext>
  );
}
