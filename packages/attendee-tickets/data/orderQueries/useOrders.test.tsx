/*
 * Mounts the order list hook against a simulated platform, host and phone, and checks which order
 * ids it shows, from where and when. The tests share one rhythm: choose the flow, add orders, sign
 * in, open a list once so that its tickets are saved, then change the network, the clock or the
 * user and look again. The first suite runs in both flows, where v2 is the one with offline
 * access, and several of its tests also cross from one flow to the other. The clock is fake, so
 * nothing loads or times out until a test lets time pass.
 */
import { act, renderHook } from '@testing-library/react-native';
import { pause, storage } from 'attendee-common';
import { pass, sendFocus, setConnected, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildOrder, eventTimes, type Person, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { useOrdersContext } from '../session/OrdersProvider';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

const { maya, noor, jonas } = people;
const LIST = 'GET /users/me/orders';
/**
 * Milliseconds that outlast the attempts of a failing list request: after them the list has
 * stopped loading and shows its error.
 */
const RETRIES = 8000;

jest.spyOn(console, 'log').mockImplementation();

/**
 * `day` counts from today, so -2 gives a past order and 2 an upcoming one. Adding a known id again
 * stands for a changed event, as when '11' goes from day -2 to day 5.
 */
function addOrder(id: string, day: number) {
  const event = eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });
  backend.orders.add(noor.id, buildOrder({ id, event }));
}

/** The list as a screen uses it: it gives the list's state, and can pull it. */
async function openList(orderType: 'upcoming' | 'past' = 'upcoming') {
  // Filled at each render, so it also catches a list that is empty for a moment between two
  // checks.
  const lengths = new Set<number>();
  const hook = renderHook(
    ({ isPulling }: { isPulling: boolean }) => {
      const list = useOrders({ isPulling, orderType });
      lengths.add(list.orders.length);
      return { ...list, ...useOrdersContext() };
    },
    { wrapper: TicketsScreen, initialProps: { isPulling: false } },
  );
  await pass();
  return {
    ...hook,
    /** How many orders there were at any time. */
    lengths,
    // Reads `result.current` when it is called, so one opened list can be checked again after each
    // change.
    shown: () => hook.result.current.orders.map(({ id }) => id),
    // `isPulling` has to be true before `refetch` is taken from the hook, so that the request
    // belongs to a render that knows of the pull. Time must pass before the promise is awaited,
    // because under the fake clock it might otherwise never settle.
    async pull() {
      hook.rerender({ isPulling: true });
      const refetched = hook.result.current.refetch();
      await pass();
      await refetched;
      hook.rerender({ isPulling: false });
    },
  };
}

const openings = { v1: () => chooseOfflineAccess(false), v2: () => chooseOfflineAccess(true) };

describe.each(['v1', 'v2'] as const)('in flow %s', flow => {
  // The flow is chosen before the sign-in, so the user's session starts in it. Orders '1' and '2'
  // are upcoming, '11' is past.
  beforeEach(async () => {
    openings[flow]();
    addOrder('1', 2);
    addOrder('2', 3);
    addOrder('11', -2);
    await signIn(noor);
  });

  it('shows the saved tickets without a network, and loses none to a pull', async () => {
    // This opening has a network and leaves the tickets on the phone for the next one.
    (await openList()).unmount();
    await setConnected(false);
    const list = await openList();
    expect(list.result.current).toMatchObject({ flow, loading: false, error: null, isConnected: false });
    expect(list.shown()).toEqual(['1', '2']);

    await list.pull();
    expect(list.shown()).toEqual(['1', '2']);
    list.unmount();
    // The mounted list could still hold its tickets in memory; a new opening shows that the pull
    // left the saved ones in place too.
    expect((await openList()).shown()).toEqual(['1', '2']);
  });

  it.each(['v1', 'v2'] as const)(
    'shows the saved tickets soon on a network that hangs, also where the switch now says %s',
    async nextFlow => {
      (await openList()).unmount();
      // Order '3' exists on the platform alone, so its absence after a second proves that the list
      // came from the phone, and its arrival that the request went on afterwards.
      addOrder('3', 4);
      openings[nextFlow]();
      backend.faults.set(LIST, 'hang');
      const list = await openList();
      await pass(1000);
      expect(list.result.current.flow).toBe(nextFlow);
      expect(list.shown()).toEqual(['1', '2']);
      backend.faults.clear();
      await pass();
      expect(list.shown()).toEqual(['1', '2', '3']);
    },
  );

  // Each row gives the hours that pass and the expected upcoming and past ids. Sixty hours are
  // enough to end the event of '1' on day 2. Orders '2' and '11' appear in neither list, because
  // nothing has loaded them.
  it.each([
    ['before its event', 0, [['1'], []]],
    ['after it', 60, [[], ['1']]],
  ])(
    'lists a ticket without a network that was only opened by a link, %s',
    async (_when, hours, expected) => {
      // Just the details are mounted, so the ticket is saved without any list that names it.
      const { unmount } = renderHook(() => useOrderDetails({ order: '1' }), { wrapper: TicketsScreen });
      await pass();
      unmount();
      await setConnected(false);
      jest.setSystemTime(Date.now() + hours * 3_600_000);
      const lists = [await openList(), await openList('past')];
      expect(lists.map(list => list.shown())).toEqual(expected);
    },
  );

  it.each(['v1', 'v2'] as const)(
    'adds a ticket without a network that the last list lacked, also where it was opened in %s',
    async nextFlow => {
      (await openList()).unmount();
      // Day 1 comes before the other two, so '3' has to be sorted in at the front and not
      // appended.
      addOrder('3', 1);
      openings[nextFlow]();
      const { unmount } = renderHook(() => useOrderDetails({ order: '3' }), { wrapper: TicketsScreen });
      await pass();
      unmount();
      await setConnected(false);
      expect((await openList()).shown()).toEqual(['3', '1', '2']);
    },
  );

  it.each(['v1', 'v2'] as const)(
    'never shows a withdrawn ticket again after a refresh in %s',
    async nextFlow => {
      (await openList()).unmount();
      for (const id of ['1', '2']) backend.orders.withdraw(noor.id, id);
      openings[nextFlow]();
      // This opening brings an answer without the two orders, and the flow that receives it must
      // also remove what the other flow had saved.
      (await openList()).unmount();
      await setConnected(false);
      const list = await openList();
      await pass(RETRIES);
      expect(list.shown()).toEqual([]);
      // Looks for keys that end in a separator and then 1 or 2, such as 'Tickets.Order.1'. A key
      // that ends in '_11' doesn't match, because its last digit follows another digit.
      expect((await storage.getAllKeys()).filter(key => /[.:_][12]$/.test(key))).toEqual([]);
    },
  );

  it('takes over what has changed when the user pulls', async () => {
    const list = await openList('past');
    addOrder('12', -1);
    backend.orders.withdraw(noor.id, '11');
    await list.pull();
    expect(list.shown()).toEqual(['12']);
  });

  // Both hooks live in one render and so share a query client, through which the upcoming list
  // reaches the past one. After the refresh '1' is gone from the upcoming orders; the effect's
  // cleanup still holds the former ones, finds '1' among them as past, and invalidates the past
  // list.
  it('moves a ticket to the past list when its event ends while the app runs', async () => {
    const { result } = renderHook(
      () => [useOrders({ isPulling: false }), useOrders({ isPulling: false, orderType: 'past' })],
      { wrapper: TicketsScreen },
    );
    const shown = () => result.current.map(({ orders }) => orders.map(({ id }) => id));
    await pass();
    expect(shown()).toEqual([['1', '2'], ['11']]);
    jest.setSystemTime(Date.now() + 60 * 3_600_000);
    await focus();
    expect(shown()).toEqual([['2'], ['1', '11']]);
  });

  // The opposite path: the refreshed upcoming list holds '11', whose id is still in the cached
  // past list, and that match makes the past list load again.
  it('moves a ticket back to the upcoming list when its event is postponed', async () => {
    const { result } = renderHook(
      () => [useOrders({ isPulling: false }), useOrders({ isPulling: false, orderType: 'past' })],
      { wrapper: TicketsScreen },
    );
    await pass();
    addOrder('11', 5);
    await focus();
    expect(result.current.map(({ orders }) => orders.map(({ id }) => id))).toEqual([['1', '2', '11'], []]);
  });

  // The past list was saved with '11' on day -2 and the upcoming one with it on day 5. Without a
  // network the newer copy has to decide, or the ticket would be in both lists or in the wrong
  // one.
  it('lists a postponed ticket once without a network, although the past list was not refreshed', async () => {
    (await openList('past')).unmount();
    addOrder('11', 5);
    (await openList()).unmount();
    await setConnected(false);
    const [upcoming, past] = [await openList(), await openList('past')];
    expect([upcoming.shown(), past.shown()]).toEqual([['1', '2', '11'], []]);
  });

  // After a refresh the upcoming list no longer names '1', and no past list has been loaded that
  // could. Without one the saved upcoming list still names it, though its event is over. Both ways
  // '1' must end up in the past list.
  it.each([
    ['has', () => openList()],
    ['has not', async () => undefined],
  ])(
    'keeps a ticket whose event has ended when the upcoming list %s been refreshed since, and the past one has not',
    async (_has, refresh) => {
      (await openList()).unmount();
      jest.setSystemTime(Date.now() + 60 * 3_600_000);
      // The second row refreshes nothing and returns undefined, so there may be no list to
      // unmount.
      (await refresh())?.unmount();
      await setConnected(false);
      const [upcoming, past] = [await openList(), await openList('past')];
      expect([upcoming.shown(), past.shown()]).toEqual([['2'], ['1']]);
    },
  );

  it.each([
    ['after a sign-out', signIn],
    ['directly', replaceUser],
  ])('shows nothing of a former user to the next, who comes %s and gets no answer', async (_how, arrive) => {
    // This list stays mounted through the change of user, so it also has to let go of what it
    // holds in memory.
    const list = await openList();
    expect(list.result.current.getOrderById('1')).toBeDefined();
    // With an error instead of an answer, no orders of the next user can cover up what is left of
    // the former one.
    backend.faults.set(LIST, { status: 500 });
    await arrive(jonas);
    expect(list.shown()).toEqual([]);
    expect(list.result.current.getOrderById('1')).toBeUndefined();
    await pass(RETRIES);
    expect(list.result.current).toMatchObject({ orders: [], loading: false, error: expect.any(String) });

    backend.faults.clear();
    await list.pull();
    expect(list.shown()).toEqual(['7300000002', '7300000001']);
    await signOut();
    expect(list.shown()).toEqual([]);
  });

  // Null means that the connection is not known yet. The list then counts as loading although no
  // request is sent, and gives its error once the phone reports that it is offline.
  it('waits until the phone knows its connection, and ends with an error when nothing is saved', async () => {
    await setConnected(null);
    const list = await openList();
    expect(list.result.current).toMatchObject({ loading: true, isConnected: null });
    expect(backend.requestsTo(LIST)).toEqual([]);
    await setConnected(false);
    expect(list.result.current).toMatchObject({ loading: false, error: 'Network request failed' });
  });

  it('keeps the tickets in sight while the phone cannot tell whether it is connected, also when the user pulls or the flow changes', async () => {
    const list = await openList();
    // Picks the flow that is not running: in v1 the condition is true and turns v2 on, in v2 it is
    // false.
    chooseOfflineAccess(flow !== 'v2');
    await setConnected(null);
    await pass(1000);
    expect(list.result.current.flow).not.toBe(flow);
    expect(list.shown()).toEqual(['1', '2']);
    await list.pull();
    expect(list.shown()).toEqual(['1', '2']);
  });

  it('brings the upcoming list up to date whenever it comes into view, and leaves the past alone', async () => {
    const upcoming = await openList();
    const past = await openList('past');
    // Lets the requests of both openings finish, so that those counted below come from the focus
    // alone.
    await pass(RETRIES);
    backend.requests = [];
    await focus();
    expect(backend.requestsTo(LIST).map(({ data }) => data.time_filter)).toEqual(['current_future']);
    upcoming.unmount();
    past.unmount();
  });

  it('leaves a long list as it is while its refresh hangs', async () => {
    // Days 3 to 14 add twelve orders, which with '1' and '2' make the fourteen expected below.
    for (let day = 3; day < 15; day++) addOrder(`day ${day}`, day);
    const list = await openList();
    const { orders, refreshedAt } = list.result.current;
    expect(orders).toHaveLength(14);
    backend.faults.set(LIST, 'hang');
    await focus();
    await pass(2000);
    expect(list.result.current).toMatchObject({ orders, refreshedAt });
  });

  it('adds the next page, and shows an order once that two pages hold', async () => {
    // With one order to a page, v2 gets '1' and then '2'. In v1 both pages hold '1', and the list
    // has to join them into one entry.
    backend.orders.pageSize = 1;
    const list = await openList();
    expect(list.result.current).toMatchObject({ orders: [{ id: '1' }], hasNextPage: true });
    await act(() => list.result.current.fetchNextPage());
    await pass();
    // The legacy flow knows no continuation: it gets its first page again.
    expect(list.shown()).toEqual(flow === 'v1' ? ['1'] : ['1', '2']);
  });
});

describe('with the offline cache', () => {
  beforeEach(async () => {
    chooseOfflineAccess(true);
    addOrder('1', 2);
    await signIn(noor);
    (await openList()).unmount();
  });

  it('shows the saved tickets while the network hangs, and then the new list', async () => {
    addOrder('2', 3);
    backend.faults.set(LIST, 'hang');
    const list = await openList();
    expect(list.shown()).toEqual(['1']);
    backend.faults.clear();
    await pass();
    expect(list.shown()).toEqual(['1', '2']);
  });

  it('shows the saved tickets while the network hangs, although the record of their list is damaged', async () => {
    // The text breaks off inside a key and can't be parsed, so the list has to be put together
    // from the tickets, which have keys of their own.
    await storage.set(`offlineTickets:v1:${noor.id}:orders_pagination:upcoming`, '{"has_more');
    backend.faults.set(LIST, 'hang');
    expect((await openList()).shown()).toEqual(['1']);
  });

  // The read of all orders never settles here, so a list that waited for it would stay empty.
  it('shows the next tickets before it has read all others', async () => {
    const reading = jest
      .spyOn(AsyncTicketStorage.prototype, 'getAllOrders')
      .mockReturnValue(new Promise(() => {}));
    const list = await openList();
    expect(list.shown()).toEqual(['1']);
    reading.mockRestore();
  });

  describe('while the host cannot name the user', () => {
    const failing = () =>
      host.override('UserProfileBridge', 'getUser', () => Promise.reject(new Error('no profile')));
    const mended = () => host.restore('UserProfileBridge', 'getUser');

    it.each([
      ['the user tries again', (list: List) => list.pull()],
      ['the list comes into view', () => focus()],
      [
        'the network is back',
        async () => {
          await setConnected(false);
          await setConnected(true);
        },
      ],
    ])('fetches the legacy way until %s, and then saves the tickets', async (_occasion, occasion) => {
      // The setup has already signed in with a working profile. The failure has to be in place
      // before a new sign-in for the session to start without one.
      await signOut();
      failing();
      await signIn(noor);
      const list = await openList();
      await pass(1000);
      expect(list.result.current).toMatchObject({ flow: 'v1', orders: [{ id: '1' }], error: null });
      mended();
      await occasion(list);
      await pass();
      expect(list.result.current).toMatchObject({ flow: 'v2', orders: [{ id: '1' }], error: null });
      // The v2 flow could show the ticket from the network alone; the key proves that it was saved
      // as well.
      expect(await storage.getAllKeys()).toContain(`offlineTickets:v1:${noor.id}:1`);
    });
  });
});

// Order '12' is added after the past list was saved, so it can't appear before the platform
// answers. It then comes first, as the more recent event.
it('shows saved past tickets at once in the legacy flow, and then one whose event has ended since', async () => {
  chooseOfflineAccess(false);
  addOrder('11', -2);
  await signIn(noor);
  (await openList('past')).unmount();
  addOrder('12', -1);
  backend.faults.set(LIST, 'hang');
  const list = await openList('past');
  expect(list.shown()).toEqual(['11']);
  backend.faults.clear();
  await pass();
  expect(list.shown()).toEqual(['12', '11']);
});

it('lists no new ticket of a former user for the next, who comes while the phone saves it in the legacy flow', async () => {
  chooseOfflineAccess(false);
  const event = eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 });
  const changed = new Date().toISOString();
  backend.orders.add(noor.id, buildOrder({ id: 'of Noor', event, changed }));
  await signIn(noor);
  const remove = storage.multiRemove;
  // The user changes right after the first removal, in the middle of saving. The rest of that work
  // then runs under the next user and must not put the former one's order in that list.
  jest.spyOn(storage, 'multiRemove').mockImplementationOnce(async keys => {
    await remove(keys);
    switchTo(jonas);
  });
  const list = await openList();
  await pass(1000);
  expect(list.shown()).toEqual(['7300000002', '7300000001']);
});

it('shows the saved tickets without a network once a slow phone has read them, in the legacy flow', async () => {
  chooseOfflineAccess(false);
  await signIn(jonas);
  (await openList()).unmount();
  await setConnected(false);
  // Taken before the spy is set, because the mock would otherwise call itself.
  const read = storage.multiGet;
  const reading = jest.spyOn(storage, 'multiGet').mockImplementation(async keys => {
    await pause(1000);
    return read(keys);
  });
  const list = await openList();
  // Leaves room for two reads of a second each, one after the other.
  await pass(2500);
  reading.mockRestore();
  expect(list.shown()).toEqual(['7300000002', '7300000001']);
});

it('goes the other way when the remote switch is turned while the list is shown', async () => {
  chooseOfflineAccess(false);
  addOrder('1', 2);
  await signIn(noor);
  const list = await openList();
  expect(list.result.current).toMatchObject({ flow: 'v1', storageResult: 'miss', networkResult: 'success' });
  // Forgets the empty list from before the first answer, so that the last check covers just the
  // changes of flow.
  list.lengths.clear();
  for (const [enabled, flow] of [
    [true, 'v2'],
    [false, 'v1'],
  ] as const) {
    chooseOfflineAccess(enabled);
    await setConnected(false);
    await setConnected(true);
    await pass(RETRIES);
    expect(list.result.current).toMatchObject({ flow, loading: false, orders: [{ id: '1' }] });
    // The flow of ticket changes would prefer an old copy to what the platform says.
    expect(await storage.get('Tickets.Order.1')).toEqual(flow === 'v1' ? expect.any(String) : null);
  }
  // One order at each render: the list was neither empty nor doubled while the flow changed.
  expect([...list.lengths]).toEqual([1]);
});

it('shows the tickets of the legacy flow while the host gives no profile', async () => {
  await signOut();
  chooseOfflineAccess(false);
  addOrder('1', 2);
  // This promise stays open instead of failing, so anything in the legacy flow that waited for the
  // profile would never show a ticket.
  host.override('UserProfileBridge', 'getUser', () => new Promise(() => {}));
  await signIn(noor);
  const list = await openList();
  await pass(2000);
  expect(list.shown()).toEqual(['1']);
});

it('does not hand on what a user saved who left while the app did not run', async () => {
  chooseOfflineAccess(false);
  const copy = buildOrder({ id: '71', event: eventTimes({ zone: 'UTC', day: -2, at: '12:00', hours: 2 }) });
  // The entry is stored for the user who is signed in, so it has to be written before the sign-out
  // below.
  await signIn(maya);
  // The only kind of entry that is still there after a sign-out that the app sees.
  await storage.setForUser('order_past_71', JSON.stringify(copy));
  await signOut();
  const { result } = renderHook(() => useOrders({ isPulling: false, orderType: 'past' }), {
    wrapper: TicketsScreen,
  });
  await pass();
  // The host may renew the token over a bad network.
  host.override('AuthenticationBridge', 'getAuthenticationToken', () => new Promise(() => {}));
  // The request for a token never ends, so the list has to load for the new user without waiting
  // for it.
  await signIn(jonas);
  expect(result.current).toMatchObject({ loading: false, networkResult: 'success' });
});

type List = Awaited<ReturnType<typeof openList>>;

async function replaceUser(person: Person) {
  act(() => switchTo(person));
  await pass();
}

/** Without a sign-out. */
function switchTo(person: Person) {
  // The host's user is replaced before the event goes out, so whoever asks the host in response
  // gets the new person.
  host.state.user = person;
  host.send('authenticationStateEvent', { isAuthenticated: true, authToken: person.token });
}

/**
 * Leaves the tab and comes back. A list already in view would see no change in a second `true`,
 * and time has to pass in between so that the hook renders while out of view.
 */
async function focus() {
  for (const hasFocus of [false, true]) {
    sendFocus('tickets', hasFocus);
    await pass();
  }
}
