/*
 * Tests that the dot on the host's profile tab follows the notifications through sign-in,
 * sign-out, failures and the user's return. The provider is mounted without a screen, or the whole
 * profile is opened, and the calls that reach the simulated host are compared in order. Simulated
 * time has to pass after mounting, since the first call precedes the response.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { render } from '@testing-library/react-native';
import { leaveApp, pass, poseAs, returnToApp, sendFocus, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { profileQueryClient } from '../../data/profileQueryClient';
import { openProfile } from '../../testing';
import { AccountBadgeSyncProvider } from './AccountBadgeSyncProvider';
import { syncAccountBadge } from './accountBadge';

const NOTIFICATIONS = 'GET /users/:id/notifications';
/**
 * Swaps the arguments to put the tab first: setBadge('', 'profile') reads as ['profile', ''],
 * which is a shown dot, and null in second place is none.
 */
const badges = () => host.callsOf('UserNotificationsBadge', 'setBadge').map(([badge, tab]) => [tab, badge]);

async function mountBadge() {
  render(
    <QueryClientProvider client={profileQueryClient}>
      <AccountBadgeSyncProvider>{null}</AccountBadgeSyncProvider>
    </QueryClientProvider>,
  );
  await pass(2000);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The client is shared by the whole module, so one test's cached notifications would otherwise
  // answer the next test's request.
  profileQueryClient.clear();
});

// The first call comes before the response, the second after it. Slicing off these two leaves what
// the sign-out caused.
it('shows the dot for unviewed notifications, and removes it at sign-out', async () => {
  await signIn(people.maya);
  await mountBadge();
  expect(badges()).toEqual([
    ['profile', null],
    ['profile', ''],
  ]);
  await signOut();
  await pass(2000);
  expect(badges().slice(2)).toEqual([['profile', null]]);
});

// A single call is expected even after a response, because the effect runs again only when the
// boolean changes.
it.each([
  ['for a guest, without a request', null, 0],
  ['when nothing is unviewed', people.noor, 1],
])('shows no dot %s', async (_when, user, requests) => {
  if (user) await signIn(user);
  await mountBadge();
  expect(badges()).toEqual([['profile', null]]);
  expect(backend.requestsTo(NOTIFICATIONS)).toHaveLength(requests);
});

// The override throws inside setAccountBadge, which catches and logs it, so that rendering goes
// on.
it('shows no dot when the notifications fail, and survives a badge that the host refuses', async () => {
  backend.faults.set(NOTIFICATIONS, { statusCode: 500 });
  host.override('UserNotificationsBadge', 'setBadge', () => {
    throw new Error('no tab bar');
  });
  await signIn(people.maya);
  await mountBadge();
  expect(badges()).toEqual([['profile', null]]);
  // One retry.
  expect(backend.requestsTo(NOTIFICATIONS)).toHaveLength(2);
});

it.each([
  ['android', 1],
  ['ios', 0],
] as const)("asks %s's host for its own badge %i times", async (platform, calls) => {
  poseAs(platform);
  await syncAccountBadge();
  expect(host.callsOf('AccountBadgeBridge', 'syncBadge')).toHaveLength(calls);
});

// The notifications are swapped on the backend while the app is away, so only a new fetch on
// return can bring up the dot. Earlier calls don't matter here, hence the look at the last one
// alone.
it('shows the dot for what has come while the user was away, also when they come back to another tab', async () => {
  const { maya, noor } = people;
  await openProfile({ user: noor });
  sendFocus('account', false);
  backend.notifications.state.notifications[noor.id] = backend.notifications.notificationsOf(maya.id);
  leaveApp();
  await returnToApp();
  await pass(500);
  expect(badges().at(-1)).toEqual(['profile', '']);
});
