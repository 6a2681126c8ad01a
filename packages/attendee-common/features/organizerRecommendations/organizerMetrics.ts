import { statusOf } from '../../requests/RequestError';
import { createTelemetry, type LogAttributes } from '../../telemetry/createTelemetry';

/** Under which names a request shows up in the host's diagnostics. */
export interface NetworkTraceConfig {
  featureName: string;
  traceLabel: string;
  successAction: string;
  errorAction: string;
}

/** Starts the trace of a request. A failure is logged with its message and HTTP status. */
export function traceRequest({ featureName, traceLabel, successAction, errorAction }: NetworkTraceConfig) {
  const telemetry = createTelemetry({
    feature: featureName,
    logTag: 'organizerMetrics',
    actionLogName: 'logAction',
  });
  const trace = telemetry.beginRequest({ label: traceLabel, successAction, errorAction });
  return {
    succeeded: trace.succeeded,
    failed(error: unknown, attributes?: LogAttributes) {
      const errorMessage = error instanceof Error ? error.message : 'Unknown error';
      trace.failed({ ...attributes, errorMessage, status: statusOf(error) ?? null });
    },
  };
}
