import { act } from '@testing-library/react-native';
import { backend } from 'simulator/services';
import { type NetworkStatus, network } from '../device/network';
import { Listeners } from '../listeners/Listeners';
import { pass } from './pass';

const CONNECTED: NetworkStatus = { isConnected: true, isInternetReachable: true };
let status = CONNECTED;
const listeners = new Listeners();

/**
 * Takes the device and the backend offline or online; null while the device can't tell, and "no internet" for a Wi-Fi
 * that leads nowhere.
 */
export async function setConnected(connection: boolean | null | 'no internet') {
  const isInternetReachable = connection === 'no internet' ? false : connection;
  backend.online = isInternetReachable !== false;
  status = { isConnected: connection === 'no internet' || connection, isInternetReachable };
  await act(async () => listeners.notify());
  await pass();
}

/** Every test starts online. */
export function fakeNetwork() {
  status = CONNECTED;
  jest.spyOn(network, 'status').mockImplementation(() => status);
  jest.spyOn(network, 'subscribe').mockImplementation(listeners.subscribe);
}
