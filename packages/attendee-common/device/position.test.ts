import { NativeModules } from 'react-native';
import { poseAs } from '../testing';
import { position } from './position';

const request = { timeout: 15_000, maximumAge: 10_000 };
const coords = { latitude: 41.9, longitude: -87.6 };
const native = jest.spyOn(NativeModules.RNCGeolocation, 'getCurrentPosition');

type Callback = (result: object) => void;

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

it.each(['ios', 'android'] as const)('says on %s why there is no position', async platform => {
  poseAs(platform);
  native.mockReset().mockImplementation((...args) => (args[2] as Callback)({ code: 3, message: 'No fix' }));
  await expect(position.current(request)).rejects.toMatchObject({ name: 'PositionError', code: 3 });
});
