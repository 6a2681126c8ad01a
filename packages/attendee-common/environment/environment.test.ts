import { host } from 'simulator/host';
import { settings } from '../settings';
import { EnvironmentModule } from './EnvironmentModule';
import { hostForEnvironment } from './hostForEnvironment';

it("gives the service's host, and says which environment has none", async () => {
  host.state.environmentName = 'prod';
  const name = await EnvironmentModule.environmentName();
  expect(hostForEnvironment(settings.webHosts, name)).toBe(settings.webHosts.prod);
  expect(() => hostForEnvironment(settings.searchHosts, 'stag')).toThrow('Unknown environment: stag');
  expect(() => hostForEnvironment(settings.searchHosts, 'toString')).toThrow('Unknown environment: toString');
});
