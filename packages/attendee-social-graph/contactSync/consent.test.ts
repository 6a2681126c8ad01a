/*
 * Checks that the address book is read and uploaded only on the consent of the very user who is
 * signed in. The tests store consent in one situation, change the user with or without an
 * announcement, and then look at what the simulated host and backend were asked. Maya is signed in
 * before each test, and Jonas is the one who must not inherit her consent.
 */
import { permissions, storage } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { refreshSyncState } from '../feedAlerts/refreshSyncState';
import { executeBackgroundContactSync } from './executeBackgroundContactSync';
import { finishSync } from './finishSync';
import { ContextKey, StorageContext } from './StorageContext';
import { agreeToSyncOnceSignedIn, hasAgreedToSync } from './syncConsent';
import { syncContacts } from './syncContacts';

const SYNC = '/socialgraph/api/v1/synchronization';
const uploads = () => backend.requestsTo(`POST ${SYNC}/:id/contacts`);
/**
 * With an interval of 0 the sync is due at once, so the time can't be what stops it.
 */
const backgroundSync = () => executeBackgroundContactSync(0);

/** As after a restart with a slow host, or before its event arrives: storage still takes the user for Maya. */
function changeUserUnannounced() {
  host.state.user = { ...people.jonas, hasContacts: false };
}

// Full access is granted throughout, which leaves the consent as the gate under test.
jest.spyOn(permissions, 'check').mockResolvedValue('granted');
jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => signIn(people.maya));

// Each case leaves consent entries behind that don't belong to the current user: Maya's while the
// host already names Jonas, a guest's before Jonas signs in, and some written straight to storage
// with no owner.
it.each<[string, () => unknown]>([
  [
    'the former user',
    () => {
      finishSync();
      changeUserUnannounced();
    },
  ],
  [
    'a guest',
    async () => {
      await signOut();
      finishSync();
      await signIn(people.jonas);
    },
  ],
  [
    'nobody in particular',
    () =>
      storage.multiSet([
        [ContextKey.HasSyncedOnce, 'true'],
        [ContextKey.LastSyncedAt, '0'],
      ]),
  ],
])("doesn't read the address book on the consent of %s", async (_, arrange) => {
  await arrange();
  // Stops, where it finds another user only now.
  await Promise.allSettled([backgroundSync()]);
  expect(host.callsOf('ContactBook', 'getContacts')).toEqual([]);
});

it('takes the consent of a guest only for the user who signs in next', async () => {
  await signOut();
  agreeToSyncOnceSignedIn();
  await signIn(people.maya);
  expect(await hasAgreedToSync()).toBe(true);

  // The guest's agreement goes to Maya, who signs in first. It is used up by then, so Jonas, who
  // comes after her, gets none of it.
  await signOut();
  agreeToSyncOnceSignedIn();
  await signIn(people.maya);
  await signOut();
  await signIn(people.jonas);
  expect(await hasAgreedToSync()).toBe(false);
});

describe.each([
  ['manual', syncContacts],
  ['background', backgroundSync],
])('the %s sync', (_, sync) => {
  it.each([
    ['opens the synchronization', 1],
    ['sends the numbers', 2],
  ])("stops if the token is another user's when it %s", async (_, swapAtRead) => {
    // The background sync needs this stored consent to get as far as its requests.
    finishSync();
    let reads = 0;
    host.override('AuthenticationBridge', 'getAuthenticationToken', async () => {
      // Swaps the user during the token read itself, the last moment before a request leaves. The
      // first read belongs to the opening request, the second to the one with the numbers.
      if (++reads === swapAtRead) changeUserUnannounced();
      return host.state.user?.token;
    });
    // Caught at once, since the rejection comes while the timers below are still being advanced.
    const outcome = sync().catch(error => error);
    await pass(10_000);
    expect(uploads()).toEqual([]);
    expect(await outcome).toMatchObject({ name: 'SyncStoppedError' });
  });
});

it("doesn't finish the former user's sync, which would count as the next one's consent", async () => {
  await StorageContext.put(ContextKey.ContactBackgroundSyncStateKey, 'inprogress-visible');
  await StorageContext.put(ContextKey.ContactsSyncId, 'hers');
  // The service may not check whose synchronization it is asked about.
  backend.socialGraph.state.synchronizations.hers = {
    userId: people.jonas.id,
    total: 0,
    received: 0,
    polls: 9,
  };
  changeUserUnannounced();
  await expect(refreshSyncState(() => {})).rejects.toMatchObject({ name: 'SyncStoppedError' });
  // `finishSync` would have stored 'true' here.
  expect(await StorageContext.get(ContextKey.HasSyncedOnce)).toBeNull();
});
