/*
 * Covers the announcement at the start of the app: a guest swipes on to the next slide and to the
 * sign-in, a signed-in user goes on to the feed. Both tests read the host's recorded navigation
 * calls to see where the app asked to go.
 */
import { expect, type Phone, test } from './phone';

test.beforeEach(({ phone }) =>
  phone.control(({ host }) => {
    // Has to be set before the start; the second test expects it to be false again once the
    // announcement was left.
    host.state.canShowAnnouncement = true;
  }),
);

test('a guest swipes through the announcement and is sent to the sign-in', async ({ phone }) => {
  await phone.start();
  await expect(phone.screen.getByText('Making it easier to get into great events.')).toBeInViewport();
  await expect(phone.tabBar).toBeVisible({ visible: phone.platform === 'ios' });

  await swipe(phone);
  await expect(phone.screen.getByTestId('current-slide-1')).toBeVisible();
  await expect(phone.screen.getByText('Follow your friends and never miss a plan.')).toBeInViewport({
    ratio: 1,
  });

  await phone.press('Sign up / Sign in');
  await expect.poll(() => hostPaths(phone)).toEqual(['/signin']);
  await phone.press('Jonas Okafor');
  await phone.see('Find things to do');
});

test('a signed-in user goes on to the feed, and the announcement is not shown again', async ({ phone }) => {
  await phone.start({ user: 'maya' });
  await phone.press('Explore now');
  await expect.poll(() => hostPaths(phone)).toEqual(['/home']);
  await expect(phone.button('Explore now')).toHaveCount(0);
  await phone.see('Find things to do');
  expect(await phone.control(({ host }) => host.state.canShowAnnouncement)).toBe(false);
});

async function swipe({ screen, page }: Phone) {
  const slides = screen.getByTestId('announcement-slides');
  await slides.hover({ position: { x: 340, y: 200 } });
  await page.mouse.down();
  // The hover counts from the corner of the slides, the mouse from that of the page, so the box's
  // origin is added. From 340 to 40 the pointer moves 300 to the left, in 8 steps so that the
  // gesture sees movement.
  const { x = 0, y = 0 } = (await slides.boundingBox()) ?? {};
  await page.mouse.move(x + 40, y + 200, { steps: 8 });
  await page.mouse.up();
}

const hostPaths = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
