/*
 * Runs the friend cards and the feed's slot for them in the gallery page, without starting the
 * whole app. The first test takes one card through accepting, a failed follow and a second try;
 * the second changes the state of the contact sync with the gallery's buttons. Failures are
 * switched on and off through the simulator on the window.
 */
import { expect, test } from './phone';

test.beforeEach(async ({ page, platform }) => {
  await page.goto(`/?platform=${platform}&gallery=social-graph`);
});

test('a card accepts a request, follows back, and recovers from a failure', async ({ page }) => {
  const card = page.getByTestId('friend-card').filter({ hasText: 'Malik Thompson' });
  await card.getByRole('button', { name: 'Accept' }).click();
  await expect(page.getByText('Malik Thompson now follows you.')).toBeVisible();

  await page.evaluate(() => window.simulator.fail('PUT /socialgraph', { status: 500 }));
  await card.getByRole('button', { name: 'Follow back' }).click();
  await expect(page.getByText('Error sending request. Please try again.')).toBeVisible();

  // The failure stays in force until it is mended, and the card must offer "Follow back" again by
  // itself.
  await page.evaluate(() => window.simulator.mend());
  await card.getByRole('button', { name: 'Follow back' }).click();
  await expect(card.getByRole('button', { name: 'Request sent' })).toBeDisabled();
  // The first toast has the same link, and takes a moment to fade out.
  await expect(page.getByText('Malik Thompson now follows you.')).toHaveCount(0);
  await expect(page.getByRole('link', { name: 'Review' })).toBeVisible();
});

test("the feed's slot passes from the contact sync to new followers", async ({ page }) => {
  await expect(page.getByText("Somebody's popular")).toBeVisible();
  for (const [state, title] of [
    ['A sync is running', 'Syncing contacts'],
    ['A sync has finished', 'Contacts are uploaded!'],
  ] as const) {
    await page.getByRole('button', { name: state }).click();
    await expect(page.getByText(title)).toBeVisible();
    // Closing the sync card frees the slot, and the popular people return to it before the next
    // state is tried.
    await page.getByRole('button', { name: 'Close', exact: true }).click();
    await expect(page.getByText("Somebody's popular")).toBeVisible();
  }
});
