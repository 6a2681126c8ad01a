/*
 * Follows tickets from the backend through the lists to the phone's storage and back, with and
 * without a network. The journeys inside the loop run once for each value of the offline flag and
 * expect the same tickets in both flows; only the banner differs. buyTicket adds an order to the
 * backend without telling the app, so each journey then shows which event makes the app load it.
 * openTickets waits for a known ticket, so that what follows starts from a loaded list.
 */
import { expect, type Phone, test } from './phone';

const flows = [
  { flow: 'saved tickets first', offlineAccess: true },
  { flow: 'the legacy flow', offlineAccess: false },
];

const POTTERY = 'First Bowl: Two Hours at the Potter’s Wheel';
const RUN = 'Riverside Dawn Run';

for (const { flow, offlineAccess } of flows) {
  test.describe(flow, () => {
    // The flag is set before any journey starts the app, so the first screen already belongs to
    // the chosen flow.
    test.beforeEach(({ phone }) => chooseOfflineAccess(phone, offlineAccess));

    test('a guest signs in, and finds the same tickets without a network', async ({ phone }) => {
      await phone.start({ tab: 'Tickets', clock: true });
      await phone.press('Sign in');
      await phone.press('Jonas Okafor');
      await expect(ticket(phone, POTTERY)).toBeVisible();
      await expect(ticket(phone, RUN)).toBeVisible();
      await openList(phone, 'Past events');
      await expect(ticket(phone, /No\. 1/)).toBeVisible();

      await phone.control(simulator => simulator.setOnline(false));
      // Restarting without a network leaves the phone's own storage as the only source of the
      // tickets.
      await phone.restart();
      await expect(ticket(phone, POTTERY)).toBeVisible();
      await expect(ticket(phone, RUN)).toBeVisible();
      const banner = phone.screen.getByRole('alert');
      if (offlineAccess) await expect(banner).toHaveText(/^You’re offline\. Showing saved tickets/);
      else await expect(banner).toBeHidden();
      await openList(phone, 'Past events');
      await expect(ticket(phone, /No\. 1/)).toBeVisible();

      await openList(phone, 'Upcoming events');
      // The backend has this ticket while the phone is offline, so it can appear only once the
      // network is back.
      await buyTicket(phone, 'Bought while away');
      await phone.control(simulator => simulator.setOnline(true));
      if (offlineAccess) await expect(banner).toHaveText(/^You’re back online/);
      await expect(ticket(phone, 'Bought while away')).toBeVisible();
      // The banner has to leave by itself after a while; in the legacy flow there was none to
      // begin with.
      await phone.passTime(5000);
      await expect(banner).toBeHidden();
    });

    test('a ticket that was bought in the browser is there when the user comes back', async ({ phone }) => {
      await openTickets(phone);
      await buyTicket(phone, 'Bought in the browser');
      // There is neither a pull nor a restart here: the return to the app alone has to load the
      // list.
      await phone.beAway(15_000);
      await expect(ticket(phone, 'Bought in the browser')).toBeVisible();
    });

    test('a ticket that was bought and opened by its link is in the list, also without a network', async ({
      phone,
    }) => {
      await openTickets(phone);
      await buyTicket(phone, 'Bought for tonight');
      // This is the id that buyTicket gives to its order.
      await phone.control(simulator => simulator.open('/tickets/TicketDetails?order_id=7399999999'));
      await phone.see('Organized by');
      // The network goes before the list is shown again, so the list has to take the ticket from
      // what the details have loaded.
      await phone.control(simulator => simulator.setOnline(false));
      await phone.goBack();
      await expect(ticket(phone, 'Bought for tonight')).toBeInViewport();
      await expect(ticket(phone, RUN)).toBeVisible();
    });

    test('a pull brings new tickets and drops withdrawn ones, and loses nothing offline', async ({
      phone,
    }) => {
      await openTickets(phone);
      await buyTicket(phone, 'A new ticket');
      // Withdraws the order of the run, so one pull has both a ticket to add and one to drop.
      await phone.control(({ backend, host }) =>
        backend.orders.withdraw(host.state.user?.id ?? '', '7300000002'),
      );
      await phone.pullDown();
      await expect(ticket(phone, 'A new ticket')).toBeInViewport();
      await expect(ticket(phone, RUN)).toBeHidden();
      await expect(ticket(phone, POTTERY)).toBeVisible();

      await phone.control(simulator => simulator.setOnline(false));
      await phone.pullDown();
      // Waits until the failed pull is over; before that, the ticket would be visible in any case.
      await expect(phone.screen.getByRole('progressbar', { name: 'Refreshing' })).toBeHidden();
      await expect(ticket(phone, 'A new ticket')).toBeVisible();
      await phone.restart();
      await expect(ticket(phone, 'A new ticket')).toBeVisible();
      await expect(ticket(phone, POTTERY)).toBeVisible();
    });

    test('the next user finds nothing of the former, even when their own tickets do not load', async ({
      phone,
    }) => {
      await openTickets(phone);
      // Storage is written some time after the list appears. Without this wait, finding nothing
      // after the sign-out would prove nothing.
      await expect.poll(() => phone.storedTexts()).toContain(RUN);

      await phone.control(simulator => simulator.signOut());
      await phone.see('Looking for your tickets?');
      await expect.poll(() => phone.storedTexts()).not.toContain(RUN);
      // The failure is set before the sign-in, so not even the first request of the new user gets
      // through.
      await phone.control(simulator => {
        simulator.fail('GET /users/me/orders', 'network');
        simulator.signIn('noor');
      });
      // Only after it was tried four times.
      await phone.passTimeUntil(phone.button('Try again'));
      // Searches the whole page and not just the current screen, so a ticket left in a hidden part
      // would be found too.
      await expect(phone.page.getByText(RUN)).toHaveCount(0);
      expect(await phone.storedTexts()).not.toContain(RUN);

      await phone.control(simulator => simulator.mend());
      await phone.press('Try again');
      await phone.see("Your schedule's pretty open");
      await expect(phone.page.getByText(RUN)).toHaveCount(0);
    });

    test('the flow changes while the list is shown', async ({ phone }) => {
      await openTickets(phone);
      await chooseOfflineAccess(phone, !offlineAccess);
      await buyTicket(phone, 'Bought in the other flow');
      // Losing and regaining the network gives the changed flow an occasion to load the new order.
      await phone.control(simulator => simulator.setOnline(false));
      await phone.control(simulator => simulator.setOnline(true));
      await expect(ticket(phone, 'Bought in the other flow')).toBeVisible();
      await expect(ticket(phone, RUN)).toBeVisible();
      // The next start is offline, so the ticket has to be in storage before the network goes.
      await expect.poll(() => phone.storedTexts()).toContain('Bought in the other flow');

      await phone.control(simulator => simulator.setOnline(false));
      await phone.restart();
      await expect(ticket(phone, 'Bought in the other flow')).toBeVisible();
      // The flag now has the opposite value: a journey that began with offline access ends without
      // it, and so without a banner.
      await expect(phone.screen.getByRole('alert')).toBeVisible({ visible: !offlineAccess });
    });
  });
}

test('the past tickets stay in view after a visit to one and a change of width', async ({ phone }) => {
  const pastTab = phone.screen.getByRole('tab', { name: 'Past events' });
  const pastTicket = ticket(phone, /No\. 1/).first();
  await openTickets(phone);
  await pastTab.click();
  await pastTicket.click();
  await expect(pastTab).toBeHidden();
  await phone.press('Go back');
  await expect(pastTicket).toBeInViewport({ ratio: 0.9 });
  await expect(pastTab).toHaveAttribute('aria-selected', 'true');

  // The past events are the second page, so the pager must be scrolled by exactly one width: 1000
  // at the first size, 320 at the second. A position kept from the old width would show parts of
  // both pages.
  for (const width of [1000, 320]) {
    await phone.page.getByTestId('tab-pager').evaluate((pager, pixels) => {
      pager.style.width = `${pixels}px`;
    }, width);
    await expect
      .poll(() => phone.page.getByTestId('tab-pager').evaluate(pager => pager.scrollLeft))
      .toBe(width);
    await expect(pastTab).toHaveAttribute('aria-selected', 'true');
  }
});

test('a card opens its ticket, and the questions that are still open', async ({ phone }) => {
  const questions = phone.screen.getByText('Please fill out required information to generate your tickets');
  await phone.start({ tab: 'Tickets', user: 'maya' });
  await ticket(phone, /Lantern Alley Food Walk/).click();
  await phone.see('Organized by');
  await expect(questions).toBeHidden();

  await phone.goBack();
  await ticket(phone, /2 tickets, Silent Classics/).click();
  await expect(questions).toBeVisible();
});

test('a past list of 1,000 tickets scrolls without blank rows', async ({ phone }) => {
  // All 1,000 tickets arrive in one answer, so a gap can't come from waiting for the next part of
  // the list.
  await phone.control(simulator => {
    simulator.backend.orders.pageSize = 1000;
  });
  await phone.start({ tab: 'Tickets', user: 'viktor' });
  await openList(phone, 'Past events');
  // Until the page has slid in, and the rows below are drawn too.
  await expect(ticket(phone, /No\. 1,/)).toBeInViewport({ ratio: 1 });
  await expect(ticket(phone, /No\. 7,/)).toBeAttached();

  // The edges of two cards and what lies between them.
  expect(await largestGapWhileScrolling(phone)).toBeLessThan(60);
  // The list must have come this far, since a list that never moved would show no gaps either.
  await expect(ticket(phone, /No\. [34]\d\d,/).first()).toBeVisible();
});

/** The most room without the content of a card in the shown list, as the user sees it right after each scroll. */
const largestGapWhileScrolling = ({ page }: Phone) =>
  page.evaluate(async () => {
    // Only the band between these heights is measured, and the list is the topmost scrolling
    // element under a point inside it.
    const [top, bottom] = [200, 690];
    const list = document
      .elementsFromPoint(195, 400)
      .find(element => getComputedStyle(element).overflowY === 'auto');
    const gaps: number[] = [];
    for (let turn = 0; turn < 130; turn++) {
      // Faster than any finger, but less than a list at rest has drawn ahead: on a busy machine it rests between two turns.
      list?.scrollBy(0, 500);
      await new Promise(requestAnimationFrame);
      // Cards of the neighbouring list lie outside the window's width and are dropped, as are
      // those that don't touch the band.
      const cards = [...document.querySelectorAll('[role=button][aria-label*="No. "]')]
        .map(card => card.getBoundingClientRect())
        .filter(card => card.left >= 0 && card.right <= innerWidth && card.bottom > top && card.top < bottom)
        .sort((one, other) => one.top - other.top);
      // The edges form pairs, each from the end of one card to the start of the next. Cards at 150
      // to 350 and 370 to 600 give 200, 150, 350, 370, 600, 690 and so the gaps -50, 20 and 90.
      // Without any card the whole band counts, 490.
      const edges = [top, ...cards.flatMap(card => [card.top, card.bottom]), bottom];
      gaps.push(...edges.flatMap((edge, index) => (index % 2 ? [edge - (edges[index - 1] ?? 0)] : [])));
      // A further frame gives the list time to draw before the next scroll.
      await new Promise(requestAnimationFrame);
    }
    return Math.max(...gaps);
  });

const ticket = (phone: Phone, title: string | RegExp) => phone.screen.getByRole('button', { name: title });

const chooseOfflineAccess = (phone: Phone, enabled: boolean) =>
  phone.control((simulator, on) => simulator.setFlag('enable_offline_ticket_access_v2', on), enabled);

/**
 * Starts with the clock, which the journeys need to let time pass.
 */
async function openTickets(phone: Phone) {
  await phone.start({ tab: 'Tickets', user: 'jonas', clock: true });
  await expect(ticket(phone, RUN)).toBeVisible();
}

const openList = (phone: Phone, name: string) => phone.screen.getByRole('tab', { name }).click();

/** The signed-in user gets a ticket for an event of today. */
const buyTicket = (phone: Phone, title: string) =>
  phone.control(({ backend, host }, name) => {
    const userId = host.state.user?.id ?? '';
    // The user's first order serves as the pattern, so the user must be signed in and have at
    // least one. The id is fixed, which suits one purchase per journey.
    const [order] = backend.orders.ofUser(userId);
    if (!order?.event) throw new Error('There is no order to copy');
    const inHours = (hours: number) => {
      // Cuts the ISO time after its seconds. The zone is UTC, so the same digits serve as local
      // time and, with a Z, as UTC.
      const local = new Date(Date.now() + hours * 3_600_000).toISOString().slice(0, 19);
      return { utc: `${local}Z`, local, timezone: 'UTC' };
    };
    // Starting in one hour and ending in three puts the event among the upcoming ones.
    const event = { ...order.event, name: { text: name }, start: inHours(1), end: inHours(3) };
    backend.orders.add(userId, { ...order, id: '7399999999', event });
  }, title);
