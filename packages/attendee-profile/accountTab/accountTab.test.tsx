/*
 * Runs the Account tab against a simulated host and backend and checks its rows, its behaviour
 * when requests fail or hang, its analytics and the sign-out. A test prepares the state of `host`
 * or the faults of `backend`, opens the profile, presses controls by name and lets time pass
 * before it looks at the screen. The order matters: faults set before `openProfile` hit the first
 * load, and `recordAnalytics` called after it leaves out the events of the opening.
 */
import { renderHook, screen } from '@testing-library/react-native';
import { locales } from 'attendee-common';
import {
  installBackButton,
  pass,
  poseAs,
  recordAnalytics,
  sendFocus,
  signIn,
  signOut,
  tap,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { openProfile, press } from '../testing';
import { useReportTitleMismatch } from './topBar/useReportTitleMismatch';

/**
 * The first argument of each navigation call is the path that the host was asked to open.
 */
const openedPaths = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);
/**
 * `shownTitles` filters this list, so the expected titles must follow its order, whatever their
 * order on the screen.
 */
const titles = ['Linked accounts', 'Sync calendar', 'Suggest improvements', 'Rate our app', '9.1.0 (1)'];
const shownTitles = () => titles.filter(title => screen.queryByText(title));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it.each([
  ['production', 'prod', false, ['Linked accounts', '9.1.0 (1)']],
  ['a test build', 'qa', true, ['Sync calendar', 'Suggest improvements', 'Rate our app']],
])('lists what there is in %s', async (_build, environment, flag, expected) => {
  // The flag and the row for linked accounts are opposites in both cases: off with the row in
  // production, on without it in the test build.
  host.state.environmentName = environment;
  host.state.featureFlags.enable_profile_linked_accounts = flag;
  await openProfile();
  expect(shownTitles()).toEqual(expected);
});

it.each([
  ['ios', 1],
  ['android', 5],
] as const)('lists the tools for developers on %s', async (platform, count) => {
  poseAs(platform);
  host.state.developerSettings = true;
  await openProfile();
  expect(screen.getByText('Debug')).toBeTruthy();
  // An exact count also catches a tool that shows on the wrong platform. Five matches from four
  // alternatives are possible because several titles can match the same one.
  expect(screen.getAllByText(/^(Feature Flags.*|Tweaks|Age Signals|Developer Settings)$/)).toHaveLength(
    count,
  );
});

it('asks for interests only once it knows that the user has none', async () => {
  // As long as this request fails the interests are unknown, which must not pass for having none.
  backend.faults.set('GET /destination/users/me/tags', { status: 500 });
  await openProfile({ user: people.jonas });
  await pass(2000);
  expect(screen.queryByText('Tell us what you love')).toBeNull();
  backend.faults.clear();
  // Losing and regaining the focus loads the tags again, now without the fault, and only then may
  // the prompt appear.
  for (const hasFocus of [false, true]) sendFocus('account', hasFocus);
  await pass(500);
  expect(screen.getByText('Tell us what you love')).toBeTruthy();
});

it('no longer asks for interests that the user has chosen in the onboarding', async () => {
  await openProfile({ user: people.jonas });
  expect(screen.getByText('Tell us what you love')).toBeTruthy();
  // Saves straight to the backend, past the app, which can learn of it only by loading again on
  // the next focus.
  await backend.platform('POST', 'destination/users/me/tags/save/', { tags: ['103'] }, people.jonas);
  for (const hasFocus of [false, true]) sendFocus('account', hasFocus);
  await pass(500);
  expect(screen.queryByText('Tell us what you love')).toBeNull();
});

it('asks no user for interests whose own could not be loaded, also after a new one could not be saved', async () => {
  // With both requests failing, the app never gets a list of interests that it could take for
  // empty.
  for (const endpoint of ['GET /destination/users/me/tags', 'POST /destination/users/me/tags/save'])
    backend.faults.set(endpoint, { status: 500 });
  await openProfile();
  for (const name of ['Navigate to Interests', 'Music', 'Folk', 'Go back']) await press(name);
  await pass(2000);
  expect(screen.queryByText('Tell us what you love')).toBeNull();
});

it.each([
  ['GET /users/me', /Jonas|attended|Follow|Add a location/, 'Something went wrong'],
  ['GET /profile/api/users/me/private-profile', /Follow/, 'Jonas Okafor'],
  ['GET /users/me/orders', /attended/, 'Jonas Okafor'],
])('shows nothing in place of what %s would tell', async (endpoint, unknown, known) => {
  // Without a place the tab could offer to add one; in the first case even that must not show
  // while the user is unknown.
  host.state.place = null;
  backend.faults.set(endpoint, { status: 500 });
  await openProfile({ user: people.jonas });
  await pass(5000);
  expect(screen.getByText(known)).toBeOnTheScreen();
  // Text hidden from accessibility does not count, so a placeholder may keep its place in the
  // tree.
  expect(screen.queryByText(unknown, { includeHiddenElements: false })).toBeNull();
});

it.each(['GET /profile/api/users/me/private-profile', 'GET /destination/users'])(
  "shows the user's name without the counts while %s hangs, and the counts when they come",
  async endpoint => {
    // A request that hangs brings neither data nor an error, so the name must not wait for it.
    backend.faults.set(endpoint, 'hang');
    await openProfile();
    await pass(15_000);
    expect(screen.getByText('Maya Lindqvist')).toBeOnTheScreen();
    expect(screen.queryByText(/Following/, { includeHiddenElements: false })).toBeNull();
    backend.faults.clear();
    // The counts have to come by themselves, without a press or a new focus.
    await pass(500);
    expect(screen.getByText(/Following/)).toBeOnTheScreen();
  },
);

it.each([
  ['userProfile', 'Navigate to Friends', []],
  ['editProfile', 'Close account', []],
  ['organizers_you_follow', 'Contact Organizer', [organizers.harbour.id]],
  ['organizers_you_follow', 'Discover things to do', []],
])('opens one page of the host for two quick presses, on %s: %s', async (route, name, followedOrganizers) => {
  // What the user follows decides which button the page has: one organizer to contact, or none and
  // a suggestion to discover things.
  host.state.accounts[people.maya.id] = { bookmarks: [], followedOrganizers };
  await openProfile({ route });
  await press(name);
  await press(name);
  expect(openedPaths()).toHaveLength(1);
});

it('reports each row and leads to its page of the host', async () => {
  await openProfile();
  // Starts after the opening, so the view of the tab is not in `sent` and the list holds the
  // presses alone.
  const { sent } = recordAnalytics();
  const rows = [
    ['Friends', 'GoToYourFriends', '/profile/following'],
    ['Browse Help Center', 'ViewHelp', '/profile/help_center'],
    ['Suggest improvements', 'SuggestImprovements', '/profile/suggest_improvements'],
    ['Terms of Service', 'TermsOfService', '/profile/terms_of_service'],
    ['Privacy', 'PrivacyPolicy', '/profile/privacy_policy'],
    ['Accessibility', 'Accessibility', '/profile/accessibility_policy'],
    ['Cookies', 'CookiePolicy', '/profile/cookies_policy'],
  ] as const;
  for (const [title] of rows) await press(`Navigate to ${title}`);
  // Comparing whole lists also proves the order and that no row reports twice.
  expect(sent.map(([event]) => event)).toEqual(rows.map(([, event]) => event));
  expect(openedPaths()).toEqual(rows.map(([, , path]) => path));
});

it('marks Friends as new until its first press, also for the next user', async () => {
  // Starts before the opening here, because the view event of the opening is what the test
  // compares.
  const { sent } = recordAnalytics();
  await openProfile();
  expect(screen.getByText('NEW')).toBeTruthy();
  await press('Navigate to Friends');
  expect(screen.queryByText('NEW')).toBeNull();
  // The second opening is a fresh mount for another user, so the mark must be remembered outside
  // the component and apart from the account.
  screen.unmount();
  await openProfile({ user: people.jonas });
  expect(screen.queryByText('NEW')).toBeNull();
  // One view for each opening: the first still with the mark, the second without.
  expect(sent.filter(([name]) => name === 'MyProfile').map(([, params]) => params)).toEqual([
    { category: 'user_profile', logged: 'true', label_new: 'friends' },
    { category: 'user_profile', logged: 'true', label_new: '-' },
  ]);
});

it('refreshes and reports itself whenever it comes into view', async () => {
  poseAs('android');
  const pressBack = installBackButton();
  const { sent } = recordAnalytics();
  await openProfile();
  // In this order: reported views, syncs of the badge, requests for the profile.
  const counts = () => [
    sent.filter(([name]) => name === 'MyProfile').length,
    host.callsOf('AccountBadgeBridge', 'syncBadge').length,
    backend.requests.filter(({ path }) => path === '/users/me').length,
  ];
  // Only the requests start again from zero; views and syncs include the opening. One return
  // therefore gives 2, 2 and 1, and the next one 3, 3 and 2.
  backend.requests = [];

  sendFocus('account', false);
  sendFocus('account', true);
  await pass(500);
  expect(counts()).toEqual([2, 2, 1]);

  // Leaves by a screen within the app and comes back with the Android back button, where the first
  // return came from the host's focus events.
  await press('Navigate to Version');
  pressBack();
  await pass(500);
  expect(counts()).toEqual([3, 3, 2]);
});

it('takes a place with the first tap while the keyboard is open', async () => {
  host.state.place = null;
  await openProfile();
  await press('Add a location');
  await press('Search for a location');
  await pass(700);
  // By default a React Native scroll view spends the first tap on closing the keyboard, and the
  // button under it gets nothing. Here one tap has to do both.
  tap(screen.getByRole('button', { name: 'Miami, Florida' }), { isTyping: true });
  await pass(500);
  expect(screen.getByText(/Miami/)).toBeTruthy();
  expect(screen.queryByText('Popular locations')).toBeNull();
});

it('closes the question for a location when another user signs in', async () => {
  host.state.place = null;
  await openProfile();
  await press('Add a location');
  expect(screen.getByText('Set your location')).toBeTruthy();
  // The sheet is still open at this point, so an open state that outlived the user would show up
  // for the next one.
  await signOut();
  await signIn(people.jonas);
  await pass(500);
  expect(screen.getByText('Jonas Okafor')).toBeTruthy();
  expect(screen.queryByText('Set your location')).toBeNull();
});

describe('signing out', () => {
  // Other events may be sent in between, so only the names that begin with "Logout" are compared.
  const events = (sent: [string, unknown][]) =>
    sent.map(([name]) => name).filter(name => name.startsWith('Logout'));

  it('asks first, and removes the dot of the tab at once', async () => {
    host.override('AuthenticationBridge', 'logout', () => undefined);
    await openProfile();
    const { sent } = recordAnalytics();
    await press('Sign out');
    await press('Cancel');
    expect(screen.queryByText('Are you sure you want to sign out?')).toBeNull();
    await press('Sign out');
    await press('Continue to sign out');
    // Two rounds: the first attempt is cancelled, the second succeeds.
    expect(events(sent)).toEqual(['LogoutAttempt', 'LogoutCancel', 'LogoutAttempt', 'LogoutSuccess']);
    expect(screen.getByText('Sign in to find fun things to do')).toBeTruthy();
    // Only the last call counts, as the badge may have been set before; null takes the dot off the
    // profile tab.
    expect(host.callsOf('UserNotificationsBadge', 'setBadge').at(-1)).toEqual([null, 'profile']);
  });

  it('keeps the user on the tab when the host refuses', async () => {
    // The rejection must not sign the user out on the app's side, so the name has to remain.
    host.override('AuthenticationBridge', 'logout', () => Promise.reject(new Error('busy')));
    await openProfile();
    await press('Sign out');
    await press('Continue to sign out');
    expect(screen.getByText('Maya Lindqvist')).toBeTruthy();
  });
});

it.each([
  ['en-US', 'Konto', 1],
  ['en-US', 'Account', 0],
  ['de-DE', 'Konto', 0],
])('on a phone in %s, reports the title "%s" %i times', (languageTag, title, reports) => {
  jest.spyOn(locales, 'preferred').mockReturnValue([{ languageTag, languageCode: '' }]);
  renderHook(() => useReportTitleMismatch(title));
  // With 0 reports `Array(0)` gives an empty list, so the last two cases demand no call at all: an
  // English title on an English phone, and a German one on a German phone.
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toEqual(
    Array(reports).fill([
      {
        feature: 'UserProfile',
        label: 'language_mismatch',
        attributes: { locales: languageTag, expected: 'Account', current: title },
      },
    ]),
  );
});
