import { AnalyticsClient } from '../analytics/AnalyticsClient';

/** Collects analytics events and screen views as they are sent, also their names alone and their params by name. */
export function recordAnalytics() {
  const sent: [name: string, params: unknown][] = [];
  const names: string[] = [];
  const params: Record<string, unknown> = {};
  const record = (name: string, values: unknown) => {
    sent.push([name, values]);
    names.push(name);
    params[name] = values;
  };
  jest
    .spyOn(AnalyticsClient.prototype, 'sendEvent')
    .mockImplementation(event => record(event.action, event.params));
  jest.spyOn(AnalyticsClient.prototype, 'sendScreenView').mockImplementation(record);
  return { sent, names, params };
}
