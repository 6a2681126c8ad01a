/*
 * Shows that a journey leaves nothing behind for the next: the first test changes the user, clock,
 * network, storage, routes and listeners, and the second looks for the traces. loadsHeard lives in
 * this module, so both tests have to run in the same worker.
 */
import { expect, test } from './phone';

// A worker keeps its page from one journey to the next. These two run on the same page, in this order.
test.describe.configure({ mode: 'serial' });

const DAY = 86_400_000;
const TICKET = 'Riverside Dawn Run';
let loadsHeard = 0;

test('a journey changes the phone, the clock and the page', async ({ phone, page }) => {
  await phone.start({ tab: 'Tickets', user: 'jonas', flags: { left_behind: true }, clock: true });
  await phone.see(TICKET);
  await expect.poll(() => phone.storedTexts()).toContain(TICKET);
  await page.clock.fastForward(2 * DAY);
  await phone.restart();
  await phone.see(TICKET);
  // Compares the page's clock with the test's own; two days forward clear the margin of one day
  // with ease.
  expect(await page.evaluate(() => Date.now())).toBeGreaterThan(Date.now() + DAY);

  await phone.control(simulator => simulator.setOnline(false));
  await page.evaluate(() => localStorage.setItem('left', 'behind'));
  await page.route('**/*', route => route.abort());
  page.on('load', () => loadsHeard++);
});

test('the next journey finds none of it', async ({ phone, page }) => {
  expect(
    await phone.control(({ host, device }) => ({
      user: host.state.user,
      flag: host.state.featureFlags.left_behind,
      online: device.settings.online,
      stored: localStorage.getItem('left'),
    })),
  ).toEqual({ user: null, flag: undefined, online: true, stored: null });
  expect(await phone.storedTexts()).not.toContain(TICKET);
  await phone.start({ tab: 'Tickets' });
  expect(await page.evaluate(() => Date.now())).toBeLessThan(Date.now() + DAY);
  await phone.see('Looking for your tickets?');
  // A listener left over from the first test would have counted this journey's page load.
  expect(loadsHeard).toBe(0);
});
