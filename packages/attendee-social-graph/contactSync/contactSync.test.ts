/*
 * Runs the real sync code against a simulated host and backend, in three groups: reading the
 * address book, the manual sync with its polling, and the background sync with its gates. Time is
 * moved by hand with Jest's timers, so the waits in the tests are chosen to fall between the steps
 * of the code. Results are read from the stored entries, the requests the backend received and the
 * tracked events.
 */
import { renderHook } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import { leaveApp, returnToApp, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { backgroundContactsSync } from './backgroundContactsSync';
import { finishSync } from './finishSync';
import { getContacts } from './getContacts';
import { ContextKey, StorageContext } from './StorageContext';
import { SyncSession } from './SyncSession';
import { syncContacts } from './syncContacts';
import { useBackgroundContactsSync } from './useBackgroundContactsSync';

const SYNC = '/socialgraph/api/v1/synchronization';
const UPLOAD = `POST ${SYNC}/:id/contacts`;
const POLL = `GET ${SYNC}/:id`;
const POLL_ERROR = 'Unable to sync contacts at this time. Please try again later.';
const WEEK = 604_800_000;

const checkPermission = jest.spyOn(permissions, 'check');
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(async () => {
  checkPermission.mockResolvedValue('granted');
  await signIn(people.maya);
});
// Sends the events that are still in the outbox, so that the next test doesn't see them.
afterEach(() => jest.advanceTimersByTimeAsync(60_000));

const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);
/**
 * Turns a rejection into a value. A sync can fail while a test is still advancing the timers, and
 * its promise would otherwise be rejected with nobody handling it.
 */
const outcomeOf = (work: Promise<unknown>) => work.catch(error => error);
/**
 * The state comes first and the id second, so `[null, null]` means that a sync has left nothing
 * behind.
 */
const stored = () =>
  Promise.all([ContextKey.ContactBackgroundSyncStateKey, ContextKey.ContactsSyncId].map(StorageContext.get));

/**
 * Waits until the outbox has been sent, then writes each event as its name plus its reason or
 * stage, if it has one: 'BackgroundSyncError upload', but plain 'BackgroundSyncError'.
 */
async function tracked() {
  await wait(60_000);
  return backend.analytics.events.map(({ event, properties }) =>
    [event, properties.reason ?? properties.stage].filter(Boolean).join(' '),
  );
}

/**
 * Makes distinct American numbers, from +12127361000 upwards. The last part keeps its four digits
 * up to a count of 9000.
 */
function fillAddressBook(count: number) {
  host.state.contacts = Array.from({ length: count }, (_, index) => ({
    phoneNumbers: [`+1212736${1000 + index}`],
  }));
}

describe('reading the address book', () => {
  const [american, british, londoner] = ['+14155550132', '+442079460958', '+442079460959'];

  // The user's country decides which national numbers count. Read as British, '020 7946 0959' is
  // valid and '(415) 555-0132' isn't, so the American number appears only with its '+1' form in
  // the second contact, after both London ones. Read as American, it comes first and the national
  // London numbers drop out. Without a country only the two international forms are left.
  it.each([
    ['the phone', '+447400123456', undefined, [londoner, british, american]],
    ['the profile, after another sign-in', undefined, '+447400123456', [londoner, british, american]],
    ['neither', undefined, undefined, [american, british]],
    ['the phone, too new to be known', '+12000000000', undefined, [american, british]],
    ['the profile, and of no country', undefined, '+881612345678', [british, american]],
  ])(
    "keeps each valid number once, in order, with the user's own number in %s",
    async (_, stored, verified, expected) => {
      // Registered by mistake, and given up.
      await StorageContext.put(ContextKey.PhoneNumber, '+33612345678');
      if (stored) await StorageContext.put(ContextKey.VerifiedPhoneNumber, stored);
      const { phones } = backend.socialGraph.state;
      // Removes the number the profile has by default, so that each case alone decides where a
      // number is found.
      delete phones[people.maya.id];
      if (verified) phones[people.maya.id] = { phoneNumber: verified, verificationState: 'VERIFIED' };
      // Includes an emergency number, repeats, and nulls at three levels, none of which may fail
      // the whole read.
      host.state.contacts = [
        { phoneNumbers: ['(415) 555-0132', '911', '020 7946 0959'] },
        { phoneNumbers: ['+44 20 7946 0958', null, '+1 415 555 0132', '020 7946 0958'] },
        { phoneNumbers: null },
        null,
      ] as never;
      expect(await getContacts()).toEqual(expected.map(phoneNumber => ({ phoneNumber })));
    },
  );

  it('yields to the event loop while it parses a large one', async () => {
    fillAddressBook(500);
    const done = jest.fn();
    getContacts().then(done);
    // The 500 contacts make ten slices of 50 with a timer after each, so the work can't be done
    // after three.
    await jest.advanceTimersToNextTimerAsync(3);
    expect(done).not.toHaveBeenCalled();
    await wait(100);
    expect(done.mock.calls[0][0]).toHaveLength(500);
  });
});

describe('the manual sync', () => {
  it('polls 20 times quickly, then slowly, until the service has finished', async () => {
    backend.socialGraph.state.pollsUntilFinished = 22;
    const sync = syncContacts();
    // Counted from the first poll, 20 delays of 1,500 ms put the 21st at 30,000. The next delay is
    // 10,000 ms, so at 39,500 there is still no further request, and the last wait passes the
    // polls due at 40,000 and 50,000.
    await wait(30_500);
    expect(backend.requestsTo(POLL)).toHaveLength(21);
    expect(await stored()).toEqual(['inprogress-visible', 'sync-1']);
    await wait(9000);
    expect(backend.requestsTo(POLL)).toHaveLength(21);
    await wait(11_000);
    expect(await sync).toEqual({ hasContacts: true });
    expect(backend.requestsTo(UPLOAD)).toMatchObject([{ data: { syncMode: 'manual' } }]);
    expect(await tracked()).toEqual(['ManualSyncStarted', 'ManualSyncCompleted']);
  });

  it('goes on for a user who has left the app meanwhile', async () => {
    backend.socialGraph.state.pollsUntilFinished = 3;
    const sync = outcomeOf(syncContacts());
    await wait(500);
    leaveApp();
    // The first failed request would end the polling, so the sync can succeed only if none is sent
    // while the app is away.
    backend.faults.set(POLL, 'network');
    await wait(2000);
    backend.faults.clear();
    // Longer than the ten minutes after which the polling gives up. That limit adds up the delays
    // between polls, so time spent outside the app doesn't use it up.
    await returnToApp(11 * 60_000);
    await wait(5000);
    expect(await sync).toEqual({ hasContacts: true });
  });

  it('asks the service nothing when there are no contacts', async () => {
    fillAddressBook(0);
    expect(await syncContacts()).toEqual({ hasContacts: false });
    expect(backend.requestsTo(`POST ${SYNC}`)).toEqual([]);
    expect(await stored()).toEqual(['inprogress-visible', null]);
  });

  it.each([
    [
      'Failed to access contacts. Please try again.',
      'FailedToAccessContacts',
      () => host.override('ContactBook', 'getContacts', () => Promise.reject(new Error('denied'))),
    ],
    [
      'Failed to access contacts. Please try again.',
      'FailedToAccessContacts',
      // It would tell the country in which the contacts are read.
      () => backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 }),
    ],
    [
      'Failed to upload contacts. Please try again.',
      'FailedToUploadContacts',
      () => backend.faults.set(UPLOAD, { status: 500 }),
    ],
    [POLL_ERROR, 'FailedToGetSyncState', () => backend.faults.set(POLL, 'network')],
    [
      POLL_ERROR,
      'FailedToGetSyncState',
      () => Object.assign(backend.socialGraph.state, { pollsUntilFinished: 1000 }),
    ],
  ])('fails with "%s" and cleans up (%#)', async (message, event, breakIt) => {
    breakIt();
    const sync = outcomeOf(syncContacts());
    // Long enough for the last case, which fails only by running out of time: 20 delays of 1.5
    // seconds and 57 of 10 make up the 600 seconds after which the polling gives up.
    await wait(11 * 60_000);
    expect(await sync).toMatchObject({ name: 'ContactError', message });
    expect(await stored()).toEqual([null, null]);
    // A failure is tracked twice, once for the step that failed and once for the sync as a whole.
    expect(await tracked()).toEqual(['ManualSyncStarted', event, 'ManualSyncError']);
  });

  it.each([
    [1, { hasContacts: true }],
    [5, { message: POLL_ERROR }],
  ])(
    "asks once more when the feed's alert has removed the id (finished after %i polls)",
    async (polls, outcome) => {
      backend.socialGraph.state.pollsUntilFinished = polls;
      const sync = outcomeOf(syncContacts());
      // Lands between the first poll and the second, which is due after 1,500 ms. `finishSync`
      // then removes the stored id, but the polling still remembers it and asks a second time. If
      // that answer isn't 'finished' either, the missing id ends the polling, hence two requests
      // in both cases.
      await wait(500);
      finishSync();
      await wait(10_000);
      expect(await sync).toMatchObject(outcome);
      expect(backend.requestsTo(POLL)).toHaveLength(2);
    },
  );

  it("stops at a change of user, and leaves the next user's state alone", async () => {
    const sync = outcomeOf(syncContacts());
    await wait(500);
    await signIn(people.jonas);
    // Stands for a sync that Jonas has started himself. The cleanup of Maya's stopped sync must
    // not remove it.
    await StorageContext.put(ContextKey.ContactsSyncId, 'his');
    await wait(10_000);
    expect(await sync).toMatchObject({ name: 'SyncStoppedError' });
    expect(backend.requestsTo(POLL)).toHaveLength(1);
    expect(await stored()).toEqual([null, 'his']);
  });
});

describe('the background sync', () => {
  // The promise of `startBackgroundSync` resolves even where the sync has failed or stopped, so
  // these tests look at the storage and the events instead.
  const start = () => renderHook(() => useBackgroundContactsSync(WEEK)).result.current.startBackgroundSync();
  const lastSyncedAt = async () => Number(await StorageContext.get(ContextKey.LastSyncedAt));

  // Gives Maya a finished sync and moves the clock exactly one interval on, to the first
  // millisecond at which the next one is due. `finishSync` returns nothing to await, so the stored
  // time is read once before the clock moves.
  beforeEach(async () => {
    finishSync();
    await lastSyncedAt();
    jest.setSystemTime(Date.now() + WEEK);
  });

  it('uploads once the interval has passed, without polling', async () => {
    await start();
    expect(backend.requestsTo(UPLOAD)).toMatchObject([{ data: { syncMode: 'background' } }]);
    expect(await lastSyncedAt()).toBe(Date.now());
    expect(await tracked()).toEqual([
      'BackgroundSyncStarted',
      'BackgroundSyncSubmitted',
      'BackgroundSyncSuccess',
    ]);
    // The sync counts as done once the upload is accepted; nobody waits for the service to finish.
    expect(backend.requestsTo(POLL)).toEqual([]);
  });

  // Each case breaks one gate and expects its reason. Without a stored time the difference is NaN,
  // which is never at least the interval, so the sync isn't due.
  it.each<[string, string, () => unknown]>([
    ['another user', 'notSyncedBefore', () => signIn(people.jonas)],
    ['a guest', 'notSyncedBefore', () => host.signOut()],
    ['limited access', 'noContactPermission', () => checkPermission.mockResolvedValue('limited')],
    ['a millisecond too early', 'notTime', () => jest.setSystemTime(Date.now() - 1)],
    ['no stored time', 'notTime', () => StorageContext.remove(ContextKey.LastSyncedAt)],
  ])("doesn't read the address book for %s", async (_, reason, arrange) => {
    await arrange();
    await start();
    expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
    expect(await tracked()).toEqual(['BackgroundSyncStarted', `BackgroundSyncNotSynced ${reason}`]);
  });

  it('renews its time without contacts', async () => {
    fillAddressBook(0);
    await start();
    expect(await lastSyncedAt()).toBe(Date.now());
    expect(await tracked()).toContain('BackgroundSyncNoContacts');
  });

  it('stays due after a failed upload', async () => {
    backend.faults.set(UPLOAD, { status: 500 });
    await start();
    // Still the time from the setup, so the next start tries again without waiting another week.
    expect(await lastSyncedAt()).toBe(Date.now() - WEEK);
    // Leaves out the first two events, which only say that the sync was started and submitted.
    expect((await tracked()).slice(2)).toEqual(['BackgroundSyncError upload', 'BackgroundSyncError']);
  });

  it('sends nothing when the user changes while the address book is parsed', async () => {
    fillAddressBook(2000);
    const sync = start();
    // Parsing 2,000 contacts takes 40 slices with a timer after each, so this stops early in the
    // work, after the address book was read and before any request.
    await jest.advanceTimersToNextTimerAsync(3);
    expect(host.callsOf('ContactBook', 'getContacts')).toHaveLength(1);
    await signIn(people.jonas);
    await sync;
    expect(backend.requestsTo(`POST ${SYNC}`)).toEqual([]);
    expect(await StorageContext.get(ContextKey.LastSyncedAt)).toBeNull();
  });

  // Calls the upload directly, past the check of the consent, to show that it looks for a
  // signed-in user by itself.
  it("doesn't run for a guest even without its gate", async () => {
    host.signOut();
    await expect(backgroundContactsSync(new SyncSession())).rejects.toMatchObject({
      name: 'SyncStoppedError',
    });
    expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
  });
});
