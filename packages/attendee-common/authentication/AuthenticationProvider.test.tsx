/*
 * Mounts one or two roots against the simulated host and checks which sign-in and token their
 * screens read from the provider. `Account` turns the state into one line of text and signs out on
 * a press, so nearly all tests compare that text before and after something the host does. The
 * order of steps matters: what happens before `settle` meets a provider that is still reading.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { MixedNavigationContainer } from '../navigation/MixedNavigationContainer';
import { pass, sendFocus, TestStack } from '../testing';
import { Authentication } from './Authentication';
import { AuthenticationProvider, useAuthenticationState, useLogout } from './AuthenticationProvider';

function Account() {
  const { authState, authLoading } = useAuthenticationState();
  const { logout } = useLogout();
  return (
    <Text onPress={logout}>
      {authLoading ? 'loading' : authState?.isAuthenticated ? `in with ${authState.authToken}` : 'out'}
    </Text>
  );
}

const root = (identifier: string) => (
  <MixedNavigationContainer identifier={identifier}>
    <AuthenticationProvider>
      <TestStack screens={{ Home: Account }} />
    </AuthenticationProvider>
  </MixedNavigationContainer>
);

/**
 * An empty async `act` lets promises that can already resolve do so, and renders what they set. It
 * moves no timers itself, so an answer that never comes stays open.
 */
const settle = () => act(async () => {});

beforeEach(() => {
  // `Authentication` is imported once for all tests here, so what one of them left in it has to go
  // before the next root mounts.
  Authentication._resetForTesting();
  host.state.user = { id: '1', name: 'Ada', token: 'ada-token', hasContacts: null };
});

it('reads the sign-in from the host, and signs out before the host has answered', async () => {
  host.override('AuthenticationBridge', 'logout', () => undefined);
  render(root('tickets'));
  expect(screen.getByText('loading')).toBeVisible();
  await settle();
  fireEvent.press(screen.getByText('in with ada-token'));
  // No `settle` stands between the press and this line: `logout` sets the signed-out state before
  // its first `await`.
  expect(screen.getByText('out')).toBeVisible();
  expect(host.callsOf('AuthenticationBridge', 'logout')).toHaveLength(1);
});

it('signs in again when the host refuses the sign-out', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  host.override('AuthenticationBridge', 'logout', () => Promise.reject(new Error('busy')));
  render(root('profile'));
  await settle();
  fireEvent.press(screen.getByText('in with ada-token'));
  expect(screen.getByText('out')).toBeVisible();
  await settle();
  // `logout` still holds the state from the render in which it was pressed, token included. It
  // puts that back because the session is the same as before the call.
  expect(screen.getByText('in with ada-token')).toBeVisible();
});

it('keeps somebody signed in whose token has expired and cannot be renewed', async () => {
  host.override('AuthenticationBridge', 'getAuthenticationToken', () => Promise.reject(new Error('offline')));
  render(root('tickets'));
  await settle();
  // The failed read ends the loading but leaves the sign-in without a token, which the template
  // prints as `undefined`.
  expect(screen.getByText('in with undefined')).toBeVisible();
});

it('gives a new token to every root', async () => {
  const roots = [render(root('tickets')), render(root('profile'))];
  await settle();
  await act(async () => void Authentication.setAuthenticationToken('token-2'));
  for (const { getByText } of roots) expect(getByText('in with token-2')).toBeVisible();
});

it("never gives the next user the former one's token", async () => {
  render(root('tickets'));
  await settle();
  act(() => host.send('authenticationEvent', false));
  // The next token never arrives, so a token shown after this sign-in could only be the former
  // user's.
  host.override('AuthenticationBridge', 'getAuthenticationToken', () => new Promise(() => {}));
  await act(async () => host.send('authenticationEvent', true));
  expect(screen.getByText('in with undefined')).toBeVisible();
});

it("never gives the next user the former one's token, when the answer to a sign-out was lost", async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  const noAnswer = () => new Promise<never>(() => {});
  render(root('profile'));
  await settle();
  host.override('AuthenticationBridge', 'logout', noAnswer);
  fireEvent.press(screen.getByText('in with ada-token'));
  act(() => host.send('authenticationEvent', false));
  host.override('AuthenticationBridge', 'getAuthenticationToken', noAnswer);
  // The unanswered sign-out has left this root marked as signed out. The change of session must
  // lift that mark as well as drop the token, or the next user would see `out`.
  act(() => host.send('authenticationEvent', true));
  await pass(20_000);
  expect(screen.getByText('in with undefined')).toBeVisible();
});

it('keeps what the host tells while an older answer is still on its way', async () => {
  render(root('tickets'));
  // Sent while the first read is still open. `followHost` drops that read, so `ada-token` can't
  // replace `new-token` when it arrives.
  act(() => host.send('authenticationStateEvent', { isAuthenticated: true, authToken: 'new-token' }));
  await settle();
  expect(screen.getByText('in with new-token')).toBeVisible();
});

it('hears of a change first while its root is in front', async () => {
  const subscribe = jest.spyOn(Authentication, 'subscribeState');
  const putFirst = jest.spyOn(Authentication, 'registerPriorityListener');
  const warn = jest.spyOn(console, 'warn');
  render(root('tickets'));
  const { unmount } = render(root('profile'));
  await settle();
  // Each root subscribes once, in the order of mounting, so the first handler belongs to `tickets`
  // and the second to `profile`.
  const [tickets, profile] = subscribe.mock.calls.map(([handler]) => handler);
  expect(putFirst).not.toHaveBeenCalled();

  sendFocus('tickets', true);
  expect(putFirst).toHaveBeenLastCalledWith(tickets);
  sendFocus('tickets', false);
  sendFocus('profile', true);
  expect(putFirst).toHaveBeenLastCalledWith(profile);
  unmount();
  // The provider warns when it loses focus with nothing to unregister. Both ways out are covered:
  // `tickets` lost its focus, and `profile` was unmounted while in front.
  expect(warn).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});
