import { expect, type Phone, test } from './phone';

test('who follows the organizer of a past event is told so, and every root knows it', async ({ phone }) => {
  await startAs(phone, 'maya');
  await phone.control(simulator => simulator.openRoot('SocialProbe'));
  await expect(phone.button('Follow Harbour Nights Collective')).toBeVisible();

  await phone.tapTab('Tickets');
  const reminder = await openReminder(phone, 'Loved Harbour Lights Festival?');
  await reminder.getByRole('button', { name: 'Follow organizer' }).click();
  await expect(reminder).toBeHidden();
  const toast = phone.screen.getByRole('alert', { name: "You're following Harbour Nights Collective" });
  await toast.getByRole('button', { name: 'Review' }).click();
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo'))).toEqual([
    ['/profile/organizers_followed', undefined],
  ]);

  await phone.tapTab('Discover');
  await expect(phone.button('Unfollow Harbour Nights Collective')).toBeVisible();
});

test('who says "Maybe later" is not asked again, but finds the organizer among the recommended', async ({
  phone,
}) => {
  await startAs(phone, 'jonas');
  const reminder = await openReminder(phone, 'Loved Late Night Jazz at the Boiler House, No. 1?');
  await reminder.getByRole('button', { name: 'Maybe later' }).click();
  await expect(reminder).toBeHidden();

  await phone.restart();
  await phone.control(simulator => simulator.openRoot('FollowReminder'));
  await phone.see('Nobody to propose');
  await phone.press('Recommend organizers');
  await phone.see('The Boiler House ✓, after Late Night Jazz at the Boiler House, No. 1');
});

test('a follow that fails is told, and the organizer is proposed again', async ({ phone }) => {
  await startAs(phone, 'jonas');
  await phone.control(({ host }) =>
    host.override('FollowOrganizersBridge', 'addFollowedOrganizer', () =>
      Promise.reject(new Error('refused')),
    ),
  );
  const title = 'Loved Late Night Jazz at the Boiler House, No. 1?';
  const reminder = await openReminder(phone, title);
  await reminder.getByRole('button', { name: 'Follow organizer' }).click();
  await expect(phone.screen.getByRole('alert')).toHaveText(
    'Something went wrong on our end. Try again later.',
  );

  await phone.restart();
  await openReminder(phone, title);
});

const startAs = (phone: Phone, user: 'maya' | 'jonas') =>
  phone.start({ probes: true, user, flags: { enable_organizer_recommendation_sheet: true } });

async function openReminder(phone: Phone, title: string) {
  await phone.control(simulator => simulator.openRoot('FollowReminder'));
  const reminder = phone.screen.getByRole('dialog', { name: title });
  await expect(reminder).toBeVisible();
  return reminder;
}
