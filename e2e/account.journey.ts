/*
 * Signs in and out under the running app, and starts it offline with a user, to check that the
 * roots show what belongs to the current account. The offline test passes time until the retry
 * button appears, then brings the network back and expects the data to come without a press on
 * that button.
 */
import { expect, type Phone, test } from './phone';

test('every mounted root follows the sign-in', async ({ phone }) => {
  await phone.start({ tab: 'Tickets' });
  await expectGuest(phone);

  await phone.control(simulator => simulator.signIn('jonas'));
  await phone.see('Jonas Okafor');
  await phone.tapTab('Saved');
  await expect(phone.button('Find some fun!')).toBeVisible();
  await phone.tapTab('Tickets');
  await phone.see('Riverside Dawn Run');

  await phone.control(simulator => simulator.signOut());
  await expectGuest(phone);
});

test('after a start without a network, the account claims nothing until it is loaded', async ({ phone }) => {
  await phone.control(simulator => simulator.setOnline(false));
  await phone.start({ tab: 'Account', user: 'jonas', clock: true });
  await phone.passTimeUntil(phone.button('Try Again'));
  await phone.see('You’re offline');
  const claims = phone.screen.getByRole('button', { name: /Follow|Add a location|Add interests/ });
  // The zero is checked after the offline message is there; before it, an unfinished screen would
  // meet it too.
  await expect(claims).toHaveCount(0);

  await phone.press('Account settings');
  await phone.passTimeUntil(phone.button('Try Again'));
  await expect(phone.screen.getByRole('textbox')).toHaveCount(0);
  await expect(phone.screen.getByText(/password/i)).toHaveCount(0);

  await phone.control(simulator => simulator.setOnline(true));
  await phone.passTimeUntil(phone.screen.getByLabel('First name'));
  await expect(phone.screen.getByLabel('First name')).toHaveValue('Jonas');
  await phone.see('Set password');
  await phone.goBack();
  for (const text of ['Jonas Okafor', '1 event attended', 'Tell us what you love']) await phone.see(text);
});

/**
 * Starts at the Tickets tab and ends at Account. The first test relies on that: after the sign-in
 * it looks for the user's name without a tap on a tab.
 */
async function expectGuest(phone: Phone) {
  await phone.see('Looking for your tickets?');
  await phone.tapTab('Saved');
  await phone.see('Save your faves so you don’t forget later');
  await phone.tapTab('Account');
  await phone.see('Sign in to find fun things to do');
}
