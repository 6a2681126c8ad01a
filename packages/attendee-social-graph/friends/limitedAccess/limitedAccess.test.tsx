/*
 * Tests the banner and the upload that follows it through the mounted friends screen, with a
 * simulated host and backend. The permission is mocked, and returns from the settings are acted
 * out with focus and foreground events. What counts is the banner's text on the screen and the
 * upload requests that reached the backend.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import { pass, sendFocus, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, members, people } from 'simulator/services';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { API, mountFriends, openFriends, returnToForeground } from '../../testing';

const banner = () => screen.queryByText('More friends could be waiting');
const uploads = () => backend.requestsTo(`POST ${API}/synchronization/:id/contacts`);
/**
 * Can be called again within a test, to act out a change made in the settings.
 */
const setStatus = (status: 'limited' | 'granted') =>
  jest.spyOn(permissions, 'check').mockResolvedValue(status);

async function pressAdd() {
  fireEvent.press(screen.getByRole('link', { name: 'Add' }));
  await pass();
}

beforeEach(() => {
  host.state.featureFlags.social_graph_limited_contact_access = true;
  setStatus('limited');
});
// Keeps one test's mocked permission from reaching the next.
afterEach(() => jest.restoreAllMocks());

// The first case meets every condition; each of the others breaks exactly one, so a failure points
// to the condition at fault.
it.each([
  { flag: true, status: 'limited', suggestions: 5, hasSynced: true, isShown: true },
  { flag: true, status: 'limited', suggestions: 6, hasSynced: true, isShown: false },
  { flag: true, status: 'granted', suggestions: 5, hasSynced: true, isShown: false },
  { flag: false, status: 'limited', suggestions: 5, hasSynced: true, isShown: false },
  { flag: true, status: 'limited', suggestions: 5, hasSynced: false, isShown: false },
] as const)('decides on the banner: %j', async ({ flag, status, suggestions, hasSynced, isShown }) => {
  host.state.featureFlags.social_graph_limited_contact_access = flag;
  setStatus(status);
  const { hana, yusuf, clara, eli, oskar, dev } = members;
  // The number of matching phone numbers sets the number of suggestions: 5 is the most that still
  // shows the banner, 6 the first that doesn't.
  backend.socialGraph.state.contacts[people.maya.id] = [hana, yusuf, clara, eli, oskar, dev]
    .slice(0, suggestions)
    .map(member => member.phoneNumber);
  await openFriends({ hasSynced });
  expect(banner() !== null).toBe(isShown);
});

it('stands before the followers do, and not only once the suggestions have come', async () => {
  // While the suggestions hang, the banner is undecided, and the list has to wait with it.
  // Otherwise the banner would push down rows already on the screen.
  backend.faults.set(`GET ${API}/recommendations`, 'hang');
  await openFriends({ route: 'friends?tab=followers', hasSynced: true });
  expect(screen.queryByTestId('followers-list')).toBeNull();
  backend.faults.clear();
  await pass();
  expect(screen.getByTestId('followers-list')).toBeOnTheScreen();
  expect(banner()).not.toBeNull();
});

it('stays closed on later visits', async () => {
  await openFriends({ hasSynced: true });
  // What a screen reader offers on the banner, whose buttons it can't reach.
  fireEvent(screen.getByRole('alert'), 'accessibilityAction', { nativeEvent: { actionName: 'close' } });
  await pass();
  expect(banner()).toBeNull();
  // Drops the provider's state, so only the stored closing can keep the banner away on the next
  // mount.
  screen.unmount();
  await mountFriends();
  expect(banner()).toBeNull();
});

it('uploads once when the user comes back with full access, and not before', async () => {
  await openFriends({ hasSynced: true });
  await pressAdd();
  // Back with access still limited: the mark is set, but nothing may be sent yet.
  await returnToForeground();
  expect(uploads()).toEqual([]);

  setStatus('granted');
  // Together with the return to the foreground this sets off more than one check, and still only
  // one upload may follow.
  sendFocus('friends', true);
  await returnToForeground();
  await pass(1000);
  expect(uploads()).toMatchObject([{ data: { syncMode: 'background' } }]);
  expect(banner()).toBeNull();
  // The mark is used up, so later returns don't upload again.
  expect(await StorageContext.get(ContextKey.WaitingForFullContactsAccess)).toBeFalsy();
});

it('uploads nothing for a user who has never agreed to it', async () => {
  await signIn(people.maya);
  // Written directly, because without consent there is no banner to press.
  await StorageContext.put(ContextKey.WaitingForFullContactsAccess, 'true');
  setStatus('granted');
  await mountFriends();
  // Gives an upload that must not happen the time to show itself.
  await pass(1000);
  expect(uploads()).toEqual([]);
});

it("uploads nothing for the next user, who didn't ask for it", async () => {
  await openFriends({ hasSynced: true });
  await pressAdd();
  // The first user's press has left its mark; the screen then opens for somebody else, with full
  // access already granted.
  screen.unmount();
  setStatus('granted');
  await openFriends({ user: people.noor });
  await pass(1000);
  expect(uploads()).toEqual([]);
});

it("uploads nothing for a next user whom the host hasn't announced yet", async () => {
  await openFriends({ hasSynced: true });
  await pressAdd();
  setStatus('granted');
  // Swaps the user under a screen that stays mounted, so the check on return runs for someone
  // other than the one who pressed.
  host.state.user = { ...people.noor, hasContacts: false };
  await returnToForeground();
  await pass(1000);
  expect(uploads()).toEqual([]);
});
