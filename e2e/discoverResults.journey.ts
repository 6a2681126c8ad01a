/*
 * Checks the list of search results: pages and event details arriving separately, ads, saving and
 * opening events, and recovery from failures. The tests open a link or submit a search, scroll
 * with the wheel, and compare the cards on screen with the requests that the simulated backend has
 * recorded. The paging tests rely on scrollUntil, which goes on scrolling until a condition holds,
 * and on searches, which lists the requested pages in order. Failures last from simulator.fail
 * until simulator.mend, so a test can look at the state in between.
 */
import type { Locator } from '@playwright/test';
import { pills } from './filterPills';
import { expect, type Phone, test } from './phone';

const LINK = '/home?isSearchResults=true&locationSlug=ny--new-york';
const LIVE_MUSIC = `${LINK}&query=live%20music&filtersQuery=music`;
const SEARCH = 'POST /destination/search';
const BUCKET_TITLE = 'Based on your most recent searches';

test('a link shows its first page at once, the details after it, and two more pages on scrolling', async ({
  phone,
}) => {
  // Holds back the request for details, so that the cards can be seen with what the search alone
  // provides.
  await phone.control(simulator => simulator.fail('GET /destination/events', 'hang'));
  await phone.start({ path: LIVE_MUSIC });
  const firstResult = cards(phone).filter({ hasNotText: 'PROMOTED' }).filter({ hasText: 'Jazz' }).first();
  await expect(firstResult).toBeVisible();
  // Neither a price nor a listing image can be there yet; both come with the details.
  await expect(firstResult).not.toContainText(/From \$|Free/);
  await expect(firstResult.locator('img[src*="/listings/"]')).toHaveCount(0);

  await phone.control(simulator => simulator.mend());
  await expect(firstResult).toContainText(/From \$|Free/);
  await expect(firstResult.locator('img[src*="/listings/"]')).toHaveCount(1);
  // Two ads lead the list and the first real result is third.
  expect((await shownCards(phone)).slice(0, 3).map(text => text.includes('PROMOTED'))).toEqual([
    true,
    true,
    false,
  ]);

  // The bucket shares a row with the card above it. Read in one step: the row is recycled as the list moves on.
  let bucketRow: string[] = [];
  await scrollUntil(phone, async () => {
    // Climbs two levels from the title to the row. allTextContents does not wait and gives an
    // empty list while the title is absent, which tells the loop to scroll on.
    bucketRow = await phone.screen.getByText(BUCKET_TITLE).locator('../..').allTextContents();
    return bucketRow.length > 0;
  });
  const ids = await phone.control(
    ({ backend }) => backend.requestsTo('GET /destination/events')[0]?.data.event_ids,
  );
  // Index 14 is the fifteenth event of the first details request, the one that the bucket has to
  // follow.
  const fifteenth = await titleOf(phone, String(ids).split(',')[14]);
  // The part before the bucket's title is the text of the card above it in the same row.
  expect(bucketRow[0]?.split(BUCKET_TITLE)[0]).toContain(fifteenth);

  await scrollUntil(phone, async () => (await searches(phone)).length === 3);
  // Each page continues where the last one stopped, 20 events further, and must repeat the same
  // text and category.
  expect(await searches(phone)).toMatchObject(
    ['', 'from-20', 'from-40'].map(continuation => ({
      continuation,
      q: 'live music',
      tags: ['QuorviaCategory/103'],
    })),
  );
});

test('a hidden ad goes at once', async ({ phone }) => {
  await phone.start({ path: LIVE_MUSIC });
  const ads = cards(phone).filter({ hasText: 'PROMOTED' });
  await expect(ads).toHaveCount(2);
  await pressIn(ads.first(), 'More options for promoted content');
  await phone.screen.getByRole('menuitem', { name: 'Hide this ad' }).click();
  await expect(ads).toHaveCount(1);
  // The ad is taken out of the list on the phone; no new search is made for it.
  expect(await searches(phone)).toHaveLength(1);
});

test('a search in a neighbourhood has no ads', async ({ phone }) => {
  await phone.start({ path: LIVE_MUSIC });
  const ads = cards(phone).filter({ hasText: 'PROMOTED' });
  // Shows that this search does have ads, without which their absence below would prove nothing.
  await expect(ads).toHaveCount(2);
  await phone.press('Neighborhood');
  await phone.screen.getByRole('checkbox', { name: 'Williamsburg' }).click();
  await phone.press('Apply filters');

  await expect(phone.button('Williamsburg')).toBeVisible();
  // Waits for results first, because an empty list has no ads either.
  await expect(cards(phone).first()).toBeVisible();
  await expect(ads).toHaveCount(0);
});

test('a saved event opens in the host with the affiliate code and its partial listing', async ({ phone }) => {
  await phone.start({ path: `${LINK}&query=jazz`, user: 'maya' });
  // A card with a price already has its details, which the host is to receive when the event
  // opens.
  const card = cards(phone)
    .filter({ hasNotText: 'PROMOTED' })
    .filter({ hasText: /From \$/ })
    .first();
  await expect(card).toBeVisible();
  // Below the ads. The pills go a moment after a scroll, which moves the card: a click across that would be lost.
  await phone.screen.hover();
  await phone.page.mouse.wheel(0, 300);
  await expect(pills(phone)).toHaveCount(0);
  await pressIn(card, 'Add to favorites');
  await expect(phone.screen.getByRole('alert', { name: 'Added to saved events' })).toBeVisible();
  const name = await card.getByRole('heading').innerText();
  await card.getByRole('heading').click();

  await phone.see('/event?id=');
  // The id comes from the host's bookmarks, so the event that opens must be the one just saved.
  const [id] = await phone.control(({ host }) => host.state.bookmarks);
  const code = phone.platform === 'ios' ? 'qvesessearch' : 'qveseasearch';
  // The list must hold exactly one call, while the listing may have more fields than those named
  // here.
  expect(await phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo'))).toMatchObject([
    [`/event?id=${id}&aff=${code}`, { eventId: id, name, isBookmarked: true, venue: { city: 'New York' } }],
  ]);
});

test("a guest's heart leads to the sign-in, and the event is saved after it", async ({ phone }) => {
  await phone.start({ path: `${LINK}&query=jazz` });
  await pressIn(cards(phone).first(), 'Add to favorites');
  // Picks the account to sign in with. The heart is not pressed again, so the bookmark must come
  // from the press before the sign-in.
  await phone.press('Jonas Okafor');
  await expect(phone.button('Remove from favorites').first()).toBeVisible();
  expect(await phone.control(({ host }) => host.state.bookmarks)).toHaveLength(1);
});

test('the third page fails, and "Try Again" fetches it', async ({ phone }) => {
  await phone.start({ path: LINK });
  await scrollUntil(phone, async () => (await searches(phone)).length === 2);
  // Set after the second page has been requested, so the failure meets the third.
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), SEARCH);
  await scrollUntil(phone, async () => (await searches(phone)).length === 3);
  await phone.see('Something went wrong');

  await phone.control(simulator => simulator.mend());
  await phone.press('Try again');
  // Five requests: three before the failure showed, the repeated third page and the one after it.
  await scrollUntil(phone, async () => (await searches(phone)).length === 5);
  // from-40 appears twice: trying again repeats the failed page, without skipping it or starting
  // over, and nothing had repeated it before the button was pressed.
  expect((await searches(phone)).map(search => search.continuation)).toEqual([
    '',
    'from-20',
    'from-40',
    'from-40',
    'from-60',
  ]);
});

test('a failed search says so below the search bar, which goes on working, as do the tab and the arrow', async ({
  phone,
}) => {
  const failure = phone.screen.getByText("We couldn't load the events.");
  const feed = phone.screen.getByTestId('feed-section-list');
  await phone.start();
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), SEARCH);
  // The failure stays in force for all three rounds, so each way out is tried from a failed search
  // and must reach the feed.
  for (const leave of [() => phone.tapTab('Discover'), () => phone.press('Back'), () => phone.goBack()]) {
    await search(phone, 'jazz');
    await expect(failure).toBeVisible();
    await leave();
    await expect(feed).toBeVisible();
  }

  await search(phone, 'jazz');
  await expect(failure).toBeVisible();
  await phone.control(simulator => simulator.mend());
  // The search bar still shows the failed text, and a tap on it opens the field again. That is why
  // submit is called here instead of search, which would press Search first.
  await phone.screen.getByText('jazz', { exact: true }).click();
  await submit(phone, 'yoga');
  await expect(cards(phone).first()).toContainText(/yoga/i);
});

test('a search without a network starts again when the network is back', async ({ phone }) => {
  await phone.start();
  await phone.control(simulator => simulator.setOnline(false));
  await search(phone, 'jazz');
  await phone.see('You’re offline');
  await phone.control(simulator => simulator.setOnline(true));
  // Nothing is pressed after the network returns, so the app has to repeat the search by itself.
  await expect(cards(phone).first()).toBeVisible();
});

const cards = (phone: Phone) => phone.screen.getByRole('group');

async function search(phone: Phone, text: string) {
  await phone.press('Search');
  await submit(phone, text);
}

async function submit(phone: Phone, text: string) {
  const field = phone.screen.getByPlaceholder('Search events...');
  await field.fill(text);
  await field.press('Enter');
}

/**
 * Looks inside one card, as the same button name occurs on others too.
 */
const pressIn = (card: Locator, name: string) => card.getByRole('button', { name, exact: true }).click();

/** From top to bottom: a recycling list keeps its rows in any order. */
const shownCards = (phone: Phone) =>
  cards(phone).evaluateAll(all =>
    all
      .sort((a, b) => a.getBoundingClientRect().top - b.getBoundingClientRect().top)
      .map(card => card.textContent),
  );

/**
 * Needs at least one card and puts the pointer over the list, since the wheel acts where the
 * pointer is. Fails when the condition does not hold before the poll times out.
 */
async function scrollUntil(phone: Phone, isThere: () => Promise<boolean>) {
  await expect(cards(phone).first()).toBeVisible();
  await phone.screen.hover();
  // Tests before it scrolls, so the list stays put as soon as the condition holds.
  const isThereOrScroll = async () => {
    if (await isThere()) return true;
    await phone.page.mouse.wheel(0, 900);
    return false;
  };
  // The single interval is used for every repeat, so there are 20 ms between tries and not the
  // growing pauses of the default.
  await expect.poll(isThereOrScroll, { intervals: [20] }).toBe(true);
}

/** Requests without a page size only count events. */
const searches = (phone: Phone) =>
  phone.control(
    ({ backend }, endpoint) =>
      backend
        .requestsTo(endpoint)
        .map(({ data }) => data.event_search as { page_size?: number; continuation?: string })
        .filter(search => search.page_size),
    SEARCH,
  );

/**
 * Asks the backend directly for the event's name, so the expected title does not come from the
 * screen under test.
 */
const titleOf = (phone: Phone, id: string | undefined) =>
  phone.control(async ({ backend }, event_ids) => {
    const response = await backend.platform('GET', 'destination/events/', { event_ids }, null);
    return (response as { events: [{ name: string }] }).events[0].name;
  }, id);
