/*
 * Runs the friends screen against a simulated host and backend, and checks what the user sees next
 * to what reaches analytics, the native bridge and storage. A test sets its faults or storage
 * first, opens the screen, lets time go by with `pass`, and then reads the recorded calls. The
 * lists live in `socialGraphQueryClient`, which outlives a mounted screen, so some tests mount
 * twice or change the user to see what is left over from before.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { setLocale, shareSheet, storage } from 'attendee-common';
import { pass, recordAnalytics, signIn, signOut, swipeToPage } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, members, people } from 'simulator/services';
import { socialGraphQueryClient } from '../data/socialGraphQueryClient';
import { setContactsPermission } from '../onboarding/testing';
import { API, isListed, mountFriends, openFriends, press } from '../testing';

let analytics: ReturnType<typeof recordAnalytics>;
// A new recording for each test, so the lists of event names below hold nothing from an earlier
// one.
beforeEach(() => {
  analytics = recordAnalytics();
});
// Undoes the spies, such as the one on the share sheet, even when a test has failed halfway.
afterEach(() => jest.restoreAllMocks());

const selectedTab = () => screen.getByRole('tab', { selected: true });
/**
 * Reads the label from the first argument of each bridge call, in the order of the calls.
 */
const tracesOf = (method: 'startTrace' | 'stopTrace') =>
  host.callsOf('DevTrackerBridge', method).map(([trace]) => (trace as { label: string }).label);

// The key of a tab is compared exactly: "followers" opens the second tab, while "Followers"
// matches nothing and falls back to the first, as does a missing route. The last row reaches the
// same screen through a path with a leading slash.
it.each([
  [undefined, 'Following (5)'],
  ['friends?tab=followers', 'Followers (4)'],
  ['friends?tab=Followers', 'Following (5)'],
  ['/socialFriendManagement?tab=followers', 'Followers (4)'],
])('opens the route %s on "%s", without the tab bar of the host', async (route, title) => {
  await openFriends({ route });
  expect(selectedTab()).toHaveTextContent(title);
  expect(host.callsOf('NativeNavigation', 'setTabBarHidden').at(-1)).toEqual(['friends', true]);
});

it('shows no counts and no dot until the lists have loaded', async () => {
  // With the request hanging, the lists stay in their loading state, where the counts are
  // undefined and the tab titles carry no number.
  backend.faults.set(`GET ${API}/relationships`, 'hang');
  await openFriends();
  expect(screen.getByRole('tab', { name: 'Following' })).toBeVisible();
  expect(screen.queryByTestId('notification-badge')).toBeNull();

  // Clearing the fault lets the lists arrive without opening the screen again.
  backend.faults.clear();
  await pass();
  expect(screen.getByRole('tab', { name: 'Followers (4)' })).toBeVisible();
  expect(screen.getByTestId('notification-badge')).toBeVisible();
});

it('reports tab presses but not swipes, and a screen view for the tab that is shown', async () => {
  await openFriends({ hasSynced: true });
  // The swipe changes the tab without a press, so it may add the screen view "Followers" but no
  // "FollowersTabClick". The press that follows is on the tab already selected, and adds the click
  // but no second screen view. That gives the three names below, in this order.
  swipeToPage(1);
  await pass();
  expect(selectedTab()).toHaveTextContent('Followers (4)');
  fireEvent.press(selectedTab());

  expect(analytics.names.filter(name => name.startsWith('Follow'))).toEqual([
    'Following',
    'Followers',
    'FollowersTabClick',
  ]);
  // The values are the texts "true" and "false", not booleans, so a comparison with `true` would
  // fail.
  expect(analytics.params.Following).toMatchObject({
    hasFollowers: 'true',
    hasFollowings: 'true',
    hasPhoneNumberVerified: 'true',
    hasSyncContacts: 'true',
    hasGivenContactPermission: 'false',
  });
  expect(analytics.params.Followers).toMatchObject({
    hasRequests: 'true',
    hasFollowers: 'true',
  });
});

it('ends its traces once per visit, also when the lists are cached', async () => {
  await openFriends();
  screen.unmount();
  // The second mount finds the lists in the query client and has no loading phase to wait for. The
  // traces must still end, hence two starts and two stops per label: one for each visit.
  await mountFriends();
  for (const label of ['friends_management_tti', 'ReactSocialGraph']) {
    expect(tracesOf('startTrace').filter(each => each === label)).toHaveLength(2);
    expect(tracesOf('stopTrace').filter(each => each === label)).toHaveLength(2);
  }
  expect(host.callsOf('DevTrackerBridge', 'stopStartupTrace')).toEqual([['social-graph'], ['social-graph']]);
});

it('closes its container when there is no screen to go back to', async () => {
  await openFriends();
  fireEvent.press(screen.getByTestId('back-button'));
  expect(host.callsOf('NativeNavigation', 'close')).toEqual([['friends']]);
});

it('marks the requests as seen, for this user only', async () => {
  // A hidden count left in storage from before. Opening the screen has to remove it as well as
  // store the number of requests seen, here 2.
  await storage.set('followerRequestHiddenCount', '1');
  await openFriends();
  expect(await storage.get('followerRequestCount')).toBe('2');
  expect(await storage.get('followerRequestHiddenCount')).toBeNull();

  // The stored count belongs to one user. If it survived signing out, the next user's requests
  // would be measured against it.
  await signOut();
  expect(await storage.get('followerRequestCount')).toBeNull();
});

it('confines a failed list of followers to its tab, and marks nothing as seen', async () => {
  // Only the incoming list fails. The outgoing one still loads, so the first tab shows its people
  // while the title of the second has no count.
  backend.faults.set(`GET ${API}/relationships/follow/in`, { status: 500 });
  await openFriends();
  await pass(10_000);
  expect(isListed(members.kenji)).toBe(true);
  expect(screen.getByRole('tab', { name: 'Followers' })).toBeVisible();
  // Nothing was shown, so nothing may count as seen: a stored number here would hide requests the
  // user has never had on screen.
  expect(await storage.get('followerRequestCount')).toBeNull();
  expect(host.callsOf('DevTrackerBridge', 'stopStartupTrace')).toContainEqual(['social_graph']);

  swipeToPage(1);
  await pass();
  // The fault has to go before the press, or the retry would fail like the first attempt.
  backend.faults.clear();
  await press('Try Again');
  expect(isListed(members.malik)).toBe(true);
  expect(analytics.names).toContain('ErrorScreenShown');
});

describe('after a change of user', () => {
  const route = 'friends?tab=followers';
  // Hidden elements count too, because a name in the tab that is out of view would also be a
  // leftover of the former user.
  const mentionsOfFormerPeople = () => screen.queryAllByText(/Malik|Sofia/, { includeHiddenElements: true });

  it("neither restores nor reports the former user's action that fails late", async () => {
    await openFriends({ route });
    // The decline is held open across the change of user. The lists are then made to hang as well,
    // so that what is on screen after signing in can't come from a fresh response.
    backend.faults.set(`DELETE ${API}/relationships`, 'hang');
    await press('Decline the request of Malik Thompson');
    backend.faults.set(`GET ${API}/relationships`, 'hang');
    await signIn(people.noor);
    expect(isListed(members.sofia)).toBe(false);

    // Emptied after the sign-in, so that the expectation below covers only what the late failure
    // reports.
    analytics.names.length = 0;
    backend.online = false;
    // Releases the decline alone, while the backend is offline, so it ends in an error. The lists
    // keep hanging.
    backend.faults.clear(`DELETE ${API}/relationships`);
    await pass(500);
    expect(mentionsOfFormerPeople()).toHaveLength(0);
    expect(screen.queryByText('Error declining follow request')).toBeNull();
    expect(analytics.names).toEqual([]);
    // A mutation left in the cache would still hold the former user's action.
    expect(socialGraphQueryClient.getMutationCache().getAll()).toHaveLength(0);
  });

  it("doesn't name the person whom the former user was accepting", async () => {
    await openFriends({ route });
    backend.faults.set(`PUT ${API}/relationships`, 'hang');
    await press(`Accept, ${members.malik.name}`);
    await signIn(people.noor);
    // Here the held request is released with the backend online, so neither the toast for a
    // success nor the one for a failure may name the person.
    backend.faults.clear();
    await pass(500);
    expect(mentionsOfFormerPeople()).toHaveLength(0);
    expect(screen.queryByText('Error accepting follower')).toBeNull();
  });

  it("closes the former user's toast", async () => {
    await openFriends({ route });
    // This time the request isn't held, so its toast can open before the user changes.
    await press(`Accept, ${members.malik.name}`);
    await signIn(people.noor);
    await pass(500);
    expect(mentionsOfFormerPeople()).toHaveLength(0);
    expect(socialGraphQueryClient.getMutationCache().getAll()).toHaveLength(0);
  });
});

it.each([
  [true, ['InviteFriends', 'InviteFriendsSuccess']],
  [false, ['InviteFriends']],
])('reports an invitation as sent only if it was shared: %s', async (shared, events) => {
  // The share sheet also resolves when the user closes it without sharing. Only `shared` tells the
  // two apart: true adds "InviteFriendsSuccess", false leaves "InviteFriends" alone.
  const open = jest.spyOn(shareSheet, 'open').mockResolvedValue({ shared });
  await openFriends({ user: people.noor, route: 'friends?tab=followers' });
  await press('Send invites');
  expect(open).toHaveBeenCalledWith({
    message:
      "Check out the Quorvia app and let's plan something fun together!\n\nhttps://www.quorvia.example/l/quorvia-updated-app-sg/",
  });
  expect(analytics.names.filter(name => name.startsWith('Invite'))).toEqual(events);
});

it.each([
  ['the invitation', { user: people.noor }, 'Freunde finden'],
  ['the headings', { user: people.maya, fontScale: 1.5 }, 'Gefolgt'],
])(
  'shows %s in the language of the user, whose texts come after the app has started',
  async (_, options, text) => {
    await openFriends(options);
    // The language changes after the screen has mounted. Texts translated once, when their module
    // loaded, would stay in the first language.
    await act(() => setLocale('de'));
    const translated = within(screen.getByTestId('following-list')).queryAllByText(text);
    // Set back before the expectation, so that a failure can't leave German behind for the next
    // tests.
    await act(() => setLocale('en_US'));
    expect(translated).toHaveLength(1);
  },
);

describe('a user who follows nobody', () => {
  const pressInEmptyState = (name: string) => press(name, within(screen.getByTestId('following-list')));

  // The phone number is already verified, which leaves the contacts as the subject of these tests.
  beforeEach(() => {
    backend.socialGraph.state.phones[people.noor.id] = {
      phoneNumber: '+14155550199',
      verificationState: 'VERIFIED',
    };
  });

  it('is led to the contacts permission before the first sync', async () => {
    const request = setContactsPermission('denied');
    await openFriends({ user: people.noor });
    await pressInEmptyState('Find friends');
    // The first press only opens the next screen. The system's question comes with the second
    // "Find friends", on that screen.
    expect(request).not.toHaveBeenCalled();
    expect(screen.getByText('Find and follow friends')).toBeVisible();
    await press('Find friends');
    expect(request).toHaveBeenCalledWith('contacts');
    expect(analytics.names).toContain('SyncContactsButtonClicked');
    expect(analytics.names).not.toContain('CantAccessContacts');
  });

  it('is asked to invite friends after it', async () => {
    setContactsPermission('granted');
    // Access is granted but the phone has no contacts, so the sync finishes without finding anyone
    // to follow.
    host.state.contacts = [];
    await openFriends({ user: people.noor });
    await pressInEmptyState('Find friends');
    await press('Find friends');
    await press('Close');
    // Coming back gives the screen focus, and the empty state reads again whether contacts were
    // synced. With no followers it then moves from finding friends to inviting them.
    expect(screen.getByText('Get the party started')).toBeVisible();
    await pressInEmptyState('Send invites');
    expect(analytics.names).toContain('InviteFriends');
  });

  it('is led to their followers, in the same screen, if they have any', async () => {
    backend.relationships.request(members.dev.id, people.noor.id);
    // A request that is accepted makes one confirmed follower, hence "Followers (1)" below.
    backend.relationships.accept(members.dev.id, people.noor.id);
    await openFriends({ user: people.noor, hasSynced: true });
    await pressInEmptyState('Send invites');
    expect(selectedTab()).toHaveTextContent('Followers (1)');
    // One title, hidden ones included, shows that the link changed the tab and didn't stack a
    // second copy of the screen.
    expect(screen.getAllByText('Friends', { includeHiddenElements: true })).toHaveLength(1);
    expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([]);
    expect(analytics.names).not.toContain('InviteFriends');
  });
});
