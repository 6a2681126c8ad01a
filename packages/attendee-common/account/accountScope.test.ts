import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { host } from 'simulator/host';
import { storage } from '../storage/storage';
import { onAccountChange, onSessionChange, whileSameAccount } from './accountScope';
import './clearStorageAtSignOut';

const maya = { id: '1', name: 'Maya', token: 'token-1' };
const userLeft = jest.fn();
const sessionChanged = jest.fn();
onAccountChange(userLeft);
onSessionChange(sessionChanged);

beforeEach(async () => {
  await arrive(maya);
  userLeft.mockClear();
  sessionChanged.mockClear();
  await storage.set('refund request', 'mine', undefined, true);
  await storage.set('seen', 'true');
});

/** The host knows its user before it says so. */
async function arrive(user: typeof maya | null) {
  host.state.user = user && { ...user, hasContacts: null };
  host.send('authenticationStateEvent', { isAuthenticated: user !== null, authToken: user?.token });
  host.send('authenticationEvent', user !== null);
  await jest.advanceTimersByTimeAsync(0);
}

it('clears what belongs to the user when they sign out, once', async () => {
  await arrive(null);
  await arrive(null);
  expect(userLeft).toHaveBeenCalledTimes(1);
  expect(await storage.getAllKeys()).toEqual(['seen']);
});

it('clears it when another user comes without a sign-out in between', async () => {
  await arrive({ id: '2', name: 'Jonas', token: 'token-2' });
  expect(userLeft).toHaveBeenCalledTimes(1);
  expect(await storage.getAllKeys()).toEqual(['seen']);
});

it('notices another user also when the host tells the profile last', async () => {
  host.send('authenticationStateEvent', { isAuthenticated: true, authToken: 'token-2' });
  await jest.advanceTimersByTimeAsync(0);
  expect(userLeft).not.toHaveBeenCalled();
  host.state.user = { id: '2', name: 'Jonas', token: 'token-2', hasContacts: null };
  host.send('userProfileEvent', {});
  await jest.advanceTimersByTimeAsync(0);
  expect(userLeft).toHaveBeenCalledTimes(1);
});

it('notices another user also while the host is still waiting for their token', async () => {
  host.override('AuthenticationBridge', 'getAuthenticationToken', () => new Promise(() => {}));
  await arrive({ id: '2', name: 'Jonas', token: 'token-2' });
  expect(userLeft).toHaveBeenCalledTimes(1);
});

it('keeps everything when the same user gets a new token, as after a change of password', async () => {
  await arrive({ ...maya, token: 'token-1b' });
  expect(sessionChanged).not.toHaveBeenCalled();
  expect(await storage.get('refund request')).toBe('mine');
});

it('lets the token decide when the host cannot tell the user', async () => {
  host.override('UserProfileBridge', 'getUser', () => Promise.reject(new Error('no profile')));
  await arrive(maya);
  expect(sessionChanged).not.toHaveBeenCalled();
  await arrive({ ...maya, token: 'token-2' });
  expect(userLeft).toHaveBeenCalledTimes(1);
});

it("tells a guest's sign-in only to those who keep a session's data", async () => {
  await arrive(null);
  userLeft.mockClear();
  sessionChanged.mockClear();
  await storage.set('refund request', 'mine', undefined, true);
  await arrive(maya);
  expect(sessionChanged.mock.calls).toEqual([[{ userLeft: false }]]);
  expect(userLeft).not.toHaveBeenCalled();
  expect(await storage.get('refund request')).toBe('mine');
});

it('clears on even when one listener fails', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const leave = onAccountChange(() => {
    throw new Error('broken');
  });
  const after = jest.fn();
  onAccountChange(after);
  await arrive(null);
  leave();
  expect(after).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

it('drops late results of a former user, good and bad', async () => {
  const kept = whileSameAccount(Promise.resolve('mine'));
  await expect(kept).resolves.toBe('mine');

  const answer = new Promise(resolve => setTimeout(resolve, 1000, 'orders of Maya'));
  const failure = new Promise((_resolve, reject) => setTimeout(reject, 1000, new Error('no network')));
  const late = [answer, failure].map(work =>
    expect(whileSameAccount(work)).rejects.toThrow('The user has changed'),
  );
  await arrive(null);
  jest.advanceTimersByTime(1000);
  await Promise.all(late);
});

describe('at the start', () => {
  /** The app starts on a phone with this user. */
  function start(user: typeof maya | null) {
    jest.resetModules();
    const { host: phone } = jest.requireActual<typeof import('simulator/host')>('simulator/host');
    phone.install();
    phone.state.user = user && { ...user, hasContacts: null };
    const listener = jest.fn();
    jest.requireActual<typeof import('./accountScope')>('./accountScope').onSessionChange(listener);
    return { phone, listener };
  }

  it.each([
    ['signed in', maya],
    ['signed out', null],
  ])('wipes nothing when the host says %s', async (_state, user) => {
    const { phone, listener } = start(user);
    await jest.advanceTimersByTimeAsync(0);
    phone.send('authenticationEvent', user !== null);
    await jest.advanceTimersByTimeAsync(0);
    expect(listener).not.toHaveBeenCalled();
  });

  it('believes a sign-out over the first answer that is still on its way', async () => {
    const { phone, listener } = start(maya);
    phone.send('authenticationStateEvent', { isAuthenticated: false });
    await jest.advanceTimersByTimeAsync(0);
    phone.send('authenticationEvent', false);
    expect(listener.mock.calls).toEqual([[{ userLeft: true }]]);
  });

  it.each([
    ['clears what a user who left meanwhile has kept', { id: '2', name: 'Jonas', token: 'token-2' }, null],
    ['keeps it when they come back', maya, 'mine'],
  ])('%s', async (_what, next, left) => {
    const store = createAsyncStorage('attendee');
    jest.doMock('@react-native-async-storage/async-storage', () => ({ createAsyncStorage: () => store }));
    const startWithStorage = async (user: typeof maya | null) => {
      const { phone } = start(user);
      jest.requireActual('./clearStorageAtSignOut');
      await jest.advanceTimersByTimeAsync(0);
      return {
        phone,
        kept: jest.requireActual<typeof import('../storage/storage')>('../storage/storage').storage,
      };
    };

    const before = await startWithStorage(maya);
    await before.kept.set('refund request', 'mine', undefined, true);

    const { phone, kept } = await startWithStorage(null);
    expect(await kept.get('refund request')).toBe('mine');
    phone.signIn(next);
    await jest.advanceTimersByTimeAsync(0);
    expect(await kept.get('refund request')).toBe(left);
  });
});
