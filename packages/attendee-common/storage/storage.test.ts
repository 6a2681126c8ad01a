/*
 * Checks `storage` from its callers' side, and through `store` what really lies on the device
 * below it. Besides its value, an entry can have an end, an owner and a mark for sign-out, which
 * are kept in the same store under a key of their own. Tests start with `maya` signed in and
 * change user or time from there. The last group loads the modules anew over the same store, as a
 * new start of the app would.
 */
import { createAsyncStorage } from '@react-native-async-storage/async-storage';
import { people } from 'simulator/services';
import { pass, signIn, signOut } from '../testing';
import { storage } from './storage';

const { maya, jonas } = people;
const store = createAsyncStorage('attendee');
const DAY = 86_400_000;

beforeEach(() => signIn(maya));

it('returns what was set, and null for what never was', async () => {
  await storage.set('order_past_1', '{"id":"1"}');
  await storage.multiSet([
    ['order_past_2', 'two'],
    ['empty', ''],
  ]);
  expect(await storage.get('order_past_1')).toBe('{"id":"1"}');
  expect(await storage.get('never')).toBeNull();
  expect(await storage.multiGet(['order_past_2', 'empty', 'never'])).toEqual([
    ['order_past_2', 'two'],
    ['empty', ''],
    ['never', null],
  ]);
  expect(await store.getItem('order_past_1')).toBe('{"id":"1"}');
});

// The store also holds keys such as `marks of feed`, which must not show up here, and a removed
// entry must not either.
it('lists only the keys of its callers', async () => {
  await storage.set('feed', 'x', DAY);
  await storage.setForSession('refund', 'x');
  await storage.set('plain', 'x');
  await storage.remove('plain');
  expect((await storage.getAllKeys()).sort()).toEqual(['feed', 'refund']);
});

// The end itself is already too late: after DAY - 1 milliseconds the entry is there, and one later
// it is gone. Writing `seen` without an end must also drop the end it had.
it('forgets an entry once its time has passed, and keeps it when it is written anew without an end', async () => {
  await storage.set('feed', 'old', DAY);
  await storage.set('seen', 'old', DAY);
  await storage.set('seen', 'new');
  jest.advanceTimersByTime(DAY - 1);
  expect(await storage.get('feed')).toBe('old');
  jest.advanceTimersByTime(1);
  expect(await storage.get('feed')).toBeNull();
  expect(await storage.get('seen')).toBe('new');
});

it("returns as a user's own only what was saved for them", async () => {
  await storage.setForSession('hers', 'yes');
  await storage.set('plain', 'yes');
  expect(await storage.getOwnedBy(maya.id, 'hers')).toBe('yes');
  expect(await storage.getOwnedBy(jonas.id, 'hers')).toBeNull();
  // An entry without an owner isn't hers, although she is signed in and wrote it.
  expect(await storage.getOwnedBy(maya.id, 'plain')).toBeNull();
});

it('clears at sign-out what was marked for it, and nothing else', async () => {
  await storage.setForSession('refund', 'mine');
  await storage.set('feed', 'cached', DAY);
  await storage.set('plain', 'stays');
  await storage.setForSession('unmarked', 'mine');
  // The later plain write takes the mark off again, so this entry outlives the sign-out.
  await storage.set('unmarked', 'everybodys');
  await storage.clearLogoutSensitive();
  expect((await storage.getAllKeys()).sort()).toEqual(['feed', 'plain', 'unmarked']);
});

it('returns an entry that outlives the sign-out to its user, and to nobody else', async () => {
  await storage.setForUser('searches', 'jazz');
  await signOut();
  expect(await storage.get('searches')).toBeNull();
  await signIn(maya);
  expect(await storage.get('searches')).toBe('jazz');

  await signIn(jonas);
  // Asks the store itself, because `storage` would return null for another user's entry even if it
  // were still there.
  expect(await store.getAllKeys()).not.toContain('searches');
});

it('takes an entry with damaged marks for absent and reads the others', async () => {
  await storage.set('damaged', 'whose?', DAY, true);
  await storage.set('sound', 'here', DAY);
  // Cut off in the middle, the marks no longer tell whose the entry is or when it ends, so its
  // value must not be returned.
  await store.setItem('marks of damaged', '{"endsAt":17');
  expect(await storage.multiGet(['damaged', 'sound'])).toEqual([
    ['damaged', null],
    ['sound', 'here'],
  ]);
  await signOut();
  expect(await store.getAllKeys()).not.toContain('damaged');
});

it('reads the others when some entries are too large for Android to read', async () => {
  const entries = Array.from({ length: 50 }, (_, index) => [`order ${index}`, `${index}`] as const);
  await storage.multiSet(entries, { clearAtSignOut: true });
  const { getMany } = store;
  const reads = jest.spyOn(store, 'getMany').mockImplementation(async keys => {
    // One bad key fails the whole batch, as a large row does. To lose only 7 and 31 of the 50,
    // `multiGet` has to ask again for smaller parts.
    if (keys.includes('order 7') || keys.includes('order 31')) throw new Error('Row too big');
    return getMany(keys);
  });
  expect(await storage.multiGet(entries.map(([key]) => key))).toEqual(
    entries.map(([key, value]) => [key, ['7', '31'].includes(value) ? null : value]),
  );
  // A read of this one key reports the failure, where `multiGet` gives null.
  await expect(storage.get('order 7')).rejects.toThrow('Row too big');
  reads.mockRestore();
});

it('keeps the order of writes when the store is slow with the first, also after a failed one', async () => {
  const setMany = store.setMany;
  const slowOnce = jest.spyOn(store, 'setMany').mockImplementationOnce(async entries => {
    // Lets 20 microtasks go by without a timer, enough for later writes to overtake this one if
    // they didn't wait.
    for (let turn = 0; turn < 20; turn++) await null;
    await setMany(entries);
  });
  const first = storage.set('count', '1');
  slowOnce.mockRejectedValueOnce(new Error('disk full'));
  const second = expect(storage.set('count', '2')).rejects.toThrow('disk full');
  // Not awaited, so the read below has to wait for the pending writes by itself. The failed second
  // write must not block the third.
  storage.set('count', '3');
  expect(await storage.get('count')).toBe('3');
  await Promise.all([first, second]);
});

// With fewer than 1000 keys a call, 2000 keys take at least three calls, and the results must
// still come back complete and in order.
it('keeps to what older phones can read and remove at once', async () => {
  const entries = Array.from({ length: 2000 }, (_, index) => [`order ${index}`, `${index}`] as const);
  const keys = entries.map(([key]) => key);
  const most = (method: 'getMany' | 'removeMany') => {
    const calls = jest.spyOn(store, method);
    // Looks at the calls only when asked, after the work is done; at this point there are none
    // yet.
    return () => Math.max(...calls.mock.calls.map(([asked]) => asked.length));
  };
  const mostRead = most('getMany');
  const mostRemoved = most('removeMany');

  await storage.multiSet(entries);
  expect(await storage.multiGet(keys)).toEqual(entries);
  await storage.multiRemove(keys);
  expect(await storage.getAllKeys()).toEqual([]);
  expect(mostRead()).toBeLessThan(1000);
  expect(mostRemoved()).toBeLessThan(1000);
});

describe('in the next run of the app', () => {
  // Forgets what the modules held in memory, but hands the same `store` to the new ones. The new
  // host is a separate object from the one `signIn` acts on, so its user is set here directly.
  function restart(user: typeof maya | null = null) {
    jest.resetModules();
    const { host } = jest.requireActual<typeof import('simulator/host')>('simulator/host');
    host.install();
    host.state.user = user && { ...user, hasContacts: null };
    jest.doMock('@react-native-async-storage/async-storage', () => ({ createAsyncStorage: () => store }));
    return jest.requireActual<typeof import('./storage')>('./storage').storage;
  }

  it('minds the marks of the earlier one', async () => {
    await storage.set('feed', 'old', DAY);
    const later = restart();
    expect(await later.get('feed')).toBe('old');
    jest.advanceTimersByTime(DAY);
    expect(await later.get('feed')).toBeNull();
  });

  // The guest's entry becomes `maya`'s at her first start. So the next guest gets null, she finds
  // it again, and `jonas` gets null.
  it('returns what a guest would find again to the user who came next, and to nobody after them', async () => {
    const guest = restart();
    await pass();
    await guest.setForUser('searches', 'jazz');
    const found: (string | null)[] = [];
    for (const user of [null, maya, null, maya, jonas]) {
      const later = restart(user);
      // Gives the host time to name the user. Until it has, `mayRead` lets every entry through.
      await pass();
      found.push(await later.get('searches'));
    }
    expect(found).toEqual(['jazz', 'jazz', null, 'jazz', null]);
  });

  // The failed listing must not be kept as the result for the rest of the run, or each later read
  // would fail as well.
  it('reads again after it could not list the keys', async () => {
    await storage.set('plain', 'here');
    const later = restart();
    jest.spyOn(store, 'getAllKeys').mockRejectedValueOnce(new Error('busy'));
    await expect(later.get('plain')).rejects.toThrow('busy');
    expect(await later.get('plain')).toBe('here');
  });
});
