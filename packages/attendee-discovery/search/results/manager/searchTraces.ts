import { TraceInfoVariableType } from 'attendee-common';
import { abandonSearchTrace, startSearchTrace, stopSearchTrace } from '../../../telemetry/diagnostics';
import { MetricTraceLabel, SEARCH_FEED_TRACE_LABEL } from '../../../telemetry/MetricTraceLabel';

const {
  REACT_SEARCH_NETWORK_CALL: NETWORK_CALL,
  REACT_SEARCH_RENDERING: RENDERING,
  REACT_SEARCH_TOTAL_LOAD_TIME: TOTAL_LOAD,
} = MetricTraceLabel;
const { network } = TraceInfoVariableType;

/** Starts the traces of one page request. A first page has its network call and its rendering traced too. */
export function tracePageRequest(isFirstPage: boolean) {
  startSearchTrace(SEARCH_FEED_TRACE_LABEL);
  if (isFirstPage) startSearchTrace(NETWORK_CALL, network);
  return {
    responded() {
      if (!isFirstPage) return;
      stopSearchTrace(NETWORK_CALL, network);
      startSearchTrace(RENDERING);
    },
    shown: () => void stopSearchTrace(SEARCH_FEED_TRACE_LABEL),
    overtaken() {
      if (isFirstPage) abandonSearchTrace(RENDERING);
      abandonSearchTrace(SEARCH_FEED_TRACE_LABEL);
    },
    failed() {
      abandonSearchTrace(SEARCH_FEED_TRACE_LABEL);
      if (!isFirstPage) return;
      abandonSearchTrace(NETWORK_CALL, network);
      abandonSearchTrace(RENDERING);
    },
  };
}

export const stopRenderingTrace = () => stopSearchTrace(RENDERING);

/** Runs once for each query text: from its first request to its first completed details, across filter changes. */
export class TotalLoadTrace {
  private query?: string;
  private isRunning = false;

  startFor(query: string) {
    if (query === this.query) return;
    this.abandon();
    this.query = query;
    this.isRunning = true;
    startSearchTrace(TOTAL_LOAD);
  }

  stop() {
    if (this.isRunning) stopSearchTrace(TOTAL_LOAD);
    this.isRunning = false;
  }

  abandon() {
    if (this.isRunning) abandonSearchTrace(TOTAL_LOAD);
    this.isRunning = false;
    this.query = undefined;
  }
}
