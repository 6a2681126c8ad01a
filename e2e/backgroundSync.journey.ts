/*
 * Follows the background upload of the address book across restarts and days. Consent is given
 * once through the onboarding, then the clock is set forward and the app restarted; the analytics
 * events tell how a sync ended, and the backend's requests tell what was uploaded and for whom.
 */
import { expect, type Phone, test } from './phone';

const DAY = 24 * 3600 * 1000;

const uploads = (phone: Phone) =>
  phone.control(simulator =>
    simulator.backend
      .requestsTo('POST /socialgraph/api/v1/synchronization/:id/contacts')
      .map(({ user, data }) => ({ user: user?.name, syncMode: data.syncMode, contacts: data.contacts })),
  );

/** Maya goes through the onboarding, and the app is started again. */
async function consentAsMaya(phone: Phone) {
  await phone.start({ tab: 'Discover', path: '/friends/onboarding', user: 'maya', clock: true });
  await phone.press('Find friends');
  await phone.passTimeUntil(phone.screen.getByText(/We found \d+ of your friends/));
  // Waits for a stored line of exactly 13 digits, the length of a present time in milliseconds; a
  // restart before it is written could lose it.
  await expect.poll(() => phone.storedTexts()).toMatch(/^\d{13}$/m);
  await phone.restart();
}

/** Lets time pass until Discover's sync has reported how it ended. */
async function expectSync(phone: Phone, outcome: string) {
  // Each reading moves the clock on by 2 seconds and returns the latest outcome: the reason if the
  // event has one, such as notTime, otherwise the event's name. Before the first event it is
  // undefined, and the poll goes on.
  const latestOutcome = async () => {
    await phone.passTime(2000);
    return phone.control(simulator =>
      simulator.backend.analytics.events
        .filter(({ event }) => /^BackgroundSync(NotSynced|Success|Error)$/.test(event))
        .map(({ event, properties }) => properties.reason ?? event)
        .at(-1),
    );
  };
  await expect.poll(latestOutcome, { intervals: [20] }).toBe(outcome);
}

async function restartAfterDays(phone: Phone, days: number) {
  await phone.page.clock.setSystemTime((await phone.page.evaluate(() => Date.now())) + days * DAY);
  await phone.restart();
}

test('the address book is uploaded weekly', async ({ phone }) => {
  await consentAsMaya(phone);
  await expectSync(phone, 'notTime');
  expect(await uploads(phone)).toEqual([]);

  await restartAfterDays(phone, 7);
  await expectSync(phone, 'BackgroundSyncSuccess');
  const numbers = [
    '+14155550132',
    '+442079460958',
    '+12125550110',
    '+12125550115',
    '+12125550120',
    '+12125550121',
  ];
  expect(await uploads(phone)).toEqual([
    {
      user: 'Maya Lindqvist',
      syncMode: 'background',
      contacts: numbers.map(phoneNumber => ({ phoneNumber })),
    },
  ]);

  // Six days after the upload, though 13 after the consent: the week counts from the latest
  // upload.
  await restartAfterDays(phone, 6);
  await expectSync(phone, 'notTime');
});

test('the address book is never uploaded for the next user, who sees none of the friends in it', async ({
  phone,
}) => {
  await consentAsMaya(phone);
  await phone.control(simulator => simulator.open('/profile/followers'));
  await phone.see('Malik Thompson');

  await phone.control(simulator => simulator.signIn('jonas'));
  await phone.control(simulator => simulator.open('/profile/followers'));
  await expect(phone.screen.getByRole('tab', { name: 'Followers' })).toBeVisible();
  await expect(phone.page.getByText(/Malik Thompson|Lena Fischer|Hana Kim/)).toHaveCount(0);

  // Eight days are enough for a weekly upload, so what holds it back has to be that Jonas has not
  // synced before, and not the time.
  await restartAfterDays(phone, 8);
  await expectSync(phone, 'notSyncedBefore');
  expect(await uploads(phone)).toEqual([]);
});
