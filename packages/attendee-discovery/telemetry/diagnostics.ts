/*
 * Starts, stops and abandons performance traces for the feed and the search. The small wrappers
 * each build a descriptor of feature, label and variable and hand it to one shared telemetry
 * object. A trace is identified by that descriptor, so whoever stops or abandons it has to pass
 * the same arguments as whoever started it.
 */
import { createTelemetry, TraceInfoVariableType } from 'attendee-common';
import { MetricTraceLabel, SEARCH_FEED_TRACE_LABEL } from './MetricTraceLabel';

// Nothing in this file rejects, so callers need not await it.

type Feature = 'Feed' | 'Search';

export const feedTelemetry = createTelemetry({ feature: 'Feed' });

export const { logAction } = feedTelemetry;

const { startTrace, stopTrace, abandonTrace, stopStartupTrace, ttiTrace } = feedTelemetry;
const { network, timeToInteract } = TraceInfoVariableType;

export const startTraceForTimeToInteract = (label: string) => startTrace(ttiTrace(label));
export const stopTraceForTimeToInteract = (label: string) => stopTrace(ttiTrace(label));
export const abandonTraceForTimeToInteract = (label: string) => abandonTrace(ttiTrace(label));
export const stopStartupTraceForTimeToInteract = () => stopStartupTrace('discovery');

/**
 * Without a feature the trace belongs to 'Feed'. One started with 'Search' has to be stopped with
 * 'Search' too.
 */
export const startTraceForNetwork = (label: string, feature?: Feature) =>
  startTrace(networkTrace(label, feature));
export const stopTraceForNetwork = (label: string, feature?: Feature) =>
  stopTrace(networkTrace(label, feature));
export const abandonTraceForNetwork = (label: string, feature?: Feature) =>
  abandonTrace(networkTrace(label, feature));

export const startSearchTrace = (label: string, variable?: TraceInfoVariableType) =>
  startTrace(searchTrace(label, variable));
export const stopSearchTrace = (label: string, variable?: TraceInfoVariableType) =>
  stopTrace(searchTrace(label, variable));
export const abandonSearchTrace = (label: string, variable?: TraceInfoVariableType) =>
  abandonTrace(searchTrace(label, variable));

/** For when the app leaves the foreground: a trace left running would count the time away. */
export async function abandonAllTraces(): Promise<void> {
  // The map makes 20 × 2 = 40 calls, all under 'Feed'. Traces under 'Search' have other
  // descriptors, so the four that follow are named one by one, and a new search trace needs its
  // own line here.
  await Promise.all([
    ...Object.values(MetricTraceLabel).flatMap(label => [
      abandonTraceForTimeToInteract(label),
      abandonTraceForNetwork(label),
    ]),
    abandonSearchTrace(SEARCH_FEED_TRACE_LABEL),
    abandonSearchTrace(MetricTraceLabel.REACT_SEARCH_TOTAL_LOAD_TIME),
    abandonSearchTrace(MetricTraceLabel.REACT_SEARCH_RENDERING),
    abandonSearchTrace(MetricTraceLabel.REACT_SEARCH_NETWORK_CALL, network),
  ]);
}

/**
 * Declared below its users, which is fine because they call it only after the module has been
 * evaluated.
 */
const networkTrace = (label: string, feature: Feature = 'Feed') => ({ feature, label, variable: network });

const searchTrace = (label: string, variable: TraceInfoVariableType = timeToInteract) => ({
  feature: 'Search',
  label,
  variable,
});
