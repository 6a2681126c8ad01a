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

it('finds the approximate position on Android, without a prompt of its own', async () => {
  poseAs('android');
  const configure = jest.spyOn(NativeModules.RNCGeolocation, 'setConfiguration');
  failExactFixes(2);
  expect(await position.current(request)).toEqual(coords);
  expect(configure).toHaveBeenCalledWith(expect.objectContaining({ skipPermissionRequests: true }));
});

it('does not wait a second time after a timeout', async () => {
  poseAs('android');
  failExactFixes(3);
  await expect(position.current(request)).rejects.toMatchObject({ name: 'PositionError', code: 3 });
});
