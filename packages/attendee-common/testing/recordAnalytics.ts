import { AnalyticsClient } from '../analytics/AnalyticsClient';

/** Collects analytics events and screen views as they are sent: their names, and their params by name. */
export function recordAnalytics() {
  const names: string[] = [];
  const params: Record<string, unknown> = {};
  const record = (name: string, values: unknown) => {
    names.push(name);
    params[name] = values;
  };
  jest
    .spyOn(AnalyticsClient.prototype, 'sendEvent')
    .mockImplementation(event => record(event.action, event.params));
  jest.spyOn(AnalyticsClient.prototype, 'sendScreenView').mockImplementation(record);
  return { names, params };
}
