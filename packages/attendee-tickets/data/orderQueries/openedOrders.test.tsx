/*
 * Checks that the upcoming list, the past list and an opened ticket agree while orders change on
 * the simulated platform and the network fails. Each test puts orders into the backend, mounts the
 * hooks through `startApp`, then changes the backend and makes the app notice with `lookAgain` or
 * `open`. Time moves on through `pass`, so the order of changes, requests and waits is what a test
 * is about. The whole suite runs twice, with offline access and without.
 */
import { renderHook } from '@testing-library/react-native';
import { pass, sendFocus, setConnected, signIn } from 'attendee-common/testing';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { chooseOfflineAccess, holdResponse, TicketsScreen } from '../../testing';
import type { ClientOrder } from '../orders/ClientOrder';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

const { noor, jonas } = people;
/**
 * The two endpoints can fail separately, so a test can let the list answer while the ticket's own
 * request hangs, or the reverse.
 */
const [LIST, ORDER] = ['GET /users/me/orders', 'GET /orders'];
const RETRIES = 16_000;

jest.spyOn(console, 'log').mockImplementation();

/** Noor's order, for an event so many days from now. */
function put(id: string, day: number, { isGift = false, attendees = [{}], ...fields }: Fields = {}) {
  // The day is also in the name, so that a label such as "1: day 3" tells which version of an
  // order is shown. With day -1 the event is over, which puts the order in the past list.
  const event = { ...eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 }), name: { text: `day ${day}` } };
  const order = buildOrder({ id, event, attendees, ...fields });
  // A gift has no attendees field at all, unlike an order with an empty list of them; `changes`
  // has a case for each.
  backend.orders.add(noor.id, isGift ? { ...order, attendees: undefined } : order);
}

interface Fields {
  isGift?: boolean;
  attendees?: { cancelled?: boolean }[];
  changed?: string;
}

/** My Tickets, with a ticket over it once that is opened. */
async function startApp() {
  // All three hooks share one wrapper, so that what one of them loads can show up in the others.
  // The ticket's hook is skipped until `open` sets an id.
  const { result, rerender, unmount } = renderHook(
    ({ opened }: { opened?: string }) => ({
      upcoming: useOrders({ isPulling: false }),
      past: useOrders({ isPulling: false, orderType: 'past' }),
      ticket: useOrderDetails({ order: opened ?? '', skip: !opened }),
    }),
    { wrapper: TicketsScreen, initialProps: {} },
  );
  await pass(500);
  // These are functions because `result.current` is replaced on each render: a value read here
  // would stay as it was at the start.
  return {
    unmount,
    // Not awaited, so that a test can go on while the response is held back.
    refetch: () => void result.current.upcoming.refetch(),
    upcoming: () => result.current.upcoming.orders.map(label),
    past: () => result.current.past.orders.map(label),
    ticket: () => result.current.ticket.orderDetail?.id,
    ticketTitle: () => result.current.ticket.orderDetail?.event.title,
    async open(opened: string) {
      rerender({ opened });
      await pass(500);
    },
  };
}

/**
 * The suffix makes a claimed order that is still marked as a gift fail its expectation.
 */
const label = ({ id, event, isGiftedTicket }: ClientOrder) =>
  `${id}: ${event.title}${isGiftedTicket ? ', to claim' : ''}`;

async function lookAgain() {
  // The focus has to be lost first, so that getting it back counts as a return to the screen.
  for (const hasFocus of [false, true]) {
    sendFocus('tickets', hasFocus);
    await pass();
  }
}

/**
 * Each entry holds what happens before the app starts, what happens between its start and the
 * opening of ticket 1, and the labels expected after that. Order 2 on day 2 is always there, so a
 * move of order 1 from day 1 to day 3 also has to change the sequence.
 */
const changes = {
  'was bought': [() => {}, () => put('1', 1), ['1: day 1', '2: day 2']],
  'was moved': [() => put('1', 1), () => put('1', 3), ['2: day 2', '1: day 3']],
  'was over, and is postponed': [() => put('1', -1), () => put('1', 3), ['2: day 2', '1: day 3']],
  'was a gift, and is claimed': [
    () => put('1', 1, { isGift: true }),
    () => put('1', 1),
    ['1: day 1', '2: day 2'],
  ],
  'was cancelled before it was ever listed': [
    () => {},
    () => put('1', 1, { attendees: [{ cancelled: true }] }),
    ['2: day 2'],
  ],
  'has no attendees': [() => {}, () => put('1', 1, { attendees: [] }), ['2: day 2']],
  'is a gift that no list has named': [() => {}, () => put('1', 1, { isGift: true }), ['2: day 2']],
} as const;

const networks = {
  'is gone': () => setConnected(false),
  hangs: async () => setFault('hang'),
  'is overloaded': async () => setFault({ status: 500 }),
} as const;

/**
 * Hits the list and the single order alike, so that neither request can make up for the other.
 */
function setFault(fault: Parameters<typeof backend.faults.set>[1]) {
  for (const endpoint of [LIST, ORDER]) backend.faults.set(endpoint as string, fault);
}

describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(async () => {
    chooseOfflineAccess(offlineAccess);
    put('2', 2);
    await signIn(noor);
  });

  // Seven changes times three networks give 21 tests for each offline access setting.
  const cases = (Object.keys(changes) as (keyof typeof changes)[]).flatMap(change =>
    (Object.keys(networks) as (keyof typeof networks)[]).map(network => [change, network] as const),
  );
  it.each(cases)(
    'lists a ticket right that %s and opened, when the network then %s',
    async (change, network) => {
      const [before, meanwhile, expected] = changes[change];
      before();
      const app = await startApp();
      meanwhile();
      await app.open('1');
      expect(app.upcoming()).toEqual(expected);
      // Matters most for the postponed order: it started in the past list and must not stay there
      // as well.
      expect(app.past()).toEqual([]);

      await networks[network]();
      await lookAgain();
      expect(app.upcoming()).toEqual(expected);
      // Long enough for repeated requests to fail too: the list must stand after those as well as
      // after the first failure.
      await pass(RETRIES);
      expect(app.upcoming()).toEqual(expected);

      // The new mount has to list the same orders although the network is still failing.
      app.unmount();
      const restarted = await startApp();
      await pass(1000);
      expect(restarted.upcoming()).toEqual(expected);
    },
  );

  it.each(Object.keys(networks) as (keyof typeof networks)[])(
    'never lists a withdrawn ticket again that had been opened, when the network then %s',
    async network => {
      put('1', 1);
      const app = await startApp();
      await app.open('1');
      backend.orders.withdraw(noor.id, '1');
      // The network still works here, so this list takes the ticket away. What opening it has left
      // on the phone must not bring it back once requests fail.
      await lookAgain();
      expect(app.upcoming()).toEqual(['2: day 2']);

      await networks[network]();
      await lookAgain();
      await pass(RETRIES);
      expect(app.upcoming()).toEqual(['2: day 2']);
      app.unmount();
      const restarted = await startApp();
      await pass(1000);
      expect(restarted.upcoming()).toEqual(['2: day 2']);
    },
  );

  it.each([
    ['has failed', { status: 500 }],
    ['has not come yet', 'hang'],
  ] as const)('lists an opened ticket although the list %s, and hangs now', async (_what, fault) => {
    // Only the list fails; the ticket's own request can still succeed and is what brings order 2
    // into the list.
    backend.faults.set(LIST, fault);
    const app = await startApp();
    await pass(RETRIES);
    await app.open('2');
    backend.faults.set(LIST, 'hang');
    await lookAgain();
    expect(app.upcoming()).toEqual(['2: day 2']);
  });

  it('keeps a ticket that was bought and opened while an older list was on its way, and no withdrawn one', async () => {
    put('3', 3);
    const app = await startApp();
    backend.orders.withdraw(noor.id, '3');
    // The held list is requested after order 3 was withdrawn and before order 1 exists. Once
    // released it has to remove 3, yet its lack of 1 proves nothing, as 1 was opened after that
    // request.
    const release = holdResponse();
    await lookAgain();
    put('1', 1);
    await app.open('1');
    release();
    await pass(1000);
    expect(app.upcoming()).toEqual(['1: day 1', '2: day 2']);
    await setConnected(false);
    app.unmount();
    expect((await startApp()).upcoming()).toEqual(['1: day 1', '2: day 2']);
  });

  it.each([
    ['opened', (app: Awaited<ReturnType<typeof startApp>>) => app.open('1')],
    ['listed', lookAgain],
  ])('keeps a ticket that was bought and %s while the list lacks it for a minute', async (_how, see) => {
    const app = await startApp();
    put('1', 1, { changed: new Date().toISOString() });
    await see(app);
    // Withdrawing stands in for a platform that doesn't list a new order yet. About 60 seconds
    // after `changed` the order is still kept, even across a restart without a network; after
    // another 60 seconds its absence counts and it goes.
    backend.orders.withdraw(noor.id, '1');
    await lookAgain();
    await pass(60_000);
    await lookAgain();
    expect(app.upcoming()).toEqual(['1: day 1', '2: day 2']);
    await setConnected(false);
    app.unmount();
    expect((await startApp()).upcoming()).toEqual(['1: day 1', '2: day 2']);

    await setConnected(true);
    await pass(60_000);
    await lookAgain();
    expect((await startApp()).upcoming()).toEqual(['2: day 2']);
  });

  it('removes a withdrawn ticket two minutes after its last change, also when an earlier list has just come', async () => {
    const app = await startApp();
    put('1', 1, { changed: new Date().toISOString() });
    await lookAgain();
    backend.orders.withdraw(noor.id, '1');
    // The first held list is requested about 115 seconds after the change, within the two minutes,
    // and the next one about 125 seconds after it. The first may still keep the ticket; the second
    // has to remove it, although it arrives right behind the other.
    await pass(115_000);
    const release = holdResponse();
    await lookAgain();
    await pass(10_000);
    const releaseNext = holdResponse();
    app.refetch();
    await pass();
    release();
    await pass();
    releaseNext();
    await pass();
    expect(app.upcoming()).toEqual(['2: day 2']);
  });

  it('shows a ticket that was just bought as the latest list has it', async () => {
    const app = await startApp();
    const changed = new Date().toISOString();
    put('1', 1, { changed });
    await lookAgain();
    // Both versions have the same `changed`, so that time can't decide between them: the later
    // list has to win.
    put('1', 3, { changed });
    await lookAgain();
    expect(app.upcoming()).toEqual(['2: day 2', '1: day 3']);
  });

  it('shows a ticket that the list brings while its own request hangs, until the list lacks it', async () => {
    const app = await startApp();
    put('1', 1);
    // With its own request hanging, the ticket can only come from the list, and has to go when the
    // list no longer has it.
    backend.faults.set(ORDER, 'hang');
    await app.open('1');
    await lookAgain();
    expect(app.ticket()).toBe('1');
    backend.orders.withdraw(noor.id, '1');
    await lookAgain();
    expect(app.ticket()).toBeUndefined();
  });

  it('renews a ticket that was opened without a network when a list brings it', async () => {
    put('1', 1);
    // This first run leaves the day 1 version on the phone, which the next one opens without a
    // network.
    (await startApp()).unmount();
    await setConnected(false);
    const app = await startApp();
    await app.open('1');
    put('1', 3);
    // Leaves the list, requested once the network is back, as the only source of the day 3
    // version.
    backend.faults.set(ORDER, 'hang');
    await setConnected(true);
    await pass(500);
    expect(app.ticketTitle()).toBe('day 3');
  });

  it('lists nothing for the next user that the former has opened', async () => {
    const app = await startApp();
    backend.faults.set(ORDER, 'hang');
    put('1', 1);
    await app.open('1');
    await signIn(jonas);
    // Taken right after the switch and compared later, so that anything the former user's request
    // still adds would show.
    const own = app.upcoming();
    backend.faults.clear();
    await pass(1000);
    expect(app.upcoming()).toEqual(own);
  });
});
