/*
 * Follows the button that invites a user to look for friends. It stands on Saved and Tickets until
 * the number is verified and the contacts are synced, then is gone from both. Later steps build on
 * the state that earlier ones left.
 */
import { expect, test } from './phone';

test("the way to one's friends goes from every screen once the contacts are shared", async ({ phone }) => {
  const entry = phone.button('See if friends are going');
  await phone.control(({ host }) => {
    host.state.accounts['300200'] = { bookmarks: ['982000000001'], followedOrganizers: [] };
  });
  await phone.start({ tab: 'Saved', user: 'jonas', clock: true });
  await expect(entry).toBeVisible();
  await phone.tapTab('Tickets');
  await entry.click();
  await phone.press('Find friends');

  await phone.screen.getByRole('textbox', { name: 'Phone number' }).fill('4165550199');
  await phone.press('Continue');
  await phone.screen.getByRole('textbox', { name: 'Verification code' }).fill('123456');
  await phone.press('Verify');
  await phone.press('Find friends');
  await phone.passTimeUntil(phone.screen.getByText('We found 4 of your friends'));
  await phone.press('Close');

  await phone.see('Riverside Dawn Run');
  // A count of 0 also holds before anything has loaded, so a known event is awaited first.
  await expect(entry).toHaveCount(0);
  await phone.tapTab('Saved');
  await phone.see('Rooftop Jazz Session in Williamsburg');
  await expect(entry).toHaveCount(0);
});
