/*
 * Checks what the app refreshes when the user comes back to it after some time, and what it leaves
 * alone. The tests run on a controlled clock: beAway puts the app in the background for a while,
 * and passTime lets it work afterwards. To tell fresh content from old, they give the names in the
 * platform's responses a new prefix while the app is running, so a title shows which response it
 * came from. The last test counts requests instead of reading titles.
 */
import { members } from '../simulator/services/people/members';
import { pills } from './filterPills';
import { expect, type Phone, test } from './phone';

/**
 * In milliseconds, as beAway takes its time; ten hours are 36,000,000.
 */
const HOUR = 60 * 60 * 1000;
const JAZZ = { id: '982000000001', name: 'Rooftop Jazz Session in Williamsburg' };

/** From now on the platform names every event differently. */
const renameEvents = (phone: Phone, prefix: string) =>
  phone.control(({ backend }, name) => {
    // The current function is kept and wrapped, so a second call wraps the first and the prefixes
    // add up: after 'New:' and 'Newest:', an event X arrives as 'Newest: New: X'. The check for
    // /^New: / thus fails for content loaded after the second renaming. The replacement works on
    // the serialized response and so reaches names at any depth.
    const { platform } = backend;
    backend.platform = async (...request) =>
      JSON.parse(JSON.stringify(await platform(...request)).replaceAll('"name":"', `"name":"${name} `));
  }, prefix);

const titles = (phone: Phone) => phone.screen.getByRole('group').getByRole('heading');

test('the feed and the saved events are new after a night, and stay when there is no network', async ({
  phone,
}) => {
  await phone.control(({ host }, id) => {
    // This replaces the account's data as a whole, which leaves one saved event and no followed
    // organizer.
    host.state.accounts['300100'] = { bookmarks: [id], followedOrganizers: [] };
  }, JAZZ.id);
  await phone.start({ user: 'maya', clock: true });
  await expect(titles(phone).first()).toBeVisible();
  await phone.tapTab('Saved');
  await phone.see(JAZZ.name);

  await renameEvents(phone, 'New:');
  await phone.beAway(10 * HOUR);
  await phone.see(`New: ${JAZZ.name}`);
  await phone.tapTab('Discover');
  await expect(titles(phone).first()).toHaveText(/^New: /);
  await expect(titles(phone).first()).toBeInViewport();

  await renameEvents(phone, 'Newest:');
  await phone.control(simulator => simulator.setOnline(false));
  await phone.beAway(10 * HOUR);
  // Time for refresh attempts without a network to come to an end; the titles of the last
  // successful load must still be there.
  await phone.passTime(20_000);
  await expect(titles(phone).first()).toHaveText(/^New: /);
  await phone.tapTab('Saved');
  await phone.passTime(20_000);
  await phone.see(`New: ${JAZZ.name}`);
});

test('further down, the feed stays where it was read, and is new at its top', async ({ phone }) => {
  await phone.start({ user: 'maya', clock: true });
  await expect(titles(phone).first()).toBeVisible();
  await phone.screen.getByTestId('feed-section-list').hover();
  await phone.page.mouse.wheel(0, 1500);
  await phone.passTime(1000);
  // Takes the fourth visible title as the place where the user is reading, and notes its name and
  // position for the comparison after the return.
  const read = titles(phone).and(phone.page.locator(':visible')).nth(3);
  const name = (await read.textContent()) ?? '';
  const top = (await read.boundingBox())?.y;

  await renameEvents(phone, 'New:');
  await phone.beAway(10 * HOUR);
  await phone.passTime(5000);
  const sameCard = titles(phone).filter({ hasText: name }).first();
  // The filter above also finds a renamed card, as it looks for a part of the text. This check
  // wants the full text, so 'New: ' in front of the name would fail.
  await expect(sameCard).toHaveText(name);
  expect((await sameCard.boundingBox())?.y).toBe(top);

  // Discover is already open; tapping its tab again is what leads to the top and to the new
  // content.
  await phone.tapTab('Discover');
  await phone.passTime(1000);
  await expect(titles(phone).first()).toHaveText(/^New: /);
  await expect(titles(phone).first()).toBeInViewport();
});

test('results keep their filter and their place, and are new at their top', async ({ phone }) => {
  const path = '/home?isSearchResults=true&locationSlug=ny--new-york&filtersQuery=music';
  await phone.start({ path, clock: true });
  await expect(titles(phone).first()).toBeVisible();
  await titles(phone).first().hover();
  await phone.page.mouse.wheel(0, 1500);
  await phone.passTime(1000);

  await renameEvents(phone, 'New:');
  await phone.beAway(10 * HOUR);
  await phone.passTime(5000);
  // New results must not replace the list while the user is further down in it.
  await expect(titles(phone).first()).not.toHaveText(/^New: /);

  // Much further than the 1500 pixels scrolled before, so the list surely reaches its top.
  await phone.page.mouse.wheel(0, -5000);
  await expect(titles(phone).first()).toHaveText(/^New: /);
  await expect(pills(phone).first()).toHaveText('Music');
});

test('the friends load although the phone was put away meanwhile, and are new after a night', async ({
  phone,
}) => {
  const follower = ({ id }: { id: string }) =>
    phone.screen.getByTestId('followers-list').getByTestId(`friend-row-${id}`);
  const { hana, malik } = members;
  await phone.control(simulator => {
    simulator.setPermission('contacts', 'granted');
    // The request hangs rather than fails, so it is still open when the phone is put away for an
    // hour.
    simulator.fail('GET /socialgraph', 'hang');
  });
  await phone.start({ tab: 'Tickets', user: 'maya', path: '/profile/followers', clock: true });
  await phone.passTime(10_000);
  await phone.beAway(HOUR);
  await phone.passTime(10_000);
  await phone.control(simulator => simulator.mend());
  // Neither a restart nor a tap comes after mend, so the app must have asked again by itself.
  await expect(follower(malik)).toBeVisible();

  // The new follower is added after the list has loaded. She must stay out of it until the long
  // absence makes the app load it again.
  await phone.control(({ backend }, id) => backend.relationships.request(id, '300100'), hana.id);
  await expect(follower(hana)).toBeHidden();
  await phone.beAway(10 * HOUR);
  await expect(follower(hana)).toBeVisible();

  await phone.control(simulator => simulator.setOnline(false));
  await phone.beAway(10 * HOUR);
  await phone.passTime(20_000);
  await expect(follower(hana)).toBeVisible();
});

test('after a night, what shows asks for everything once, and the other tabs wait until they show', async ({
  phone,
}) => {
  await phone.start({ user: 'maya', clock: true });
  // Each tab is visited first, so that all four exist and could ask for something on return.
  for (const tab of ['Tickets', 'Saved', 'Account', 'Discover']) {
    await phone.tapTab(tab);
    await phone.passTime(6000);
  }
  // Each row names the tab in front, a request that it must make on return, and one that belongs
  // to the other tab and must wait.
  for (const [tab, shown, hidden] of [
    ['Discover', 'GET /destination/users/me/recommendations/mega_bucket', 'GET /destination/users/me/tags'],
    ['Account', 'GET /destination/users/me/tags', 'GET /destination/users/me/recommendations/mega_bucket'],
  ] as const) {
    await phone.tapTab(tab);
    await phone.passTime(6000);
    const forgetRequests = () =>
      phone.control(({ backend }) => {
        backend.requests = [];
      });
    await forgetRequests();
    // The callback works through what the app asks for on leaving, and then clears the record.
    // Only requests made after the return are left for the checks below.
    await phone.beAway(10 * HOUR, async () => {
      // Where the user comes back, there may be no network for the upcoming tickets.
      const asked = () => phone.control(({ backend }) => backend.requests.map(({ path }) => path));
      await expect.poll(asked).toEqual(['/users/me/orders']);
      // The response, too: what it leads to would be cut off by the freeze, and asked for twice.
      await phone.passTime(1000);
      await forgetRequests();
    });
    await phone.passTime(6000);
    // Method, path and data together identify a request, so the same path with other data does not
    // count as a repetition.
    const requests = await phone.control(({ backend }) =>
      backend.requests.map(({ method, path, data }) => `${method} ${path} ${JSON.stringify(data)}`),
    );
    // Keeps each request that has occurred earlier in the list: of a, b, a the last is kept, as
    // its first index 0 is below 2. An empty result means that nothing was asked for twice.
    expect(requests.filter((request, index) => requests.indexOf(request) < index)).toEqual([]);
    expect(requests.join('\n')).toContain(shown);
    expect(requests.join('\n')).not.toContain(hidden);
  }
});
