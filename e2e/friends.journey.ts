/*
 * Shows that the names of friends at an event follow the signed-in user, by changing the account
 * while the app is open.
 */
import { expect, test } from './phone';

test('the friends at an event are there by name, for nobody but their friend', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', user: 'maya' });
  await phone.button('5 friends going').first().click();
  const list = phone.screen.getByRole('dialog', { name: 'Friends' });
  await expect(list.getByText('Priya van den Berg')).toBeVisible();
  await list.getByRole('button', { name: 'Close' }).click();
  await expect(list).toBeHidden();

  await phone.control(simulator => simulator.signIn('jonas'));
  // An empty screen has no such button either, so an event has to appear first.
  await phone.see('Riverside Dawn Run');
  await expect(phone.button('5 friends going')).toHaveCount(0);
});
