import { type HostModules, hostModules, type LogActionInfo, type TraceInfo, type ViewInfo } from '../host';
import { Logger } from '../logger/Logger';

export type { LogActionInfo, TraceInfo, ViewInfo };

export const FeatureResolution = { success: 'success', failure: 'failure' } as const;

/**
 * The host's diagnostic tracing. The host tells a running trace by its three values, so any equal record ends it.
 * A failure reaches the caller; `fireAndForget` is for those who have other work to do.
 */
export class DevTrackerClient {
  /** An answer that counts as true means that the trace is running. */
  startTrace(trace: TraceInfo) {
    return forward('Error starting trace:', tracker => tracker.startTrace(trace));
  }

  stopTrace(trace: TraceInfo) {
    return forward('Error stopping trace:', tracker => tracker.stopTrace(trace));
  }

  stopStartupTrace(name: string) {
    return forward('Error stopping startup trace:', tracker => tracker.stopStartupTrace(name));
  }

  abandonTrace(trace: TraceInfo) {
    return forward('Error abandoning trace:', tracker => tracker.abandonTrace(trace));
  }

  startView(view: ViewInfo) {
    return forward('Error starting view:', tracker => tracker.startView(view));
  }

  stopView(view: ViewInfo) {
    return forward('Error stopping view:', tracker => tracker.stopView(view));
  }

  logAction(action: LogActionInfo) {
    return forward('Error logging action:', tracker => tracker.logAction(action));
  }

  startupFeatureResolution(feature: string, resolution: keyof typeof FeatureResolution) {
    return forward('Error resolving startup feature:', tracker =>
      tracker.startupFeatureResolution(feature, resolution),
    );
  }
}

async function forward<Answer>(
  failureText: string,
  call: (tracker: HostModules['DevTrackerBridge']) => Promise<Answer>,
): Promise<Answer> {
  try {
    return await call(hostModules.DevTrackerBridge);
  } catch (error) {
    Logger.error(failureText, error);
    throw error;
  }
}
