/*
 * Walks through the discovery feed: leaving and re-entering it, switching its tabs, and its
 * behaviour when requests fail, hang or find no network. The tests steer a simulator through
 * phone.control, then look at the screen, at the stored texts and at the backend's list of
 * requests. The cache tests first wait until a feed has been stored, then restart the app to see
 * what it shows from storage. Small helpers at the end find the feed and its cards, run a search
 * and alter the cached copy.
 */
import { expect, type Phone, test } from './phone';

const RECOMMENDATIONS = 'GET /destination/users/me/recommendations';
const CACHE_FLAGS = { enable_feed_cache: true, enable_feed_pull_to_refresh: true };

test('the tab, back and the reset each lead from the results to the feed', async ({ phone }) => {
  await phone.start();
  await phone.press('View all events in This weekend');
  await seeResults(phone);
  await phone.see('This weekend');
  await phone.tapTab('Discover');
  await expect(feed(phone)).toBeVisible();

  // The see-all's title must not stay over the next search.
  await search(phone, 'yoga');
  // The pill reads Date while no date is set, so the new search starts without a date filter.
  await expect(phone.button('Date')).toBeVisible();
  await expect(phone.screen.getByText('This weekend', { exact: true })).toHaveCount(0);
  await phone.press('Back');
  await expect(feed(phone)).toBeVisible();

  await phone.press('View all events in This weekend');
  await seeResults(phone);
  await phone.goBack();
  await expect(feed(phone)).toBeVisible();
});

test('a tap on the tab scrolls the feed to its top, and closes an open search field', async ({ phone }) => {
  await phone.start({ flags: { enable_nl_search: true } });
  const aboveFirstRow = phone.button('Use prompt: Ask a question');
  await aboveFirstRow.hover();
  // So far at once that the list has to guess the height of most rows.
  await phone.page.mouse.wheel(0, 8000);
  // Proves that the wheel really moved the list; without it the next check could pass with no
  // scrolling at all.
  await expect(aboveFirstRow).not.toBeInViewport();
  await phone.tapTab('Discover');
  // A ratio of 1 asks for the whole button, so a scroll that stops just short of the top fails.
  await expect(aboveFirstRow).toBeInViewport({ ratio: 1 });

  const field = phone.screen.getByPlaceholder('Search events...');
  await phone.press('Search');
  await expect(field).toBeVisible();
  await phone.tapTab('Discover');
  await expect(field).toBeHidden();
});

test('the use-case tabs switch feeds', async ({ phone }) => {
  await phone.control(simulator => simulator.setExperiment('homefeed-use-cases-3', { enabled: true }));
  await phone.start({ user: 'maya' });
  const tab = (name: string) => phone.screen.getByRole('tab', { name, exact: true });
  // Kept to compare with later: the text must differ under Social and be the same again after the
  // way back.
  const forYou = await firstCard(phone).innerText();

  await tab('Social').click();
  await expect(tab('All Social')).toHaveAttribute('aria-selected', 'true');
  // Polled because the former feed's card may still be on screen when the tab is already selected.
  await expect.poll(() => firstCard(phone).innerText()).not.toBe(forYou);

  await tab('Party').click();
  await expect(tab('Party')).toHaveAttribute('aria-selected', 'true');
  await expect(firstCard(phone)).toContainText(/House|Salsa|Reggae|Beats/);

  await phone.screen.getByTestId('back-arrow-button').click();
  await expect(tab('For You')).toHaveAttribute('aria-selected', 'true');
  await expect.poll(() => firstCard(phone).innerText()).toBe(forYou);
});

test('failing recommendations are retried twice, and "Try again" recovers', async ({ phone }) => {
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, { status: 500 }), RECOMMENDATIONS);
  await phone.start({ user: 'maya', clock: true });
  // The retries wait between attempts, so the test moves the phone's clock on until the button
  // appears.
  await phone.passTimeUntil(phone.button('Try again'));
  // One first attempt and two retries.
  expect(await feedRequests(phone)).toBe(3);
  await expect(phone.button('Search')).toBeVisible();

  await phone.control(simulator => simulator.mend());
  await phone.press('Try again');
  await expect(firstCard(phone)).toBeVisible();
});

test('without a network the feed stays, and says that it is not fresh, after a pull and after a start', async ({
  phone,
}) => {
  const toast = phone.screen.getByText("We couldn't refresh the events.");
  await phone.start({ flags: CACHE_FLAGS });
  await expect(firstCard(phone)).toBeVisible();
  // The feed must be in storage before the network goes, or the restart below would have nothing
  // to show.
  await expect.poll(() => phone.storedTexts()).toContain('this_weekend');
  await phone.control(simulator => simulator.setOnline(false));
  await phone.pullDown();
  await expect(toast).toBeVisible();
  await phone.pullDown();
  // A second failed pull must not stack a second message on the first.
  await expect(toast).toHaveCount(1);
  await expect(firstCard(phone)).toBeVisible();

  // The new title marks the cached copy: from here on, Yesterday means the cache and This weekend
  // means a fresh answer.
  await renameCachedSection(phone, 'Yesterday');
  await phone.restart();
  await phone.see('Yesterday');
  await expect(toast).toBeVisible();
  // Looked for again after the message, since the failed refresh must not take the cached feed
  // away.
  await phone.see('Yesterday');
  await phone.control(simulator => simulator.setOnline(true));
  // No pull comes before this: the return of the network alone brings the fresh feed.
  await phone.see('This weekend');
});

test('the cached feed shows first, and the fresh one on a pull', async ({ phone }) => {
  await phone.start({ flags: CACHE_FLAGS });
  await expect(firstCard(phone)).toBeVisible();
  await expect.poll(() => phone.storedTexts()).toContain('this_weekend');
  await renameCachedSection(phone, 'Yesterday');

  // With the fresh feed held back, what appears after the restart can come only from the cache.
  await phone.control(simulator => simulator.fail('POST /destination/city-browse', 'hang'));
  await phone.restart();
  await phone.see('Yesterday');
  await phone.control(simulator => simulator.mend());
  // Once the altered title is gone from storage, the fresh feed has arrived and been saved. The
  // screen must still show the old one, so that the list does not change under the user; the pull
  // below swaps it.
  await expect.poll(() => phone.storedTexts()).not.toContain('Yesterday');
  await phone.see('Yesterday');

  await phone.pullDown();
  await phone.see('This weekend');
});

test("a sign-out leaves nothing of the user's feed, also with a request under way", async ({ phone }) => {
  await phone.start({ user: 'maya', flags: CACHE_FLAGS });
  await expect.poll(() => phone.storedTexts()).toContain('all_top_recs');
  await phone.control((simulator, endpoint) => simulator.fail(endpoint, 'hang'), RECOMMENDATIONS);
  await phone.restart();
  await expect(firstCard(phone)).toBeVisible();
  // Makes sure that the user's request is under way before the sign-out; otherwise the late answer
  // would not be tested.
  await expect.poll(() => feedRequests(phone)).toBe(1);

  await phone.control(simulator => simulator.signOut());
  await phone.see('This weekend');
  await phone.control(simulator => simulator.mend());
  // Waits until no request is left without a status. Checking the storage earlier could miss an
  // answer that arrives after the sign-out.
  await expect
    .poll(() => phone.control(({ backend }) => backend.requests.every(({ status }) => status !== undefined)))
    .toBe(true);

  // The guest's feed has to be stored first, so that the next check does not pass merely because
  // storage is still empty.
  await expect.poll(() => phone.storedTexts()).toContain('this_weekend');
  expect(await phone.storedTexts()).not.toMatch(/all_top_recs|people_you_may_know|friends_recommendations/);
  await expect(phone.button('View all events in This weekend')).toBeInViewport();
});

const feed = (phone: Phone) => phone.screen.getByTestId('feed-section-list');
const firstCard = (phone: Phone) => phone.screen.getByTestId('large-event-card').first();

async function seeResults(phone: Phone) {
  await expect(phone.button('Back')).toBeVisible();
  // The feed must be gone, not just covered by the results.
  await expect(feed(phone)).toHaveCount(0);
}

async function search(phone: Phone, text: string) {
  await phone.press('Search');
  const field = phone.screen.getByPlaceholder('Search events...');
  await field.fill(text);
  await field.press('Enter');
  await seeResults(phone);
}

/**
 * Counts the requests to the mega_bucket path alone, not the other recommendation requests.
 */
const feedRequests = (phone: Phone) =>
  phone.control(
    ({ backend }, endpoint) => backend.requestsTo(`${endpoint}/mega_bucket`).length,
    RECOMMENDATIONS,
  );

/**
 * Changes the title in the stored guest feed and writes it back under the guest's key, so it does
 * not suit a signed-in user. Callers first wait until storage contains this_weekend, because the
 * text to change is found by that word. The app reads the altered copy at its next start.
 */
async function renameCachedSection(phone: Phone, title: string) {
  const feedText = (await phone.storedTexts()).split('\n').find(text => text.includes('this_weekend')) ?? '';
  const renamed = feedText.replace('"title":"This weekend"', `"title":"${title}"`);
  await phone.control((simulator, text) => simulator.store({ FEED_CACHED_UNAUTHENTICATED: text }), renamed);
}
