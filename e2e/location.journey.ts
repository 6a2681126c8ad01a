/*
 * Checks how the app makes up for a location or notifications that were skipped in onboarding.
 * skipLocationStep prepares the phone and has to run before the start, since the app reads its
 * stored values then. The choice of a place is judged by expectSelected, from what the host was
 * told, and the absence of the reminder by expectNoReminder, which lets time pass first.
 */
import { expect, type Phone, test } from './phone';

test('a user who skipped the location step is reminded on the second start, and never again', async ({
  phone,
}) => {
  // With no earlier starts, the start below is the first and the restart after it the second, the
  // one that reminds.
  await skipLocationStep(phone, { earlierStarts: 0 });
  await phone.start({ clock: true });
  await expectNoReminder(phone);

  await phone.restart();
  await reminder(phone).getByRole('button', { name: 'Not now' }).click();
  await expect(reminder(phone)).toBeHidden();
  // Coming back to the tab must not count as another start.
  await phone.tapTab('Tickets');
  await phone.tapTab('Discover');
  await expectNoReminder(phone);

  await phone.restart();
  await expectNoReminder(phone);
});

/**
 * Each way of choosing comes with the id and the name that the host must hear. The name can differ
 * from the label that was pressed: "Munich, Germany" is reported as Munich.
 */
const choices: [way: string, choose: (phone: Phone) => Promise<void>, id: string, name: string][] = [
  ['position', phone => phone.press('Current location'), '85940195', 'Chicago'],
  [
    'search',
    async phone => {
      await phone.press('Search for a location');
      await phone.screen.getByPlaceholder('Try Los Angeles, California').fill('munich');
      await phone.press('Munich, Germany');
    },
    '101748479',
    'Munich',
  ],
  [
    'popular cities',
    async phone => {
      await phone.press('Search for a location');
      await phone.press('Miami, Florida');
    },
    '85933669',
    'Miami, Florida',
  ],
];

for (const [way, choose, id, name] of choices) {
  test(`the reminder sets the location by ${way}, for Discover and the host`, async ({ phone }) => {
    // One earlier start is the default, so the start below is the second and shows the reminder at
    // once.
    await skipLocationStep(phone);
    await phone.start();
    await choose(phone);
    await expectSelected(phone, name);
    expect(
      await phone.control(({ host }) => host.callsOf('UserLocationModule', 'setSelectedLocation')),
    ).toEqual([[id, name]]);

    // After the restart the choice must come from the phone itself, as nobody chooses again.
    await phone.restart();
    await expectSelected(phone, name);
  });
}

test('a user who has blocked the position is led to the settings', async ({ phone }) => {
  await skipLocationStep(phone);
  // Sets what the system will answer when the app asks; setPermission further down changes the
  // permission itself, as a user does in the settings.
  await phone.control(simulator => simulator.answerPermission('location', 'blocked'));
  await phone.start();
  await phone.press('Current location');
  const alert = phone.page.getByRole('alertdialog', { name: 'Location permission denied' });
  await alert.getByRole('button', { name: 'Cancel' }).click();
  await expect(alert).toBeHidden();

  await phone.press('Current location');
  await alert.getByRole('button', { name: 'Go to settings' }).click();
  await phone.control(simulator => simulator.setPermission('location', 'granted'));
  await phone.page.getByRole('button', { name: 'Back to the app' }).click();
  await phone.press('Current location');
  await expectSelected(phone, 'Chicago');
});

// The account's picker has no screen in the app yet; the gallery shows it.
test('the location picker names the stored location and replaces it', async ({
  phone: { page, platform },
}) => {
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await page.goto(`/?platform=${platform}&gallery=reminders`);
  await press('Change my location');
  await press('New York');
  await press('Miami, Florida');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText('Heard: Miami, Florida')).toBeVisible();

  // After a reload only a stored location can give the button its name.
  await page.reload();
  await press('Change my location');
  await expect(page.getByRole('button', { name: 'Miami, Florida', exact: true })).toBeVisible();
});

for (const answer of ['granted', 'blocked'] as const) {
  test(`saving an event asks once for skipped notifications, which are then ${answer}`, async ({ phone }) => {
    await phone.control((simulator, said) => {
      simulator.answerPermission('notifications', said);
      return simulator.store({ hasSkippedNotificationsScreen: 'true' });
    }, answer);
    await phone.start({ user: 'maya', clock: true, path: '/home?isSearchResults=true' });
    const sheet = phone.screen.getByRole('dialog', { name: 'Turn on notifications' });
    // The ads arrive after the other results and move them down.
    await phone.see('PROMOTED');
    await phone.button('Add to favorites').first().click();
    await phone.press('Allow notifications');
    await expect(sheet).toBeHidden();
    expect(await phone.control(({ device }) => device.settings.permissions.notifications)).toBe(answer);

    // The saved event's button now has another name, so the same query finds the next event. The
    // count of two below shows that this one was saved as well.
    await phone.button('Add to favorites').first().click();
    await expect(phone.button('Remove from favorites')).toHaveCount(2);
    await phone.passTime(1000);
    await expect(sheet).toBeHidden();
  });
}

const reminder = (phone: Phone) => phone.screen.getByRole('dialog', { name: 'Set your location' });

/** A phone in Chicago on which onboarding ended without a location. */
function skipLocationStep(phone: Phone, { earlierStarts = 1 } = {}) {
  return phone.control((simulator, starts) => {
    simulator.host.state.place = null;
    simulator.device.settings.position = { latitude: 41.9, longitude: -87.6 };
    // Spreading false adds nothing, so with 0 earlier starts the counter isn't stored at all, as
    // on a new phone; with 1 it is stored as "1".
    return simulator.store({
      hasSkippedLocationScreen: 'true',
      ...(starts > 0 && { timesAppHasBeenOpened: String(starts) }),
    });
  }, earlierStarts);
}

/**
 * A missing dialog counts as hidden at once. The feed has to be there and two seconds have to
 * pass, so that a late reminder would be caught. Needs a start with the clock.
 */
async function expectNoReminder(phone: Phone) {
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  await phone.passTime(2000);
  await phone.storedTexts();
  await expect(reminder(phone)).toBeHidden();
}

/**
 * Only the last report counts, as earlier ones may still hold the former place. It is polled
 * because it can arrive after the press, and no dialog may remain open at the end.
 */
async function expectSelected(phone: Phone, name: string) {
  const reported = () =>
    phone.control(({ host }) => host.callsOf('StatsigClientBridge', 'setUserProperties').at(-1));
  await expect.poll(reported).toMatchObject([{ selectedLocation: name }]);
  await expect(phone.screen.getByRole('dialog')).toHaveCount(0);
}
