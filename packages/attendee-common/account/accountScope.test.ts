/*
 * Checks how the account scope follows the user through the host's events, and what the storage
 * keeps, hides or removes meanwhile. The first tests share one scope: `arrive` changes the
 * simulated host's user and sends its events, and two listeners count what follows. Those under
 * 'at the start' load the modules anew with `start`, so that each call is another run of the app.
 * `restart` builds on it with a store that outlives the runs, as a phone's disk does. Slow or
 * silent hosts are played by promises that settle late or not at all.
 */
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { host } from 'simulator/host';
import { storage } from '../storage/storage';
import { returnToApp } from '../testing';
import { currentAccount, onSessionChange, onUserLeft, whileSameAccount } from './accountScope';

const maya = { id: '1', name: 'Maya', token: 'token-1' };
const jonas = { id: '2', name: 'Jonas', token: 'token-2' };
const userLeft = jest.fn();
const sessionChanged = jest.fn();
// Both listeners stay registered for the whole file, so their counts have to be cleared before
// each test.
onUserLeft(userLeft);
onSessionChange(sessionChanged);

beforeEach(async () => {
  // Maya arrives before the counts are cleared, so that her replacing the user of the previous
  // test is not counted.
  await arrive(maya);
  userLeft.mockClear();
  sessionChanged.mockClear();
  // One entry belongs to the session and one to the phone. After a user has left, only `seen` may
  // remain.
  await storage.setForSession('refund request', 'mine');
  await storage.set('seen', 'true');
});

/** The host has the new user before it sends its events. */
async function arrive(user: typeof maya | null) {
  host.state.user = user && { ...user, hasContacts: null };
  host.send('authenticationStateEvent', { isAuthenticated: user !== null, authToken: user?.token });
  host.send('authenticationEvent', user !== null);
  // Moving the clock by nothing still runs the promises and the timers that are due, so the scope
  // can ask the host and take in its answers.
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
  // The host still names Maya at this point, and another token alone does not make another user.
  expect(userLeft).not.toHaveBeenCalled();
  host.state.user = { id: '2', name: 'Jonas', token: 'token-2', hasContacts: null };
  host.send('userProfileEvent', {});
  await jest.advanceTimersByTimeAsync(0);
  expect(userLeft).toHaveBeenCalledTimes(1);
});

it('notices another user also while the host is still waiting for their token', async () => {
  // With the token outstanding for good, the change has to be noticed from the profile alone.
  host.override('AuthenticationBridge', 'getAuthenticationToken', () => new Promise(() => {}));
  await arrive({ id: '2', name: 'Jonas', token: 'token-2' });
  expect(userLeft).toHaveBeenCalledTimes(1);
});

it('keeps everything when the same user gets a new token, as after a change of password', async () => {
  // The id stays '1' and only the token differs; the id decides who somebody is.
  await arrive({ ...maya, token: 'token-1b' });
  expect(sessionChanged).not.toHaveBeenCalled();
  expect(await storage.get('refund request')).toBe('mine');
});

it('keeps everything when a new token comes while the host fails to tell the user', async () => {
  host.override('UserProfileBridge', 'getUser', () => Promise.reject(new Error('no profile')));
  await arrive({ ...maya, token: 'token-1b' });
  expect(sessionChanged).not.toHaveBeenCalled();
  expect(await storage.get('refund request')).toBe('mine');
});

it('knows a new user whom the host names only together with their token', async () => {
  await arrive(null);
  let token: string | undefined;
  // Gives `undefined` until the token has been fetched, 500 ms after it was asked for. Until then
  // the scope knows that somebody is coming, but not who, which is the status `arriving`.
  host.override('UserProfileBridge', 'getUser', async () => token && jonas);
  host.override('AuthenticationBridge', 'getAuthenticationToken', async () => {
    await new Promise<void>(resolve => setTimeout(resolve, 500));
    token = jonas.token;
    return token;
  });
  await arrive(jonas);
  expect(currentAccount()).toMatchObject({ status: 'arriving' });
  await jest.advanceTimersByTimeAsync(500);
  expect(currentAccount()).toEqual({ status: 'user', id: jonas.id });
});

it("doesn't take a former user's late profile for the next one's", async () => {
  const late = () => new Promise(resolve => setTimeout(resolve, 500, maya));
  host.override('UserProfileBridge', 'getUser', late);
  // Makes the scope ask for the profile, and the answer, Maya, is due in 500 ms. The override is
  // then removed, so Jonas is named at once and her answer arrives when he is already here.
  host.send('userProfileEvent', {});
  await jest.advanceTimersByTimeAsync(0);
  host.restore('UserProfileBridge', 'getUser');
  await arrive(null);
  await arrive(jonas);
  await jest.advanceTimersByTimeAsync(500);
  expect(currentAccount()).toEqual({ status: 'user', id: jonas.id });
});

it("tells a guest's sign-in only to those who keep a session's data", async () => {
  await arrive(null);
  userLeft.mockClear();
  sessionChanged.mockClear();
  await storage.setForSession('refund request', 'mine');
  // From guest to Maya the session changes, but no user leaves. What the guest began, such as a
  // refund request, is therefore still there for her.
  await arrive(maya);
  expect(sessionChanged).toHaveBeenCalledTimes(1);
  expect(userLeft).not.toHaveBeenCalled();
  expect(await storage.get('refund request')).toBe('mine');
});

it('clears on even when one listener fails', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation();
  const leave = onUserLeft(() => {
    throw new Error('broken');
  });
  const after = jest.fn();
  onUserLeft(after);
  await arrive(null);
  // The scope outlives this test, so the failing listener has to be removed or it would throw in
  // the later ones.
  leave();
  expect(after).toHaveBeenCalledTimes(1);
  log.mockRestore();
});

it('drops late results of a former user, good and bad', async () => {
  const kept = whileSameAccount(Promise.resolve('mine'));
  await expect(kept).resolves.toBe('mine');

  const answer = new Promise(resolve => setTimeout(resolve, 1000, 'orders of Maya'));
  const failure = new Promise((_resolve, reject) => setTimeout(reject, 1000, new Error('no network')));
  // The expectations are attached before the user changes, so that no rejection goes unhandled. A
  // good result and a failure both have to end in the same error, as neither concerns the next
  // user.
  const late = [answer, failure].map(work =>
    expect(whileSameAccount(work)).rejects.toThrow('The user has changed'),
  );
  await arrive(null);
  jest.advanceTimersByTime(1000);
  await Promise.all(late);
});

describe('at the start', () => {
  /** The app starts on a phone with this user. */
  function start(user: typeof maya | null, prepare?: (phone: typeof host) => void) {
    // After this, `requireActual` creates new copies of the modules. The `host` imported at the
    // top is then not the one that the new scope talks to, so tests must use the returned `phone`.
    jest.resetModules();
    const { host: phone } = jest.requireActual<typeof import('simulator/host')>('simulator/host');
    phone.install();
    phone.state.user = user && { ...user, hasContacts: null };
    // Runs before the scope is loaded, so that even its first questions meet the prepared host.
    prepare?.(phone);
    const listener = jest.fn();
    const scope = jest.requireActual<typeof import('./accountScope')>('./accountScope');
    scope.onUserLeft(listener);
    return { phone, listener, scope };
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

  it('believes a sign-out over the first answer that is still on its way, and closes nothing that a link has opened', async () => {
    const { phone, listener, scope } = start(maya);
    // No time has passed since `start`, so the answer to the first question is still out. As
    // nobody was known yet, the sign-out makes nobody leave, and the listener stays silent.
    phone.state.user = null;
    phone.send('authenticationStateEvent', { isAuthenticated: false });
    await jest.advanceTimersByTimeAsync(0);
    phone.send('authenticationEvent', false);
    expect(scope.currentAccount()).toEqual({ status: 'nobody' });
    expect(listener).not.toHaveBeenCalled();
  });

  it.each([
    ['signed in', maya, { status: 'user', id: maya.id }],
    ['signed out', null, { status: 'nobody' }],
  ])(
    'believes a host that reports a sign-out whenever it is asked, and then says %s',
    async (_state, user, account) => {
      const { phone, scope } = start(user);
      phone.override('AuthenticationBridge', 'isAuthenticated', async () => {
        // The event is sent before the answer to the same question, so the answer is the newer
        // word and has to win.
        phone.send('authenticationEvent', false);
        return user !== null;
      });
      await scope.lookUpAccount();
      await jest.advanceTimersByTimeAsync(0);
      expect(scope.currentAccount()).toEqual(account);
    },
  );

  describe('with an entry that Maya saved in an earlier run', () => {
    // Shared by all runs below. What a test leaves in it is overwritten when `beforeEach` saves
    // Maya's entry again.
    const store = createAsyncStorage('attendee');
    const never = () => new Promise(() => {});
    const withoutProfile = (phone: typeof host) => phone.override('UserProfileBridge', 'getUser', never);

    async function restart(...options: Parameters<typeof start>) {
      const { phone } = start(...options);
      // Loaded without another reset, so this storage works with the scope of the same run.
      const saved = jest.requireActual<typeof import('../storage/storage')>('../storage/storage').storage;
      await jest.advanceTimersByTimeAsync(0);
      async function read() {
        // Reading may wait for the host to say who is here. The promise is kept while the clock
        // moves on by a second, since awaiting it first would stop the clock and the test with it.
        const value = saved.get('ticket');
        await jest.advanceTimersByTimeAsync(1000);
        return value;
      }
      return { phone, saved, read, write: (value: string) => saved.setForSession('ticket', value) };
    }

    beforeEach(async () => {
      // Unlike `jest.mock`, `doMock` is not hoisted, so it can use `store`. The replacement also
      // outlasts `resetModules` and so reaches each later run.
      jest.doMock('@react-native-async-storage/async-storage', () => ({ createAsyncStorage: () => store }));
      await (await restart(maya)).write('of Maya');
    });

    // The last column is both what a read returns and what the store holds in the end; null means
    // that the entry is gone, not just hidden.
    it.each([
      ['removes it when another user signs in', jonas, null],
      ['returns it when she signs in again', maya, 'of Maya'],
    ])('hides it from a guest, and %s', async (_what, next, left) => {
      const { phone, read } = await restart(null);
      expect(await read()).toBeNull();
      phone.signIn(next);
      await jest.advanceTimersByTimeAsync(0);
      expect(await read()).toBe(left);
      expect(await store.getItem('ticket')).toBe(left);
    });

    describe('on a host that reports a sign-out until it has read its keychain', () => {
      /** A draft of this run may be of somebody who has really signed out. */
      async function restartBeforeKeychain(user: typeof maya | null, prepare?: (phone: typeof host) => void) {
        // A placeholder for the type checker: the promise below runs its executor at once and puts
        // its own `resolve` here.
        let readKeychain = (_isAuthenticated: boolean) => {};
        const unread = new Promise<boolean>(resolve => (readKeychain = resolve));
        const run = await restart(user, phone => {
          phone.override('AuthenticationBridge', 'isAuthenticated', () => unread);
          prepare?.(phone);
        });
        await run.saved.setForSession('draft', 'of this run');
        run.phone.send('authenticationStateEvent', { isAuthenticated: false });
        run.phone.send('authenticationEvent', false);
        // Read without moving the clock, so the storage has to hide both entries straight away and
        // not wait for the keychain.
        expect([await run.saved.get('ticket'), await run.saved.get('draft')]).toEqual([null, null]);
        return {
          ...run,
          async readKeychain() {
            // For a null user this answers `false` and so confirms the sign-out that was reported
            // before.
            readKeychain(user !== null);
            await jest.advanceTimersByTimeAsync(0);
          },
          async sendSignIn() {
            // Sends only the state with the token. The question about the keychain stays open, so
            // this event alone has to overrule the earlier sign-out.
            run.phone.send('authenticationStateEvent', { isAuthenticated: true, authToken: user?.token });
            await jest.advanceTimersByTimeAsync(0);
          },
        };
      }

      // Hiding must not remove anything here: the sign-out was reported before the keychain was
      // read, and Maya may still turn out to be signed in. Even without a profile the entry comes
      // back to her, as no guest was confirmed in between.
      it.each([
        ['returns it to her once the host answers', maya, 'readKeychain', undefined, 'of Maya'],
        ['returns it to her once the host sends her sign-in', maya, 'sendSignIn', undefined, 'of Maya'],
        ['returns it to her when the host does not name her', maya, 'sendSignIn', withoutProfile, 'of Maya'],
        ['removes it for another user', jonas, 'readKeychain', undefined, null],
      ] as const)('%s', async (_what, user, learn, prepare, left) => {
        const run = await restartBeforeKeychain(user, prepare);
        await run[learn]();
        expect(await run.read()).toBe(left);
        expect(await store.getItem('ticket')).toBe(left);
      });

      it.each([
        ['has confirmed the sign-out', true],
        ['stays silent', false],
      ])('hides it from the next user, whom it does not name, when it %s', async (_what, answers) => {
        const { phone, readKeychain, read } = await restartBeforeKeychain(null, withoutProfile);
        // A confirmed sign-out and a second of silence have the same effect: whoever signs in
        // afterwards without a name is no longer taken for Maya.
        if (answers) await readKeychain();
        else await jest.advanceTimersByTimeAsync(1000);
        phone.signIn(jonas);
        await jest.advanceTimersByTimeAsync(0);
        expect(await read()).toBeNull();
      });

      it('keeps it for her next sign-in', async () => {
        const { phone, readKeychain, read } = await restartBeforeKeychain(null);
        await readKeychain();
        expect(await read()).toBeNull();
        // The host now names her, and the entry, so far only hidden, fits its owner again.
        phone.signIn(maya);
        await jest.advanceTimersByTimeAsync(0);
        expect(await read()).toBe('of Maya');
      });
    });

    it('returns it after a sign-out event from before the keychain, which comes later than the answers', async () => {
      const { phone, read, write } = await restart(maya);
      // Only events are sent; the host's own state still has Maya signed in. The entry must
      // therefore be hidden but not removed, so that the next event can bring it back.
      phone.send('authenticationStateEvent', { isAuthenticated: false });
      phone.send('authenticationEvent', false);
      expect(await read()).toBeNull();
      phone.send('authenticationEvent', true);
      await jest.advanceTimersByTimeAsync(0);
      expect(await read()).toBe('of Maya');

      await write('bought since');
      // The earlier false alarm must not make the storage ignore a sign-out that is real.
      phone.signOut();
      await jest.advanceTimersByTimeAsync(0);
      expect(await store.getItem('ticket')).toBeNull();
    });

    it.each([
      ['has named him', jonas],
      ['names nobody without a token', null],
      ['fails', undefined],
    ])(
      'is replaced by what the next user saves while the host is slow to name anybody, also if it %s',
      async (_how, late) => {
        const { phone, saved, read, write } = await restart(maya);
        await saved.setForSession('draft', 'of Maya');
        // An `undefined` in the table makes the answer a rejection; `null` is an answer that names
        // nobody.
        const answer = () =>
          new Promise((resolve, reject) => setTimeout(late === undefined ? reject : resolve, 5000, late));
        phone.override('UserProfileBridge', 'getUser', answer);
        // Questions asked now are answered at 5000 ms. Jonas signs in at 2000 and saves at 4000,
        // so by 6000 the first answer has come in after his entry, while one asked at his sign-in
        // would be due at 7000. Only then does the host name him without delay.
        phone.signOut();
        await jest.advanceTimersByTimeAsync(2000);
        phone.signIn(jonas);
        await jest.advanceTimersByTimeAsync(2000);
        await write('of Jonas');
        await jest.advanceTimersByTimeAsync(2000);
        phone.restore('UserProfileBridge', 'getUser');
        phone.send('userProfileEvent', {});
        await jest.advanceTimersByTimeAsync(0);
        expect(await read()).toBe('of Jonas');
        // His `ticket` has replaced Maya's, and her `draft`, which he did not overwrite, has to be
        // gone as well.
        expect([await store.getItem('ticket'), await store.getItem('draft')]).toEqual(['of Jonas', null]);
      },
    );

    it('returns it after such an event from a host that was slow, so that it was shown already', async () => {
      const { phone, read } = await restart(maya, starting => {
        starting.override('AuthenticationBridge', 'isAuthenticated', never);
        starting.override('UserProfileBridge', 'getUser', async () => null);
      });
      // The host has neither confirmed a sign-in nor named anybody by now. Without a sign of
      // another user, the entry is shown all the same.
      await jest.advanceTimersByTimeAsync(1500);
      expect(await read()).toBe('of Maya');
      phone.send('authenticationEvent', false);
      // A second of silence would settle the sign-out, as in the test above; the sign-in follows
      // after 300 ms, in time to take it back.
      await jest.advanceTimersByTimeAsync(300);
      phone.restore('UserProfileBridge', 'getUser');
      phone.send('authenticationEvent', true);
      await jest.advanceTimersByTimeAsync(0);
      expect(await read()).toBe('of Maya');
    });

    it.each([
      ['removes it at her sign-out', false, null],
      ['keeps what she saves once she is back', true, 'saved since'],
    ])('%s, also when the host takes too long to say who is here', async (_what, comesBack, left) => {
      const { phone, write } = await restart(maya);
      phone.override('UserProfileBridge', 'getUser', never);
      phone.signOut();
      await jest.advanceTimersByTimeAsync(1000);
      if (comesBack) {
        phone.restore('UserProfileBridge', 'getUser');
        phone.signIn(maya);
        await jest.advanceTimersByTimeAsync(0);
        await write('saved since');
      }
      // Leaves time for a removal that waited for the silent host. It has to take the old entry,
      // but not what Maya saved after her return.
      await jest.advanceTimersByTimeAsync(2000);
      expect(await store.getItem('ticket')).toBe(left);
    });

    it('hides it from a guest and from the next user while the host gives no profile', async () => {
      // The run begins with a guest, so the unnamed user who comes next cannot be presumed to be
      // the owner of the entry.
      const { phone, read } = await restart(null, withoutProfile);
      expect(await read()).toBeNull();
      phone.signIn(jonas);
      await jest.advanceTimersByTimeAsync(0);
      expect(await read()).toBeNull();
    });

    it('hides it from another user whose profile is a little late', async () => {
      // 300 ms lie within the second that `read` allows. The storage has to wait for the name,
      // because showing the entry at once would show Jonas what is Maya's.
      const late = () => new Promise(resolve => setTimeout(resolve, 300, jonas));
      const { read } = await restart(jonas, phone => phone.override('UserProfileBridge', 'getUser', late));
      expect(await read()).toBeNull();
    });

    it('hides it from another user whose profile comes after the phone has frozen the app', async () => {
      let answer = () => {};
      const late = () => new Promise(resolve => (answer = () => resolve(jonas)));
      const { saved } = await restart(jonas, phone => phone.override('UserProfileBridge', 'getUser', late));
      // This read is still waiting when the app is frozen. A minute gone by on return must not
      // count as the host's silence, or the entry would be released just before Jonas is named.
      const value = saved.get('ticket');
      await returnToApp(60_000);
      answer();
      expect(await value).toBeNull();
    });

    it('hides it from another user when removing it fails', async () => {
      const log = jest.spyOn(console, 'log').mockImplementation();
      // The entry stays in the store, so hiding it must rest on its owner and not on a successful
      // removal.
      const remove = jest.spyOn(store, 'removeMany').mockRejectedValue(new Error('disk full'));
      const value = await (await restart(jonas)).read();
      remove.mockRestore();
      log.mockRestore();
      expect(value).toBeNull();
    });

    it('returns it to somebody with a renewed token whom the host does not name', async () => {
      // Neither name nor token can prove that this is Maya. With no guest or other user seen
      // since, the entry is still hers to read, and a new token is no reason to lose it.
      const { read } = await restart({ ...maya, token: 'renewed' }, withoutProfile);
      expect(await read()).toBe('of Maya');
    });

    it('saves a new entry only once its owner is known', async () => {
      const { phone, read, write } = await restart(jonas, withoutProfile);
      await write('of Jonas');
      expect(await read()).toBe('of Jonas');
      // Until the host names Jonas, his entry can be read in this run but does not reach the
      // store, where it would have no known owner. Maya's stays there in case the unnamed user is
      // her.
      expect(await store.getItem('ticket')).toBe('of Maya');

      // Now the host can name him, and the event makes the scope ask again. Only this lets the
      // waiting entry be saved under his name.
      phone.restore('UserProfileBridge', 'getUser');
      phone.send('authenticationEvent', true);
      await jest.advanceTimersByTimeAsync(0);
      expect(await (await restart(jonas)).read()).toBe('of Jonas');
      // The entry of the same key now belongs to Jonas, so a run with Maya finds neither his nor
      // her own.
      expect(await (await restart(maya)).read()).toBeNull();
    });

    it('drops an entry whose owner signs out before they are known', async () => {
      const { phone, read, write } = await restart(jonas, withoutProfile);
      await write('of Jonas');
      // The entry is still waiting for its owner's name, so it has to be dropped here; otherwise
      // it could be saved for whoever is named next.
      phone.signOut();
      await jest.advanceTimersByTimeAsync(0);
      expect(await read()).toBeNull();
    });
  });
});
