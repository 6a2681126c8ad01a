/*
 * Runs the My Tickets screen against a simulated platform and host. A typical test puts orders
 * into the backend, signs in, opens the screen and lets time go by, then checks what is drawn,
 * what was requested or what the host was told. Faults, connection and focus change at the point
 * where a test needs them. What the lists have loaded outlives a render, so some tests mount once
 * to save the tickets, unmount, and open the screen again.
 */
import '@shopify/flash-list/jestSetup';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import {
  leaveApp,
  pass,
  recordAnalytics,
  returnToApp,
  sendFocus,
  setConnected,
  signIn,
  signOut,
  TestRoot,
} from 'attendee-common/testing';
import { Animated, RefreshControl, StyleSheet } from 'react-native';
import { host } from 'simulator/host';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { useOrders } from '../data/orderQueries/useOrders';
import { TicketsRoot } from '../TicketsRoot';
import { chooseOfflineAccess, TicketsScreen } from '../testing';
import { MyTickets } from './MyTickets';
import { useListFade } from './useListFade';

const { noor } = people;
const LIST = 'GET /users/me/orders';
/**
 * Milliseconds to wait before a test expects the result of a load that keeps failing.
 */
const RETRIES = 8000;

jest.spyOn(console, 'log').mockImplementation();
// Friends can't be looked up without a network.
jest.spyOn(console, 'error').mockImplementation();

/**
 * The first title gets id 1 and day 2, the second id 2 and day 3, so the titles have to come in
 * the order of their dates. Another call starts at id 1 again.
 */
function buyTickets(...titles: string[]) {
  for (const [index, title] of titles.entries()) {
    const times = eventTimes({ zone: 'UTC', day: index + 2, at: '12:00', hours: 2 });
    const order = buildOrder({ id: `${index + 1}`, event: { ...times, name: { text: title } } });
    backend.orders.add(noor.id, order);
  }
}

/**
 * The screen draws neither lists nor sign-in until it has been in front, hence the focus before
 * the wait. A test that must catch the fade passes a shorter time; one that opens the screen twice
 * calls the returned unmount in between.
 */
async function openTickets(milliseconds = 500) {
  const route = { key: 'MyTickets', name: 'MyTickets' as const, params: undefined };
  const { unmount } = render(
    <TicketsScreen>
      <MyTickets route={route} />
    </TicketsScreen>,
  );
  sendFocus('tickets', true);
  await pass(milliseconds);
  return unmount;
}

/**
 * The title may stand anywhere in the button's name. Throws when no button or more than one
 * matches.
 */
const ticket = (title: string) => screen.getByRole('button', { name: new RegExp(title) });

/** The screen keeps its lists for the app's run. */
afterEach(signOut);

it('leads a guest to the sign-in, and asks the platform for nothing', async () => {
  await openTickets();
  fireEvent.press(screen.getByRole('button', { name: 'Sign in' }));
  expect(host.callsOf('NativeNavigation', 'navigateTo')[0]?.[0]).toBe('/signin');
  expect(backend.requestsTo(LIST)).toEqual([]);
});

it('heads the tickets after the next one with "Coming up"', async () => {
  buyTickets('Soon');
  await signIn(noor);
  const close = await openTickets();
  expect(ticket('Soon')).toBeOnTheScreen();
  expect(screen.queryByText('Coming up')).toBeNull();

  close();
  buyTickets('Soon', 'Later', 'Last');
  await openTickets();
  expect(ticket('Last')).toBeOnTheScreen();
  expect(screen.getAllByText('Coming up')).toHaveLength(1);
});

it('says so where there are no tickets, in either list, also while it looks again', async () => {
  await signIn(noor);
  await openTickets();
  backend.faults.set(LIST, 'hang');
  // Leaving and coming back makes the screen look again, and the fault keeps that load from
  // ending.
  for (const hasFocus of [false, true]) sendFocus('tickets', hasFocus);
  await pass(500);
  // The opening already asks for both lists, so only a count above two shows that another look has
  // begun.
  expect(backend.requestsTo(LIST).length).toBeGreaterThan(2);
  expect(screen.getByText("Your schedule's pretty open")).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('tab', { name: 'Past events' }));
  expect(screen.getByText('Nothing to see here')).toBeOnTheScreen();
});

it('loads the past tickets at once, and draws them when the user has had a second for the others', async () => {
  buyTickets('Soon');
  const times = eventTimes({ zone: 'UTC', day: -2, at: '12:00', hours: 2 });
  backend.orders.add(noor.id, buildOrder({ id: '9', event: { ...times, name: { text: 'Over' } } }));
  await signIn(noor);
  await openTickets();
  expect(backend.requestsTo(LIST).map(({ data }) => data.time_filter)).toContain('past');
  // The past tab is not the chosen one. Without hidden elements the query would miss its row even
  // when drawn, and the null below would prove nothing.
  const over = () => screen.queryByText('Over', { includeHiddenElements: true });
  expect(over()).toBeNull();
  await pass(1000);
  expect(over()).toBeOnTheScreen();
});

it('offers another try when the tickets do not load, and reports it', async () => {
  buyTickets('Soon');
  backend.faults.set(LIST, { status: 500 });
  await signIn(noor);
  await openTickets();
  await pass(RETRIES);

  // The fault has to go before the press, or the new try would fail as well.
  backend.faults.clear();
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await pass(500);
  expect(ticket('Soon')).toBeOnTheScreen();
  expect(host.callsOf('DevTrackerBridge', 'logAction')).toContainEqual([
    expect.objectContaining({
      label: 'errorScreenRetryClicked',
      attributes: expect.objectContaining({ feature: 'Tickets', screen: 'MyTickets', orderType: 'upcoming' }),
    }),
  ]);
});

it.each([true, false])(
  'does not call a list empty whose tickets are all damaged (offline access: %s)',
  async access => {
    chooseOfflineAccess(access);
    buyTickets('Soon', 'Later');
    // The platform still answers, but each order lacks its costs. The list must take that for a
    // failed load, not for an empty one.
    for (const order of backend.orders.ofUser(noor.id)) Reflect.deleteProperty(order, 'costs');
    await signIn(noor);
    await openTickets();
    await pass(RETRIES);
    expect(screen.getByRole('button', { name: 'Try again' })).toBeOnTheScreen();
    expect(screen.queryByText("Your schedule's pretty open")).toBeNull();
  },
);

describe('measures how soon the list has its tickets, and how soon the user sees them', () => {
  // The past list reports its steps too, so only those of the upcoming list are kept, in the order
  // in which they were logged.
  const measured = () =>
    host
      .callsOf('DevTrackerBridge', 'logAction')
      .map(([action]) => action as { label: string; attributes?: Record<string, unknown> })
      .filter(({ label, attributes }) => label.startsWith('list') && attributes?.orderType === 'upcoming')
      .map(({ label, attributes }) => [label, attributes]);
  const steps = [
    ['listDataReceived', { itemCount: 2, orderType: 'upcoming' }],
    ['listFirstItemRender', { timeMs: expect.any(Number), orderType: 'upcoming' }],
    ['listLayout', { timeMs: expect.any(Number), itemCount: 2, orderType: 'upcoming' }],
  ];

  it('when they come from the platform', async () => {
    buyTickets('Soon', 'Later');
    await signIn(noor);
    await openTickets();
    expect(measured()).toEqual(steps);
    const traced = (method: 'startTrace' | 'stopTrace') =>
      host.callsOf('DevTrackerBridge', method).map(([trace]) => (trace as { label: string }).label);
    // Traces may end in another order than they began, hence the sorting. Equal lists mean that
    // each started trace was stopped, and as often as it was started.
    expect(traced('stopTrace').sort()).toEqual(traced('startTrace').sort());
  });

  it('when they are saved', async () => {
    chooseOfflineAccess(true);
    buyTickets('Soon', 'Later');
    await signIn(noor);
    // Loads the orders without the screen, so that they are saved before it opens. With the
    // network hanging afterwards, the steps can only come from the saved tickets.
    const { unmount } = renderHook(() => useOrders({ isPulling: false }), { wrapper: TicketsScreen });
    await pass(500);
    unmount();
    backend.faults.set(LIST, 'hang');
    await openTickets();
    expect(measured().slice(0, 3)).toEqual(steps);
  });
});

it('counts as viewed while the user sees it, and not while it is refreshed behind another tab', async () => {
  const { names } = recordAnalytics();
  // Empties the record with each call, so a count covers only what came since the previous one.
  const views = () => names.splice(0).filter(name => name === 'MyTickets').length;
  buyTickets('Soon');
  await signIn(noor);
  // Another root takes the focus first, so the tickets root mounts behind it and must not count as
  // viewed.
  const { rerender } = render(<TestRoot identifier="home">{null}</TestRoot>);
  sendFocus('home', true);
  rerender(<TicketsRoot identifier="tickets" />);
  await pass(5000);
  expect(views()).toBe(0);

  // Holds back the list's requests for 500 ms after the occasion, then lets new ones through for
  // another 500 ms, and returns the views of that time.
  const refreshSlowly = async (occasion: () => unknown) => {
    backend.faults.set(LIST, 'hang');
    await occasion();
    await pass(500);
    backend.faults.clear();
    await pass(500);
    return views();
  };
  expect(await refreshSlowly(() => sendFocus('tickets', true))).toBeGreaterThan(1);
  // The tickets lose the focus before the user leaves the app, so the refresh on return happens
  // behind another tab.
  sendFocus('tickets', false);
  leaveApp();
  expect(await refreshSlowly(() => returnToApp(60_000))).toBe(0);
  expect(await refreshSlowly(() => sendFocus('tickets', true))).toBe(2);
});

describe('the offline banner', () => {
  const banner = () => screen.queryByText(/^You’re (offline\.|back online)/);
  const SAFE = 'You’re offline. Your tickets are safe, connect to view them.';
  const ONE = 'You’re offline. Showing saved ticket, some details may be out of date.';
  const MANY = 'You’re offline. Showing saved tickets, some details may be out of date.';
  const BACK = 'You’re back online. We’ve refreshed your tickets.';

  it.each([
    [[], SAFE],
    [['Soon'], ONE],
    [['Soon', 'Later'], MANY],
  ])('speaks of the saved tickets %j as "%s"', async (titles, text) => {
    chooseOfflineAccess(true);
    buyTickets(...titles);
    // Opens the screen and closes it again, which leaves the loaded tickets saved.
    const visit = async () => (await openTickets())();
    await visit();
    await signIn(noor);
    if (titles.length > 0) await visit();

    // Offline before the screen opens, so it has only what the visit saved: one title gives the
    // text for a single ticket, two give the plural, none the promise that the tickets are safe.
    await setConnected(false);
    await openTickets();
    await pass(RETRIES);
    expect(banner()).toHaveTextContent(text);
    expect(screen.queryByText("Your schedule's pretty open")).toBeNull();

    await setConnected(true);
    expect(banner()).toHaveTextContent(BACK);
    // As long as OfflineBanner keeps the message of the return.
    await pass(3000);
    expect(banner()).toBeNull();
  });

  it('stays away while the tickets come by the legacy fetch', async () => {
    chooseOfflineAccess(false);
    buyTickets('Soon');
    await signIn(noor);
    await openTickets();
    // Without offline access the banner treats the list as still loading, whatever it holds, and
    // so has no text.
    await setConnected(false);
    expect(ticket('Soon')).toBeOnTheScreen();
    expect(banner()).toBeNull();
  });
});

it('fades the rows in from JavaScript: iOS ignores React where the native driver has set an opacity', async () => {
  const { result } = renderHook(() => useListFade(false, false));
  act(() => result.current.start());
  // The view below mounts only after these 100 ms, so it draws the value that JavaScript holds by
  // then. The check accepts anything less than 0.05 away from a half.
  await pass(100);
  render(<Animated.View testID="rows" style={{ opacity: result.current.rowsOpacity }} />);
  expect(screen.getByTestId('rows')).toHaveStyle({ opacity: expect.closeTo(0.5, 1) });
});

it('shows the rows in full when a pull interrupts their fade, and the network hangs', async () => {
  chooseOfflineAccess(true);
  buyTickets('Soon');
  await signIn(noor);
  const { unmount } = renderHook(() => useOrders({ isPulling: false }), { wrapper: TicketsScreen });
  await pass(500);
  unmount();
  backend.faults.set(LIST, 'hang');
  // Short enough to find the rows still fading in.
  await openTickets(100);
  // Multiplies the opacities from the ticket up to the root, as a faded parent also fades its
  // rows. Only host views count: a component hands its style on to them, and 0.5 taken twice would
  // give 0.25.
  const rowsOpacity = () => {
    let opacity = 1;
    for (let view: typeof screen.root | null = ticket('Soon'); view; view = view.parent) {
      if (typeof view.type === 'string') opacity *= StyleSheet.flatten(view.props.style)?.opacity ?? 1;
    }
    return opacity;
  };
  expect(rowsOpacity()).toBeLessThan(1);
  fireEvent(screen.UNSAFE_getAllByType(RefreshControl)[0] ?? screen.root, 'refresh');
  // The request still hangs, so the rows can't owe their full opacity to the end of the refresh.
  await pass(500);
  expect(rowsOpacity()).toBe(1);
});

it('shows nothing of a user who has signed out', async () => {
  buyTickets('Soon');
  await signIn(noor);
  await openTickets();
  // The screen stays mounted, so it has to replace the list by the sign-in on its own.
  await signOut();
  expect(screen.queryByText('Soon')).toBeNull();
  expect(screen.getByText('Looking for your tickets?')).toBeOnTheScreen();
});
