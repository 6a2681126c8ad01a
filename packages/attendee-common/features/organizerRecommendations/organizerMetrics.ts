import { DevTrackerClient } from '../../devTracker/DevTrackerClient';
import { fireAndForget } from '../../devTracker/fireAndForget';
import { TraceInfoVariableType } from '../../devTracker/TraceInfoVariableType';
import { statusOf } from '../../requests/RequestError';

/** Under which names a request shows up in the host's diagnostics. */
export interface NetworkTraceConfig {
  featureName: string;
  traceLabel: string;
  successAction: string;
  errorAction: string;
}

type Attributes = Record<string, unknown>;

/** Starts the trace of a request. Its end, told to what this returns, is logged as well; nobody waits for either. */
export function traceRequest({ featureName, traceLabel, successAction, errorAction }: NetworkTraceConfig) {
  startTraceForNetwork(traceLabel, featureName);
  return {
    succeeded(attributes: Attributes) {
      stopTraceForNetwork(traceLabel, featureName);
      logAction(successAction, featureName, attributes);
    },
    failed(error: unknown, attributes?: Attributes) {
      const errorMessage = error instanceof Error ? error.message : 'Unknown error';
      abandonTraceForNetwork(traceLabel, featureName);
      logAction(errorAction, featureName, { ...attributes, errorMessage, status: getHttpStatus(error) });
    },
  };
}

const startTraceForNetwork = (label: string, feature: string) =>
  report('startTraceForNetwork', () => devTrackerClient.startTrace(networkTrace(label, feature)));

const stopTraceForNetwork = (label: string, feature: string) =>
  report('stopTraceForNetwork', () => devTrackerClient.stopTrace(networkTrace(label, feature)));

const abandonTraceForNetwork = (label: string, feature: string) =>
  report('abandonTraceForNetwork', () => devTrackerClient.abandonTrace(networkTrace(label, feature)));

const logAction = (label: string, feature: string, attributes: Attributes) =>
  report('logAction', () => devTrackerClient.logAction({ feature, label, attributes }));

const getHttpStatus = (error: unknown): number | null => statusOf(error) ?? null;

const devTrackerClient = new DevTrackerClient();

const networkTrace = (label: string, feature: string) => ({
  feature,
  label,
  variable: TraceInfoVariableType.network,
});

const report = (name: string, tell: () => Promise<unknown>) => fireAndForget(name, tell, 'organizerMetrics');
