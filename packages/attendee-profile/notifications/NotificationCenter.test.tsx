/*
 * Drives the notification center against a simulated backend and checks when notifications become
 * viewed, read or unviewed. The tests compare three things: the dots on screen, the status updates
 * sent, and the status that the backend has stored. Focus, leaving the app and covering the screen
 * are simulated, because a notification may count as viewed only while the user can see it.
 * Hanging or failing requests expose the time between a press and its confirmation.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import {
  leaveApp,
  pass,
  poseAs,
  renderInRoot,
  returnToApp,
  sendFocus,
  signIn,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { profileQueryClient } from '../data/profileQueryClient';
import { ROUTES } from '../Routes';
import { openProfile } from '../testing';
import { NotificationCenter } from './NotificationCenter';

const NOTIFICATIONS = 'GET /users/:id/notifications';
const UPDATES = 'POST /users/me/notifications/status/update';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

async function openCenter() {
  // Drops lists cached by an earlier test; a test that needs the cache for a second visit calls
  // showCenter directly.
  profileQueryClient.clear();
  await signIn(people.maya);
  await showCenter();
}

const showCenter = () =>
  renderInRoot(
    <QueryClientProvider client={profileQueryClient}>
      <NotificationCenter />
    </QueryClientProvider>,
  );

const tab = (name: string) => screen.getByRole('tab', { name });
/**
 * Tabs and rows carry the same badge, so this serves for both.
 */
const hasDot = (element: Parameters<typeof within>[0]) =>
  within(element).queryByTestId('notification-badge') !== null;
const row = (name: RegExp) => screen.getByRole('button', { name });
const updates = () => backend.requestsTo(UPDATES).map(({ data }) => data);

/**
 * The wait lets the requests caused by the press end, unless a fault makes them hang.
 */
async function press(element: ReturnType<typeof row>) {
  fireEvent.press(element);
  await pass(2000);
}

async function chooseInMenu(name: string) {
  // Takes the menu of the topmost row, which is the Harbour Lights reminder, 700001, until that is
  // deleted.
  const [firstMenu] = screen.getAllByRole('button', { name: 'Notification options menu' });
  if (firstMenu) await press(firstMenu);
  await press(screen.getByRole('menuitem', { name }));
}

async function analytics() {
  // Events may be sent with a delay, so a minute passes before they are read.
  await pass(60_000);
  return backend.analytics.events.map(({ event, properties }) => ({ event, ...properties }));
}

it('marks the notifications of a tab as viewed when it is shown, and takes its dot away', async () => {
  await openCenter();
  // Activity is the tab shown first, so its dot has already gone while that of My friends is still
  // there.
  expect([hasDot(tab('Activity')), hasDot(tab('My friends'))]).toEqual([false, true]);
  expect(updates()).toEqual([{ status: 'viewed', notification_ids: ['700001'] }]);

  await press(tab('My friends'));
  await press(tab('Activity'));
  expect([hasDot(tab('Activity')), hasDot(tab('My friends'))]).toEqual([false, false]);
  // The slice leaves out the update sent on opening. Going back to Activity adds none, since
  // nothing there is unviewed any more.
  expect(updates().slice(1)).toEqual([{ status: 'viewed', notification_ids: ['700002', '700003'] }]);

  const views = (await analytics()).filter(({ event }) => event === 'ScreenView');
  expect(views).toMatchObject([
    { screen: 'MyProfileNotifications', has_notifications: 'true', has_badge: 'true' },
    { screen: 'MyProfileNotificationsRequests', has_requests: 'true', has_badge: 'true' },
    { screen: 'MyProfileNotifications', has_notifications: 'true', has_badge: 'false' },
  ]);
});

it('reads out the texts of a notification, without those of its pictures', async () => {
  await openCenter();
  await press(tab('My friends'));
  expect(row(/^Malik Thompson wants to follow you, Accept .* ago$/)).toBeVisible();
});

it('says that loading has failed, and loads again for a press or when the user comes back', async () => {
  backend.faults.set(NOTIFICATIONS, { statusCode: 500 });
  await openCenter();
  await pass(5000);
  expect(screen.getAllByText('Something went wrong')[0]).toBeVisible();
  expect(screen.queryByText('Whatcha doing here?')).toBeNull();
  const [tryAgain] = screen.getAllByRole('button', { name: 'Try Again' });
  if (tryAgain) await press(tryAgain);
  expect(screen.getAllByText('Something went wrong')[0]).toBeVisible();
  // From here on the requests work again, and the return of focus has to load the list without a
  // press.
  backend.faults.clear();
  sendFocus('test', true);
  await pass(5000);
  expect(row(/Harbour Lights/)).toBeVisible();
});

const inbox = () => backend.notifications.notificationsOf(people.maya.id);
const statusOf = (id: string) => inbox().find(({ message_id }) => message_id === id)?.message_status;

/**
 * Puts an unviewed copy of the latest notification at the top of the backend's list. It keeps the
 * text of the original, and the app learns of it only by loading again.
 */
function receive(message_id: string) {
  const [latest] = inbox();
  if (latest) inbox().unshift({ ...latest, message_id, message_status: 'unviewed' });
}

it('marks as viewed also what arrives while the tab is shown, and between two visits', async () => {
  await openCenter();
  receive('meanwhile');
  // Losing and regaining focus makes the mounted list load again.
  for (const hasFocus of [false, true]) sendFocus('test', hasFocus);
  await pass(500);
  expect(statusOf('meanwhile')).toBe('viewed');

  // The query client isn't cleared here, so the second visit starts from a cached list that lacks
  // the new notification.
  screen.unmount();
  receive('between');
  await showCenter();
  await pass(500);
  expect(statusOf('between')).toBe('viewed');
});

it('lists a notification whose push the user taps soon after they have left', async () => {
  await openProfile({ route: ROUTES.notificationCenter });
  leaveApp();
  receive('pushed');
  await returnToApp(5000);
  await pass(500);
  // The copy has the same text as the original, hence two rows.
  expect(screen.getAllByRole('button', { name: /Harbour Lights/ })).toHaveLength(2);
});

it('marks what arrives while the user is elsewhere only when they come back', async () => {
  await openCenter();
  sendFocus('test', true);
  await pass(500);
  receive('later');
  // Pressed without the helper, whose wait of 2000 ms would let the requests end before focus is
  // lost.
  fireEvent.press(row(/Harbour Lights/));
  sendFocus('test', false);
  await pass(2000);
  expect(statusOf('later')).toBe('unviewed');
  sendFocus('test', true);
  await pass(500);
  expect(statusOf('later')).toBe('viewed');
});

it('marks what arrives under another screen of the account only when the user is back', async () => {
  await openProfile({ route: ROUTES.notificationCenter });
  // Opens Interests on top, so the notification center is covered but still mounted.
  await act(() =>
    host.send('navigationEvent', { type: 'setRoute', identifier: 'account', route: ROUTES.interests }),
  );
  await pass(500);
  receive('covered');
  leaveApp();
  await returnToApp(5000);
  await pass(2000);
  // Returning to the app isn't enough, as the user is looking at Interests.
  expect(statusOf('covered')).toBe('unviewed');
  await press(row(/Go back/));
  expect(statusOf('covered')).toBe('viewed');
});

it('marks nothing that has loaded only after the user has gone elsewhere', async () => {
  backend.faults.set(NOTIFICATIONS, 'hang');
  await openCenter();
  // Focus comes and goes while the list is still hanging, so nothing could be marked during that
  // visit.
  sendFocus('test', true);
  sendFocus('test', false);
  backend.faults.clear();
  await pass(2000);
  expect(updates()).toEqual([]);
  sendFocus('test', true);
  await pass(500);
  expect(updates()).toEqual([{ status: 'viewed', notification_ids: ['700001'] }]);
});

it('leaves unviewed what the user marks as unread', async () => {
  await openCenter();
  await chooseInMenu('Mark notification as read');
  await chooseInMenu('Mark notification as unread');
  // The tab is still in view, and must not mark the notification as viewed again on its own.
  expect(statusOf('700001')).toBe('unviewed');
});

it('keeps a notification read when the list can not be loaded after that', async () => {
  await openCenter();
  // The update itself succeeds; only the reload after it fails, and the row must not fall back to
  // the older list.
  backend.faults.set(NOTIFICATIONS, { statusCode: 500 });
  await chooseInMenu('Mark notification as read');
  await pass(10_000);
  expect(hasDot(row(/Harbour Lights/))).toBe(false);
});

it('leaves a notification read when its tab is shown again before the list is up to date', async () => {
  // Without replies to the updates, the loaded list still has the old status when the tab is shown
  // again. A second "viewed" would then undo "read".
  backend.faults.set(UPDATES, 'hang');
  await openCenter();
  await press(row(/Harbour Lights/));
  await press(tab('My friends'));
  await press(tab('Activity'));
  // An array of one id turns into that id as text, while the friends' update gives "700002,700003"
  // and is left out.
  const ofReminder = updates().filter(({ notification_ids }) => String(notification_ids) === '700001');
  expect(ofReminder.map(({ status }) => status)).toEqual(['viewed', 'read']);
});

it('shows what the user marks at once, and what the platform has when it could not be saved', async () => {
  await openCenter();
  const reminder = () => row(/Harbour Lights/);
  backend.faults.set(UPDATES, 'hang');
  await chooseInMenu('Mark notification as read');
  // The update is still hanging, so the dot has gone before the backend has answered.
  expect(hasDot(reminder())).toBe(false);
  backend.faults.clear();
  await pass();
  expect(hasDot(reminder())).toBe(false);

  // The refused change has to be taken back, which leaves the notification read and without a dot.
  backend.faults.set(UPDATES, { statusCode: 403 });
  await chooseInMenu('Mark notification as unread');
  expect(updates().at(-1)).toEqual({ status: 'unviewed', notification_ids: ['700001'] });
  expect(hasDot(reminder())).toBe(false);
});

it('gives no row the state of a deleted neighbour', async () => {
  await openCenter();
  await chooseInMenu('Mark notification as read');
  await chooseInMenu('Delete notification');
  expect(screen.queryByRole('button', { name: /Harbour Lights/ })).toBeNull();
  // The rows below move up after the deletion. One without a dot and one with a dot are checked,
  // so that state carried over by position would show.
  expect(hasDot(row(/Late Night Jazz/))).toBe(false);
  expect(hasDot(row(/Thanks for staying/))).toBe(true);
});

// On iOS the banner is for permissions that are denied or provisional, not for blocked or granted
// ones; on Android, denied doesn't bring it up either.
it.each([
  ['ios', 'denied', true],
  ['ios', 'provisional', true],
  ['ios', 'blocked', false],
  ['ios', 'granted', false],
  ['android', 'denied', false],
] as const)('on %s with the permission "%s", offers notifications: %s', async (os, status, isOffered) => {
  poseAs(os);
  jest.spyOn(permissions, 'check').mockResolvedValue(status);
  await openCenter();
  expect(screen.queryByText('Stay up to date') !== null).toBe(isOffered);
  // The event must match the banner: one when it is offered, none otherwise.
  const shown = (await analytics()).filter(({ event }) => event === 'TurnOnNotificationsBannerShown');
  expect(shown).toHaveLength(isOffered ? 1 : 0);
});

it('offers notifications no longer once the user has allowed them in the settings', async () => {
  const check = jest.spyOn(permissions, 'check').mockResolvedValue('denied');
  await openCenter();
  // The new answer takes effect only if the permission is checked again when the user returns to
  // the app.
  check.mockResolvedValue('granted');
  leaveApp();
  await returnToApp();
  expect(screen.queryByText('Stay up to date')).toBeNull();
});
