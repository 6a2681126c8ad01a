import { AppState, DeviceEventEmitter } from 'react-native';
import { settings } from '../settings';
import { network } from './network';

it('checks reachability on iOS against the platform, where any response counts', async () => {
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async () => new Response('', { status: 404 }));
  network.status();
  await jest.advanceTimersByTimeAsync(0);
  // iOS leaves `isInternetReachable` to the script side.
  DeviceEventEmitter.emit('netInfo.networkStatusDidChange', { type: 'wifi', isConnected: true });
  await jest.advanceTimersByTimeAsync(100);
  expect(request.mock.calls.map(([url]) => url)).toEqual([settings.reachabilityUrl]);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: true });

  request.mockRejectedValue(new TypeError('Network request failed'));
  await jest.advanceTimersByTimeAsync(60_000);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: false });

  request.mockResolvedValue(new Response(''));
  for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener('active');
  await jest.advanceTimersByTimeAsync(100);
  expect(network.status()).toEqual({ isConnected: true, isInternetReachable: true });
});
