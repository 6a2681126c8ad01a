/*
 * Plays through the notification settings against a simulated backend: loading, switching, saving
 * and closing. The tests move the switch for event reminders with `toggle`, which expects the new
 * position at once and then lets time pass for the save. Faults set on the backend make a request
 * fail or hang, and `saved` reads back which changes were sent. The other checks cover the sorting
 * of channels into sections, a change of user and the close event.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { permissions } from 'attendee-common';
import { leaveApp, pass, renderInRoot, returnToApp, signIn } from 'attendee-common/testing';
import { Alert } from 'react-native';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import {
  getNotificationChannelType,
  NotificationChannelType,
} from '../../data/notificationPreferences/getNotificationChannelType';
import { NotificationPreferences } from './NotificationPreferences';

const SETTINGS = `/message/users/${people.maya.id}/comm_settings`;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(Alert, 'alert').mockImplementation();
  // With the permission granted, neither the banner nor the sheet that offers to turn on
  // notifications gets in the way of the switches.
  jest.spyOn(permissions, 'check').mockResolvedValue('granted');
  await signIn(people.maya);
});
afterEach(() => jest.restoreAllMocks());

const { EMAIL, ACTIVITY_PUSH, FRIENDS_PUSH } = NotificationChannelType;

// A channel of type undefined matches none of the three sections that the screen filters by.
it.each([
  ['FOLLOWED_COLLECTION_CONTENT_CHANGED_NOTIFICATIONS', undefined],
  ['ORDER_UPDATES_EMAIL_NOTIFICATIONS', EMAIL],
  ['WEEKLY_PICKS_NEWSLETTER', EMAIL],
  ['NEW_FOLLOW_REQUESTS_NOTIFICATIONS', FRIENDS_PUSH],
  ['EVENT_REMINDER_NOTIFICATIONS', ACTIVITY_PUSH],
  ['SMS_ALERTS', undefined],
])('puts the channel %s into section %s', (name, type) => {
  expect(getNotificationChannelType(name)).toBe(type);
});

const reminders = () => screen.getByRole('switch', { name: 'Reminders of your events' });

async function toggle(isOn: boolean) {
  fireEvent(reminders(), 'valueChange', isOn);
  // Not a moment later: a native switch returns to the value of its last render.
  expect(reminders()).toHaveProp('value', isOn);
  await pass();
}

/**
 * Takes the first preference of each request, which is enough because a switch sends its own
 * channel alone.
 */
const saved = () =>
  backend.requestsTo(`POST ${SETTINGS}`).map(({ data: { preferences } }) => (preferences as unknown[])[0]);

it('shows a switch that was never set as on, and saves it as on or off', async () => {
  await renderInRoot(<NotificationPreferences />);
  expect(reminders()).toHaveProp('value', true);
  await toggle(false);
  await toggle(true);
  // The platform gets 2 for off and 1 for on, in the order of the presses.
  expect(saved()).toEqual([
    { channel_id: 12000, global_preference: 2 },
    { channel_id: 12000, global_preference: 1 },
  ]);
});

it('returns a switch to its last saved position when saving fails', async () => {
  await renderInRoot(<NotificationPreferences />);
  await toggle(false);
  // The change to off has been saved by now, so the failing change to on must return to off, not
  // to the position that the screen opened with.
  backend.faults.set(`POST ${SETTINGS}`, { statusCode: 403 });
  await toggle(true);
  expect(reminders()).toHaveProp('value', false);
  expect(jest.mocked(Alert.alert).mock.calls).toEqual([['Something go wrong. Please try later']]);
});

it('keeps a switch in its new position when only the response to its change was lost', async () => {
  await renderInRoot(<NotificationPreferences />);
  // The backend applies the change before the error is thrown, so reading the channels again finds
  // the wanted position and the save counts as done.
  host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) => {
    await backend.platform('POST', path, body, people.maya);
    throw new Error('The connection was lost');
  });
  await toggle(false);
  expect(reminders()).toHaveProp('value', false);
  expect(Alert.alert).not.toHaveBeenCalled();
});

it('saves quick changes one after the other, so that the last one wins', async () => {
  await renderInRoot(<NotificationPreferences />);
  backend.faults.set(`POST ${SETTINGS}`, 'hang');
  await toggle(false);
  await toggle(true);
  // The second change waits behind the hanging first one, because both share the mutation scope of
  // this channel. It is sent once the fault is cleared.
  expect(saved()).toHaveLength(1);
  expect(reminders()).toHaveProp('value', true);
  backend.faults.clear();
  await pass();
  expect(saved()).toHaveLength(2);
  expect(reminders()).toHaveProp('value', true);
});

it('shows a switch in its new position when the screen is opened again while that is being saved', async () => {
  await renderInRoot(<NotificationPreferences />);
  backend.faults.set(`POST ${SETTINGS}`, 'hang');
  await toggle(false);
  screen.unmount();
  await renderInRoot(<NotificationPreferences />);
  // Cleared only after the second mount, so the new screen opens while the save is still
  // unfinished.
  backend.faults.clear();
  await pass();
  expect(reminders()).toHaveProp('value', false);
});

it('keeps a switch in its new position when a refresh was under way that still has the former one', async () => {
  await renderInRoot(<NotificationPreferences />);
  await toggle(false);
  leaveApp();
  await pass(61_000);
  // Reads the response first and then holds it back for a second, so it still says off when the
  // switch is turned on. Unless that change cancels the refresh, the late response would turn the
  // switch off again.
  host.override('HTTPClientBridge', 'get', async (path: string, data: Record<string, unknown>) => {
    const response = await backend.platform('GET', path, data, people.maya);
    await new Promise<void>(resolve => setTimeout(resolve, 1000));
    return response;
  });
  await returnToApp();
  await toggle(true);
  // Longer than the delay of one second, so a response that wasn't dropped would have arrived.
  await pass(2000);
  expect(reminders()).toHaveProp('value', true);
});

it("doesn't wait for a former user's save", async () => {
  await renderInRoot(<NotificationPreferences />);
  backend.faults.set(`POST ${SETTINGS}`, 'hang');
  await toggle(false);
  await signIn(people.jonas);
  // The former user's save is still hanging at this point. The scope of a save includes the
  // session, so the two users don't share a queue.
  await pass(500);
  expect(reminders()).toBeVisible();
});

it('gives up a save without a response, so that the next change is saved', async () => {
  await renderInRoot(<NotificationPreferences />);
  backend.faults.set(`POST ${SETTINGS}`, 'hang');
  await toggle(false);
  await pass(15_000);
  // Nothing was saved, so the switch is back at its initial position.
  expect(reminders()).toHaveProp('value', true);
  backend.faults.clear();
  await toggle(false);
  expect(saved()).toHaveLength(2);
});

it('offers to try again when the channels could not be loaded', async () => {
  backend.faults.set(`GET ${SETTINGS}`, { statusCode: 500 });
  await renderInRoot(<NotificationPreferences />);
  await pass(20_000);
  backend.faults.clear();
  // Without channels the error screen takes the place of the switches, and its button loads them
  // again.
  fireEvent.press(screen.getByRole('button', { name: 'Try Again' }));
  await pass();
  expect(reminders()).toBeVisible();
});

it('reports once that it was closed, whatever has closed it', async () => {
  await pass(60_000);
  backend.reset();
  await renderInRoot(<NotificationPreferences />);
  // Unmounting is enough to send the event, since it comes from the cleanup of the screen's effect
  // and not from a back button.
  screen.unmount();
  await pass(60_000);
  const events = backend.analytics.events.map(({ event }) => event);
  expect(events.filter(event => event === 'CloseNotificationOptions')).toHaveLength(1);
});
