/*
 * Checks the switches for notification channels against the simulated backend and the phone's own
 * notification permission. Permissions and failures are set through the simulator, the screen is
 * operated as a user would, and the outcome is read from the switch, the offer to turn
 * notifications on, or the recorded request.
 */
import { people } from '../simulator/services/people/people';
import { expect, type Phone, test } from './phone';

const SETTINGS = `/message/users/${people.maya.id}/comm_settings`;

const likes = (phone: Phone) => phone.screen.getByRole('switch', { name: 'Friends like an event' });

const openPreferences = (phone: Phone) => phone.press('Navigate to Manage notifications');

test('a channel is switched on, and back when it could not be saved', async ({ phone, platform }) => {
  await phone.control(simulator => simulator.setPermission('notifications', 'granted'));
  await phone.start({ tab: 'Account', user: 'maya' });
  await openPreferences(phone);
  await expect(likes(phone)).not.toBeChecked();
  // The refusal is set up before the click, so the switch has to fall back to off once the alert
  // is dismissed.
  await phone.control((simulator, path) => simulator.fail(`POST ${path}`, { statusCode: 403 }), SETTINGS);
  await likes(phone).click();
  const alert = phone.page.getByRole('alertdialog', { name: 'Something go wrong. Please try later' });
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(likes(phone)).not.toBeChecked();

  await phone.control(simulator => simulator.mend());
  await likes(phone).click();
  await expect(likes(phone)).toBeChecked();
  // Polled, because the switch may change before the request is answered. The latest request
  // counts, and its source follows the platform, such as "ios-attendee".
  await expect
    .poll(() => phone.control(({ backend }, path) => backend.requestsTo(`POST ${path}`).at(-1), SETTINGS))
    .toMatchObject({ status: 200, data: { source: `${platform}-attendee` } });
  // Leaving and reopening the screen shows that the setting was kept, not just drawn.
  await phone.screen.getByTestId('back-button').click();
  await openPreferences(phone);
  await expect(likes(phone)).toBeChecked();
});

test('Android users who refused notifications can allow them in the settings', async ({
  phone,
  platform,
}) => {
  await phone.control(simulator => simulator.answerPermission('notifications', 'blocked'));
  await phone.start({ tab: 'Account', user: 'maya' });
  await openPreferences(phone);
  const offer = phone.screen.getByText('Turn on push notifications');
  if (platform === 'ios') {
    await expect(likes(phone)).toBeVisible();
    // Waiting for the switch first matters, as a count of zero would also hold on a screen still
    // loading.
    return expect(offer).toHaveCount(0);
  }
  await phone.press('Open Settings');
  await expect(phone.page.getByRole('dialog')).toHaveCount(0);

  // A banner has taken the sheet's place.
  await phone.press('Open Settings');
  await phone.control(simulator => simulator.setPermission('notifications', 'granted'));
  await phone.page.getByRole('button', { name: 'Back to the app' }).click();
  await expect(offer).toHaveCount(0);
});
