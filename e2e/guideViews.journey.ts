/*
 * Reads guides as a list and page by page in the immersive view, and checks which videos run,
 * where the pages come to rest, how narrow screens lay them out and how many rows stay mounted.
 * turnTo scrolls and then relies on expectPage to wait until the feed has settled; playing tells
 * which video runs after that. The launch flag is stored before each test starts the app, because
 * the nudge would disturb every turn.
 */
import { expect, type Phone, test } from './phone';

const NIGHTS = '5001';
const EVERYTHING = '5005';

/**
 * Keeps the first argument of each recorded call, in the order of the calls.
 */
const pathsOpened = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));

/** The positions of the pages whose video runs, each with whether it can be heard. */
const playing = (phone: Phone) =>
  phone.screen
    .locator('video')
    .evaluateAll((videos: HTMLVideoElement[]) =>
      videos
        .filter(video => !video.paused)
        .map(video => [
          video.closest('[data-testid]')?.getAttribute('data-testid'),
          video.muted ? 'muted' : 'audible',
        ]),
    );

/** Scrolls a third of a page; the feed glides on by itself. */
async function turnTo(phone: Phone, index: number, direction = 1) {
  // The wheel acts on what lies under the pointer, so the pointer has to be over the feed first.
  await phone.page.mouse.move(100, 300);
  await phone.page.mouse.wheel(0, direction * 250);
  await expectPage(phone, index);
}

/**
 * Waits until the top of the page meets the top of the feed. It can't confirm the first page: with
 * the feed at its start no parent has scrolled, the distance is undefined and the poll never gets
 * its 0.
 */
async function expectPage(phone: Phone, index: number) {
  const page = phone.screen.getByTestId(`event_background_${index}`);
  const distanceFromTop = () =>
    page.evaluate(element => {
      // Adds up offsets on the way to the nearest scrolled parent. A page 1600 pixels down a feed
      // that has scrolled by 1500 gives 100, still gliding; at 1600 it gives 0.
      let offset = 0;
      for (let each = element as HTMLElement | null; each; each = each.parentElement) {
        if (each.scrollTop > 0) return offset - each.scrollTop;
        offset += each.offsetTop;
      }
      return undefined;
    });
  await expect.poll(distanceFromTop).toBe(0);
}

// A first launch nudges the pages. Playwright scrolls to reach a button that moves, and that turns the page.
test.beforeEach(({ phone }) =>
  phone.control(simulator => simulator.store({ userHasLaunchedGuides: 'true' })),
);

test('a guide is read as a list and paged through in the immersive view', async ({ phone }) => {
  const byId = (testId: string) => phone.screen.getByTestId(testId);
  await phone.start({ tab: 'Tickets', user: 'maya', path: `/guides/guide?id=${NIGHTS}` });
  await expect(byId('jubrel_background')).toBeVisible();
  // With an array, toHaveText also demands that exactly one element matches.
  await expect(byId('jubrel_name')).toHaveText(['NIGHTS BY THE WATER']);
  await expect(byId('jubrel_event_count')).toHaveText('12 events');

  await byId('event_name_0').click();
  await phone.see('aff=verodizadiva');
  expect(await pathsOpened(phone)).toEqual([expect.stringMatching(/^\/event\?id=\d+&aff=verodizadiva$/)]);
  await phone.press('Close');

  await byId('jubrel_toggle_view').click();
  await expect.poll(() => playing(phone)).toEqual([['event_background_0', 'muted']]);
  await byId('event_mute_0').click();
  await expect.poll(() => playing(phone)).toEqual([['event_background_0', 'audible']]);
  await phone.control(simulator => simulator.setInBackground(true));
  await expect.poll(() => playing(phone)).toEqual([]);
  await phone.control(simulator => simulator.setInBackground(false));
  await expect.poll(() => playing(phone)).toEqual([['event_background_0', 'audible']]);
  // The second event has no running video. The third then plays with sound although only the first
  // was unmuted, so the choice holds for the whole feed.
  await turnTo(phone, 1);
  await expect.poll(() => playing(phone)).toEqual([]);
  await turnTo(phone, 2);
  await expect.poll(() => playing(phone)).toEqual([['event_background_2', 'audible']]);

  // Going to the checkout must silence the feed just as the background did, and closing it must
  // resume the same page with its sound.
  await byId('event_get_tickets_2').click();
  await phone.see('/checkout');
  await expect.poll(() => playing(phone)).toEqual([]);
  await phone.press('Close');
  await expect.poll(() => playing(phone)).toEqual([['event_background_2', 'audible']]);

  await phone.press('back button');
  await expect(byId('jubrel_list_view')).toBeVisible();
  await expect(phone.screen.locator('video')).toHaveCount(0);
  await phone.press('back button');
  await expect(phone.page.getByTestId('jubrel_list_view')).toHaveCount(0);
  await expect(phone.tabBar).toBeVisible();
});

test('a double tap on "back" in the immersive view leads to the list, not out of the guide', async ({
  phone,
}) => {
  await phone.start({ root: 'Guides', props: { guideId: NIGHTS, initialView: 'Immersive' } });
  await phone.see('From');
  // The second tap comes 300 ms after the first, when the list may already stand where the
  // immersive view was; it must not close the guide.
  await phone.tapFast('back button', { interval: 300 });
  await expect(phone.screen.getByTestId('jubrel_list_view')).toBeVisible();
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'close'))).toEqual([]);
});

test("at large type on a small phone, an event's title stays below the header", async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.start({ tab: 'Tickets', user: 'maya', path: `/guides/guide?id=${NIGHTS}` });
  await phone.screen.getByTestId('jubrel_toggle_view').click();
  await turnTo(phone, 1);
  // An element without a box yields NaN, which is greater than nothing and smaller than nothing,
  // so the comparison fails instead of passing by chance.
  const topOf = async (testId: string) =>
    (await phone.screen.getByTestId(testId).boundingBox())?.y ?? Number.NaN;
  expect(await topOf('event_name_1')).toBeGreaterThan(await topOf('event_background_1'));
});

test('an event stays in view when the window changes its size, and the next pages are whole', async ({
  phone,
}) => {
  const seeThirdPlay = () => expect.poll(() => playing(phone)).toEqual([['event_background_2', 'muted']]);
  await phone.page.setViewportSize({ width: 344, height: 882 });
  await phone.start({ root: 'Guides', props: { guideId: NIGHTS, initialView: 'Immersive' } });
  for (const index of [1, 2]) await turnTo(phone, index);
  for (const [width, height] of [
    [884, 1100],
    [884, 800],
  ] as const) {
    await seeThirdPlay();
    await phone.page.setViewportSize({ width, height });
    // Nothing turns the page here: after the new size the feed itself has to bring the third page
    // back to the top.
    await expectPage(phone, 2);
    await seeThirdPlay();
    await turnTo(phone, 3);
    // Goes back past the page and returns to it, so that each round ends on the third page, where
    // the next one begins.
    for (const index of [2, 1]) await turnTo(phone, index, -1);
    await turnTo(phone, 2);
  }
});

test('a narrow phone shows prices in full, with the signals below them', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.start({ root: 'Guides', props: { guideId: EVERYTHING } });
  const prices = phone.screen.getByText(/^From /);
  await expect(prices.first()).toBeVisible();
  // Text that is wider than its box is cut off. The texts themselves are returned so that a
  // failure names them.
  const cutPrices = await prices.evaluateAll(texts =>
    texts.filter(text => text.scrollWidth > text.clientWidth).map(text => text.textContent),
  );
  expect(cutPrices).toEqual([]);
});

test('a long guide keeps only the rows and pages near the screen mounted', async ({ phone }) => {
  const names = phone.screen.getByTestId(/^event_name_/);
  await phone.start({ root: 'Guides', props: { guideId: EVERYTHING } });
  await phone.see('200 events');
  const barBack = phone.screen.getByTestId('header_back_alternate');
  await expect(barBack).not.toBeInViewport();
  await names.first().hover();
  await phone.page.mouse.wheel(0, 5000);
  await expect(barBack).toBeInViewport();
  await expect(phone.screen.getByTestId('event_name_48')).toBeInViewport();
  // Of 200 events fewer than 40 may be mounted, although the list has been scrolled past its 48th.
  expect(await names.count()).toBeLessThan(40);

  await phone.page.mouse.wheel(0, -5000);
  await phone.screen.getByTestId('jubrel_toggle_view').click();
  for (let index = 1; index <= 8; index++) await turnTo(phone, index);
  // The immersive view is held to a tighter limit: after eight turns at most five pages remain,
  // and the first is gone.
  expect(await names.count()).toBeLessThanOrEqual(5);
  await expect(phone.screen.getByTestId('event_name_0')).toHaveCount(0);
});
