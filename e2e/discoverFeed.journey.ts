/*
 * Checks what the home feed contains, in which order, and whether it keeps its place while content
 * arrives or the user leaves and returns. The list recycles its rows, so only those near the view
 * exist in the page; readFeed and scrollTo therefore go down in steps and look again after each
 * one. Journeys set experiments before the start, and hold back a request with "hang" where they
 * need to see a state that would otherwise pass quickly. Places are compared as rounded pixels
 * through placeOf.
 */
import type { Locator } from '@playwright/test';
import { organizers } from '../simulator/services/organizers/organizers';
import { expect, type Phone, test } from './phone';

const WITH_PEOPLE = { social_graph_friends_carousel: true };

test("a guest sees the city's sections, this weekend first, and another city's after a change of place", async ({
  phone,
}) => {
  await phone.start();
  await phone.see('This weekend');
  const titles = (await readFeed(phone, 'Food & drink')).filter(({ kind }) => kind === 'section-title');
  expect(titles.map(({ text }) => text).slice(0, 5)).toEqual([
    'This weekend',
    'Jubrels in New York',
    'Popular in New York',
    "Editor's pick",
    'Music',
  ]);

  await phone.press('Search');
  await phone.screen.getByText('New York', { exact: true }).click();
  await phone.screen.getByPlaceholder('Search for a city...').fill('lond');
  await phone.screen.getByTestId('autocomplete-location-button-0').filter({ hasText: 'London' }).click();
  await phone.see('Location changed to London');
  // Reads down to a section of the new city, then searches the text of every row read, so a row
  // left over from New York would show.
  const rows = await readFeed(phone, 'Popular in London');
  expect(rows.map(({ text }) => text).join()).not.toContain('New York');
});

test('a user sees vibes, recommendations, friends, people, followed organizers and ads in their places', async ({
  phone,
}) => {
  await enable(phone, 'vibe-list-experiment-v3-endpoint-v2');
  await phone.start({ user: 'maya', flags: { ...WITH_PEOPLE, enable_feed_ads: true } });
  await phone.control(({ host }, id) => host.setFollowedOrganizers([id]), organizers.harbour.id);
  await phone.see('Find your vibe');
  await expect(phone.screen.getByText("Somebody's popular")).toBeInViewport();

  const rows = await readFeed(phone, 'PROMOTED');
  // Titles stand for themselves and other rows for their kind, so the outline does not depend on
  // which events are listed.
  const outline = rows.map(({ kind, text }) => (kind === 'section-title' ? text : kind));
  // Drops a row equal to the one before it: three small cards in succession become one entry, and
  // the number of events in a section does not matter.
  expect(outline.filter((row, index) => row !== outline[index - 1])).toEqual([
    'Find your vibe',
    'Date night',
    'vibe-list-section',
    'Out past midnight',
    'vibe-list-section',
    'info-item-section',
    'check-all-vibes-button',
    'large-event-card',
    'Jubrels in New York',
    'large-event-card',
    'Popular with your friends',
    'small-event-card',
    'People you may know',
    'people-you-may-know-section',
    'large-event-card',
    'From organizers you follow',
    'small-event-card',
    'large-event-card',
    'Popular in New York',
    'small-event-card',
    'large-event-card',
  ]);
  // The outline has one entry per row, so its index fits rows too. Reading ended at the first row
  // with "PROMOTED"; finding it in this slice means that the ad comes after the last small card.
  const lastSection = rows.slice(outline.lastIndexOf('small-event-card') + 1);
  expect(lastSection.filter(({ text }) => text.includes('PROMOTED'))).toHaveLength(1);
});

test('dismissed people stay away, also after a restart', async ({ phone }) => {
  await phone.start({ user: 'maya', flags: { ...WITH_PEOPLE, enable_feed_cache: true } });
  const cards = phone.screen.getByTestId('friend-card');
  await scrollTo(phone, cards.first());
  // The count is taken once and goes down by one per pass. Waiting for the card to go keeps the
  // next click from hitting one that is already leaving.
  for (let left = await cards.count(); left > 0; left--) {
    await cards
      .first()
      .getByRole('button', { name: /^Dismiss/ })
      .click();
    await expect(cards).toHaveCount(left - 1);
  }
  await phone.see("You're all caught up");

  // The cached feed still lists them. Without the holistic section nothing replaces it.
  await phone.control(simulator => simulator.fail('GET /destination/users/me/recommendations', 'hang'));
  // Starts from the cached feed while the fresh recommendations are held back, so only the app's
  // own memory of the dismissals can hide these people.
  await phone.restart();
  await scrollTo(phone, phone.screen.getByText("You're all caught up"));
  await expect(cards).toHaveCount(0);

  await phone.control(simulator => simulator.mend());
  // Without the cache the feed comes from the backend, and now the whole section must be missing.
  // It would stand above "Popular in New York", so reading that far is enough.
  await phone.restart({ flags: { enable_feed_cache: false } });
  const rows = await readFeed(phone, 'Popular in New York');
  expect(rows.map(({ text }) => text)).not.toContain('People you may know');
});

test('following a suggested organizer is confirmed, and so is unfollowing', async ({ phone }) => {
  await enable(phone, 'organizer_recommendations');
  await phone.start({ user: 'maya', flags: WITH_PEOPLE });
  const card = phone.screen.getByTestId('organizer-card').filter({ hasText: 'Harbour Nights Collective' });
  await scrollTo(phone, card);

  await card.getByRole('button', { name: 'Follow, Harbour Nights Collective' }).click();
  await phone.see("You're following Harbour Nights Collective");
  // The toast alone could be wrong; the host's state shows whether the organizer was really
  // followed.
  expect(await phone.control(({ host }) => host.state.followedOrganizers)).toHaveLength(1);

  await card.getByRole('button', { name: 'Following' }).click();
  await phone.see('You stopped following this organizer.');
  expect(await phone.control(({ host }) => host.state.followedOrganizers)).toEqual([]);
});

test('a card accepts a request, follows back, and recovers from a failure', async ({ phone }) => {
  await phone.start({ user: 'maya', flags: WITH_PEOPLE });
  const card = phone.screen.getByTestId('friend-card').filter({ hasText: 'Malik Thompson' });
  await scrollTo(phone, card);
  await card.getByRole('button', { name: 'Accept' }).click();
  await phone.see('Malik Thompson now follows you.');

  // Set only after "Accept" has worked, so that the failure hits the next request. The button must
  // still be there for the second try.
  await phone.control(simulator => simulator.fail('PUT /socialgraph', { status: 500 }));
  await card.getByRole('button', { name: 'Follow back' }).click();
  await phone.see('Error sending request. Please try again.');

  await phone.control(simulator => simulator.mend());
  await card.getByRole('button', { name: 'Follow back' }).click();
  await expect(card.getByRole('button', { name: 'Request sent' })).toBeDisabled();
  // The first toast has the same link, and takes a moment to fade out.
  await expect(phone.screen.getByText('Malik Thompson now follows you.')).toHaveCount(0);
  await phone.screen.getByRole('link', { name: 'Review' }).click();
  await expect(phone.screen.getByRole('tab', { name: 'Following' })).toBeVisible();
});

test.describe("the feed's place", () => {
  test('stays when the rest of the feed comes above the first picks, except at the top', async ({
    phone,
  }) => {
    await enable(phone, 'vibe-list-experiment-v3-endpoint-v2');
    // Holding back this request leaves just the first picks on screen. mend() then lets the rest
    // arrive above them.
    await phone.control((simulator, rest) => simulator.fail(rest, 'hang'), MEGA_BUCKET);
    await phone.start({ user: 'maya' });
    const card = await cardInView(phone, 1);
    await scrollAndRest(phone);
    const place = await placeOf(card);
    await phone.control(simulator => simulator.mend());
    await waitForFullFeed(phone);
    // Rows were added above, yet the card must stand at the same height on the screen as before.
    expect(await placeOf(card)).toBe(place);

    // mend() has lifted the earlier hold, so it must be set again before the restart. This time
    // nobody scrolls, and the new rows on top should be seen.
    await phone.control((simulator, rest) => simulator.fail(rest, 'hang'), MEGA_BUCKET);
    await phone.restart();
    await cardInView(phone, 1);
    await phone.control(simulator => simulator.mend());
    await expect(phone.screen.getByText('Find your vibe')).toBeInViewport();
  });

  // The first opens in place of the feed, the second above it.
  for (const [user, section, back] of [
    [undefined, 'Music', 'Back'],
    ['maya', 'Popular with your friends', 'Go back'],
  ] as const) {
    test(`is the same after "View all" of "${section}" and back`, async ({ phone }) => {
      await phone.start({ user });
      const viewAll = phone.button(`View all events in ${section}`);
      await scrollTo(phone, viewAll);
      const place = await placeOf(viewAll);
      await viewAll.click();
      // Without this wait, the next check for visibility could pass before the feed had even been
      // left.
      await expect(viewAll).toBeHidden();
      await phone.press(back);
      await expect(viewAll).toBeVisible();
      // Polled because the place may be restored a moment after the button is visible again.
      await expect.poll(() => placeOf(viewAll)).toBe(place);
    });
  }
});

test.describe('the alert above the feed', () => {
  for (const [state, title] of [
    ['inprogress-visible', 'Syncing contacts'],
    ['completed', 'Contacts are uploaded!'],
  ] as const) {
    test(`passes from "${title}" to new followers`, async ({ phone }) => {
      // Stored before the start, so the app opens in this state; the hanging request keeps it from
      // moving on. The name of the parameter becomes the key in the store, and returning the
      // result lets control wait for it.
      await phone.control((simulator, ContactBackgroundSyncState) => {
        simulator.fail('GET /socialgraph/api/v1/synchronization', 'hang');
        return simulator.store({ ContactBackgroundSyncState, ContactsSyncId: 'running' });
      }, state);
      await phone.start({ user: 'maya' });
      await expect(phone.screen.getByText(title)).toBeInViewport();
      await phone.press('Close');
      await expect(phone.screen.getByText("Somebody's popular")).toBeInViewport();
    });
  }
});

/**
 * Constants down here can be used inside tests, which run after the file has loaded. The body of a
 * describe runs while it loads and would fail on them.
 */
const MEGA_BUCKET = 'GET /destination/users/me/recommendations/mega_bucket';

/** By its title, since the list recycles its rows. */
async function cardInView(phone: Phone, index: number) {
  const title = await phone.screen
    .getByTestId('large-event-card')
    .getByRole('heading')
    .nth(index)
    .innerText();
  return phone.screen.getByRole('heading', { name: title });
}

/** The list notes its place when nobody has scrolled it for 100 ms. */
const scrollAndRest = (phone: Phone) =>
  list(phone).evaluate(
    element =>
      new Promise<void>(resolve => {
        // Listens before scrolling so that the event is not missed. The 200 ms leave a margin over
        // the 100 ms that the list waits for.
        element.addEventListener('scroll', () => setTimeout(resolve, 200), { once: true });
        element.scrollTop += 400;
      }),
  );

/**
 * An element without a box counts as 0, so two missing ones would seem to be in the same place.
 * Make sure that the target is shown before measuring.
 */
const placeOf = async (target: Locator) => Math.round((await target.boundingBox())?.y ?? 0);

const enable = (phone: Phone, experiment: string) =>
  phone.control((simulator, key) => simulator.setExperiment(key, { enabled: true }), experiment);

const list = (phone: Phone) => phone.screen.getByTestId('feed-section-list');

const scrollDown = (phone: Phone) =>
  list(phone).evaluate(async element => {
    // Two frames give the list time to draw the rows it has just brought in; reading at once could
    // find the old ones.
    element.scrollTop += 400;
    await new Promise(requestAnimationFrame);
    await new Promise(requestAnimationFrame);
  });

/**
 * Looks first and scrolls only if needed. It goes downwards only, so a target above the current
 * place is not found. The full feed must have arrived before, or rows inserted later would move
 * the target.
 */
async function scrollTo(phone: Phone, target: Locator) {
  const isThereOrScroll = async () => {
    if (await target.isVisible()) return true;
    await scrollDown(phone);
    return false;
  };
  await waitForFullFeed(phone);
  await expect.poll(isThereOrScroll, { intervals: [20] }).toBe(true);
  await target.scrollIntoViewIfNeeded();
}

/**
 * Takes the first divider as the sign that the held-back part has come. Being attached is enough,
 * since it may lie outside the view.
 */
const waitForFullFeed = (phone: Phone) =>
  expect(phone.screen.getByTestId('feed-item-divider').first()).toBeAttached();

/**
 * A row of a kind not listed here is skipped by readFeed, and a journey that waits for its text
 * would never end its reading.
 */
const ROWS = [
  'section-title',
  'large-event-card',
  'small-event-card',
  'vibe-list-section',
  'info-item-section',
  'check-all-vibes-button',
  'people-you-may-know-section',
].map(id => `[data-testid="${id}"]`);

/** The rows from the top down to the first with this text. Only those in view are read: the others are recycled. */
async function readFeed(phone: Phone, lastText: string) {
  const rows: { kind: string; text: string }[] = [];
  let readTo = -1;
  async function readOn() {
    // Adding scrollTop turns the place on screen into a place in the list, which stays the same
    // while scrolling. A row at 500 with scrollTop 800 is at 1300; after a step of 400 it is at
    // 100 with scrollTop 1200, again 1300. Only rows whose top is in view count, so the list must
    // be taller than one step.
    const inView = await list(phone).evaluate((element, selector) => {
      const { top, height } = element.getBoundingClientRect();
      return [...element.querySelectorAll<HTMLElement>(selector)]
        .map(row => ({
          kind: row.dataset.testid ?? '',
          text: row.textContent,
          y: row.getBoundingClientRect().top - top,
        }))
        .filter(({ y }) => y >= 0 && y < height)
        .map(row => ({ ...row, y: Math.round(row.y + element.scrollTop) }))
        .sort((a, b) => a.y - b.y);
    }, ROWS.join());
    // Skips what an earlier look has read, with 5 pixels of tolerance for small shifts. A row
    // noted at 1300 has to be followed by one beyond 1305.
    for (const { y, ...row } of inView.filter(each => each.y > readTo + 5)) {
      rows.push(row);
      readTo = y;
      if (row.text.includes(lastText)) return true;
    }
    await scrollDown(phone);
    return false;
  }
  // A long feed takes a slow machine a while: only the journey's own limit counts.
  await expect.poll(readOn, { intervals: [20], timeout: 0 }).toBe(true);
  return rows;
}
