import { expect, type Phone, test } from './phone';

test('a location is set by position, by search and from the popular cities, and every root hears of it', async ({
  phone,
}) => {
  await phone.control(({ host }) => {
    host.state.place = null;
  });
  await openReminders(phone);
  await phone.control(({ device }) => {
    device.settings.position = { latitude: 41.9, longitude: -87.6 };
  });
  await press(phone, 'Remind me of my location');
  await press(phone, 'Current location');
  await heard(phone, 'Chicago');

  await press(phone, 'Remind me of my location');
  await press(phone, 'Chicago');
  await phone.page.getByPlaceholder('Try Los Angeles, California').fill('munich');
  await press(phone, 'Munich, Germany');
  await heard(phone, 'Munich');

  await press(phone, 'Change my location');
  await press(phone, 'Search for a location');
  await press(phone, 'Miami, Florida');
  await heard(phone, 'Miami, Florida');

  expect(
    await phone.control(({ host }) => host.callsOf('UserLocationModule', 'setSelectedLocation')),
  ).toEqual([
    ['85940195', 'Chicago'],
    ['101748479', 'Munich'],
    ['85933669', 'Miami, Florida'],
  ]);
  await openReminders(phone);
  await press(phone, 'Change my location');
  await expect(button(phone, 'Miami, Florida')).toBeVisible();
});

test('who has forbidden the position for good is led to the settings', async ({ phone }) => {
  await openReminders(phone);
  await phone.control(simulator => simulator.answerPermission('location', 'blocked'));
  await press(phone, 'Remind me of my location');
  await press(phone, 'Current location');
  const alert = phone.page.getByRole('alertdialog', { name: 'Location permission denied' });
  await alert.getByRole('button', { name: 'Cancel' }).click();
  await expect(alert).toBeHidden();

  await press(phone, 'Current location');
  await alert.getByRole('button', { name: 'Go to settings' }).click();
  await phone.control(simulator => simulator.setPermission('location', 'granted'));
  await press(phone, 'Back to the app');
  await phone.control(({ device }) => {
    device.settings.position = { latitude: 41.9, longitude: -87.6 };
  });
  await press(phone, 'Current location');
  await heard(phone, 'Chicago');
});

for (const answer of ['granted', 'blocked'] as const) {
  test(`notifications are asked for once, whether they are then ${answer} or not`, async ({ phone }) => {
    await openReminders(phone);
    await phone.control((simulator, said) => simulator.answerPermission('notifications', said), answer);
    const reminder = phone.page.getByRole('dialog', { name: 'Turn on notifications' });
    await press(phone, 'Skip notifications');
    await press(phone, 'Come back to Discover');
    await press(phone, 'Allow notifications');
    await expect(reminder).toBeHidden();
    expect(await phone.control(({ device }) => device.settings.permissions.notifications)).toBe(answer);

    await press(phone, 'Come back to Discover');
    await expect(phone.page.getByText('Visits: asked, not asked')).toBeVisible();
    await expect(reminder).toBeHidden();
  });
}

/** The sheets stand in the gallery as they do in the screens that show them. */
const openReminders = ({ page, platform }: Phone) => page.goto(`/?platform=${platform}&gallery=reminders`);

const button = ({ page }: Phone, name: string) => page.getByRole('button', { name, exact: true });
const press = (phone: Phone, name: string) => button(phone, name).click();

async function heard({ page }: Phone, name: string) {
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByText(`Heard: ${name}`)).toBeVisible();
}
