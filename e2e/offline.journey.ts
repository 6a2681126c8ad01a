/*
 * Opens list after list on a phone without a connection and expects the offline message each time.
 * The connection is cut before the start, so nothing can have been loaded earlier.
 */
import { organizers } from '../simulator/services';
import { type Phone, test } from './phone';

const REFUND_KEYS = [
  'order',
  'event_title',
  'event_image',
  'event_date',
  'event_order',
  'payment_name',
  'payment_email',
  'policy',
  'display_summary',
];

/**
 * Screens below the current one may hold the same text, so only a visible match counts.
 */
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
  // The refund link gets the same number for each key, as in
  // "order=7100000010&event_title=7100000010", so that it can be read.
  for (const path of [
    '/profile/notificationCenter',
    '/profile/notification_preferences',
    '/profile/interests',
    '/profile/organizers_followed',
    '/profile/following',
    '/profile/followers',
    `/organizer?id=${organizers.harbour.id}`,
    '/guides/guide?id=5001',
    `/refunds?${REFUND_KEYS.map(key => `${key}=7100000010`).join('&')}`,
  ]) {
    await phone.control((simulator, opened) => simulator.open(opened), path);
    await sayOffline(phone);
    await phone.goBack();
  }

  // A link that can't be read is not the connection's fault.
  await phone.control(simulator => simulator.open('/refunds'));
  await phone.see(/^Oops!/);
});
