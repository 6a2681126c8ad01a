/*
 * Checks the frame of the ticket screens: the header's shadow while scrolling, and the buttons of
 * the error screen while their actions run. The error screen is rendered inside TicketsScreen with
 * a user signed in, while the simulated host decides how a logout ends.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import { StyleSheet } from 'react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { TicketsScreen } from '../testing';
import { ErrorScreen } from './ErrorScreen';
import { HeaderNavigation } from './HeaderNavigation';

jest.spyOn(console, 'log').mockImplementation();

// Strength is the distance divided by 50 and held at 1: 25 gives 0.5, and 400 would give 8 but
// stays at 1.
it.each([
  [0, 0],
  [25, 0.5],
  [50, 1],
  [400, 1],
])('scrolled by %i the bar has its shadow at the strength %f', (y, strength) => {
  render(<HeaderNavigation navigateTo={jest.fn()} />);
  fireEvent.scroll(screen.getByTestId('content'), { nativeEvent: { contentOffset: { y } } });
  // The bar's style is an array, so it is flattened before single values are compared.
  expect(StyleSheet.flatten(screen.getByTestId('header-bar').props.style)).toMatchObject({
    shadowOpacity: 0.1 * strength,
    shadowOffset: { height: 2 * strength },
    elevation: 2 * strength,
  });
});

it('lets the buttons rest while another try runs, also when it fails', async () => {
  // Set once retry is called. Until then it does nothing, and the promise stays open until the
  // test calls it.
  let fail = () => {};
  const retry = jest.fn(() => new Promise((_resolve, reject) => (fail = () => reject(new Error('again')))));
  await signIn(people.noor);
  render(<ErrorScreen retry={retry} showSignOutButton />, { wrapper: TicketsScreen });
  await pass();

  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  for (const name of ['Try again', 'Sign out']) expect(screen.getByRole('button', { name })).toBeDisabled();
  // The async act lets the rejection reach the component, and its state update finish, before the
  // buttons are checked.
  await act(async () => fail());
  for (const name of ['Try again', 'Sign out']) expect(screen.getByRole('button', { name })).toBeEnabled();
});

it('opens the sign-in once the user has been signed out, also when the host has refused before', async () => {
  await signIn(people.noor);
  render(<ErrorScreen showSignOutButton />, { wrapper: TicketsScreen });
  await pass();

  // The refused logout has to free the button again, or the second press below would do nothing.
  host.override('AuthenticationBridge', 'logout', () => Promise.reject(new Error('not now')));
  fireEvent.press(screen.getByRole('button', { name: 'Sign out' }));
  await pass();
  // This logout succeeds without changing the auth state, which separates the host's answer from
  // the actual sign-out.
  host.override('AuthenticationBridge', 'logout', jest.fn());
  fireEvent.press(screen.getByRole('button', { name: 'Sign out' }));
  await pass();
  expect(screen.getByRole('button', { name: 'Sign out' })).toBeDisabled();
  // No sign-in yet: the logout has settled, but the user still counts as signed in.
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
  host.signOut();
  await pass();
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual(['/signin']);
  // The sign-out button goes with the user, and without a retry no other button is left.
  expect(screen.queryByRole('button')).toBeNull();
});
