/*
 * Checks what the Account tab shows to a guest, to a user and to the next user after a change. A
 * long pass from sign-in to sign-out comes first; later tests let requests hang or fail to see
 * that old data goes and that the layout holds still while new data loads. The rest covers large
 * type, a link opened by a guest and the version screen.
 */
import { expect, type Phone, test } from './phone';

const badge = (phone: Phone) =>
  phone.tabBar.getByRole('tab', { name: 'Account' }).getByRole('img', { name: 'New' });
const invitation = 'Sign in to find fun things to do';

test('a guest signs in, adds a location and signs out', async ({ phone }) => {
  // The test needs a host without a place from the start on, as it goes on to add one through the
  // prompt.
  await phone.control(({ host }) => {
    host.state.place = null;
  });
  await phone.start({ tab: 'Account' });
  await phone.see(invitation);
  await phone.see('Help');
  await phone.see('Legal');
  await expect(phone.screen.getByText('Preferences')).toBeHidden();

  await phone.press('Sign in');
  await phone.press('Maya Lindqvist');
  await phone.see('Maya Lindqvist');
  await phone.see('62 events attended');
  await expect(phone.button('5 Following')).toBeVisible();
  await expect(phone.button('4 Followers')).toBeVisible();
  await phone.see('Preferences');
  await expect(phone.screen.getByText('Tell us what you love')).toBeHidden();
  await expect(badge(phone)).toBeVisible();

  await phone.press('Add a location');
  await expect(phone.button('Not now')).toBeHidden();
  await phone.press('Search for a location');
  await phone.press('Miami, Florida');
  await phone.see('Miami, Florida');
  await expect(phone.button('Add a location')).toBeHidden();

  // Taps in quick succession must not stack two confirmations: one Cancel has to be enough to
  // remove the button that confirms.
  await phone.tapFast('Sign out', { interval: 350 });
  await phone.press('Cancel');
  await expect(phone.button('Continue to sign out')).toBeHidden();
  await phone.press('Sign out');
  await phone.press('Continue to sign out');
  await phone.see(invitation);
  await expect(badge(phone)).toBeHidden();
  expect(await phone.control(({ host }) => host.state.user)).toBeNull();
});

for (const fault of ['hang', { status: 500 }] as const) {
  const backend = fault === 'hang' ? 'slow' : 'failing';
  test(`nothing of a user is shown to the next, also with a ${backend} backend`, async ({ phone }) => {
    await phone.start({ tab: 'Account', user: 'maya', clock: true });
    await phone.see('62 events attended');
    // The faults are set in the same call as the sign-in and before it, so that no request for
    // Jonas slips through first.
    await phone.control((simulator, given) => {
      for (const endpoint of ['GET /users', 'GET /destination', 'GET /profile'])
        simulator.fail(endpoint, given);
      simulator.signIn('jonas');
    }, fault);
    await expect(phone.screen.getByText('Maya Lindqvist')).toBeHidden();
    // Late leftovers of Maya get five seconds of the phone's clock to show up before the texts are
    // counted.
    await phone.passTime(5000);
    await expect(phone.screen.getByText(/Maya|62 events|5 Following/)).toHaveCount(0);
    await expect(badge(phone)).toBeHidden();

    // Going to the Tickets root and back returns to the Account tab with a working backend, and
    // now the data of Jonas has to come.
    await phone.control(simulator => {
      simulator.mend();
      simulator.openRoot('Tickets');
    });
    await phone.goBack();
    await phone.see('Jonas Okafor');
    await phone.see('1 event attended');
    await phone.see('Tell us what you love');
  });
}

test('the initials fit into their circle at the largest text size', async ({ phone }) => {
  await phone.start({ tab: 'Account', user: 'maya' });
  await phone.control(simulator => simulator.setFontScale(3));
  const initials = phone.screen.getByText('M L', { exact: true });
  await expect(initials).toBeVisible();
  // This is the overflow in width: text 50 wide in a box of 40 gives 10, and 0 means that nothing
  // sticks out.
  expect(await initials.evaluate(text => text.scrollWidth - text.clientWidth)).toBe(0);
});

for (const [user, name, fontScale] of [
  ['maya', 'Maya Lindqvist', 2],
  // Without interests: the prompt for them is remembered.
  ['jonas', 'Jonas Okafor', 1],
] as const) {
  test(`the menu stays in place while the account of ${name} loads`, async ({ phone }) => {
    await phone.control((simulator, scale) => simulator.setFontScale(scale), fontScale);
    await phone.start({ tab: 'Account', user });
    await phone.see(name);
    if (user === 'jonas') await phone.see('Tell us what you love');
    // From this start on, the user and the interests do not arrive, so the menu's place can be
    // measured while they are awaited and again after mend().
    await phone.restart({}, simulator => {
      simulator.fail('GET /users/me', 'hang');
      simulator.fail('GET /destination/users/me/tags', 'hang');
    });
    // The prompt must come from what the phone remembers, as the request for the interests hangs.
    // Measuring before it shows could give a place that then changes.
    if (user === 'jonas') await phone.see('Tell us what you love');
    const menu = phone.screen.getByText('Preferences');
    const before = await menu.boundingBox();
    await phone.control(simulator => simulator.mend());
    await phone.see(name);
    expect(await menu.boundingBox()).toEqual(before);
  });
}

test('a guest who follows a link signs in where it leads', async ({ phone }) => {
  await phone.start({ tab: 'Account' });
  await phone.control(simulator => simulator.open('/profile/interests'));
  await expect(phone.button('Go back')).toBeVisible();
  await phone.see(invitation);
  await phone.control(simulator => simulator.signIn('maya'));
  await expect(phone.screen.getByText(invitation)).toBeHidden();
  await phone.see('Music');
  await phone.press('Go back');
  await expect(phone.tabBar).toBeVisible();
});

for (const user of [undefined, 'maya'] as const) {
  test(`${user ? 'a user' : 'a guest'} finds the version of the app`, async ({ phone }) => {
    await phone.start({ tab: 'Account', user });
    await phone.press('Navigate to Version');
    await phone.see('9.1.0.1');
    await expect(phone.tabBar).toBeVisible();
  });
}

test('at large type on a small phone, a guest gets to the end of the menu', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.start({ tab: 'Account' });
  await phone.press('Navigate to Version');
  await phone.see('9.1.0.1');
});
