/*
 * Tests how the offer to turn on notifications moves from sheet to banner and disappears, with the
 * real provider, banner and sheet together. `check` stands for the system's permission and `host`
 * for the answer to the request, so a test that changes the permission has to set both to match.
 * What was stored decides what the next press or the next mount does.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { permissions, storage } from 'attendee-common';
import { leaveApp, pass, poseAs, renderInRoot, returnToApp } from 'attendee-common/testing';
import { Platform } from 'react-native';
import { host } from 'simulator/host';
import { EnableNotificationsBanner } from './EnableNotificationsBanner';
import { EnableNotificationsSheet } from './EnableNotificationsSheet';
import { ReaskNotificationPermissionProvider } from './ReaskNotificationPermissionProvider';

const openSettings = jest.spyOn(permissions, 'openSettings');
const check = jest.spyOn(permissions, 'check');

beforeEach(() => {
  // Both spies are created once for the whole file, so their calls and results have to be reset
  // for each test.
  openSettings.mockReset();
  check.mockReset().mockResolvedValue('denied');
});

async function open({ os = 'android', version = 33 }: { os?: 'ios' | 'android'; version?: number } = {}) {
  poseAs(os);
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  await renderInRoot(
    <ReaskNotificationPermissionProvider>
      <EnableNotificationsBanner />
      <EnableNotificationsSheet />
    </ReaskNotificationPermissionProvider>,
  );
  await pass(1000);
}

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(1000);
}

/** The banner has no button to cancel. */
function offered() {
  // The sheet and the banner share this title, so its absence means that neither is shown.
  if (!screen.queryByText('Turn on push notifications')) return 'nothing';
  return screen.queryByRole('button', { name: 'Cancel' }) ? 'sheet' : 'banner';
}

// Version 32 is just below the limit of 33, from which Android asks for this permission.
it.each([
  ['ios', 33, 'denied', 'nothing'],
  ['android', 32, 'denied', 'nothing'],
  ['android', 33, 'granted', 'nothing'],
  ['android', 33, 'denied', 'sheet'],
] as const)('on %s %i with the permission "%s", offers %s', async (os, version, status, expected) => {
  check.mockResolvedValue(status);
  await open({ os, version });
  expect(offered()).toBe(expected);
});

it('turns into a banner for good once the sheet was closed', async () => {
  await open();
  await press('Cancel');
  expect(offered()).toBe('banner');
  screen.unmount();
  // The second mount starts with fresh state, so only the stored flag can tell it that the sheet
  // was closed.
  await open();
  expect(offered()).toBe('banner');
});

it('asks through the host first, and after a refusal leads to the settings', async () => {
  host.state.notificationsAllowed = false;
  await open();
  await press('Open Settings');
  expect(offered()).toBe('banner');
  expect(await storage.get('notification_permission_blocked')).toBe('true');
  expect(openSettings).not.toHaveBeenCalled();

  // The refusal is stored by now, so this press opens the settings and the host's request count
  // stays at one.
  await press('Open Settings');
  expect(host.callsOf('NotificationPermissionBridge', 'requestNotificationPermission')).toHaveLength(1);
  expect(openSettings).toHaveBeenCalledTimes(1);

  check.mockResolvedValue('granted');
  // Coming back to the app makes the provider check the permission again, which takes the banner
  // away without a press.
  leaveApp();
  await returnToApp();
  expect(offered()).toBe('nothing');
});

it('is gone when the user allows notifications', async () => {
  await open();
  // Set before the press, because the provider checks again right after the request.
  check.mockResolvedValue('granted');
  await press('Open Settings');
  expect(offered()).toBe('nothing');
  expect(await storage.get('notification_permission_blocked')).toBeNull();
});
