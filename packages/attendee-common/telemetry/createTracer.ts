import {
  DevTrackerClient,
  type LogActionInfo,
  type TraceInfo,
  type ViewInfo,
} from '../devTracker/DevTrackerClient';
import { fireAndForget } from '../devTracker/fireAndForget';
import { Logger } from '../logger/Logger';
import { withoutSecrets } from '../logger/withoutSecrets';

const client = new DevTrackerClient();

/** The host's diagnostics, with every failure logged instead of thrown. Calls reach the host at once, in order. */
export function createTracer(logTag = 'Logger', actionLogName?: string) {
  async function report(name: string, call: () => Promise<unknown>): Promise<void> {
    await fireAndForget(name, call, logTag);
  }

  const start = async (name: string, call: () => Promise<unknown>) =>
    Boolean(await fireAndForget(name, call, logTag));

  return {
    /** Resolves to whether the host started the trace. */
    startTrace: (trace: TraceInfo) => start(logName('startTrace', trace), () => client.startTrace(trace)),
    stopTrace: (trace: TraceInfo) => report(logName('stopTrace', trace), () => client.stopTrace(trace)),
    abandonTrace: (trace: TraceInfo) =>
      report(logName('abandonTrace', trace), () => client.abandonTrace(trace)),
    /** The host starts these itself, under names that differ from the features of other traces. */
    stopStartupTrace: (name: string) =>
      report('stopStartupTraceForTimeToInteract', () => client.stopStartupTrace(name)),
    /** Resolves to whether the host started the view. */
    startView: (view: ViewInfo) => start('startView', () => client.startView(view)),
    stopView: (view: ViewInfo) => report('stopView', () => client.stopView(view)),
    logAction: ({ feature, label, attributes }: LogActionInfo) =>
      report(actionLogName ?? label, () => {
        if (attributes?.error) Logger.log(logTag, label, attributes.error);
        return client.logAction({ feature, label, attributes: withErrorMessage(attributes) });
      }),
  };
}

function logName(operation: string, { variable }: TraceInfo) {
  if (variable === 'tti') return `${operation}ForTimeToInteract`;
  return variable === 'network' ? `${operation}ForNetwork` : operation;
}

/** An `Error` would cross the bridge as an empty object. */
const withErrorMessage = (attributes: LogActionInfo['attributes']) =>
  attributes?.error instanceof Error
    ? { ...attributes, error: withoutSecrets(attributes.error.message) }
    : attributes;
