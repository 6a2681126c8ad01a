/*
 * Runs the real screen against a simulated host and backend, and checks rows, toasts, host calls
 * and analytics. The followed organizers are known in two places, the host's own list and the
 * backend's answer, and many tests make the two disagree, fail or arrive late. openList sets the
 * scene, unfollow goes through the sheet, and visitAgain imitates leaving the Account tab and
 * coming back. Time moves through `pass`, so each wait has to cover the requests that it stands
 * for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics, sendFocus, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { profileQueryClient } from '../data/profileQueryClient';
import { openProfile, press } from '../testing';

const { harbour, boilerHouse, newcomer } = organizers;
const FOLLOWING = 'GET /destination/users/:id/following';
const FAILED = 'Something went wrong - please try again';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  // The list of follows outlives its roots.
  await signIn(people.jonas);
  // Signing in as someone and out again drops what the previous test left in the list.
  await signOut();
});
afterEach(() => jest.restoreAllMocks());

/**
 * Opens the list from the profile with the given organizers followed. Recording starts just before
 * the press, so the returned array holds no events of the profile's first showing.
 */
async function openList(followed = [harbour, boilerHouse, newcomer]) {
  await openProfile();
  act(() => host.setFollowedOrganizers(followed.map(({ id }) => id)));
  await pass();
  const { sent: analytics } = recordAnalytics();
  await press('Navigate to Organizers you follow');
  // The host repeats it to each new subscriber.
  sendFocus('account', true);
  return analytics;
}

/**
 * Both presses are found by accessible label, which is why the row's options label must contain
 * the name.
 */
async function unfollow({ name }: { name: string }) {
  await press(`More options for ${name}`);
  await press('Unfollow organizer');
}

// Two of the three organizers remain after the unfollow, so the second MyProfileFollowing event
// again says 'true'. It is sent because the list is a new one, although the user never left the
// screen.
it('unfollows from the sheet, and reports each list that it has shown', async () => {
  const analytics = await openList();
  await unfollow(boilerHouse);
  expect(screen.getByText('Unfollowed organizer')).toBeOnTheScreen();
  expect(screen.queryByText(boilerHouse.name)).toBeNull();
  expect(host.callsOf('FollowOrganizersBridge', 'removeFollowedOrganizer')).toEqual([
    [boilerHouse.id, 'user_profile', 'account'],
  ]);
  await press('Go back');
  expect(analytics).toEqual([
    ['OrganizersYouFollow', undefined],
    ['MyProfileFollowing', { category: 'user_profile', has_organisers: 'true' }],
    ['OrganizersYouFollowMenu', undefined],
    ['UnfollowOrganizerClick', undefined],
    ['UnfollowOrganizerSuccessful', undefined],
    ['MyProfileFollowing', { category: 'user_profile', has_organisers: 'true' }],
    ['Back', { previous_page: 'organizers_you_follow' }],
    ['MyProfile', expect.anything()],
  ]);
});

// The host believes that nobody is followed while the screen still shows harbour. A toggle would
// add the organizer here, so the test demands a removal and no addition.
it("unfollows an organizer that the host's own list lacks", async () => {
  await openList();
  act(() => host.send('followedCreatorsEvent', { identifier: '', ids: [] }));
  await unfollow(harbour);
  expect(host.callsOf('FollowOrganizersBridge', 'addFollowedOrganizer')).toEqual([]);
  expect(host.state.followedOrganizers).not.toContain(harbour.id);
});

// The override only announces a shorter list and leaves the backend's answer alone. For [harbour,
// boilerHouse] it sends boilerHouse's id, for [harbour] an empty list.
it.each([
  ['one of several', [harbour, boilerHouse]],
  ['the only one', [harbour]],
])('hides who was unfollowed, %s, though the platform still lists them', async (_which, followed) => {
  await openList(followed);
  const ids = followed.map(({ id }) => id);
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', async (_id, _source, identifier) =>
    host.send('followedCreatorsEvent', { identifier, ids: ids.slice(1) }),
  );
  await unfollow(harbour);
  expect(screen.queryByText(harbour.name)).toBeNull();
  await visitAgain();
  // A host list without harbour must not bring the row back either.
  act(() => host.send('followedCreatorsEvent', { identifier: '', ids: [newcomer.id] }));
  await pass(500);
  expect(screen.queryByText(harbour.name)).toBeNull();

  await pass(20_000);
  // A later list that contains harbour again counts as a new follow, so hiding must not last for
  // good.
  act(() => host.setFollowedOrganizers(ids, "the organizer's page"));
  await pass(500);
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();
});

// Both presses run before a new render, so both handlers still see the chosen organizer. Clearing
// that choice cannot stop the second one; the guard around the unfollow has to.
it('unfollows once for two presses in a frame', async () => {
  await openList();
  await press(`More options for ${harbour.name}`);
  const button = screen.getByRole('button', { name: 'Unfollow organizer' });
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pass(500);
  expect(host.callsOf('FollowOrganizersBridge', 'removeFollowedOrganizer')).toHaveLength(1);
  expect(host.state.followedOrganizers).not.toContain(harbour.id);
});

// A refusal leaves the row in place besides showing the error.
it('says when the host refuses', async () => {
  await openList();
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', () => Promise.reject(new Error('no')));
  await unfollow(harbour);
  expect(screen.getByText(FAILED)).toBeOnTheScreen();
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();
});

/**
 * Takes the focus away first, because a return needs a departure before it, then waits for the
 * refresh.
 */
async function visitAgain() {
  for (const hasFocus of [false, true]) sendFocus('account', hasFocus);
  await pass(2000);
}

// Covers both ways out of the failure view, the button and a new visit. The route opens the list
// directly, so its first load is the one that fails.
it.each([
  ['for a press', () => press('Try Again')],
  ['on a later visit', visitAgain],
])('loads the list after a failure %s, and keeps it when a refresh fails', async (_when, tryAgain) => {
  host.state.accounts[people.maya.id] = { bookmarks: [], followedOrganizers: [harbour.id] };
  backend.faults.set(FOLLOWING, { status: 500 });
  await openProfile({ route: 'organizers_you_follow' });
  await pass(2000);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
  backend.faults.clear();
  await tryAgain();
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();

  // From here on there are rows to lose: neither a failed refetch nor a failed visit may replace
  // them with the failure view.
  backend.faults.set(FOLLOWING, { status: 500 });
  // `void` keeps the promise from `act`, which would otherwise turn asynchronous and want
  // awaiting.
  act(() => void profileQueryClient.refetchQueries());
  await pass(2000);
  await visitAgain();
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();
});

// The profile's own load fails first, and opening the list must not inherit that failure.
it('loads the list when the Account tab has failed to', async () => {
  backend.faults.set(FOLLOWING, { status: 500 });
  await openProfile();
  await pass(5000);
  backend.faults.clear();
  act(() => host.setFollowedOrganizers([harbour.id]));
  await press('Navigate to Organizers you follow');
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();
});

it('no longer lists who was unfollowed elsewhere, also when an earlier refresh hangs', async () => {
  await openList([harbour, boilerHouse]);
  backend.faults.set(FOLLOWING, 'hang');
  await visitAgain();
  backend.faults.forget();
  // Assigned directly, not through setFollowedOrganizers, so the next visit has to find the
  // change.
  host.state.followedOrganizers = [harbour.id];
  await visitAgain();
  expect(screen.queryByText(boilerHouse.name)).toBeNull();
  expect(screen.getByText(harbour.name)).toBeOnTheScreen();
});

// The visit comes first and its refresh still finds both organizers. Only the host's later message
// can remove the row.
it('hears of an unfollow that the host has made only after the user was back', async () => {
  await openList([harbour, boilerHouse]);
  await visitAgain();
  act(() => host.setFollowedOrganizers([harbour.id], "the organizer's page"));
  await pass(500);
  expect(screen.queryByText(boilerHouse.name)).toBeNull();
});

// An empty list is a valid result, so a failed refresh must not be taken for a first load that
// failed.
it('goes on saying that nobody is followed when a refresh fails', async () => {
  await openList([]);
  backend.faults.set(FOLLOWING, { status: 500 });
  await visitAgain();
  act(() => void profileQueryClient.refetchQueries());
  await pass(2000);
  expect(screen.getByText('Discover things to do')).toBeOnTheScreen();
});

// Holds the host's confirmation back until another user has signed in. The unfollow then ends as
// an account change, which shows neither toast and skips the success event.
it("says nothing to the next user about a former user's unfollow", async () => {
  const analytics = await openList();
  let confirm = () => {};
  // The executor runs at once, so `confirm` is the real resolver before it is used; the empty
  // function only satisfies the compiler.
  const confirmed = new Promise<void>(resolve => {
    confirm = resolve;
  });
  host.override('FollowOrganizersBridge', 'removeFollowedOrganizer', () => confirmed);
  await unfollow(harbour);
  await signIn(people.jonas);
  confirm();
  await pass();
  expect(screen.queryByText('Unfollowed organizer')).toBeNull();
  expect(screen.queryByText(FAILED)).toBeNull();
  expect(analytics.map(([name]) => name)).not.toContain('UnfollowOrganizerSuccessful');
});

// The order matters: unfollowing the only organizer is what brings up the empty view with its
// Discover button, so that step comes last.
it('leads to the organizer, to the contact form, and from an empty list to Discover', async () => {
  await openList([harbour]);
  fireEvent.press(screen.getByText(harbour.name));
  fireEvent.press(screen.getByRole('button', { name: 'Contact Organizer' }));
  await unfollow(harbour);
  await press('Discover things to do');
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
    `/organizer?id=${harbour.id}`,
    `/contact_organizer?id=${harbour.id}`,
    '/home',
  ]);
});
