/*
 * Walks a ticket holder through changing a ticket: which kind of change, which attendee, then a
 * new date or ticket type, a review of the cost, and the payment link. A journey enters from the
 * ticket page through openTicket or from a deep link through openLink, and choose takes it one
 * step further. What the screen shows is then compared with what the simulator recorded: requests
 * to the backend (eventQueries) and links handed to the host (openedLinks). A failure has to be
 * set before the press that sends the request, or it comes too late to have an effect.
 */
import { expect, type Phone, test } from './phone';

/** Two paid tickets of Maya and Ada, and a reserved seat of Ben. */
const THREE_TICKETS = '7100000001';
const FREE = '7100000003';

/**
 * The same string names the endpoint for simulator.fail and for backend.requestsTo, so both must
 * change together.
 */
const EVENTS = 'GET /v3/orders/:order/attendees/:attendee/transferrable_events';
const START = 'POST /mytickets/:order/:attendee/transfer/start';

test('a ticket moves to another date', async ({ phone }) => {
  await openTicket(phone);
  await phone.press('Change Ticket');
  await expect(phone.tabBar).toBeHidden();
  await choose(phone, /Change event date or time/);
  await choose(phone, /Ada Lindqvist/);
  await phone.see('Morning: Harbour Lights Festival');

  await filter(phone, /^Sort/, 'Date');
  // Waits until the sorted query has gone out. Scrolling earlier could load page 2 of the old
  // order and upset the list of pages checked below.
  await expect.poll(async () => (await eventQueries(phone)).length).toBeGreaterThan(1);
  // Wheel events go to whatever lies under the pointer, so it must rest on the list first.
  await phone.screen.getByTestId('events').hover();
  // One attempt scrolls 600 pixels and looks once, without waiting; the poll below repeats it
  // until the last event has come into view.
  const scrollToLastEvent = async () => {
    await phone.page.mouse.wheel(0, 600);
    return phone.screen.getByTestId('98100000010127').isVisible();
  };
  await expect.poll(scrollToLastEvent, { intervals: [50] }).toBe(true);
  // Page 1 before sorting, page 1 again in the new order, then pages 2 and 3 through scrolling. A
  // page fetched twice would fail here.
  expect((await eventQueries(phone)).map(({ page }) => page)).toEqual(['1', '1', '2', '3']);

  await phone.screen.getByLabel('Search events...').fill('late');
  await expect(radio(phone, /Morning|Matinee/)).toHaveCount(0);
  // \s also accepts the narrow no-break space that date formatting may put before PM.
  await filter(phone, /^Time/, /^8:00\sPM - 11:59\sPM$/);
  await phone.press('Select Dates');
  // The later day is pressed first on purpose: the query must still run from day 7 to day 8. The
  // second press also closes the sheet, with nothing to confirm.
  await pressDay(phone, 8);
  await pressDay(phone, 7);
  await expect(phone.page.getByText('Select a Date Range')).toBeHidden();
  await expect(radio(phone, /Late/)).toHaveCount(2);
  expect((await eventQueries(phone)).at(-1)).toMatchObject({
    name: 'late',
    start_date_from: dayFromNow(7).toLocaleDateString('sv'),
    start_date_to: dayFromNow(8).toLocaleDateString('sv'),
    start_time_from: '20:00',
    start_time_to: '23:59',
    sort_by: 'start_date',
  });
  // The list recycles its rows, so their order in the page is not the order on screen.
  await phone.screen.getByTestId('98100000010106').click();
  await phone.press('Continue');

  await phone.see('No additional cost');
  await choose(phone, /Front of stage/);
  await phone.see('Late: Harbour Lights Festival');
  // The labels and amounts follow each other without spaces because they are read as one text. The
  // sum is 10.00 + 0.80 + 1.20 = 12.00.
  await phone.see(/Additional cost€10\.00Fees€0\.80Taxes€1\.20Total€12\.00/);
  await phone.press('Continue');
  // Comparing with a list of one shows that a single link was opened, and that it carries the id
  // of the event clicked above.
  await expect
    .poll(() => openedLinks(phone))
    .toEqual([expect.stringMatching(/^https:.*\?eid=98100000010106&/)]);
});

test('back closes the date sheet, then steps through the flow to the ticket', async ({ phone }) => {
  await openTicket(phone);
  const back = () => (phone.platform === 'android' ? phone.goBack() : phone.press('Go back'));
  await phone.press('Change Ticket');
  await choose(phone, /Change event date or time/);
  await choose(phone, /Ada Lindqvist/);
  await phone.press('Select Dates');
  await expect(phone.page.getByText('Select a Date Range')).toBeVisible();
  // Closing the sheet must not count as a step back: the next back() still starts from the list of
  // events and lands on the attendees.
  await (phone.platform === 'android' ? phone.goBack() : phone.press('Close'));
  await expect(phone.page.getByText('Select a Date Range')).toBeHidden();
  await back();
  // The choice made on the way in has to survive the way back.
  await expect(radio(phone, /Ada Lindqvist/)).toBeChecked();
  await back();
  await expect(radio(phone, /date or time/)).toBeChecked();
  await back();
  await expect(phone.button('Change Ticket')).toBeVisible();
  await expect(phone.tabBar).toBeVisible();
});

test("a small phone shows events below their filters, and sheets in the screen's colour", async ({
  phone,
}) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await openLink(phone, `id=${THREE_TICKETS}&canChange=true`);
  await phone.press('Continue');
  await choose(phone, /Ada Lindqvist/);
  // A ratio of 1 asks for the whole time of the first event to be in view, so filters that grow
  // too tall fail here.
  await expect(
    radio(phone, /Morning/)
      .getByText(/AM$/)
      .first(),
  ).toBeInViewport({ ratio: 1 });

  await phone.screen.getByRole('button', { name: /^Time/ }).click();
  // Compares with the colour the header really has, so the check does not depend on a fixed value.
  const screenColor = await phone.screen
    .getByTestId('header-navigation')
    .last()
    .evaluate(bar => getComputedStyle(bar).backgroundColor);
  await expect(phone.page.getByRole('dialog')).toHaveCSS('background-color', screenColor);
});

test('at large type on a small phone, the calendar ends above the edge of the screen', async ({ phone }) => {
  await phone.page.setViewportSize({ width: 320, height: 568 });
  await phone.control(simulator => simulator.setFontScale(2));
  await openLink(phone, `id=${THREE_TICKETS}&canChange=true`);
  await phone.press('Continue');
  await choose(phone, /Ada Lindqvist/);
  await phone.press('Select Dates');
  const sheet = phone.page.getByRole('dialog');
  await expect(sheet.getByRole('button', { name: 'Next month' })).toBeInViewport();
  // The difference is 0 only when nothing overflows, meaning that the calendar fits its sheet
  // without scrolling.
  expect(await sheet.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight)).toBe(0);
});

test('a ticket changes its type; a failed start is retried, and two quick presses start one transfer', async ({
  phone,
}) => {
  await openLink(phone, `id=${THREE_TICKETS}&canTransfer=true`);
  await expect(phone.tabBar).toBeHidden();
  await phone.press('Continue');
  await choose(phone, /Maya Lindqvist/);
  await choose(phone, /Backstage pass/);
  await phone.see('Maya Lindqvist • +€53.00');
  // Changing the type has no need of other dates, so none may have been requested.
  expect(await eventQueries(phone)).toEqual([]);

  await phone.control((simulator, start) => simulator.fail(start, { status: 500 }), START);
  await phone.press('Continue');
  await expect(phone.button('Retry')).toBeVisible();

  // A hanging request keeps the retry pending, so the second click of the double click falls into
  // the time when a duplicate could be sent.
  await phone.control((simulator, start) => simulator.fail(start, 'hang'), START);
  await phone.button('Retry').dblclick();
  await expect(phone.button('Continue')).toHaveAttribute('aria-busy', 'true');
  await phone.control(simulator => simulator.mend());
  await expect.poll(() => openedLinks(phone)).toEqual([expect.stringMatching(/\?eid=981000000101&/)]);
  // One failed start plus one for the double click. A count of 3 would mean that the second click
  // got through.
  expect(await phone.control(({ backend }, start) => backend.requestsTo(start).length, START)).toBe(2);
});

test('a link leads back to the changed ticket once the order shows what was paid for', async ({ phone }) => {
  await openLink(phone, `id=${THREE_TICKETS}&canChange=true`);
  await phone.press('Continue');
  for (const name of [/Ada Lindqvist/, /Morning/, /Front of stage/]) {
    // A click refuses a locator with several matches, and more than one event can match, hence
    // first() instead of choose().
    await radio(phone, name).first().click();
    await phone.press('Continue');
  }
  // The loop has ended on the review; this press goes on to payment.
  await phone.press('Continue');
  await phone.press('Close');
  await phone.see(/^Already paid/);
  // The order changes on the backend alone. Nothing is pressed afterwards, so the app has to
  // notice by itself.
  await phone.control(
    ({ backend }, order) => backend.changes.complete(order, '98100000010101'),
    THREE_TICKETS,
  );
  await expect(phone.screen.getByRole('button', { name: 'Morning: Harbour Lights Festival' })).toBeVisible();
});

test('an organizer who offers no other dates', async ({ phone }) => {
  // A 403 counts as an answer, not as a fault: the journey expects an explanation and no Retry.
  await phone.control((simulator, events) => simulator.fail(events, { status: 403 }), EVENTS);
  await openLink(phone, `id=${THREE_TICKETS}&canChange=true`);
  await phone.press('Continue');
  await choose(phone, /Maya Lindqvist/);
  await phone.see('No changes available');
  await expect(phone.button('Retry')).toHaveCount(0);
  await expect(phone.button('Continue')).toBeDisabled();
});

test('free tickets cannot be changed', async ({ phone }) => {
  await openLink(phone, `id=${FREE}&canTransfer=true`);
  await phone.press('Continue');
  await phone.see('This organizer is not offering ticket type changes.');
  await expect(phone.button('Continue')).toBeDisabled();
});

test('a link without an order shows an error with a way out', async ({ phone }) => {
  // Enters at the review directly, without the earlier steps that would have supplied an order.
  await phone.start({ tab: 'Tickets', user: 'maya', path: '/changes/ReviewChanges' });
  await phone.see(/^Oops!/);
  await phone.press('Go back');
  await expect(phone.screen.getByRole('tab', { name: 'Upcoming events' })).toBeVisible();
});

const openTicket = (phone: Phone) =>
  phone.start({
    tab: 'Tickets',
    user: 'maya',
    flags: { enable_order_changes: true },
    path: `/tickets/TicketDetails?order_id=${THREE_TICKETS}`,
  });

const openLink = (phone: Phone, query: string) =>
  phone.start({ tab: 'Tickets', user: 'maya', path: `/changes?${query}` });

const radio = (phone: Phone, name: RegExp) => phone.screen.getByRole('radio', { name });

/**
 * Takes one step of the flow. The name must match exactly one radio, or the click fails.
 */
async function choose(phone: Phone, name: RegExp) {
  await radio(phone, name).click();
  await phone.press('Continue');
}

async function filter(phone: Phone, name: RegExp, option: string | RegExp) {
  await phone.screen.getByRole('button', { name }).click();
  // Options are looked up in the whole page rather than in phone.screen. Playwright ignores exact
  // for a regular expression, which therefore needs its own ^ and $.
  await phone.page.getByRole('radio', { name: option, exact: true }).click();
}

/** Counted from today on the phone, which is in another time zone than this process. */
function dayFromNow(days: number) {
  // The Swedish locale writes dates as YYYY-MM-DD, which can be parsed again below.
  const today = new Date().toLocaleDateString('sv', { timeZone: test.info().project.use.timezoneId });
  // Noon keeps the date the same when clocks change within the span. setDate carries over the end
  // of a month: 30 June plus 7 becomes 7 July.
  const day = new Date(`${today}T12:00`);
  day.setDate(day.getDate() + days);
  return day;
}

/** Turns the calendar to the day's month first. */
async function pressDay({ page }: Phone, daysFromNow: number) {
  const day = dayFromNow(daysFromNow);
  const month = day.toLocaleDateString('en-US', { month: 'long' });
  const shown = await page.getByRole('heading', { name: /^\w+ \d{4}$/ }).innerText();
  if (!shown.startsWith(month)) {
    // Turns one month at most, enough for days a week ahead. On 23 June, day 8 is 1 July and needs
    // "Next month"; day 7 is then 30 June, before 1 July, and needs "Previous month".
    const isLater = day > new Date(`1 ${shown}`);
    await page.getByRole('button', { name: isLater ? 'Next month' : 'Previous month' }).click();
  }
  // The two non-digits stand for the ordinal ending, so "June 1" finds "June 1st," but not "June
  // 10th,".
  await page.getByRole('button', { name: new RegExp(`${month} ${day.getDate()}\\D\\D,`) }).click();
}

const eventQueries = (phone: Phone) =>
  phone.control(({ backend }, events) => backend.requestsTo(events).map(({ data }) => data), EVENTS);

const openedLinks = (phone: Phone) =>
  phone.control(({ host }) => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path));
