/*
 * Follows the sheet that proposes to follow the organizer of a past event. Every test signs in,
 * makes sure that no sheet comes in that first session, and restarts the app. From there the user
 * follows, declines or meets an error, and further visits or restarts show whether the answer was
 * remembered. The simulated clock is on throughout, because the absence of a sheet can only be
 * judged after time has passed.
 */
import { expect, type Phone, test } from './phone';

const JAZZ = 'Loved Late Night Jazz at the Boiler House, No. 1?';

test('a user follows the organizer of a past event at the next start, and every root knows it', async ({
  phone,
}) => {
  // Restarting in the Account tab allows the count of 5 to be read before the sheet on Discover is
  // answered. The follow then makes it 6.
  await signInAndRestart(phone, 'maya', { tab: 'Account' });
  await expect(phone.button('5 Following')).toBeVisible();

  await phone.tapTab('Discover');
  const reminder = sheet(phone, 'Loved Harbour Lights Festival?');
  await reminder.getByRole('button', { name: 'Follow organizer' }).click();
  await expect(reminder).toBeHidden();
  const toast = phone.screen.getByRole('alert', { name: "You're following Harbour Nights Collective" });
  await toast.getByRole('button', { name: 'Review' }).click();
  await phone.see('Harbour Nights Collective');
  await phone.goBack();

  await phone.tapTab('Account');
  await expect(phone.button('6 Following')).toBeVisible();
});

test('after "Maybe later" the user is not asked again', async ({ phone }) => {
  await signInAndRestart(phone, 'jonas');
  await sheet(phone, JAZZ).getByRole('button', { name: 'Maybe later' }).click();
  await expect(sheet(phone, JAZZ)).toBeHidden();

  await phone.restart();
  await expectNoReminder(phone);
});

test('a failed follow is reported, and the organizer is proposed again on the next visit', async ({
  phone,
}) => {
  await signInAndRestart(phone, 'jonas');
  // The refusal has to be in place before the button is pressed.
  await phone.control(({ host }) =>
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () =>
      Promise.reject(new Error('refused')),
    ),
  );
  await sheet(phone, JAZZ).getByRole('button', { name: 'Follow organizer' }).click();
  await expect(phone.screen.getByRole('alert')).toHaveText(
    'Something went wrong on our end. Try again later.',
  );
  await expect(sheet(phone, JAZZ)).toBeHidden();

  // The failure closes the sheet but doesn't count as an answer, so both a change of tabs and a
  // restart bring it back.
  await phone.tapTab('Tickets');
  await phone.tapTab('Discover');
  await expect(sheet(phone, JAZZ)).toBeVisible();
  await phone.restart();
  await expect(sheet(phone, JAZZ)).toBeVisible();
});

const sheet = (phone: Phone, title: string) => phone.screen.getByRole('dialog', { name: title });

/** The reminder never comes in the app open in which the user signed in. */
async function signInAndRestart(phone: Phone, user: 'maya' | 'jonas', restart: { tab?: 'Account' } = {}) {
  await phone.start({ user, clock: true, flags: { enable_organizer_recommendation_sheet: true } });
  await expectNoReminder(phone);
  await phone.restart(restart);
}

/** Waits until the app has what it would propose from, and has had the time to open a sheet. */
async function expectNoReminder(phone: Phone) {
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  // An orders request must have been answered with 200, not just sent.
  const hasOrders = () =>
    phone.control(({ requests }) =>
      requests.some(({ path, status }) => /orders/.test(path) && status === 200),
    );
  await expect.poll(hasOrders).toBe(true);
  await phone.passTime(3000);
  await phone.storedTexts();
  // A count of zero would hold at once on a screen that is still loading, so this check comes
  // last.
  await expect(phone.screen.getByRole('dialog')).toHaveCount(0);
}
