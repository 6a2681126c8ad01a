import type { SimulatedHost } from '../host/SimulatedHost';

/** Every feature flag that is set or that the app has asked for, with the value that the app gets. */
export function requestedFlags(host: SimulatedHost): Record<string, boolean> {
  const defaults = [
    ...host.callsOf('FeatureFlagBridge', 'getFeatureFlag'),
    ...host
      .callsOf('FeatureFlagBridge', 'getFeatureFlagWithAttributes')
      .map(([key, _trafficType, defaultValue]) => [key, defaultValue]),
  ];
  return sortedByKey({ ...Object.fromEntries(defaults), ...host.state.featureFlags });
}

/** The same for experiments, with the parameters that are set. */
export function requestedExperiments(host: SimulatedHost): Record<string, Record<string, unknown>> {
  const unset = [
    ...host.callsOf('StatsigClientBridge', 'getExperiment'),
    ...host.callsOf('StatsigClientBridge', 'getExperimentWithoutExposure'),
  ].map(([key]) => [key, {}]);
  return sortedByKey({ ...Object.fromEntries(unset), ...host.state.experiments });
}

function sortedByKey<Value>(record: Record<string, Value>) {
  return Object.fromEntries(Object.entries(record).sort(([a], [b]) => a.localeCompare(b)));
}
