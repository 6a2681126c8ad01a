import { organizers } from '../simulator/services';
import { type Phone, test } from './phone';

const sayOffline = (phone: Phone) =>
  phone.passTimeUntil(phone.screen.getByText('You’re offline').filter({ visible: true }).first());

test('lists that never loaded say that the phone is offline', async ({ phone }) => {
  await phone.control(simulator => simulator.setOnline(false));
  await phone.start({ user: 'maya', clock: true });
  await sayOffline(phone);
  for (const tab of ['Tickets', 'Saved']) {
    await phone.tapTab(tab);
    await sayOffline(phone);
  }
  for (const path of [
    '/profile/notificationCenter',
    '/profile/notification_preferences',
    '/profile/interests',
    '/profile/organizers_followed',
    '/profile/following',
    '/profile/followers',
    `/organizer?id=${organizers.harbour.id}`,
    '/guides/guide?id=5001',
    '/refunds/request/7100000010',
  ]) {
    await phone.control((simulator, opened) => simulator.open(opened), path);
    await sayOffline(phone);
    await phone.goBack();
  }
});
