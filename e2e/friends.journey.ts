import { expect, type Phone, test } from './phone';

const openProbe = (phone: Phone) => phone.control(simulator => simulator.openRoot('SocialProbe'));

test('whom one root follows, the other shows; a refusal takes back nothing but itself', async ({ phone }) => {
  await phone.start({ probes: true, user: 'maya' });
  await openProbe(phone);
  await phone.button('Follow Open Studio').waitFor();
  await phone.tapTab('Tickets');
  await openProbe(phone);
  await phone.press('Follow Open Studio');
  await expect(phone.button('Unfollow Open Studio')).toBeVisible();
  await phone.tapTab('Discover');
  await expect(phone.button('Unfollow Open Studio')).toBeVisible();

  await phone.control(({ host }) =>
    host.override(
      'FollowOrganizersBridge',
      'removeFollowedOrganizer',
      () => new Promise((_, refuse) => Object.assign(window, { refuse })),
    ),
  );
  await phone.press('Unfollow Open Studio');
  await phone.press('Follow The Boiler House');
  await expect(phone.button('Follow Open Studio')).toBeVisible();
  await phone.page.evaluate('refuse()');
  await phone.see('Failed to toggle organizer follow');
  await expect(phone.button('Unfollow Open Studio')).toBeVisible();
  await expect(phone.button('Unfollow The Boiler House')).toBeVisible();
  await phone.tapTab('Tickets');
  await expect(phone.button('Unfollow Open Studio')).toBeVisible();
  await expect(phone.button('Unfollow The Boiler House')).toBeVisible();
});

test('who has not shared contacts is led to the search for friends', async ({ phone }) => {
  await phone.start({ probes: true, user: 'jonas' });
  await openProbe(phone);
  await phone.button('See if friends are going').first().click();
  const sheet = phone.screen.getByRole('dialog', { name: 'Find and follow friends' });
  await expect(sheet.locator('canvas')).toBeVisible();
  await sheet.getByRole('button', { name: 'Find friends' }).click();
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo'))).toEqual([
    ['/friends/onboarding', undefined],
  ]);
  await expect.poll(() => phone.control(({ roots }) => roots.at(-1)?.root)).toBe('SocialGraph');

  await phone.goBack();
  await expect(phone.button('See if friends are going').first()).toBeVisible();
  await expect(sheet).toBeHidden();
});

test('the friends at an event are there by name, for nobody but their friend', async ({ phone }) => {
  await phone.start({ probes: true, user: 'maya' });
  await openProbe(phone);
  await phone.press('5 friends going');
  const list = phone.screen.getByRole('dialog', { name: 'Friends' });
  await expect(list.getByText('Priya van den Berg')).toBeVisible();
  await list.getByRole('button', { name: 'Close' }).click();
  await expect(list).toBeHidden();

  await phone.control(simulator => simulator.signIn('viktor'));
  await expect(phone.button('5 friends going')).toBeHidden();
  await expect(phone.button('1 friend going')).toHaveCount(1);
});
