/*
 * Checks on Jest's fake clock how long calls to the host and the backend may wait, and what their
 * callers get after that. Where a call is left open, `follow` samples its state 1 ms before the
 * limit and right at it, so a limit that is too short fails as well as one that is too long. The
 * last group freezes the app with `leaveApp` and `returnToApp` to see that the time counts anew.
 */
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { ExperimentsClient } from '../experiments/ExperimentsClient';
import { getFeatureFlag, getFeatureFlagWithAttributes } from '../experiments/featureFlags';
import { hostModules } from '../host';
import { createServiceClient } from '../requests/createServiceClient';
import { fetchJson } from '../requests/fetchJson';
import { platformApi } from '../requests/platformApi';
import { isOutcomeUnknown } from '../requests/RequestError';
import { settings } from '../settings';
import { leaveApp, returnToApp } from '../testing';
import { UserProfileModule } from '../userProfile/UserProfileModule';
import { TimeoutError, withTimeLimit } from './withTimeLimit';

const forEver = () => new Promise(() => {});
const experiment = { key: 'a', dueDate: new Date('2100-01-01'), defaultValue: { enabled: false } };
const INTERESTS = `${settings.webHosts.qa}/api/v3/subcategories/`;
const service = createServiceClient({ hosts: settings.webHosts });

/** The state of the promise after each of the times. */
async function follow(promise: Promise<unknown>, ...milliseconds: number[]) {
  // Both handlers are attached before the clock moves, so a rejection becomes the state and isn't
  // reported as unhandled. The times add up: 2999 and 1 sample at 2,999 and 3,000 ms.
  let state: unknown = 'pending';
  promise.then(
    result => {
      state = result;
    },
    error => {
      state = error;
    },
  );
  const states = [];
  for (const time of milliseconds) {
    await jest.advanceTimersByTimeAsync(time);
    states.push(state);
  }
  return states;
}

/**
 * Lets the limit's timer fire while the user still counts as away: the 500 ms before the leave and
 * these 16,000 exceed the default limit of 15,000.
 */
async function leaveAndFireTimers() {
  leaveApp();
  await jest.advanceTimersByTimeAsync(16_000);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it.each([
  ['FeatureFlagBridge', 'getFeatureFlag', () => getFeatureFlag('a', true), true],
  [
    'FeatureFlagBridge',
    'getFeatureFlagWithAttributes',
    () => getFeatureFlagWithAttributes('a', 'user', true),
    true,
  ],
  [
    'StatsigClientBridge',
    'getExperiment',
    () => ExperimentsClient.getExperiment(experiment),
    { enabled: false },
  ],
  [
    'StatsigClientBridge',
    'getExperimentWithoutExposure',
    () => ExperimentsClient.getExperimentWithoutExposure(experiment),
    { enabled: false },
  ],
  ['StatsigClientBridge', 'getStableID', () => ExperimentsClient.stableID(), ''],
] as const)('takes the default when the host leaves %s.%s open', async (module, method, lookUp, fallback) => {
  host.override(module, method as never, forEver);
  expect(await follow(lookUp(), 2999, 1)).toEqual(['pending', fallback]);
});

it.each([
  [
    'a platform read',
    45,
    () => platformApi.get('users/me/orders/'),
    () => backend.faults.set('GET /users/me/orders', 'hang'),
  ],
  [
    'a platform write',
    15,
    () => platformApi.post('orders/1/cancel/'),
    () => backend.faults.set('POST /orders/1/cancel', 'hang'),
  ],
  [
    'a direct read',
    45,
    () => fetchJson(INTERESTS),
    () => backend.faults.set('GET /api/v3/subcategories', 'hang'),
  ],
  [
    'the token of a direct read',
    45,
    () => service.get('/x'),
    () => host.override('AuthenticationBridge', 'getAuthenticationToken', forEver),
  ],
  [
    "the user's name",
    15,
    () => UserProfileModule.getUser(),
    () => host.override('UserProfileBridge', 'getUser', forEver),
  ],
])('ends the wait for %s, and leaves no timer behind', async (_what, seconds, ask, hang) => {
  // Has to come before `ask()`, or the call would get its normal answer.
  hang();
  const [waiting, failure] = await follow(ask(), seconds * 1000 - 1, 1);
  expect(waiting).toBe('pending');
  expect(failure).toBeInstanceOf(TimeoutError);
  // A timeout doesn't tell whether the other side has carried out the request.
  expect(isOutcomeUnknown(failure)).toBe(true);
  expect(jest.getTimerCount()).toBe(0);
});

it('never sends a request whose time was up before its token came', async () => {
  host.signIn(people.maya);
  host.override(
    'AuthenticationBridge',
    'getAuthenticationToken',
    () => new Promise(resolve => setTimeout(resolve, 20_000, 'late')),
  );
  // The token comes at 20 s, after the 15 s of a write. Waiting for 30 s goes past both, so a
  // request sent late would show up in the list.
  await follow(service.post('/refund-mobile/api/refundrequest/requests', { body: {} }), 30_000);
  expect(backend.requests).toEqual([]);
});

it('gives a request that says so more time, and aborts it after that', async () => {
  backend.faults.set('GET /api/v3/subcategories', 'hang');
  const fetch = jest.spyOn(globalThis, 'fetch');
  // Still pending at 59,999 ms, which is beyond the 45 s of a normal read, so `timeoutMs` has
  // replaced the default.
  const states = await follow(fetchJson(INTERESTS, { isRead: false, timeoutMs: 60_000 }), 59_999, 1);
  expect(states).toEqual(['pending', expect.any(TimeoutError)]);
  expect(fetch.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
  fetch.mockRestore();
});

it('lets the user think about a question of the system', async () => {
  host.override(
    'NotificationPermissionBridge',
    'requestNotificationPermission',
    () => new Promise(resolve => setTimeout(resolve, 3_600_000, true)),
  );
  const answer = hostModules.NotificationPermissionBridge?.requestNotificationPermission();
  // With the module absent, the answer would be undefined and settle at once, which fails the
  // first expectation.
  expect(await follow(Promise.resolve(answer), 3_599_999, 1)).toEqual(['pending', true]);
});

describe('while the phone has frozen the app', () => {
  // Where the app was left, the return starts the limit again. The third row never leaves, so the
  // timer has to notice by itself: it fires at 60,500 ms instead of 15,000, far more than the
  // 2,000 ms that `startTimeLimit` puts down to a busy phone.
  it.each([
    ['the limit passed', leaveApp, 60_000],
    ['the limit has nearly passed', leaveApp, 14_000],
    ['the limit passed, and its timer is the first to know', () => {}, 60_000],
    ['the limit has just passed, and its timer comes before the return', leaveAndFireTimers, 0],
  ])('%s: the answer still counts', async (_case, leave, sleptMs) => {
    let answer: (text: string) => void = () => {};
    const result = withTimeLimit(new Promise<string>(resolve => (answer = resolve)));
    const [waiting] = await follow(result, 500);
    await leave();
    await returnToApp(sleptMs);
    // With the 50 ms that `returnToApp` lets pass, this is 14,050 ms after the return: within a
    // new limit of 15,000, but beyond what the first one had left.
    const [stillWaiting] = await follow(result, 14_000);
    answer('here');
    expect([waiting, stillWaiting, await result]).toEqual(['pending', 'pending', 'here']);
  });

  it('ends the wait a whole limit after the return', async () => {
    const result = withTimeLimit(forEver());
    const states = follow(result, 0);
    leaveApp();
    await returnToApp(3_600_000);
    await states;
    // `returnToApp` has already used 50 ms of the new limit, so the samples are at 14,950 and
    // 15,050 ms, on either side of 15,000.
    expect(await follow(result, 14_900, 100)).toEqual(['pending', expect.any(TimeoutError)]);
    expect(jest.getTimerCount()).toBe(0);
  });
});
