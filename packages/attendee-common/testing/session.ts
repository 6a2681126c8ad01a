/*
 * Signs in or out at the simulated host, then lets 50 fake milliseconds pass for the app to react.
 */
import { act } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { pass } from './pass';

export async function signIn(user: Parameters<typeof host.signIn>[0]) {
  act(() => host.signIn(user));
  await pass();
}

export async function signOut() {
  act(() => host.signOut());
  await pass();
}
