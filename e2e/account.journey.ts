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

async function expectGuest(phone: Phone) {
  await phone.see('Looking for your tickets?');
  await phone.tapTab('Saved');
  await phone.see('Save your faves so you don’t forget later');
  await phone.tapTab('Account');
  await phone.see('Sign in to find fun things to do');
}
