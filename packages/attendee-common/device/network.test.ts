/*
 * Drives the network status through the real library, with its native side and `fetch` replaced.
 * `report` plays a change sent by the phone, `request` answers the reachability checks, and the
 * advanced timers let checks, waits and time limits pass. Each test begins on a wifi whose first
 * check has been answered.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { settings } from '../settings';
import { leaveApp, returnToApp } from '../testing/appState';
import { pause } from '../timeLimits/pause';

// The phone's bundle takes the library's sources, which `patches/` changes; Jest would take another build.
jest.mock('@react-native-community/netinfo', () =>
  jest.requireActual('@react-native-community/netinfo/src/index'),
);

// iOS leaves `isInternetReachable` to the script side.
const wifi = { type: 'wifi', isConnected: true };
jest.spyOn(NativeModules.RNCNetInfo, 'getCurrentState').mockResolvedValue(wifi);
// The library takes the native functions as it is loaded.
const { network } = require('./network') as typeof import('./network');

const request = jest.spyOn(globalThis, 'fetch');
const report = (state: object) => DeviceEventEmitter.emit('netInfo.networkStatusDidChange', state);

beforeEach(async () => {
  // Never at once: the library can't cancel a check whose response is there.
  request.mockReset().mockImplementation(async () => {
    await pause(10);
    // A 404 is deliberate: the host has answered, and the status code must not matter.
    return new Response('', { status: 404 });
  });
  network.status();
  report(wifi);
  // Longer than the 10 ms that a response takes, so the first check is over before a test begins.
  await jest.advanceTimersByTimeAsync(100);
});

it('checks reachability on iOS against the platform, where any response counts', async () => {
  // A set, since only the address matters here and not how often it was asked.
  expect(new Set(request.mock.calls.map(([url]) => url))).toEqual(new Set([settings.reachabilityUrl]));
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: true });

  request.mockRejectedValue(new TypeError('Network request failed'));
  // Long enough for the next regular check to run and fail.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: false });

  leaveApp();
  request.mockResolvedValue(new Response(''));
  await returnToApp();
  await jest.advanceTimersByTimeAsync(1100);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: true });
});

it.each([true, false])(
  'waits on the return until the phone has its network, and then says whether it has (%s)',
  async isReachable => {
    const reported: unknown[] = [];
    const stop = network.subscribe(() => reported.push(network.status().isInternetReachable));
    request.mockRejectedValue(new TypeError('Network request failed'));
    leaveApp();
    // After an hour away, requests go on failing for the first 900 ms. A check made in that time
    // would report false even where the network comes back, so the list below allows null, then a
    // single result 1100 ms after the return.
    await returnToApp(3_600_000);
    await jest.advanceTimersByTimeAsync(900);
    if (isReachable) request.mockResolvedValue(new Response(''));
    await jest.advanceTimersByTimeAsync(200);
    expect(reported).toEqual([null, isReachable]);
    stop();
  },
);

it('stays offline while it asks again on the return to a network that leads nowhere', async () => {
  // A request that never settles can end only by the check's own time limit; the 75 seconds cover
  // the wait for the next check and that limit.
  request.mockReset().mockImplementation(() => new Promise(() => {}));
  await jest.advanceTimersByTimeAsync(75_000);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: false });
  const onChange = jest.fn();
  const stop = network.subscribe(onChange);
  leaveApp();
  await returnToApp(3_600_000);
  await jest.advanceTimersByTimeAsync(20_000);
  // Neither null nor a second false may be reported, or listeners would take the return for a
  // change.
  expect(onChange).not.toHaveBeenCalled();
  stop();
});

it('forgets the check that was under way when the network changed', async () => {
  const reported: unknown[] = [];
  const stop = network.subscribe(() => reported.push(network.status()));
  request.mockReset().mockImplementation(() => new Promise(() => {}));
  await jest.advanceTimersByTimeAsync(60_000);
  // This check is now under way and will never be answered.
  expect(request).toHaveBeenCalledTimes(1);

  request.mockReset().mockImplementation(async () => new Response(''));
  // The same wifi reported again counts as a change and starts a check of its own. The reset has
  // set the count to zero, so the single call expected below is that one.
  report(wifi);
  await jest.advanceTimersByTimeAsync(59_000);
  expect(request).toHaveBeenCalledTimes(1);
  // If the time limit of the abandoned check still ran, it would report false here although the
  // new check was answered.
  expect(reported).not.toContainEqual({ isConnected: true, isInternetReachable: false });
  stop();
});

it("takes Android's first report, which can come before it knows of any network, for a connection", () => {
  // A real "none" stays offline. It also makes the status false first, so the connection expected
  // below can come only from the "unknown" report, whose own false is not believed.
  report({ type: 'none', isConnected: false, isInternetReachable: false });
  expect(network.status()).toEqual({ isConnected: false, isInternetReachable: false });
  report({ type: 'unknown', isConnected: false, isInternetReachable: false });
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: null });
});
