/*
 * Tests the simulator rather than the app: its panel, the mouse that stands in for a finger, and
 * the room that scrollbars take. The first test opens the outer page and reaches the phone through
 * its frame, while the others drive the phone directly.
 */
import { expect, test } from './phone';

test('the panel fits a laptop and switches the flags that the app has asked for', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 1366, height: 650 });
  await page.goto(`/?platform=${platform}`);
  const phone = page.frameLocator('iframe');
  await expect(phone.getByRole('tablist', { name: 'Host tabs' })).toBeInViewport({ ratio: 1 });

  await page.getByLabel('User').selectOption('jonas');
  await phone.getByRole('tab', { name: 'Tickets' }).click();
  // A flag can be switched only after the app has asked for it, so the user, the tab and this
  // request come first.
  await expect(page.getByText('200 GET platform/users/me/orders')).toBeVisible();
  await page.getByLabel('enable_offline_ticket_access_v2').click();
  await expect(page.getByLabel('enable_offline_ticket_access_v2')).toBeChecked();
});

test('a mouse drag turns the page of a pager and presses nothing', async ({ phone }) => {
  await phone.start({ tab: 'Tickets', user: 'jonas' });
  await expect(phone.screen.getByRole('button', { name: /Order number|ticket/i }).first()).toBeVisible();
  await phone.page.mouse.move(300, 300);
  await phone.page.mouse.down();
  // The drag goes 150 pixels left and 5 down, in 8 moves, so that the pager sees a movement and
  // not one jump.
  await phone.page.mouse.move(150, 305, { steps: 8 });
  await phone.page.mouse.up();
  await expect(phone.screen.getByRole('tab', { name: 'Past events', selected: true })).toBeVisible();
});

test('the mouse presses what it came down on, as a finger does, also when that has moved', async ({
  phone,
}) => {
  await phone.start({ tab: 'Tickets' });
  const button = phone.button('Sign in');
  await button.hover();
  await phone.page.mouse.down();
  // Slides the button away under the resting pointer, so the release happens beside it and must
  // still count as a press.
  await button.evaluate(element => element.style.setProperty('translate', '0 100px'));
  await phone.page.mouse.up();
  await expect(button).toBeHidden();
});

test('scrollbars take no room in the app, nor in a web page that it shows', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 390, height: 400 });
  await phone.start({ path: '/tickets/TicketDetails?order_id=7100000001&sig=signed-7100000001' });
  const page = phone.screen.frameLocator('iframe');
  await expect(page.getByText('Ben Achterberg')).toBeVisible();
  // A scrollbar that takes room lowers clientWidth: one of 15 pixels would leave 375 of the 390.
  // The check is soft, so the app's own width is still measured below if this one fails.
  await expect.soft(page.locator('html')).toHaveJSProperty('clientWidth', 390);

  await page.getByRole('link', { name: 'Sign in to manage your tickets' }).click();
  await phone.press('Maya Lindqvist');
  await expect(phone.screen.getByTestId('content')).toHaveJSProperty('clientWidth', 390);
});
