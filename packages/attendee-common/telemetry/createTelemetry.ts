import type { AnalyticsEvent } from '../analytics/AnalyticsClient';
import type { AnalyticsProperties } from '../analytics/analyticsOutbox';
import { CATEGORY } from '../analytics/heapEvents';
import { analyticsClient } from '../analytics/trackEvent';
import type { TraceInfo, ViewInfo } from '../devTracker/DevTrackerClient';
import { TraceInfoVariableType } from '../devTracker/TraceInfoVariableType';
import { Logger } from '../logger/Logger';
import { createTracer } from './createTracer';

interface TelemetryConfig {
  /** The feature of traces, views and log actions. */
  feature: string;
  /** The category of analytics events that name none. */
  category?: string;
  /** Whether screen views carry the category too. */
  categoryInScreenViews?: boolean;
  /** The tag under which a failed report is logged. */
  logTag?: string;
  /** The name under which a failed log action is logged, in place of its label. */
  actionLogName?: string;
}

export interface ScreenView {
  screen: string;
  customDimensions?: AnalyticsProperties;
}

export interface RequestTrace {
  /** The label of the network trace. */
  label: string;
  successAction?: string;
  errorAction?: string;
  /** Reports the outcome only if the host started the trace. The request itself never waits for the host. */
  onlyIfStarted?: boolean;
}

export type LogAttributes = Record<string, unknown>;

interface OutcomeAttributes<Result> {
  success?: (result: Result) => LogAttributes;
  error?: (error: unknown) => LogAttributes;
}

export type Telemetry = ReturnType<typeof createTelemetry>;

/** A feature's analytics and diagnostics. No report throws or rejects, and none needs to be awaited. */
export function createTelemetry({
  feature,
  category = CATEGORY,
  categoryInScreenViews = false,
  logTag = 'Logger',
  actionLogName,
}: TelemetryConfig) {
  const tracer = createTracer(logTag, actionLogName);

  const ttiTrace = (label: string): TraceInfo => ({
    feature,
    label,
    variable: TraceInfoVariableType.timeToInteract,
  });
  const networkTrace = (label: string): TraceInfo => ({
    feature,
    label,
    variable: TraceInfoVariableType.network,
  });
  const view = (name: string): ViewInfo => ({ feature, name });

  function trackEvent(event: AnalyticsEvent) {
    analyticsClient.sendEvent({ ...event, category: event.category ?? category });
  }

  function trackScreenView({ screen, customDimensions }: ScreenView) {
    analyticsClient.sendScreenView(
      screen,
      categoryInScreenViews ? { category, ...customDimensions } : customDimensions,
    );
  }

  const logAction = (label: string, attributes?: LogAttributes) =>
    tracer.logAction({ feature, label, attributes });

  /** Starts the trace of a request whose outcome the caller decides. Only the first outcome counts. */
  function beginRequest({ label, successAction, errorAction, onlyIfStarted }: RequestTrace) {
    const trace = networkTrace(label);
    const started = tracer.startTrace(trace);
    let ended = false;

    async function end(operation: 'stopTrace' | 'abandonTrace', action?: string, attributes?: LogAttributes) {
      if (ended) return;
      ended = true;
      if (onlyIfStarted && !(await started)) return;
      tracer[operation](trace);
      if (action) logAction(action, attributes);
    }

    return {
      succeeded: (attributes?: LogAttributes) => void end('stopTrace', successAction, attributes),
      failed: (attributes?: LogAttributes) => void end('abandonTrace', errorAction, attributes),
    };
  }

  /** Runs the request inside its trace, and passes its result or its failure on unchanged. */
  async function traceRequest<Result>(
    requestTrace: RequestTrace,
    request: () => Promise<Result>,
    attributes: OutcomeAttributes<Result> = {},
  ): Promise<Result> {
    const trace = beginRequest(requestTrace);
    try {
      const result = await request();
      trace.succeeded(attributesOf(attributes.success, result));
      return result;
    } catch (error) {
      trace.failed(attributesOf(attributes.error, error));
      throw error;
    }
  }

  function attributesOf<Outcome>(describe: ((outcome: Outcome) => LogAttributes) | undefined, of: Outcome) {
    try {
      return describe?.(of);
    } catch (error) {
      // An unexpected response must not turn a request that succeeded into a failure.
      Logger.log(logTag, 'traceRequest', error);
      return undefined;
    }
  }

  return {
    ...tracer,
    trackEvent,
    trackScreenView,
    logAction,
    ttiTrace,
    networkTrace,
    view,
    beginRequest,
    traceRequest,
  };
}
