/*
 * Checks a feature's telemetry end to end: each test calls the object from createTelemetry, then
 * examines what arrived at the simulated analytics backend, at the simulated host's
 * DevTrackerBridge, or in console.log. Some tests override a bridge method so that it rejects,
 * answers late or never answers, which shows that a report neither fails nor delays the request it
 * describes. The order of the bridge calls is asserted as well as their content.
 */
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { createTelemetry } from './createTelemetry';

const telemetry = createTelemetry({ feature: 'Feed', category: 'home' });
const trace = { feature: 'Feed', label: 'load', variable: 'network' };
const request = { label: 'load', successAction: 'loaded', errorAction: 'not_loaded' };
const failure = new Error('no luck');
const log = jest.spyOn(console, 'log');

const reports = () => host.calls.filter(call => call.module === 'DevTrackerBridge').map(call => call.method);
/**
 * Each call is recorded as its list of arguments; logAction takes one, so flattening leaves the
 * plain payloads.
 */
const logged = () => host.callsOf('DevTrackerBridge', 'logAction').flat();

beforeEach(() => {
  // The spy is shared by the whole module, so calls from one test would otherwise count in the
  // next.
  log.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
});

it('gives its category to events without one, and to screen views on request', async () => {
  const profile = createTelemetry({ feature: 'Profile', category: 'me', categoryInScreenViews: true });
  telemetry.trackEvent({ action: 'Like', label: 'card', params: { id: '7' } });
  // An empty category is kept, because only null or undefined falls back to 'home'.
  telemetry.trackEvent({ action: 'Share', category: '' });
  telemetry.trackScreenView({ screen: 'Feed' });
  profile.trackScreenView({ screen: 'Profile', customDimensions: { logged: 'true' } });
  // Custom dimensions are spread after the default, so 'social' replaces 'me'.
  profile.trackScreenView({ screen: 'Friends', customDimensions: { category: 'social' } });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(backend.analytics.events.map(({ event, properties }) => [event, properties])).toEqual([
    ['Like', { category: 'home', label: 'card', id: '7' }],
    ['Share', { category: '' }],
    ['ScreenView', { screen: 'Feed' }],
    ['ScreenView', { screen: 'Profile', category: 'me', logged: 'true' }],
    ['ScreenView', { screen: 'Friends', category: 'social' }],
  ]);
});

it('logs the error of an action, and sends the host its message', async () => {
  await telemetry.logAction('search Error', { error: failure, page: 2 });
  expect(logged()).toEqual([
    { feature: 'Feed', label: 'search Error', attributes: { error: 'no luck', page: 2 } },
  ]);
  // The log gets the Error itself, while the bridge got only its text, 'no luck'.
  expect(log.mock.calls).toEqual([['Logger', ['search Error', failure]]]);
});

it.each([
  ['startTrace', () => telemetry.startTrace(telemetry.ttiTrace('a')), 'startTraceForTimeToInteract'],
  ['stopTrace', () => telemetry.stopTrace(telemetry.networkTrace('a')), 'stopTraceForNetwork'],
  ['abandonTrace', () => telemetry.abandonTrace(telemetry.networkTrace('a')), 'abandonTraceForNetwork'],
  ['stopStartupTrace', () => telemetry.stopStartupTrace('a'), 'stopStartupTraceForTimeToInteract'],
  ['startView', () => telemetry.startView(telemetry.view('a')), 'startView'],
  ['stopView', () => telemetry.stopView(telemetry.view('a')), 'stopView'],
  ['logAction', () => telemetry.logAction('opened'), 'opened'],
] as const)('logs a failure of %s instead of rejecting', async (method, report, name) => {
  host.override('DevTrackerBridge', method, () => Promise.reject(failure));
  // startTrace and startView turn the failure into false; the others resolve to undefined.
  expect(await report()).toBeFalsy();
  expect(log.mock.calls).toEqual([['Logger', [name, failure]]]);
});

describe('a traced request', () => {
  it('stops its trace and logs the success, without waiting for the host', async () => {
    // Never settles, so the stop and the action arrive only if the outcome is sent without
    // awaiting the start.
    host.override('DevTrackerBridge', 'startTrace', () => new Promise(() => {}));
    const result = telemetry.traceRequest(request, async () => [1, 2], {
      success: items => ({ count: items.length }),
    });
    await expect(result).resolves.toEqual([1, 2]);
    expect(reports()).toEqual(['startTrace', 'stopTrace', 'logAction']);
    expect(host.callsOf('DevTrackerBridge', 'stopTrace')).toEqual([[trace]]);
    expect(logged()).toEqual([{ feature: 'Feed', label: 'loaded', attributes: { count: 2 } }]);
  });

  it('abandons its trace, logs the failure and passes it on', async () => {
    const result = telemetry.traceRequest(request, () => Promise.reject(failure), {
      error: error => ({ message: String(error) }),
    });
    await expect(result).rejects.toBe(failure);
    expect(reports()).toEqual(['startTrace', 'abandonTrace', 'logAction']);
    expect(logged()).toEqual([
      { feature: 'Feed', label: 'not_loaded', attributes: { message: 'Error: no luck' } },
    ]);
  });

  it('still succeeds when its attributes cannot be computed', async () => {
    // If this throw escaped, traceRequest would land in its own catch, abandon the trace and
    // reject although the request had succeeded. Instead the action is sent without attributes.
    const success = () => {
      throw failure;
    };
    await expect(telemetry.traceRequest(request, async () => 'ok', { success })).resolves.toBe('ok');
    expect(reports()).toEqual(['startTrace', 'stopTrace', 'logAction']);
  });

  it.each([
    [true, ['startTrace', 'stopTrace', 'logAction']],
    [false, ['startTrace']],
  ])('with onlyIfStarted, follows a late start that returns %s', async (started, expected) => {
    host.override('DevTrackerBridge', 'startTrace', () => new Promise(done => setTimeout(done, 50, started)));
    await telemetry.traceRequest({ ...request, onlyIfStarted: true }, async () => 'ok');
    // The request is done at 0 ms, but its outcome waits for the host's answer at 50 ms; false
    // then drops both the stop and the action.
    expect(reports()).toEqual(['startTrace']);
    await jest.advanceTimersByTimeAsync(50);
    expect(reports()).toEqual(expected);
  });

  it('ends once, and logs nothing when it has no actions', () => {
    const running = telemetry.beginRequest({ label: 'load' });
    running.failed();
    // Ignored, since failed() set the flag before any await: even two outcomes in the same tick
    // yield one end.
    running.succeeded();
    expect(reports()).toEqual(['startTrace', 'abandonTrace']);
  });
});
