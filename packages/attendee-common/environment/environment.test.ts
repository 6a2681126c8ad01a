/*
 * Checks, through a simulated host, how long the two environment questions wait and how an
 * environment's name picks a service's host.
 */
import { host } from 'simulator/host';
import { settings } from '../settings';
import { EnvironmentModule } from './EnvironmentModule';
import { hostForEnvironment } from './hostForEnvironment';

it("waits as long for the environment's name as for a request, which can't do without it", async () => {
  const late = (value: string) => () => new Promise<string>(resolve => setTimeout(resolve, 10_000, value));
  host.override('EnvironmentBridge', 'environmentName', late('prod'));
  host.override('EnvironmentBridge', 'buildVariant', late('release'));
  // Asked before the clock moves, so both waits run on it; allSettled keeps the variant's
  // rejection from hiding the name.
  const answers = Promise.allSettled([EnvironmentModule.environmentName(), EnvironmentModule.buildVariant()]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await answers).toMatchObject([{ value: 'prod' }, { status: 'rejected' }]);
});

it("gives the service's host, and says which environment has none", async () => {
  host.state.environmentName = 'prod';
  const name = await EnvironmentModule.environmentName();
  expect(hostForEnvironment(settings.webHosts, name)).toBe(settings.webHosts.prod);
  expect(() => hostForEnvironment(settings.searchHosts, 'stag')).toThrow('Unknown environment: stag');
  // A plain index would find the inherited toString function, which is truthy; only the table's
  // own keys count.
  expect(() => hostForEnvironment(settings.searchHosts, 'toString')).toThrow('Unknown environment: toString');
});
