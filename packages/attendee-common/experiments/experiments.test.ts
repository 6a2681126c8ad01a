/*
 * Runs the experiments client, the flag readers and the hooks over them against a simulated host,
 * whose state holds the answers and whose overrides replace single methods with failing or slow
 * ones. The tests follow an answer from the host, laid over the default, to what a screen renders,
 * and pin that a failure or too long a wait leaves the default. The beta test loads the modules
 * afresh, since the client keeps the build's variant for as long as it is loaded.
 */
import { act, renderHook } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { type ExperimentDefinition, ExperimentsClient } from './ExperimentsClient';
import { getFeatureFlag, getFeatureFlagWithAttributes } from './featureFlags';
import { useExperimentEnabled, useExperimentValue } from './useExperiment';
import { useFeatureFlag } from './useFeatureFlag';

/**
 * One object for the whole file: the hooks have the definition among their effect's dependencies,
 * so one made on each render would start a lookup on each render. Its `enabled` is the text
 * 'false', which is truthy, so a check of mere truthiness would fail these tests.
 */
const definition: ExperimentDefinition = {
  key: 'homefeed-use-cases-3',
  dueDate: new Date('2100-01-01'),
  defaultValue: { enabled: 'false', size: 1 },
};
const unreachable = () => Promise.reject(new Error('no answer'));
/**
 * No time passes, but pending promises settle, and act applies the state they set before the test
 * reads it.
 */
const answered = () => act(() => jest.advanceTimersByTimeAsync(0));

it("lays the service's fields over the default", async () => {
  host.state.experiments[definition.key] = { enabled: true, colour: 'red' };
  await expect(ExperimentsClient.getExperiment(definition)).resolves.toEqual({
    enabled: true,
    size: 1,
    colour: 'red',
  });
  host.state.experiments = {};
  const value = await ExperimentsClient.getExperimentWithoutExposure(definition);
  expect(value).toEqual(definition.defaultValue);
  // Even with nothing to lay over it the default is copied, so a caller that changes a field of
  // its value leaves the definition alone.
  expect(value).not.toBe(definition.defaultValue);
});

it('warns of an experiment past its date and still asks for it', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  host.state.experiments[definition.key] = { enabled: true };
  const old = { ...definition, dueDate: new Date('2020-01-01') };
  await expect(ExperimentsClient.getExperiment(old)).resolves.toMatchObject({ enabled: true });
  expect(warn).toHaveBeenCalledWith(
    'Experiment homefeed-use-cases-3 passed its due date, please check if needs a cleanup',
  );
  warn.mockRestore();
});

it('logs an event without the experiments that it concerns', async () => {
  await ExperimentsClient.logEvent('All', 'All', 'Click', 'Like Event', { Screen: 'Feed' }, [definition]);
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toEqual([
    ['All', 'All', 'Click', 'Like Event', { Screen: 'Feed' }],
  ]);
});

it('gives a screen the default until the service answers', async () => {
  // The default's 'false' reads as false first; 'TRUE' is lowercased and reads as true.
  host.state.experiments[definition.key] = { enabled: 'TRUE' };
  const { result } = renderHook(() => useExperimentEnabled(definition, { withoutExposure: true }));
  expect(result.current).toBe(false);
  await answered();
  expect(result.current).toBe(true);
  expect(host.callsOf('StatsigClientBridge', 'getExperiment')).toEqual([]);
});

// An empty answer keeps the default's 'false', and 'no' is off because it isn't 'true'.
it.each([
  [{ enabled: true }, true],
  [{ enabled: 'True' }, true],
  [{ enabled: false }, false],
  [{ enabled: 'no' }, false],
  [{}, false],
])('takes %j for enabled: %s', async (answer, enabled) => {
  host.state.experiments[definition.key] = answer;
  const { result } = renderHook(() => useExperimentEnabled(definition));
  await answered();
  expect(result.current).toBe(enabled);
});

it('has the default value when the lookup fails, and says so once', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  host.override('StatsigClientBridge', 'getExperiment', unreachable);
  const { result } = renderHook(() => useExperimentValue(definition));
  await answered();
  expect(result.current).toEqual(definition.defaultValue);
  expect(log.mock.calls).toEqual([
    ['Logger', ['Error getting experiment value homefeed-use-cases-3', new Error('no answer')]],
  ]);
  log.mockRestore();
});

/**
 * What { enabled: true } gives over the default: { enabled: true, size: 1 }.
 */
const enabled = { ...definition.defaultValue, enabled: true };

it.each([
  [
    'FeatureFlagBridge',
    'getFeatureFlag',
    () => useFeatureFlag({ flagKey: 'any', defaultValue: false }),
    true,
  ],
  ['StatsigClientBridge', 'getExperiment', () => useExperimentEnabled(definition), true],
  [
    'StatsigClientBridge',
    'getExperimentWithoutExposure',
    () => useExperimentValue(definition, { withoutExposure: true }),
    enabled,
  ],
] as const)('takes over an answer of %s.%s that comes late', async (module, method, useAnswer, answer) => {
  // A lookup that runs out of time logs its error; the flag's reader stays silent.
  jest.spyOn(console, 'log').mockImplementation();
  const late = module === 'FeatureFlagBridge' ? true : { enabled: true };
  host.override(module, method as never, () => new Promise(resolve => setTimeout(resolve, 60_000, late)));
  const { result } = renderHook<unknown, void>(useAnswer);
  const initial = result.current;
  await act(() => jest.advanceTimersByTimeAsync(59_000));
  // toEqual, since the experiment that timed out sets a copy of the default, equal but not the
  // same object.
  expect(result.current).toEqual(initial);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(result.current).toEqual(answer);
});

describe('in a beta build', () => {
  it('neither asks nor tells the service anything but the stable id', async () => {
    // By now the client imported above may have settled that its build isn't beta, and it keeps
    // that. A fresh registry gives a client that hasn't asked yet, and a host of its own, so the
    // calls are read from `phone`.
    jest.resetModules();
    const { host: phone } = jest.requireActual<typeof import('simulator/host')>('simulator/host');
    phone.install();
    phone.state.buildVariant = 'beta';
    phone.state.experiments[definition.key] = { enabled: true };
    const { ExperimentsClient: beta } =
      jest.requireActual<typeof import('./ExperimentsClient')>('./ExperimentsClient');

    const value = await beta.getExperiment(definition);
    expect(value).toEqual(definition.defaultValue);
    expect(value).not.toBe(definition.defaultValue);
    await beta.logEvent('All', 'All', 'Click', 'Bucket', {});
    await beta.logActionEvent('Click', {});
    await beta.setUserProperties({ a: 'b' });
    await beta.manuallyExposeToExperiment(definition);
    // stableID doesn't look at the variant, so it's the one call that gets through.
    await expect(beta.stableID()).resolves.toBe('simulated-device');
    expect(phone.calls.filter(call => call.module === 'StatsigClientBridge')).toEqual([
      { module: 'StatsigClientBridge', method: 'getStableID', args: [] },
    ]);
  });
});

describe('a feature flag', () => {
  it("is the host's answer", async () => {
    host.state.featureFlags.enable_order_changes = true;
    await expect(getFeatureFlag('enable_order_changes')).resolves.toBe(true);
    await getFeatureFlagWithAttributes('enable_jubrel', 'anonymous', false, {});
    expect(host.callsOf('FeatureFlagBridge', 'getFeatureFlagWithAttributes')).toEqual([
      ['enable_jubrel', 'anonymous', false, {}],
    ]);
  });

  it('is its default when the host fails', async () => {
    host.override('FeatureFlagBridge', 'getFeatureFlag', unreachable);
    host.override('FeatureFlagBridge', 'getFeatureFlagWithAttributes', unreachable);
    // Rejections end in the default that the caller gave, or in false if it gave none.
    await expect(getFeatureFlag('any')).resolves.toBe(false);
    await expect(getFeatureFlag('any', true)).resolves.toBe(true);
    await expect(getFeatureFlagWithAttributes('any', 'user', true, { user_id: '1' })).resolves.toBe(true);
  });
});
