/*
 * Follows three long paths through the app, each across several tabs: a first start that ends with
 * a saved event and a followed organizer, a guide whose event is liked, and tickets that are
 * changed or refunded and then opened offline. The steps of a test build on each other, as a later
 * screen must show what was done on an earlier one. Where the user would act on a page outside the
 * app, the tests act on the simulated host or backend directly.
 */
import type { Locator } from '@playwright/test';
import { people } from '../simulator/services';
import { expect, type Phone, test } from './phone';

test('a new user finds an event and its organizer, and keeps both', async ({ phone }) => {
  // Without a stored place the app has to ask for one. The device's position is in Chicago, which
  // the feed's heading confirms below.
  await phone.control(({ host, device }) => {
    host.state.isFirstRun = true;
    host.state.place = null;
    device.settings.position = { latitude: 41.9, longitude: -87.6 };
  });
  await phone.start();
  await phone.press('Current location');
  await phone.press('Allow notifications');
  await expect(phone.screen.getByTestId('feed-section-list')).toBeVisible();
  await phone.see('in Chicago');

  await phone.press('Search');
  const words = phone.screen.getByPlaceholder('Search events...');
  await words.fill('jazz');
  await words.press('Enter');
  await expect(cards(phone).first()).toBeVisible();
  await phone.press('Filters');
  await phone.screen.getByRole('checkbox', { name: 'Music', exact: true }).click();
  await phone.press('Apply filters');
  await expect(phone.button('Filters, 1 applied')).toBeVisible();

  // Cards marked as promoted are left out. The title is kept because the event has to be found
  // again by it in the results and among the saved events.
  const found = cards(phone).filter({ hasNotText: 'PROMOTED' }).first();
  const title = await found.getByRole('heading').innerText();
  await found.getByRole('button', { name: 'Add to favorites' }).click();
  // The user is still a guest, so the like first asks who they are. Nobody presses the heart
  // again: the event must be saved as soon as Noor is chosen.
  await phone.press(people.noor.name);
  await expect(cardOf(phone, title).getByRole('button', { name: 'Remove from favorites' })).toBeVisible();
  await phone.tapTab('Account');
  await phone.see(people.noor.name);
  // The starting value for the '1 Following' at the end.
  await expect(phone.button('0 Following')).toBeVisible();
  await phone.tapTab('Saved');
  await cardOf(phone, title).getByRole('heading').click();

  await phone.see('/event?id=');
  await openOrganizerOfEvent(phone);
  await phone.press('Follow');
  await expect(phone.button('Following')).toBeEnabled();
  await phone.press('Go back');
  await phone.press('Close');
  await phone.tapTab('Account');
  await expect(phone.button('1 Following')).toBeVisible();
});

test('a guide from the feed is saved, and an event liked in it is liked in the feed', async ({ phone }) => {
  // The guide has to contain the event before the app starts and loads it.
  const event = await putFeedEventIntoGuide(phone);
  await phone.start({ user: 'maya' });
  const suggestedGuide = phone.screen.getByTestId('pressable-guide-item').filter({ hasText: GUIDE.name });
  await scrollTo(phone, suggestedGuide);
  await suggestedGuide.click();
  // Screens that stay mounted can hold the same test id. Playwright refuses to click when several
  // elements match, hence the filter for the visible one.
  await phone.screen.getByTestId('jubrel_save').filter({ visible: true }).click();
  await phone.see('Added to saved jubrels');
  await phone.goBack();

  await phone.tapTab('Saved');
  await phone.screen.getByTestId('pressable-guide-item').filter({ hasText: GUIDE.name }).click();
  // Number 0 is the event that putFeedEventIntoGuide has placed first, so its title is the one to
  // look for in the lists.
  await phone.screen.getByTestId('event_save_0').filter({ visible: true }).click();
  await phone.see('Added to saved events');
  await phone.goBack();
  await expect(cardOf(phone, event)).toBeVisible();

  await phone.tapTab('Discover');
  // The feed was loaded before the like, so its card must pick up a change that was made inside
  // the guide.
  await scrollTo(phone, cardOf(phone, event));
  await expect(cardOf(phone, event).getByRole('button', { name: 'Remove from favorites' })).toBeVisible();
});

test('a ticket moves to another date, a refund is requested for another, and both open offline', async ({
  phone,
}) => {
  await phone.start({ tab: 'Tickets', user: 'maya', flags: TICKET_FLAGS, clock: true });
  await ticketCard(phone, 'Harbour Lights Festival').click();
  await phone.press('Change Ticket');
  // Each step of the form takes one choice and a press on Continue; the steps come in this order.
  // The Continue after the loop confirms the choices as a whole.
  for (const choice of [/Change event date or time/, /Ada Lindqvist/, /Morning/, /Front of stage/]) {
    await phone.screen.getByRole('radio', { name: choice }).first().click();
    await phone.press('Continue');
  }
  await phone.press('Continue');
  await phone.see(`eid=${MORNING}`);
  // The exchange is finished on a web page that the test does not operate, so the backend is told
  // to complete it. The app then gets 20 seconds on the controlled clock to notice. The tuple type
  // lets the callback take order and date apart.
  await phone.control(({ backend }, [order, date]) => backend.changes.complete(order, date), [
    FESTIVAL,
    MORNING,
  ] as const);
  await phone.passTime(20_000);
  await phone.press('Close');
  await phone.see('Morning: Harbour Lights Festival');
  await phone.press('Go back');

  await ticketCard(phone, LANTERN_WALK).click();
  await phone.press('Request refund');
  await phone.screen.getByRole('checkbox', { name: /Ben Achterberg/ }).click();
  await phone.press('Continue');
  await phone.screen.getByRole('radio', { name: 'Duplicate order' }).click();
  await phone.press('Continue');
  await phone.see('Refund summary');
  await phone.press('Continue');
  await expect(phone.button('Refund requested')).toBeInViewport();
  await phone.press('Go back');
  // The list has to show the moved ticket under its new name before the network goes, since the
  // offline start relies on what was stored.
  await expect(ticketCard(phone, 'Morning: Harbour Lights Festival')).toBeVisible();

  await phone.control(simulator => simulator.setOnline(false));
  // After the restart both changes must come from the phone: the new date with its code, and the
  // requested refund.
  await phone.restart();
  await ticketCard(phone, 'Morning: Harbour Lights Festival').click();
  await expect(phone.screen.getByRole('img', { name: 'QR Code' }).first()).toBeVisible();
  await phone.press('Go back');
  await ticketCard(phone, LANTERN_WALK).click();
  await expect(phone.button('Refund requested')).toBeVisible();
});

const cards = (phone: Phone) => phone.screen.getByRole('group');
const cardOf = (phone: Phone, title: string) => cards(phone).filter({ hasText: title });

/** The host's event page leads to the event's organizer. */
const openOrganizerOfEvent = (phone: Phone) =>
  phone.control(async ({ host, backend }) => {
    // Relies on the event having been saved before, as it takes the host's first bookmark. The
    // event's details name the organizer, whose page is then opened through the host.
    const event = await backend.platform('GET', `destination/events/${host.state.bookmarks[0]}`, {}, null);
    host.navigation.open(`/organizer?id=${(event as { primary_organizer_id: string }).primary_organizer_id}`);
  });

const ticketCard = (phone: Phone, title: string) => phone.screen.getByRole('button', { name: title });

const TICKET_FLAGS = {
  enable_offline_ticket_access_v2: true,
  enable_order_changes: true,
  enable_refund_requests: true,
  enable_multi_refund_requests: true,
};
const LANTERN_WALK = 'Lantern Alley Food Walk';
const FESTIVAL = '7100000001';
/**
 * The id of the event's other date; the checkout page carries it as eid, and the backend moves the
 * order to it.
 */
const MORNING = '98100000010101';
/**
 * The name is a pattern without regard to case, as it is matched against the text shown on the
 * card.
 */
const GUIDE = { id: '5001', name: /nights by the water/i };

/** Returns the title of an event that is in Maya's feed, and from now on the first one of the guide. */
const putFeedEventIntoGuide = (phone: Phone) =>
  phone.control(
    async ({ backend }, { guideId, user }) => {
      // Asks the simulated platform for the same feed that the app will load for this user, so the
      // event is sure to appear in both places.
      const feed = (await backend.platform(
        'GET',
        'destination/users/me/recommendations/mega_bucket',
        { place_id: '85977539' },
        user,
      )) as { buckets: [{ events: [{ id: string; name: string }] }] };
      const [event] = feed.buckets[0].events;
      // unshift puts the event at the front, where it gets the index 0 in the guide's list.
      backend.guides.find(guideId).eventIds.unshift(event.id);
      return event.name;
    },
    { guideId: GUIDE.id, user: people.maya },
  );

/** The feed keeps only the rows near the screen. */
async function scrollTo(phone: Phone, target: Locator) {
  await phone.screen.getByTestId('feed-section-list').hover();
  // Looks first and scrolls only if the target is not there, so the list stops moving once it has
  // been found. The short steps of 400 pixels keep rows that exist only near the screen from being
  // skipped.
  const isThereOrScroll = async () => {
    if (await target.isVisible()) return true;
    await phone.page.mouse.wheel(0, 400);
    return false;
  };
  await expect.poll(isThereOrScroll, { intervals: [100] }).toBe(true);
  // A visible target may still lie outside the window, as rows are kept a little beyond its edges.
  await target.scrollIntoViewIfNeeded();
}
