/*
 * Plays journeys through the Saved tab: the order of guides and events, loading, failures, changes
 * made elsewhere, and the cost of a long list. Bookmarks are put into the simulated host before
 * the start, by `saveBefore` or, in the last test, directly. The tests then compare the cards on
 * the screen with the host's bookmarks and with counts of requests. Such a count is taken before
 * an action and again after it, which shows whether the list was loaded anew.
 */
import { expect, type Phone, test } from './phone';

const LIST = 'GET /destination/saved';
const JAZZ = { id: '982000000001', name: 'Rooftop Jazz Session in Williamsburg' };
const STRINGS = { id: '982000000002', name: 'String Quartet by Candlelight in Greenpoint' };
const HOUSE = { id: '982000000003', name: 'Deep House All Night in Bushwick' };
const GUIDE = 'A SLOW WEEKEND:';
const ERROR = 'Error loading saved events. Please try again later.';

const cards = (phone: Phone) => phone.screen.getByRole('group');
/**
 * Buttons have the same name on every card, so they are sought within the card of one event.
 */
const cardOf = (phone: Phone, { name }: { name: string }) => cards(phone).filter({ hasText: name });
const removeHeart = (phone: Phone, event: { name: string }) =>
  cardOf(phone, event).getByRole('button', { name: 'Remove from favorites' }).click();
const requestCount = (phone: Phone, endpoint: string) =>
  phone.control(({ backend }, to) => backend.requestsTo(to).length, endpoint);
/**
 * Each recorded call is a list of arguments, whose first one is the path.
 */
const openedPaths = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));

/** What Maya, who follows one guide, and Jonas, who has shared no contacts, have saved before the start. */
const saveBefore = (phone: Phone, ...events: { id: string }[]) =>
  phone.control(
    ({ host }, bookmarks) => {
      // Both users get the same events, so a test can start as either. The whole entry is
      // replaced, which also leaves them following no organizers.
      for (const user of ['300100', '300200'])
        host.state.accounts[user] = { bookmarks, followedOrganizers: [] };
    },
    events.map(({ id }) => id),
  );

test('the followed guides stand above the saved events, soonest first', async ({ phone }) => {
  // Saved in the reverse of the expected order, so the list can't pass by merely keeping the order
  // of saving.
  await saveBefore(phone, HOUSE, STRINGS, JAZZ);
  await phone.control((simulator, list) => simulator.fail(list, 'hang'), LIST);
  await phone.start({ tab: 'Saved', user: 'maya' });
  await phone.see('Events');
  // Two skeletons stand for three saved events: their number doesn't follow the number of
  // bookmarks.
  await expect(phone.screen.getByTestId('event-card-skeleton')).toHaveCount(2);

  await phone.control(simulator => simulator.mend());
  // An array demands the same number of headings in the same order. The second check covers the
  // whole screen and so places the guides between the title and the events.
  await expect(cards(phone).getByRole('heading')).toHaveText([JAZZ.name, STRINGS.name, HOUSE.name]);
  await expect(phone.screen.getByRole('heading')).toHaveText([
    'Saved',
    'Jubrels',
    'Events',
    JAZZ.name,
    STRINGS.name,
    HOUSE.name,
  ]);
  await phone.see(GUIDE);

  await cardOf(phone, STRINGS).getByRole('heading').click();
  await phone.see('/event?id=');
  expect(await openedPaths(phone)).toEqual([`/event?id=${STRINGS.id}&aff=qvesesliked`]);
});

test('the skeletons stay in place when the title appears', async ({ phone }) => {
  const guides = 'GET /guides/mobile-bff/api';
  // Both requests hang, so that each can be released on its own.
  for (const endpoint of [guides, LIST])
    await phone.control((simulator, hanging) => simulator.fail(hanging, 'hang'), endpoint);
  await saveBefore(phone, JAZZ);
  await phone.start({ tab: 'Saved', user: 'jonas' });
  const title = phone.screen.getByRole('heading', { name: 'Saved' });
  const top = async () => (await phone.screen.getByTestId('event-card-skeleton').first().boundingBox())?.y;
  const before = await top();
  await expect(title).toBeHidden();

  // Only the guides are answered. The events go on hanging, which keeps the skeletons there to be
  // measured again.
  await phone.control((simulator, endpoint) => simulator.mend(endpoint), guides);
  await expect(title).toBeVisible();
  // With 0 digits, a difference below half a pixel is accepted.
  expect(await top()).toBeCloseTo(before ?? 0, 0);
});

test('the list follows what is saved, here and elsewhere', async ({ phone }) => {
  await saveBefore(phone, JAZZ, STRINGS);
  await phone.start({ tab: 'Saved', user: 'maya' });
  await expect(cards(phone)).toHaveCount(2);
  // Counted once both cards are there, so the first load is included. The same number after the
  // removal means that the card went without a new load.
  const loads = await requestCount(phone, LIST);
  await removeHeart(phone, JAZZ);
  await expect(cards(phone).getByRole('heading')).toHaveText([STRINGS.name]);
  await expect(phone.screen.getByRole('alert', { name: 'Removed from saved events' })).toBeVisible();
  expect(await phone.control(({ host }) => host.state.bookmarks)).toEqual([STRINGS.id]);
  expect(await requestCount(phone, LIST)).toBe(loads);

  await phone.tapTab('Discover');
  await phone.button('Add to favorites').first().click();
  // Waits until the event counts as saved before the journey moves on.
  await expect(phone.button('Remove from favorites').first()).toBeVisible();
  await phone.control(simulator => simulator.open('/guides/guide?id=5001&initial_view=List'));
  await phone.screen.getByTestId('jubrel_save').filter({ visible: true }).click();
  await phone.see('Added to saved jubrels');
  await phone.goBack();
  await phone.tapTab('Saved');
  // The quartet that was left and the event just added on Discover. Likewise, the guide saved
  // above joins the one that Maya follows.
  await expect(cards(phone)).toHaveCount(2);
  await expect(phone.screen.getByTestId('pressable-guide-item')).toHaveCount(2);
  await expect(phone.screen.getByText('Jubrels')).toBeInViewport();
});

test('a guest signs in to see the saved events, and signs out again', async ({ phone }) => {
  await saveBefore(phone, JAZZ);
  await phone.start({ tab: 'Saved' });
  await phone.see('Save your faves so you don’t forget later');
  await phone.press('Sign in');
  await phone.press('Jonas Okafor');
  await expect(cardOf(phone, JAZZ)).toBeVisible();
  await phone.control(simulator => simulator.signOut());
  await expect(phone.button('Sign in')).toBeVisible();
  // The events of the user who has left must not stay on the screen.
  await expect(cards(phone)).toHaveCount(0);
});

test('a failed first load says so, a failed refresh keeps the events', async ({ phone }) => {
  await saveBefore(phone, JAZZ);
  await phone.control((simulator, list) => simulator.fail(list, { status: 500 }), LIST);
  await phone.start({ tab: 'Saved', user: 'jonas' });
  await phone.see('Something went wrong');

  await phone.control(simulator => simulator.mend());
  await phone.press('Try Again');
  await expect(cards(phone)).toHaveCount(1);
  // This message belongs to a refresh that fails while events are shown, so it must be absent
  // after a successful retry.
  await expect(phone.screen.getByText(ERROR)).toHaveCount(0);
  await phone.control((simulator, list) => simulator.fail(list, { status: 500 }), LIST);
  await phone.pullDown();
  await phone.see(ERROR);
  await expect(cards(phone)).toHaveCount(1);

  // Emptied through the host while the app is running, which brings up the screen for a user
  // without saved events.
  await phone.control(simulator => simulator.host.setBookmarks([]));
  // Held sideways, a phone with large type shows the button only after scrolling.
  await phone.page.setViewportSize({ width: 667, height: 375 });
  await phone.control(simulator => simulator.setFontScale(2));
  await phone.press('Find some fun!');
  await expect(phone.tabBar.getByRole('tab', { name: 'Discover' })).toHaveAttribute('aria-selected', 'true');
});

test('a user with saved events never reads that there are none, however slow the host is', async ({
  phone,
}) => {
  await saveBefore(phone, JAZZ);
  await phone.control(({ host }) => {
    host.override('EventBookmarksBridge', 'getBookmarks', async () => {
      // The answer waits for an event on the window, so the test decides when it comes. The id is
      // written out because `JAZZ` doesn't exist in the page.
      await new Promise(resolve => addEventListener('host-answers', resolve));
      return ['982000000001'];
    });
  });
  await phone.start({ tab: 'Saved', user: 'jonas', clock: true });
  await phone.see('Events');
  // Eight steps of 250 ms, after which the skeletons must still stand instead of a message that
  // nothing is saved.
  await phone.passTime(2000);
  await expect(phone.screen.getByTestId('event-card-skeleton')).toHaveCount(2);
  await phone.page.evaluate(() => dispatchEvent(new Event('host-answers')));
  await phone.passTimeUntil(cardOf(phone, JAZZ));
});

test('the guides take their place above the events, even if they come later', async ({ phone }) => {
  await saveBefore(phone, JAZZ, STRINGS, HOUSE);
  // Only the followed guides hang, so the events are shown first and the guides have to be
  // inserted above them.
  await phone.control(simulator => simulator.fail('GET /guides/mobile-bff/api/following', 'hang'));
  await phone.start({ tab: 'Saved', user: 'maya', clock: true });
  await phone.passTimeUntil(cardOf(phone, JAZZ));
  await expect(phone.screen.getByText('Jubrels')).toHaveCount(0);
  await phone.control(simulator => simulator.mend());
  // Being on the page isn't enough: guides added above the visible part would go unnoticed.
  await expect(phone.screen.getByText('Jubrels')).toBeInViewport();
  await expect(phone.screen.getByText(GUIDE, { exact: true })).toBeInViewport();
});

test('a user without contacts finds the way to their friends on the first event', async ({ phone }) => {
  await saveBefore(phone, STRINGS, JAZZ);
  await phone.start({ tab: 'Saved', user: 'jonas' });
  await expect(phone.button('See if friends are going')).toHaveCount(1);
  // The button is on the card that is listed first, although the other event was saved first.
  await cardOf(phone, JAZZ).getByRole('button', { name: 'See if friends are going' }).click();
  await phone.press('Find friends');
  await expect.poll(() => openedPaths(phone)).toEqual(['/friends/onboarding']);
});

test('of 500 saved events, only those near the screen cost anything', async ({ phone }) => {
  await phone.control(async ({ host, backend }) => {
    // One event of the backend serves as the pattern. The copies differ in id and name, from 1000
    // to 1499.
    const event = (await backend.platform('GET', 'destination/events/982000000001', {}, null)) as object;
    const ids = Array.from({ length: 500 }, (_, index) => String(1000 + index));
    host.state.accounts['300100'] = { bookmarks: ids, followedOrganizers: [] };
    const events = ids.map(id => ({ ...event, quorvia_event_id: id, name: `Concert ${id}` }));
    host.override('HTTPClientBridge', 'get', async () => ({ events }));
  });
  const friendRequests = () => requestCount(phone, 'GET /socialgraph/api/v1/events/:id/friends');
  // Counted at the bridge, because the override answers there without asking the backend.
  const listRequests = () => phone.control(({ host }) => host.callsOf('HTTPClientBridge', 'get').length);
  await phone.start({ tab: 'Saved', user: 'maya' });
  await expect(cardOf(phone, { name: 'Concert 1000' })).toBeVisible();
  expect(await cards(phone).count()).toBeLessThan(12);
  expect(await friendRequests()).toBeLessThan(12);

  const loads = await listRequests();
  await removeHeart(phone, { name: 'Concert 1000' });
  await expect(cardOf(phone, { name: 'Concert 1000' })).toHaveCount(0);
  await expect(cardOf(phone, { name: 'Concert 1001' })).toBeVisible();
  expect(await listRequests()).toBe(loads);
  // Removing a card can bring one more event near the screen, so the limit rises by one, from 12
  // to 13.
  expect(await friendRequests()).toBeLessThan(13);
});
