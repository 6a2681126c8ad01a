/*
 * Runs `position` against a faked native geolocation module. The Android cases cover the race
 * between the exact and the approximate fix, the iOS ones the wait for a newer fix when the first
 * is too old. The timed cases move the clock to one millisecond before the expected answer and
 * then onto it, so they fail if it comes early or late.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import { poseAs } from '../testing';
import { position } from './position';

const request = { timeout: 15_000, maximumAge: 10_000 };
const coords = { latitude: 41.9, longitude: -87.6 };
const native = jest.spyOn(NativeModules.RNCGeolocation, 'getCurrentPosition');

type Callback = (result: object) => void;

/**
 * Fails only the high accuracy request, and at once. The exact promise then rejects the race,
 * which falls back to the approximate one without waiting out its delay of 2000 ms; that is why
 * the test using this needn't move the clock.
 */
function failExactFixes(code: number) {
  native.mockReset().mockImplementation((...args) => {
    const [options, found, failed] = args as [{ enableHighAccuracy: boolean }, Callback, Callback];
    if (options.enableHighAccuracy) failed({ code, message: 'No fix' });
    else found({ coords });
  });
}

it.each([
  ['with the approximate permission', 2],
  ['indoors, where GPS times out', 3],
])('finds the position on Android %s, without a prompt of its own', async (_, code) => {
  poseAs('android');
  const configure = jest.spyOn(NativeModules.RNCGeolocation, 'setConfiguration');
  failExactFixes(code);
  expect(await position.current(request)).toEqual(coords);
  expect(configure).toHaveBeenCalledWith(expect.objectContaining({ skipPermissionRequests: true }));
});

const gps = { latitude: 41.9, longitude: -87.6 };
const network = { latitude: 41.8, longitude: -87.7 };

// The approximate fix is held back until 2000 ms. GPS at 1500 therefore wins over a network fix
// from 100, but GPS at 15000 loses to it at 2000. With GPS at 4000 and the network at 5000, the
// exact one is still first. Without a network fix the approximate request fails, and the exact one
// is awaited. iOS makes no approximate request.
it.each`
  platform     | gpsAfter  | networkAfter | found      | after
  ${'android'} | ${1500}   | ${100}       | ${gps}     | ${1500}
  ${'android'} | ${15_000} | ${100}       | ${network} | ${2000}
  ${'android'} | ${4000}   | ${5000}      | ${gps}     | ${4000}
  ${'android'} | ${4000}   | ${undefined} | ${gps}     | ${4000}
  ${'ios'}     | ${4000}   | ${100}       | ${gps}     | ${4000}
`(
  'on $platform, with GPS after $gpsAfter ms and the network after $networkAfter, answers after $after ms',
  async ({ platform, gpsAfter, networkAfter, found, after }) => {
    poseAs(platform);
    native.mockReset().mockImplementation((...args) => {
      const [{ enableHighAccuracy }, succeed, fail] = args as [
        { enableHighAccuracy: boolean },
        Callback,
        Callback,
      ];
      if (enableHighAccuracy) setTimeout(() => succeed({ coords: gps, timestamp: Date.now() }), gpsAfter);
      else if (networkAfter) setTimeout(succeed, networkAfter, { coords: network });
      else fail({ code: 2, message: 'No provider' });
    });
    const answer = jest.fn();
    position.current(request).then(answer);
    await jest.advanceTimersByTimeAsync(after - 1);
    expect(answer).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(answer.mock.calls).toEqual([[found]]);
  },
);

it.each([
  ['the new position on an iPhone that first reports where it was before a flight', true, gps, 3000],
  ['the old position if no other comes', false, network, 5000],
])('takes %s, whoever else asks meanwhile', async (_what, hasNewFix, found, after) => {
  poseAs('ios');
  // Six hours is far beyond the `maximumAge` of 10 seconds, so `position` starts a watch instead
  // of taking this fix.
  const old = { coords: network, timestamp: Date.now() - 6 * 3_600_000 };
  let isObserving = false;
  const report = (fix: object) => isObserving && DeviceEventEmitter.emit('geolocationDidChange', fix);
  const stopObserving = jest.fn();
  Object.assign(NativeModules.RNCGeolocation, {
    startObserving() {
      isObserving = true;
      // The watch reports the old fix first as well, which must be passed over and not end the
      // wait.
      setTimeout(report, 0, old);
    },
    stopObserving,
  });
  native.mockReset().mockImplementation((...args) => {
    // The library stops observing for a request, and doesn't begin again.
    isObserving = false;
    (args[1] as Callback)(old);
  });
  if (hasNewFix) setTimeout(() => report({ coords: gps, timestamp: Date.now() }), 3000);

  const answer = jest.fn();
  position.current(request).then(answer);
  await jest.advanceTimersByTimeAsync(1000);
  // The second caller has to share the first one's promise. A request of its own would set
  // `isObserving` to false, and the new fix at 3000 ms would reach nobody.
  position.current(request).then(answer);
  // With the 1000 ms above, this makes 2999 ms for the new fix, or 4999 for the old one, which is
  // taken when the limit of 5000 runs out.
  await jest.advanceTimersByTimeAsync(after - 1001);
  expect(answer).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(answer.mock.calls).toEqual([[found], [found]]);
  expect(stopObserving).toHaveBeenCalled();
});

it.each(['ios', 'android'] as const)('says on %s why there is no position', async platform => {
  poseAs(platform);
  // Both Android requests fail here, so no approximate fix is left to hide the error.
  native.mockReset().mockImplementation((...args) => (args[2] as Callback)({ code: 3, message: 'No fix' }));
  await expect(position.current(request)).rejects.toMatchObject({ name: 'PositionError', code: 3 });
});
