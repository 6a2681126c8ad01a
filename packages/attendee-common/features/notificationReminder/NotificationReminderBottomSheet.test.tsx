/*
 * Runs the reminder sheet against a simulated host and backend, and checks that it closes once,
 * clears the stored flag and sends the expected analytics. Each row names the button to press,
 * prepares one state of the permission, and lists the events that must come between the screen
 * view and the final ModalCancel.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { NativeModules } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { permissions } from '../../device/permissions';
import { storage } from '../../storage/storage';
import { pass } from '../../testing';
import { NotificationReminderBottomSheet } from './NotificationReminderBottomSheet';
import { hasUserSkippedNotifications } from './skippedNotifications';

/**
 * Holds the shown state as a parent would, so that a close really takes the sheet away.
 */
function Screen() {
  const [isShown, setIsShown] = useState(true);
  return (
    <NotificationReminderBottomSheet
      showReminderSheet={isShown}
      handleCloseReminderSheet={() => setIsShown(false)}
    />
  );
}

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await pass(10_000);
  backend.reset();
  // The flag starts out set, so its absence at the end shows that the close removed it.
  await storage.set('hasSkippedNotificationsScreen', 'true');
});
afterEach(() => jest.restoreAllMocks());

// When notifications were allowed before, the host isn't asked, so that row expects no
// RequestNotificationsSubmit.
it.each([
  ['Close', 'is open', () => {}, []],
  [
    'Allow notifications',
    'the user allows them',
    () => {},
    ['RequestNotifications', 'RequestNotificationsSubmit true'],
  ],
  [
    'Allow notifications',
    'the user refuses them',
    () => {
      host.state.notificationsAllowed = false;
    },
    ['RequestNotifications', 'RequestNotificationsSubmit false'],
  ],
  [
    'Allow notifications',
    'the host has no way to ask',
    () => jest.replaceProperty(NativeModules, 'NotificationPermissionBridge', undefined),
    ['RequestNotifications', 'RequestNotificationsSubmit false'],
  ],
  [
    'Allow notifications',
    'they were allowed before',
    () => jest.spyOn(permissions, 'check').mockResolvedValue('granted'),
    ['RequestNotifications'],
  ],
])('closes for good, and once, with "%s" when %s', async (button, _, prepare, expected) => {
  prepare();
  render(<Screen />);
  await pass(400);
  fireEvent.press(screen.getByRole('button', { name: button }));
  // The second press follows at once. If it closed the sheet again, a second ModalCancel would
  // turn up in the events below.
  fireEvent.press(screen.getByRole('button', { name: button }));
  await pass(400);
  expect(screen.queryByText('Turn on notifications')).toBeNull();
  expect(await hasUserSkippedNotifications()).toBe(false);

  await pass(10_000);
  const [opened, ...sent] = backend.analytics.events;
  expect(opened?.properties).toMatchObject({ screen: 'OnboardingNotificationsReminder', submission: 'true' });
  const told = sent.map(({ event, properties }) => [event, properties.submission].filter(Boolean).join(' '));
  expect(told).toEqual([...expected, 'ModalCancel']);
});
