import { expect, type Phone, test } from './phone';

/** Maya's, with a ticket for Ben. */
const ORDER = '7100000001';

test('a guest sees the tickets of a signed link, and signs in to manage them', async ({ phone }) => {
  await phone.start({ path: link(`signed-${ORDER}`) });
  const page = phone.screen.frameLocator('iframe');
  await expect(page.getByText('Ben Achterberg')).toBeVisible();
  // On a phone nothing around the page scrolls with it.
  await expect(phone.screen.locator('iframe')).toBeInViewport({ ratio: 1 });

  await page.getByRole('link', { name: 'Sign in to manage your tickets' }).click();
  await phone.press('Maya Lindqvist');
  await expect(phone.screen.getByText('Order details')).toBeVisible();
  await expect(phone.screen.locator('iframe')).toHaveCount(0);

  // The next to sign out is asked to sign in: the signature has served.
  await phone.control(simulator => simulator.signOut());
  await phone.see('Looking for your tickets?');
  expect(await reports(phone)).toContain('LotaWebViewSigninRedirect');
  expect(await reports(phone)).not.toContain('signed-');
});

test('a guest whose network fails tries the signed link again', async ({ phone }) => {
  await phone.control(simulator => simulator.fail('GET /mytickets', 'network'));
  await phone.start({ path: link(`signed-${ORDER}`) });
  await phone.see('Something went wrong');
  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await expect(phone.screen.frameLocator('iframe').getByText('Ben Achterberg')).toBeVisible();
  await expect(phone.screen.getByText('Something went wrong')).toHaveCount(0);
});

test('tickets of another account are safe, and open for their owner', async ({ phone }) => {
  await phone.start({ path: link('outdated'), user: 'jonas', clock: true });
  // Only after the order was asked for four times.
  await phone.passTimeUntil(phone.screen.getByText('Your tickets are safe'));
  await phone.see(/sign in with m\*\*\*a@example\.com to view/);

  await phone.press('Sign out');
  await phone.press('Maya Lindqvist');
  await expect(phone.screen.getByText('Order details')).toBeVisible();
});

const link = (sig: string) => `/tickets/TicketDetails?order_id=${ORDER}&sig=${sig}`;

/** All that the host and the analytics service were told so far. */
const reports = async (phone: Phone) => {
  // What waits to be sent together is sent when the app goes to the background.
  await phone.control(simulator => simulator.setInBackground(true));
  return phone.control(({ calls, backend }) => JSON.stringify([calls, backend.analytics.events]));
};
