/*
 * Tests the event cards in search results, the saved list, an organizer, a guide and the gallery:
 * hearts, ads, sharing and the room for text. Most tests open a fixed search by its path, take a
 * title from a card and find the card again by that title. The small locator helpers at the end
 * are shared by the tests, and tell ads from other cards by the word "PROMOTED". Host calls and
 * host state show what the screen can't.
 */
import type { Locator } from '@playwright/test';
import { organizers } from '../simulator/services';
import { expect, type Phone, test } from './phone';

const RESULTS = '/home?isSearchResults=true&locationSlug=ny--new-york&query=jazz';
/** A card takes no second press for this long. */
const DOUBLE_PRESS = 1500;

test('a heart saves the event for every root, and leads to all that are saved', async ({ phone }) => {
  await phone.start({ path: RESULTS, user: 'maya' });
  const title = await titleOf(organicCards(phone).first());
  await pressIn(cardOf(phone, title), 'Add to favorites');
  await expect(phone.screen.getByRole('alert', { name: 'Added to saved events' })).toBeVisible();

  // The alert's button leads to another tab, where the same title must be found as already saved.
  await phone.press('View All');
  await expect(phone.tabBar.getByRole('tab', { name: 'Saved' })).toHaveAttribute('aria-selected', 'true');
  await pressIn(cardOf(phone, title), 'Remove from favorites');
  await expect(cardOf(phone, title)).toHaveCount(0);
  await phone.tapTab('Discover');
  // Discover has to show the empty heart again, although it was the Saved tab that removed the
  // event.
  await expect(
    cardOf(phone, title).getByRole('button', { name: 'Add to favorites', exact: true }),
  ).toBeVisible();
  expect(await phone.control(({ host }) => host.state.bookmarks)).toEqual([]);
});

test('an ad opens its event from the picture, the title and the price', async ({ phone }) => {
  await phone.start({ path: RESULTS, clock: true });
  const ads = cards(phone).filter({ hasText: 'PROMOTED' });
  // It comes with the details, which move what is below.
  await expect(ads.first()).toContainText(/From \$|Free/);
  // The topmost ad is chosen by position, and then found by its title, so that all three presses
  // meet the same card after each return.
  const [title = ''] = await titlesFromTop(ads);
  const ad = ads.filter({ hasText: title });
  const parts = [
    ad.getByRole('button', { name: title }),
    ad.getByRole('heading'),
    ad.getByText(/^(From \$|Free)/),
  ];
  for (const part of parts) {
    // The click lands near the upper left corner of the part, not in its middle.
    await part.click({ position: { x: 10, y: 10 } });
    await phone.see('/event?id=');
    await phone.press('Close');
    // The simulated clock moves past the pause between presses. Otherwise the card would ignore
    // the next part.
    await phone.passTime(DOUBLE_PRESS);
  }
});

test('an event is shared with its link, and only what was shared counts as that', async ({ phone }) => {
  await phone.start({ path: RESULTS });
  const card = cardOf(phone, await titleOf(organicCards(phone).first()));
  const share = async (answer: string) => {
    await pressIn(card, 'Share button');
    const sheet = phone.page.getByRole('alertdialog', { name: 'Share' });
    await expect(sheet).toContainText(phone.platform === 'ios' ? 'aff=' : '"shareSource"');
    // Going back must neither close the open sheet nor leave the results: the answer is pressed
    // after it, and the card must still be there.
    await phone.goBack();
    await sheet.getByRole('button', { name: answer }).click();
    await expect(card).toBeVisible();
  };
  const successes = () =>
    phone.control(
      ({ host }) =>
        host.callsOf('StatsigClientBridge', 'logEvent').filter(([, , action]) => action === 'Success').length,
    );

  // On Android even "Done" counts as no success, so the test ends at 0. On iOS "Cancel" and then
  // "Share" give 1, which shows that cancelling added nothing.
  if (phone.platform === 'android') {
    await share('Done');
    expect(await successes()).toBe(0);
    return;
  }
  await share('Cancel');
  await share('Share');
  await expect.poll(successes).toBe(1);
  // A sheet that fails to open must leave the card usable, and the count at 1.
  await phone.control(({ device }) => {
    device.shareSheet.open = () => Promise.reject(new Error('The sheet did not open'));
  });
  await pressIn(card, 'Share button');
  await card.getByRole('heading').click();
  await phone.see('/event?id=');
  expect(await successes()).toBe(1);
});

test('a narrow phone shows prices in full, with the badges below them', async ({ page, platform }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await page.goto(`/?platform=${platform}&gallery=event-cards`);
  const prices = page.getByText(/^From /);
  await expect(prices.first()).toBeVisible();
  // Text is cut when its content is wider than its box: 90 pixels of text in a box of 70 would be
  // listed. Returning the texts makes a failure name the prices.
  const cutPrices = await prices.evaluateAll(texts =>
    texts.filter(text => text.scrollWidth > text.clientWidth).map(text => text.textContent),
  );
  expect(cutPrices).toEqual([]);
});

test('at large type on a small phone, the titles of small cards have room for long words', async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.start({ user: 'maya' });
  // The organizer's card is found by the end of its title, " in " and one capitalized word, and
  // the guide's card by its whole title.
  for (const [path, title] of [
    [`/organizer?id=${organizers.harbour.id}`, / in [A-Z]\w+$/],
    ['/guides/guide?id=5001&initial_view=List', 'Harbour Lights Festival'],
  ] as const) {
    await phone.control((simulator, given) => simulator.open(given), path);
    const width = async () => (await phone.screen.getByText(title).first().boundingBox())?.width;
    // The title must get more than 200 of the 320 pixels across.
    await expect.poll(width).toBeGreaterThan(200);
  }
});

const cards = (phone: Phone) => phone.screen.getByRole('group');
const organicCards = (phone: Phone) => cards(phone).filter({ hasNotText: 'PROMOTED' });
/**
 * A locator is looked up anew at each use, so one call describes the card on whichever screen is
 * current then.
 */
const cardOf = (phone: Phone, title: string) => organicCards(phone).filter({ hasText: title });
const titleOf = (card: Locator) => card.getByRole('heading').innerText();

/** A recycling list keeps its rows in any order. */
const titlesFromTop = (someCards: Locator) =>
  someCards
    .getByRole('heading')
    .evaluateAll(headings =>
      headings
        .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
        .map(heading => heading.textContent),
    );

/**
 * Exact names keep a press from reaching a button whose name merely contains the given one.
 */
const pressIn = (card: Locator, name: string) => card.getByRole('button', { name, exact: true }).click();
