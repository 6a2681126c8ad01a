/*
 * Covers the screen with the Following and Followers tabs: how it is reached, and how people are
 * followed, accepted, declined, invited and removed. Tests set permissions, failures, font scale
 * or extra members first, then open a profile path as a signed-in user, and find people by the id
 * in their row. Answers are checked on the screen and, where a wrong press could go unseen, by
 * counting the requests at the simulated backend. Contacts are granted before each test, and a
 * test that needs another state sets it afterwards.
 */
import type { Locator } from '@playwright/test';
import { members } from '../simulator/services/people/members';
import { expect, type Phone, test } from './phone';

const API = '/socialgraph/api/v1';
const { hana, malik, sofia, dev, lena } = members;

const tab = (phone: Phone, name: string) => phone.screen.getByRole('tab', { name });
/**
 * The list is part of the lookup, because the id of a person doesn't say which tab the row is in.
 */
const row = (phone: Phone, list: string, { id }: { id: string }) =>
  phone.screen.getByTestId(`${list}-list`).getByTestId(`friend-row-${id}`);

/**
 * A selected tab doesn't prove that its list has arrived, so nine tenths of the list must be in
 * view too. The start of the name picks the list: "Following (5)" means the following list, and
 * other names the followers.
 */
async function expectTab(phone: Phone, name: string) {
  await expect(tab(phone, name)).toHaveAttribute('aria-selected', 'true');
  const list = phone.screen.getByTestId(name.startsWith('Following') ? 'following-list' : 'followers-list');
  await expect(list).toBeInViewport({ ratio: 0.9 });
}

/**
 * The options are spread last, so a test can replace a default, as with the user "noor" in place
 * of "maya".
 */
async function start(phone: Phone, path: string, options: Parameters<Phone['start']>[0] = {}) {
  await phone.start({ tab: 'Tickets', user: 'maya', path, ...options });
}

/** Taps on the place where the button is now, whatever stands there later. */
async function tapsOn(button: Locator) {
  // The position is read once, here, and not at each tap. A button at x 100 with a width of 40 is
  // tapped at x 120 both times, even if another row has moved there.
  const { x = 0, y = 0, width = 0, height = 0 } = (await button.boundingBox()) ?? {};
  return () => button.page().mouse.click(x + width / 2, y + height / 2);
}

test.beforeEach(({ phone }) => phone.control(simulator => simulator.setPermission('contacts', 'granted')));

test("the profile's paths open the tabs, and a swipe or a link switches them", async ({ phone }) => {
  await start(phone, '/profile/followers');
  await expectTab(phone, 'Followers (4)');
  await expect(tab(phone, 'Followers (4)').getByTestId('notification-badge')).toBeVisible();
  await expect(phone.tabBar).toBeHidden();
  await phone.screen.getByTestId('back-button').click();
  await expect(phone.tabBar).toBeVisible();

  await phone.control(simulator => simulator.open('/profile/following'));
  await expectTab(phone, 'Following (5)');
  // The text serves as an anchor for the drag, which runs 250 pixels to the left, from x + 300 to
  // x + 50. The steps send moves in between, as a finger would, instead of one jump.
  const box = await phone.screen.getByText("Discover who's joined").boundingBox();
  const { x = 0, y = 0 } = box ?? {};
  await phone.page.mouse.move(x + 300, y + 10);
  await phone.page.mouse.down();
  await phone.page.mouse.move(x + 50, y + 10, { steps: 5 });
  await phone.page.mouse.up();
  await expectTab(phone, 'Followers (4)');

  await phone.control(simulator => {
    // The event names the root it is meant for, so the identifier of the social graph's root is
    // looked up first.
    const { identifier = '' } = simulator.roots.find(({ root }) => root === 'SocialGraph') ?? {};
    simulator.send('navigationEvent', { type: 'setRoute', identifier, route: 'friends?tab=following' });
  });
  await expectTab(phone, 'Following (5)');
  await tab(phone, 'Followers (4)').click();
  await expectTab(phone, 'Followers (4)');
});

test('a suggestion is followed, and the request cancelled', async ({ phone }) => {
  await start(phone, '/profile/following');
  const hanasRow = row(phone, 'following', hana);
  await hanasRow.getByRole('button', { name: 'Follow, Hana Kim' }).click();
  await phone.see('Request sent.');
  // The suggestion stays in its place after the follow and is marked as new. Cancelling takes the
  // mark away and brings the first button back.
  await expect(hanasRow.getByText('NEW')).toBeVisible();

  await hanasRow.getByRole('button', { name: 'Request sent' }).click();
  await phone.see("If you change your mind, you'll have to request to follow Hana Kim again.");
  await phone.press('Cancel request');
  await phone.see('Request cancelled.');
  await expect(hanasRow.getByRole('button', { name: 'Follow, Hana Kim' })).toBeVisible();
  await expect(hanasRow.getByText('NEW')).toBeHidden();
});

test('requests are accepted and declined, followers followed back and removed', async ({ phone }) => {
  await start(phone, '/profile/followers');
  // The alert comes after a storage read and pushes the rows down, which could happen in the middle of a click.
  await phone.see('Accepting followers');
  const maliksRow = row(phone, 'followers', malik);
  await maliksRow.getByRole('button', { name: 'Accept' }).click();
  await phone.see('Malik Thompson now follows you.');
  await phone.see('Requests (2)');
  await maliksRow.getByRole('button', { name: 'Follow back' }).click();
  // Accepting Malik makes the 4 followers 5, and removing Lena later makes them 4 again.
  await expectTab(phone, 'Followers (5)');

  // With the backend failing, the row must be there after the error, so that the request can still
  // be answered.
  await phone.control((simulator, api) => simulator.fail(`DELETE ${api}`, { status: 500 }), API);
  await phone.press('Decline the request of Sofia Petrova');
  await phone.see('Error declining follow request');
  await expect(row(phone, 'followers', sofia)).toBeVisible();
  await phone.control(simulator => simulator.mend());
  // With the keyboard, because the restored list moves until its rows are measured.
  await phone.button('Decline the request of Sofia Petrova').press('Enter');
  await phone.see('Request denied.');
  await expect(row(phone, 'followers', sofia)).toBeHidden();
  await expect(phone.screen.getByTestId('notification-badge')).toBeHidden();

  await phone.press('More options for Lena Fischer');
  await phone.press('Remove follower');
  await phone.see('Lena Fischer is no longer following you.');
  await expect(row(phone, 'followers', lena)).toBeHidden();
  await expectTab(phone, 'Followers (4)');
  await expect(row(phone, 'followers', dev).getByRole('button', { name: 'Follow back' })).toBeVisible();
});

test('a double tap closes the alert or answers one request, and presses nothing else', async ({ phone }) => {
  await start(phone, '/profile/followers', { clock: true });
  await phone.see('Accepting followers');
  await phone.passTime(1000);
  // The clock stands still from here on and moves only by the amounts the test passes. The time
  // between two taps is thus 250 milliseconds, however slow the machine is.
  await phone.page.clock.pauseAt(Date.now() + 60_000);
  // Accepting and declining use different methods, so both are counted together. The expected
  // totals are 0 after the alert, 1 after the decline and 2 after the accept.
  const answers = () =>
    phone.control(
      ({ backend }, api) =>
        ['PUT', 'DELETE'].flatMap(method => backend.requestsTo(`${method} ${api}/relationships`)).length,
      API,
    );

  // The point is fixed before the first tap, because the alert and its button are gone by the
  // second.
  const tapClose = await tapsOn(phone.screen.getByTestId('followers-list').getByTestId('close-button'));
  await tapClose();
  await phone.passTime(250);
  await expect.poll(() => phone.screen.getByText('Accepting followers').isVisible()).toBe(false);
  await tapClose();
  await phone.passTime(250);
  expect(await answers()).toBe(0);

  // A longer pause separates this pair of taps from the one before, so that its first tap counts
  // as a new press.
  await phone.passTime(1000);
  const tapDecline = await tapsOn(phone.button('Decline the request of Malik Thompson'));
  await tapDecline();
  await phone.passTime(250);
  await expect.poll(() => row(phone, 'followers', malik).isVisible()).toBe(false);
  // Malik's row has gone, and whatever moved up now lies under the finger. A second answer here
  // would make the total 2.
  await tapDecline();
  await phone.passTime(250);
  expect(await answers()).toBe(1);

  await phone.passTime(1000);
  const tapAccept = await tapsOn(phone.button('Accept, Sofia Petrova'));
  await tapAccept();
  await phone.passTime(250);
  await expect.poll(() => phone.button('Follow back, Sofia Petrova').isVisible()).toBe(true);
  // "Follow back" has taken the place of "Accept", and the second tap must not press it.
  await tapAccept();
  await phone.passTime(250);
  expect(await answers()).toBe(2);
});

test('a user without friends is led to the search for them, and can invite some', async ({ phone }) => {
  await start(phone, '/profile/following', { user: 'noor' });
  await phone.see('Find and follow friends');
  // The search is limited to the one list, as the button's name alone doesn't say which tab it
  // belongs to.
  await phone.screen.getByTestId('following-list').getByRole('button', { name: 'Find friends' }).click();
  await expect(tab(phone, 'Following (0)')).toBeHidden();
  await phone.goBack();

  await tab(phone, 'Followers (0)').click();
  await phone.see("You're the first to arrive!");
  await phone.press('Send invites');
  await expect(phone.page.getByRole('alertdialog', { name: 'Share' })).toContainText(
    '/l/quorvia-updated-app-sg/',
  );
});

test('a list that fails to load can be tried again', async ({ phone }) => {
  // The failure has to be set before the start, since the list is requested when the screen opens.
  await phone.control((simulator, api) => simulator.fail(`GET ${api}/recommendations`, { status: 500 }), API);
  await start(phone, '/profile/following', { clock: true });
  // The button appears only after some time on the simulated clock, which the test has to move on.
  await phone.passTimeUntil(phone.button('Try Again'));
  await phone.see('Something went wrong');
  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await expect(row(phone, 'following', hana)).toBeVisible();
});

test('limited contacts are widened in the settings and uploaded on return', async ({ phone }) => {
  const flags = { social_graph_limited_contact_access: true };
  // This first pass through the onboarding uploads the contacts by hand. It accounts for the
  // "manual" entry in the check of the uploads below.
  await start(phone, '/friends/onboarding', { flags, clock: true });
  await phone.press('Find friends');
  await phone.passTimeUntil(phone.screen.getByText(/We found \d+ of your friends/));
  await phone.press('Close');
  // The permission is narrowed before the screen opens, so the banner is there from its first
  // check.
  await phone.control(simulator => {
    simulator.setPermission('contacts', 'limited');
    simulator.open('/profile/following');
  });
  const banner = phone.screen.getByTestId('following-list').getByText('More friends could be waiting');
  await banner.click();
  await expect(phone.page.getByText('The app in the settings of the phone')).toBeVisible();

  // The permission changes while the settings are in front, as it would on a phone, and the app
  // has to notice on return.
  await phone.control(simulator => simulator.setPermission('contacts', 'granted'));
  await phone.page.getByRole('button', { name: 'Back to the app' }).click();
  await expect(banner).toBeHidden();
  const uploads = () =>
    phone.control(({ backend }, api) => backend.requestsTo(`POST ${api}/synchronization/:id/contacts`), API);
  // The array must match in length as well, so there are exactly two uploads: the one from the
  // onboarding, then the one that the return started in the background.
  await expect
    .poll(uploads)
    .toMatchObject([{ data: { syncMode: 'manual' } }, { data: { syncMode: 'background' }, status: 204 }]);

  await phone.pullDown();
  await phone.see('See all (5)');
});

test('at large type, section titles replace the labels of the buttons', async ({ phone }) => {
  await phone.control(simulator => simulator.setFontScale(1.5));
  await start(phone, '/profile/following');
  await phone.see('Requests sent');
  const status = phone.screen.getByRole('button', { name: /^Request sent, / });
  // The visible label is gone, but the accessible name that found the button still says what it
  // does.
  await expect(status).toHaveText('');
  await status.click();
  // The whole button has to fit on the screen, not just a part of it.
  await expect(phone.button('Cancel request')).toBeInViewport({ ratio: 1 });
});

test('at large type on a small phone, the note about the contacts leaves room for the friends', async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => {
    simulator.setFontScale(2);
    simulator.setPermission('contacts', 'blocked');
  });
  await start(phone, '/profile/following');
  await phone.see("We can't access your contacts");
  const list = await phone.screen.getByTestId('following-list').boundingBox();
  // The note may take its share of the 568 pixels, but more than 250 must remain for the list.
  expect(list?.height).toBeGreaterThan(250);
});

test('of 2,000 followers only those in view are rendered, each with its own state', async ({ phone }) => {
  // The numbers 1001 to 3000 give 2,000 pending requests. The negated number serves as the
  // creation time, so Fan 1001, at -1001, is the newest and Fan 3000, at -3000, the oldest. The
  // test finds the first at the top and the last at the end.
  await phone.control(({ backend: { relationships } }, userId) => {
    for (let number = 1001; number <= 3000; number++) {
      const id = `fan-${number}`;
      const member = {
        id,
        name: `Fan ${number}`,
        phoneNumber: '',
        photo: null,
        interests: [],
        attending: [],
      };
      relationships.state.newMembers.push(member);
      relationships.state.follows.push({ from: id, to: userId, isPending: true, createdAt: -number });
    }
  }, members.noor.id);
  await start(phone, '/profile/followers', { user: 'noor' });
  const list = phone.screen.getByTestId('followers-list');
  const rows = list.getByTestId(/^friend-row-/);
  await row(phone, 'followers', { id: 'fan-1001' }).getByRole('button', { name: 'Accept' }).click();
  await expect(phone.button('Follow back, Fan 1001')).toBeVisible();
  // Fewer than 40 rows for 2,000 people show that the list renders a window and not everything.
  expect(await rows.count()).toBeLessThan(40);

  await list.hover();
  // One turn of the wheel may stop short of the end, so it is repeated until the last fan is
  // visible.
  await expect(async () => {
    await phone.page.mouse.wheel(0, 200_000);
    expect(await list.getByText('Fan 3000').isVisible()).toBe(true);
  }).toPass();
  expect(await rows.count()).toBeLessThan(40);
  // The accepted row has to be out of view here. Otherwise the check after scrolling back would
  // not show that its state outlives the row.
  await expect(phone.button('Follow back, Fan 1001')).toBeHidden();

  await phone.page.mouse.wheel(0, -400_000);
  await expect(phone.button('Follow back, Fan 1001')).toBeVisible();
  await expect(phone.button('More options for Fan 1001')).toBeVisible();
});
