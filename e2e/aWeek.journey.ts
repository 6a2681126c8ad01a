/*
 * Two journeys of a ticket holder under a clock that the tests move. In the first, a week goes by
 * and the events of the first days must leave the search results, the guide and the upcoming
 * tickets, after which the next ticket has to open offline with a readable code. The second runs
 * with the flag for offline tickets on and then off, and expects past and upcoming tickets to be
 * sorted anew without a network. The steps build on each other, as each one starts from where the
 * clock was left.
 */
import { listedEvents } from '../simulator/services';
import { expect, type Phone, test } from './phone';
import { readCode } from './readCode';

const HOUR = 60 * 60 * 1000;
const WEEK = 7 * 24 * HOUR;
const RUN = { order: '7300000002', title: 'Riverside Dawn Run' };
const POTTERY = { order: '7300000001', title: 'First Bowl: Two Hours at the Potter’s Wheel' };
const RESULTS = '/home?isSearchResults=true&locationSlug=ny--new-york';
/** Two of its five events take place in the first days. */
const GUIDE = '/guides/guide?id=5002';

const ticket = (phone: Phone, { title }: { title: string }) =>
  phone.screen.getByRole('button', { name: title });

const openList = (phone: Phone, name: string) => phone.screen.getByRole('tab', { name }).click();

/** How many of the cards are about events of the first days. */
async function countFirstEvents(phone: Phone) {
  const titles = phone.screen.getByRole('group').getByRole('heading');
  // Reading the texts does not wait, so the first heading has to be visible before it; otherwise a
  // list that is still empty would count as 0 and pass for one without early events.
  await expect(titles.first()).toBeVisible();
  const shown = await titles.allTextContents();
  return listedEvents.filter(({ day, title }) => day < 6 && shown.includes(title)).length;
}

async function seeInGuide(phone: Phone, count: string) {
  await phone.control((simulator, path) => simulator.open(path), GUIDE);
  await expect(phone.screen.getByTestId('jubrel_event_count')).toHaveText(count);
  await phone.goBack();
}

/** The user comes back so many hours after the event's start. */
async function beAwayUntil(phone: Phone, { order }: { order: string }, hours: number) {
  // For an order that starts in 50 hours, -0.5 hours makes the phone stay away for 49.5 hours, and
  // 24 would make it 74.
  const left = await phone.control(({ backend }, id) => {
    const start = backend.orders.find(id)?.event?.start.utc ?? '';
    return Date.parse(start) - Date.now();
  }, order);
  await phone.beAway(left + hours * HOUR);
}

test('what ends in a week leaves the lists, and the next ticket opens at the door without a network', async ({
  phone,
}) => {
  await phone.start({ user: 'jonas', path: RESULTS, clock: true });
  // Without a count above 0 here, the zeros after the week would prove nothing.
  expect(await countFirstEvents(phone)).toBeGreaterThan(0);
  await seeInGuide(phone, '5 events');
  await phone.tapTab('Tickets');
  await expect(ticket(phone, RUN)).toBeVisible();

  await phone.beAway(WEEK);
  await expect(ticket(phone, RUN)).toBeHidden();
  await expect(ticket(phone, POTTERY)).toBeVisible();
  await openList(phone, 'Past events');
  await expect(ticket(phone, RUN)).toBeVisible();
  await seeInGuide(phone, '3 events');
  await phone.tapTab('Discover');
  await expect.poll(() => countFirstEvents(phone)).toBe(0);
  await phone.goBack();
  await phone.see('Find things to do');
  await expect.poll(() => countFirstEvents(phone)).toBe(0);

  await phone.control(simulator => simulator.setOnline(false));
  await beAwayUntil(phone, POTTERY, -0.5);
  await phone.tapTab('Tickets');
  await openList(phone, 'Upcoming events');
  await ticket(phone, POTTERY).click();
  await phone.see('Organized by');
  // The code on the screen has to read 73000000011001, the order's number followed by 1001. Each
  // attempt takes a new screenshot, as the code may not be drawn yet.
  await expect.poll(async () => readCode(await phone.page.screenshot())).toBe(`${POTTERY.order}1001`);
});

for (const { flow, offlineAccess } of [
  { flow: 'saved tickets first', offlineAccess: true },
  { flow: 'the legacy flow', offlineAccess: false },
]) {
  test(`without a network, last night's ticket makes room for the next one (${flow})`, async ({ phone }) => {
    await phone.start({
      tab: 'Tickets',
      user: 'jonas',
      flags: { enable_offline_ticket_access_v2: offlineAccess },
      clock: true,
    });
    await expect(ticket(phone, RUN)).toBeVisible();
    // All that the app loads at its start has come.
    await phone.passTime(20_000);
    await phone.control(simulator => simulator.setOnline(false));
    await beAwayUntil(phone, RUN, 24);
    await expect(ticket(phone, POTTERY)).toBeVisible();
    await expect(ticket(phone, RUN)).toBeHidden();
    await openList(phone, 'Past events');
    await expect(ticket(phone, RUN)).toBeVisible();
  });
}
