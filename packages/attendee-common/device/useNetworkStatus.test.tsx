/*
 * Follows a status from the phone's event through the library and `network` into a rendered hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { useNetworkStatus } from './useNetworkStatus';

it('is unknown at first and follows the phone', async () => {
  const { result } = renderHook(useNetworkStatus);
  expect(result.current).toEqual({ isConnected: null, isInternetReachable: null });
  // The first report comes asynchronously, so the hook starts with nulls and needs this turn to
  // receive it.
  await act(() => jest.advanceTimersByTimeAsync(0));
  expect(result.current).toEqual({ isConnected: true, isInternetReachable: true });
  act(() => {
    // Type "none" alone makes both fields false, whatever reachability is reported.
    DeviceEventEmitter.emit('netInfo.networkStatusDidChange', {
      type: 'none',
      isConnected: false,
      isInternetReachable: false,
      details: null,
    });
  });
  expect(result.current).toEqual({ isConnected: false, isInternetReachable: false });
});
