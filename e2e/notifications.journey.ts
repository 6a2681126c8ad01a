/*
 * Walks a simulated phone through the notification center: the dots that mark news, the state of a
 * single notification, the empty tabs and the iOS invitation to allow notifications. The helpers
 * are locators that look an element up by role and name at each use, so a row that was drawn again
 * is found again. Each test starts the phone with its own user and then moves on step by step, so
 * a step relies on the screen that the one before it left open.
 */
import { expect, type Phone, test } from './phone';

const tab = (phone: Phone, name: string) => phone.screen.getByRole('tab', { name });
const row = (phone: Phone, title: string) => phone.screen.getByRole('button', { name: title });
/**
 * Searches inside the given tab or row only, so a dot on one of them can't satisfy a check on
 * another.
 */
const dotOf = (target: ReturnType<typeof tab>) => target.getByTestId('notification-badge');
const badge = (phone: Phone) => phone.tabBar.getByRole('img', { name: 'New' });

const REMINDER = 'Harbour Lights Festival is coming up';

/**
 * Acts on the first menu button on the screen, so the notification that is meant has to be the
 * topmost one. Waiting for the menu to close keeps the next call from meeting the old menu.
 */
async function chooseInMenu(phone: Phone, name: string) {
  await phone.screen.getByRole('button', { name: 'Notification options menu' }).first().click();
  await phone.page.getByRole('menuitem', { name }).click();
  await expect(phone.page.getByRole('menu')).toBeHidden();
}

/**
 * Works only for a user who has the reminder, since its row is the sign that the list has loaded.
 */
async function openCenter(phone: Phone) {
  await phone.press('Notifications');
  await expect(row(phone, REMINDER)).toBeInViewport();
}

test('the dots lead the user to what is new, and go once it was shown', async ({ phone }) => {
  await phone.start({ tab: 'Account', user: 'maya' });
  await expect(badge(phone)).toBeVisible();
  await openCenter(phone);
  await expect(phone.tabBar).toBeHidden();
  await expect(dotOf(tab(phone, 'Activity'))).toBeHidden();
  // The friends' tab keeps its dot until it is opened itself, although the center is already open.
  await expect(dotOf(tab(phone, 'My friends'))).toBeVisible();

  await tab(phone, 'My friends').click();
  await expect(row(phone, 'Malik Thompson wants to follow you')).toBeInViewport();
  await expect(dotOf(tab(phone, 'My friends'))).toBeHidden();
  await phone.screen.getByTestId('back-button').click();
  await expect(badge(phone)).toBeHidden();
});

test('a notification opens its page and counts as read, until the user decides otherwise', async ({
  phone,
}) => {
  await phone.start({ tab: 'Account', user: 'maya' });
  await openCenter(phone);
  await expect(dotOf(row(phone, REMINDER))).toBeVisible();
  await row(phone, REMINDER).click();
  await expect(phone.page.getByRole('region', { name: 'Another app' })).toContainText(
    '?aff=qvesesnotificationcenter',
  );
  await phone.page.getByRole('button', { name: 'Back to the app' }).click();
  await expect(dotOf(row(phone, REMINDER))).toBeHidden();

  await chooseInMenu(phone, 'Mark notification as unread');
  await expect(dotOf(row(phone, REMINDER))).toBeVisible();
  await chooseInMenu(phone, 'Mark notification as read');
  await expect(dotOf(row(phone, REMINDER))).toBeHidden();
  await chooseInMenu(phone, 'Delete notification');
  await expect(row(phone, REMINDER)).toBeHidden();

  // Changes the first stored notification in place, behind the app's back. The new title can reach
  // the screen only when the pull fetches the list again.
  await phone.control(({ backend, host }) => {
    const [latest] = backend.notifications.notificationsOf(host.state.user?.id ?? '');
    if (latest) Object.assign(latest, { message_status: 'unviewed', title: 'Doors open early' });
  });
  await phone.pullDown();
  await expect(row(phone, 'Doors open early')).toBeInViewport();
});

test('without notifications, the tabs suggest events and friends', async ({ phone }) => {
  await phone.start({ tab: 'Account', user: 'noor' });
  await phone.press('Notifications');
  await phone.see('Whatcha doing here?');
  await tab(phone, 'My friends').click();
  await phone.see('Get the party started');
  await phone.press('Invite friends');
  await expect(tab(phone, 'Following (0)')).toBeVisible();
  await phone.goBack();

  await tab(phone, 'Activity').click();
  await phone.press('Find something to do');
  await expect(phone.tabBar.getByRole('tab', { name: 'Discover' })).toHaveAttribute('aria-selected', 'true');
  await phone.tapTab('Account');
  await expect(phone.button('Notifications')).toBeVisible();
});

test('iOS users who were never asked can allow notifications', async ({ phone, platform }) => {
  await phone.start({ tab: 'Account', user: 'maya' });
  await openCenter(phone);
  const invitation = phone.screen.getByText('Stay up to date');
  // On Android the test ends here, with the invitation expected to be absent.
  if (platform === 'android') return expect(invitation).toBeHidden();
  await phone.press('Allow');
  await phone.press('Allow notifications');
  await expect(invitation).toBeHidden();
});
