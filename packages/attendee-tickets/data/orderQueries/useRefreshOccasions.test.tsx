/*
 * Renders the whole tickets screen and checks when it refreshes by itself, judged by the barcodes,
 * titles and banner that a user would see. One table says what changes on the platform, another
 * how the user or the network goes away and returns, and the first test runs each pair with and
 * without offline access. The later tests probe the limits: an answer is old after ten seconds,
 * and a view that stays open is refreshed once more after fifteen. Signing out after each test
 * matters because the screens keep their queries.
 */
import '@shopify/flash-list/jestSetup';
import { fireEvent, render, screen } from '@testing-library/react-native';
import {
  leaveApp,
  pass,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
} from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildBarcode, buildOrder, eventTimes, people } from 'simulator/services';
import { TicketsRoot } from '../../TicketsRoot';
import { chooseOfflineAccess } from '../../testing';

const { noor } = people;
const BACK = 'You’re back online. We’ve refreshed your tickets.';

jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'error').mockImplementation();

/**
 * The code tells two versions of one order apart: adding '1' with 'old' and later with 'new'
 * stands for a barcode that was issued again.
 */
const order = (id: string, code: string) => {
  const event = {
    ...eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 }),
    name: { text: `Event ${id}` },
  };
  return buildOrder({ id, event, attendees: [{ barcodes: [buildBarcode(code)] }] });
};
const own = (...orders: ReturnType<typeof order>[]) => {
  for (const each of orders) backend.orders.add(noor.id, each);
};
/**
 * Without attendees the order has no barcode, so neither code can be on the screen until the gift
 * is claimed.
 */
const gift = () => ({ ...order('1', ''), attendees: undefined });

async function openList() {
  render(<TicketsRoot identifier="tickets" />);
  await pass(1000);
}

async function openTicket() {
  await openList();
  fireEvent.press(screen.getByRole('button', { name: /Event 1/ }));
  await pass(1000);
}

/**
 * Finds barcodes by the prop of a rendered element, since a code need not appear as text.
 * Expecting ['new'] therefore also demands that the old one is gone.
 */
const codes = () => ['old', 'new'].filter(barcode => screen.UNSAFE_queryAllByProps({ barcode }).length > 0);
const listed = () =>
  ['Event 1', 'Event 2'].filter(title => screen.queryByRole('button', { name: new RegExp(title) }));
const banner = () => screen.queryByText(/^You’re/)?.props.children;

/**
 * Each entry holds the way out and the way back, so that a change can happen between them. The
 * 11,000 ms away take a ticket past the 10,000 after which it counts as old.
 */
const returns = {
  'the network is back': [() => setConnected(false), () => setConnected(true)],
  'the internet is reachable again': [() => setConnected('no internet'), () => setConnected(true)],
  'the user is back in the app': [async () => leaveApp(), () => returnToApp(11_000)],
} as const;
type Return = keyof typeof returns;

/**
 * `before` is on the platform when the screen opens, `meanwhile` happens while the user or the
 * network is away. `sentence` is the banner expected after a return of the network with offline
 * access.
 */
const changes = {
  'a code that was issued anew': {
    open: openTicket,
    before: () => own(order('1', 'old')),
    meanwhile: () => own(order('1', 'new')),
    shown: codes,
    expected: ['new'],
    sentence: BACK,
  },
  'a gift that was claimed': {
    open: openTicket,
    before: () => own(gift()),
    meanwhile: () => own(order('1', 'new')),
    shown: codes,
    expected: ['new'],
    sentence: BACK,
  },
  'a ticket that was bought': {
    open: openList,
    before: () => own(order('1', 'old')),
    meanwhile: () => own(order('2', 'new')),
    shown: listed,
    expected: ['Event 1', 'Event 2'],
    sentence: BACK,
  },
  'the former code of an overloaded platform': {
    open: openTicket,
    before: () => own(order('1', 'old')),
    meanwhile: overload,
    shown: codes,
    expected: ['old'],
    sentence: undefined,
  },
  'the former list of an overloaded platform': {
    open: openList,
    before: () => own(order('1', 'old')),
    meanwhile: overload,
    shown: listed,
    expected: ['Event 1'],
    sentence: undefined,
  },
} as const;
type Change = keyof typeof changes;

/**
 * The platform has news but answers with errors, so the screen must keep what it has and must not
 * claim a refresh.
 */
function overload() {
  own(order('1', 'new'), order('2', 'new'));
  for (const endpoint of ['GET /orders', 'GET /users/me/orders'])
    backend.faults.set(endpoint, { status: 503 });
}

/** The screens keep their queries for the app's run. */
afterEach(signOut);

describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(() => chooseOfflineAccess(offlineAccess));

  // Five changes and three ways back make fifteen cases for each setting of offline access.
  const cases = (Object.keys(changes) as Change[]).flatMap(change =>
    (Object.keys(returns) as Return[]).map(way => [change, way] as const),
  );
  it.each(cases)('shows %s as soon as %s', async (change, way) => {
    const { open, before, meanwhile, shown, expected, sentence } = changes[change];
    const [leave, comeBack] = returns[way];
    before();
    await signIn(noor);
    await open();
    await leave();
    meanwhile();
    await comeBack();
    await pass(500);
    expect(shown()).toEqual(expected);
    // A return to the app refreshes silently; the banner belongs to the network's return.
    const speaks = offlineAccess && way !== 'the user is back in the app';
    expect(banner()).toBe(speaks ? sentence : undefined);
  });

  const news = [
    'a code that was issued anew',
    'a gift that was claimed',
    'a ticket that was bought',
  ] as const;
  // The 20 seconds behind another tab outlast the limit that began with the return to the app.
  // Coming into view starts a new one of 15 seconds. The change arrives after 10 of them, when the
  // refresh on coming into view is long over, and 6 more reach the refresh at 15.
  it.each(news)(
    'shows %s to a user who waits for it, though the platform takes ten seconds',
    async change => {
      const { open, before, meanwhile, shown, expected } = changes[change];
      before();
      await signIn(noor);
      await open();
      leaveApp();
      await returnToApp(20_000);
      sendFocus('tickets', false);
      await pass(20_000);
      sendFocus('tickets', true);
      await pass(10_000);
      meanwhile();
      await pass(6000);
      expect(shown()).toEqual(expected);
    },
  );

  // The last two values are the answer's age on return and the requests expected at that moment.
  // At 9000 ms it is too young; at 11,000 it is asked for, but behind another tab not before the
  // user is back there.
  it.each([
    ['younger than ten seconds', async () => {}, 9000, 0],
    ['older', async () => {}, 11_000, 1],
    ['behind another tab, until that is left', async () => sendFocus('tickets', false), 11_000, 0],
  ])('asks for a ticket on return that is %s', async (_which, before, awayMs, expected) => {
    own(order('1', 'old'));
    await signIn(noor);
    await openTicket();
    await before();
    leaveApp();
    // Cleared after the opening, so that just the requests caused by the return are counted.
    backend.requests = [];
    // The opening took a second.
    await returnToApp(awayMs - 1000);
    expect(backend.requestsTo('GET /orders')).toHaveLength(expected);
    sendFocus('tickets', true);
    await pass();
    expect(backend.requestsTo('GET /orders')).toHaveLength(awayMs > 10_000 ? 1 : 0);
  });

  // The reconnection happens while the ticket is in front. When the user goes back to the list a
  // minute later, its banner must not turn up late.
  it('moves no list for news that is a minute old', async () => {
    own(order('1', 'old'));
    await signIn(noor);
    await openTicket();
    await setConnected(false);
    await setConnected(true);
    await pass(60_000);
    fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
    await pass(500);
    expect(listed()).toEqual(['Event 1']);
    expect(banner()).toBeUndefined();
  });

  it("sends a request that hangs once more at each of the network's returns", async () => {
    own(order('1', 'old'));
    await signIn(noor);
    await openTicket();
    host.calls = [];
    host.override('HTTPClientBridge', 'get', () => new Promise(() => {}));
    leaveApp();
    await returnToApp(11_000);
    for (let tunnel = 0; tunnel < 4; tunnel++) {
      await setConnected(false);
      await setConnected(true);
    }
    const paths = host.callsOf('HTTPClientBridge', 'get').map(([path]) => path);
    // The return to the app sends the first request and the four tunnels one each, which makes
    // five. Other paths, such as that of the list, use the same bridge and are left out.
    expect(paths.filter(path => path === '/orders/1/')).toHaveLength(5);

    host.restore('HTTPClientBridge', 'get');
    own(order('1', 'new'));
    // One more return has to bring the new code although the five earlier requests never ended.
    await setConnected(false);
    await setConnected(true);
    await pass(500);
    expect(codes()).toEqual(['new']);
  });

  it.each([
    ['the network is back', () => setConnected(false), () => setConnected(true)],
    [
      'the network is back, and then the user from another tab',
      () => setConnected(false),
      async () => {
        // The network returns while the list is out of view, where nothing is refreshed. The hook
        // has to remember that it was offline until the tab is shown again.
        sendFocus('tickets', false);
        await setConnected(true);
        sendFocus('tickets', true);
      },
    ],
    [
      'the user is back in the app',
      async () => backend.faults.set('GET /users/me/orders', { status: 503 }),
      async () => {
        leaveApp();
        backend.faults.clear();
        // One second is far too short for an answer to grow old, so it is the failure that makes
        // the list load again.
        await returnToApp(1000);
      },
    ],
  ])('loads the past tickets that had failed once %s', async (_when, fail, comeBack) => {
    await fail();
    await signIn(noor);
    await openList();
    await pass(10_000);
    fireEvent.press(screen.getByRole('tab', { name: 'Past events' }));
    // The text for an empty list stands for a successful answer without orders, so it must be
    // absent after a failure and appear once the request succeeds.
    expect(screen.queryByText('Nothing to see here')).toBeNull();
    await comeBack();
    await pass(500);
    expect(screen.getByText('Nothing to see here')).toBeOnTheScreen();
  });
});
