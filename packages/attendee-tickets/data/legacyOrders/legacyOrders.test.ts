/*
 * Runs the network fetches, the saved copies and the tickets service client together against a
 * simulated host and backend. Before each test noor is signed in with two orders to come and two
 * that are over. A test then changes the backend with faults, withdrawals or a smaller page, and
 * checks the answer, the keys left in storage, or the requests and log actions that were recorded.
 * Copies belong to the session, so several tests switch the user in the middle of a request or a
 * read to see that nothing crosses over.
 */
import { platformApi, storage } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { holdResponse } from '../../testing';
import type { OrderResponse } from '../orders/OrderResponse';
import { fetchOrderFromNetwork } from './fetchOrderFromNetwork';
import { fetchOrdersFromNetwork } from './fetchOrdersFromNetwork';
import { fetchOrderFromStore, fetchOrdersFromStore, setOrdersToStore, setOrderToStore } from './orderCopies';
import { isAuthenticated, ticketsService } from './ticketsService';

const { noor, jonas } = people;
const LIST = 'GET /users/me/orders';

const log = jest.spyOn(console, 'log');

beforeEach(async () => {
  log.mockImplementation();
  host.signIn(noor);
  await pass(100);
  // Days count from today: 1 and 2 lie ahead, 11 and 12 lie back. Each pair is given in the order
  // its list shows, the soonest first for upcoming and the latest first for past.
  for (const [id, day] of [
    ['1', 2],
    ['2', 3],
    ['11', -2],
    ['12', -3],
  ] as const)
    addOrder(id, day);
  // Drops what signing in has recorded, so that labels() can be compared with an exact list.
  host.calls = [];
});

function addOrder(id: string, day: number) {
  const event = eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });
  backend.orders.add(noor.id, buildOrder({ id, event }));
}

async function fetchList(orderType: 'upcoming' | 'past', force = false) {
  const { orders, fetched, ...page } = await fetchOrdersFromNetwork(orderType, force);
  // Gives work that the answer did not wait for time to finish, so that a test can look at the
  // storage right after this helper.
  await pass(100);
  return { ids: orders.map(({ id }) => id), ...page };
}

/**
 * Sorted by character code, which puts "Tickets." before "order_" and 11 before 2; the order in
 * which storage returns its keys does not matter.
 */
const savedKeys = async () => (await storage.getAllKeys()).sort();
const labels = () =>
  host.callsOf('DevTrackerBridge', 'logAction').map(([action]) => (action as { label: string }).label);

describe('a list', () => {
  it('is kept for the time without a network, with its details', async () => {
    expect(await fetchList('upcoming')).toEqual({
      ids: ['1', '2'],
      pagination: { has_more_items: true },
      storageResult: 'miss',
      networkResult: 'success',
    });
    expect(await savedKeys()).toEqual([
      'Tickets.Order.1',
      'Tickets.Order.2',
      'order_upcoming_1',
      'order_upcoming_2',
    ]);
    expect(await fetchOrderFromStore('2')).toMatchObject({ id: '2', costs: { quorvia_fee: {} } });

    backend.faults.set(LIST, 'network');
    expect(await fetchList('upcoming')).toEqual({
      ids: ['1', '2'],
      pagination: { has_more_items: true },
      storageResult: 'hit',
      networkResult: 'error',
    });
    // Only the upcoming list has been saved, and none of its events has ended, so there is no copy
    // to fall back on and the network error reaches the caller.
    await expect(fetchList('past')).rejects.toThrow('Network request failed');
  });

  it('fails on an error that comes as an answer', async () => {
    backend.faults.set(LIST, { statusCode: 401 });
    await expect(fetchList('upcoming')).rejects.toMatchObject({ status: 401 });
  });

  it.each([true, false])(
    'loses what has been withdrawn once a complete list lacks it (pulled: %s)',
    async force => {
      await fetchList('upcoming');
      await fetchList('past');
      backend.orders.withdraw(noor.id, '2');
      backend.faults.set(LIST, 'network');
      await fetchList('upcoming', force);
      // Four orders with two copies each make eight keys. A request that failed says nothing about
      // what was withdrawn, so it must remove none of them.
      expect(await savedKeys()).toHaveLength(8);

      backend.faults.clear();
      await fetchList('upcoming', force);
      // Only the two copies of order 2 are gone. The details of 11 and 12 are missing from the
      // upcoming list as well, but their past copies protect them.
      expect(await savedKeys()).toEqual([
        'Tickets.Order.1',
        'Tickets.Order.11',
        'Tickets.Order.12',
        'order_past_11',
        'order_past_12',
        'order_upcoming_1',
      ]);
    },
  );

  it('loses a withdrawn order that was only opened by a link, and keeps a past one', async () => {
    // Saves details only. Without a list copy the dates decide: order 2 lies ahead, so the
    // upcoming list should have held it and its absence counts, while 11 is over and says nothing
    // about that list.
    await setOrderToStore(...backend.orders.ofUser(noor.id).filter(({ id }) => id === '2' || id === '11'));
    backend.orders.withdraw(noor.id, '2');
    await fetchList('upcoming');
    expect(await savedKeys()).toEqual(['Tickets.Order.1', 'Tickets.Order.11', 'order_upcoming_1']);
  });

  it('keeps an order that was only opened by a link when another list or another page is pulled', async () => {
    await setOrderToStore(...backend.orders.ofUser(noor.id).filter(({ id }) => id === '2'));
    await fetchList('past', true);
    // The pull now brings order 1 alone, so the absence of order 2 proves nothing. It is then read
    // from its details, as no list copy exists.
    backend.orders.pageSize = 1;
    await fetchList('upcoming', true);
    expect((await fetchOrdersFromStore('upcoming')).map(({ id }) => id)).toEqual(['1', '2']);
  });

  it('holds an order whose event came only with its details', async () => {
    const order = backend.orders.find('1');
    // An order without an event is dropped before its version is remembered, so this call saves
    // nothing and cannot hold back the details that follow.
    await setOrdersToStore([{ ...buildOrder({ id: '1' }), event: undefined }], 'upcoming');
    await setOrderToStore(order as OrderResponse);
    expect((await fetchOrdersFromStore('upcoming')).map(({ id }) => id)).toEqual(['1']);
  });

  it('saves no former code when an older list comes after the order itself', async () => {
    addOrder('reissued', 4);
    // Its version is remembered here, so the older record in the list is refused for the list copy
    // and the details alike.
    await setOrderToStore(buildOrder({ id: 'reissued', name: 'New', changed: new Date().toISOString() }));
    await fetchList('upcoming');
    expect(await fetchOrderFromStore('reissued')).toMatchObject({ name: 'New' });
  });

  it('keeps and shows the saved copy of an order that comes damaged', async () => {
    await fetchList('upcoming');
    // Changes the backend's own record, so later answers lack the costs too. The saved copy has to
    // supply them.
    Reflect.deleteProperty(backend.orders.find('1') as object, 'costs');
    expect(await fetchList('upcoming', true)).toMatchObject({ ids: ['1', '2'], networkResult: 'success' });
    expect(await fetchOrderFromStore('1')).toHaveProperty('costs');
    backend.faults.set(LIST, 'network');
    expect(await fetchList('upcoming')).toMatchObject({ ids: ['1', '2'], storageResult: 'hit' });
  });

  it('holds what an earlier request has saved by the time that the next one fails', async () => {
    const release = holdResponse();
    const earlier = fetchOrdersFromNetwork('upcoming');
    await pass(100);
    // The first request has already made its call, so this single mock serves the second. That one
    // starts with nothing saved and fails only after the first is done, so its orders must come
    // from a look at the copies after the failure.
    jest.spyOn(platformApi, 'get').mockImplementationOnce(async () => {
      release();
      await earlier;
      throw new Error('Network request failed');
    });
    expect(await fetchList('upcoming')).toMatchObject({ ids: ['1', '2'], networkResult: 'error' });
  });

  it('keeps what may follow on further pages', async () => {
    await fetchList('upcoming');
    backend.orders.pageSize = 1;
    await fetchList('upcoming', true);
    // Two orders with two copies each: order 2 is absent from the short page but stays.
    expect(await savedKeys()).toHaveLength(4);
  });

  it('holds the other orders when one copy is damaged', async () => {
    await fetchList('upcoming');
    await storage.set('order_upcoming_1', '{"id":');
    // The details of order 1 are intact but do not step in: whether a list holds an order is
    // judged by its key, before any text is read.
    expect((await fetchOrdersFromStore('upcoming')).map(({ id }) => id)).toEqual(['2']);
  });

  it('keeps the ticket for an event that goes on where the user has found it', async () => {
    const hour = 3_600_000;
    const event = (start: number, end: number) => ({
      start: { utc: new Date(Date.now() + start * hour).toISOString(), local: '', timezone: 'UTC' },
      end: { utc: new Date(Date.now() + end * hour).toISOString(), local: '', timezone: 'UTC' },
    });
    const orders = [
      buildOrder({ id: 'soon', event: event(1, 2) }),
      buildOrder({ id: 'on', event: event(-1, 1) }),
      buildOrder({ id: 'over', event: event(-2, -1) }),
    ];
    // Upcoming must be saved first, because saving that list removes the past copies of the same
    // orders. The other way round, "on" would be missing from the past list below.
    for (const list of ['upcoming', 'past'] as const) await setOrdersToStore(orders, list);
    // "on" has begun but not ended, so it passes both filters: upcoming asks for an end that is
    // not before now, past for a start before now.
    expect((await fetchOrdersFromStore('upcoming')).map(({ id }) => id)).toEqual(['on', 'soon']);
    expect((await fetchOrdersFromStore('past')).map(({ id }) => id)).toEqual(['on', 'over']);
  });

  it('is not kept when its answer comes after another user', async () => {
    backend.faults.set(LIST, 'hang');
    // The expectation is attached before the user changes, so that the rejection is handled
    // whenever it comes.
    const late = expect(fetchOrdersFromNetwork('upcoming')).rejects.toThrow('The user has changed');
    await pass(100);
    host.signIn(jonas);
    await pass(100);
    backend.faults.clear();
    await late;
    await pass(100);
    expect(await savedKeys()).toEqual([]);
  });

  it('is not handed to another user, who comes while the phone reads it', async () => {
    await fetchList('upcoming');
    const read = storage.multiGet;
    // Reads the copies while noor is signed in, but returns them only once jonas is.
    jest.spyOn(storage, 'multiGet').mockImplementationOnce(async keys => {
      const copies = await read(keys);
      host.signIn(jonas);
      await pass(100);
      return copies;
    });
    await expect(fetchOrdersFromNetwork('upcoming')).rejects.toThrow('The user has changed');
  });

  it('leaves the phone with its user', async () => {
    await fetchList('upcoming');
    host.signOut();
    await pass(100);
    expect(await savedKeys()).toEqual([]);
  });
});

describe('one order', () => {
  it('comes from the platform with its music', async () => {
    // The second argument picks the source: false asks the platform, true the tickets service.
    await fetchOrderFromNetwork('1', false, 'qa', noor.token);
    const [request] = backend.requestsTo('GET /orders/1');
    expect(request).toMatchObject({ host: 'platform', data: { time_filter: 'current_future' } });
    // The music properties must be requested here, since withDoorTime can only carry over to list
    // copies what a single order has brought.
    expect(request?.data.expand).toMatch(/^refund_requests,.*,event\.music_properties$/);
  });

  it("comes from the tickets service with the user's token", async () => {
    expect(await fetchOrderFromNetwork('1', true, 'stag', noor.token)).toMatchObject({ id: '1' });
    expect(backend.requests.at(-1)).toMatchObject({
      host: settings.webHosts.stag,
      path: '/attendee-tickets/app/api/v1/orders/1/tickets',
      headers: { authorization: `Bearer ${noor.token}`, 'content-type': 'application/json' },
    });
  });

  it('stays within its path, whatever a link says', async () => {
    await expect(fetchOrderFromNetwork('../users/me?x=', false, 'qa', noor.token)).rejects.toThrow();
    // The slashes, the question mark and the equals sign are encoded, so the whole id remains one
    // segment of the path.
    expect(backend.requests.at(-1)?.path).toBe('/orders/..%2Fusers%2Fme%3Fx%3D');
  });

  // The label follows the token that is passed in, not the session: noor is signed in for both
  // rows, yet the blank token is reported as unauthenticated.
  it.each([
    [noor.token, 'fetchOrderErrorAuthenticated'],
    [' ', 'fetchOrderErrorUnauthenticated'],
  ])('reports a refusal by whether somebody is signed in (token "%s")', async (token, label) => {
    backend.faults.set('GET /attendee-tickets', { status: 404 });
    await expect(fetchOrderFromNetwork('1', true, 'qa', token)).rejects.toThrow('HTTP error! status: 404');
    expect(labels()).toEqual(['fetchOrder', 'fetchOrderBFF', 'fetchOrder', 'fetchOrderError', label, label]);
  });
});

it('logs the status line of a refusal by the tickets service', async () => {
  jest
    .spyOn(globalThis, 'fetch')
    .mockResolvedValueOnce(new Response('', { status: 502, statusText: 'Bad Gateway' }));
  await expect(ticketsService.get('/orders/1/tickets', { environment: 'qa' })).rejects.toThrow('502');
  // Searches all logged actions as text, so the test does not depend on which field holds the
  // status line.
  expect(JSON.stringify(host.callsOf('DevTrackerBridge', 'logAction'))).toContain('Bad Gateway');
});

it('knows a token by its characters', () => {
  expect([undefined, '', '  ', 'token'].map(isAuthenticated)).toEqual([false, false, false, true]);
});

it('sends a body to the tickets service', async () => {
  await expect(
    ticketsService.post('/claims', {
      environment: 'qa',
      params: { from: 'a b' },
      headers: { 'X-Client': 'app' },
    }),
  ).rejects.toThrow('404');
  // The request is recorded although it was refused. The caller's header joins the content type
  // instead of replacing it, and its name arrives in lower case.
  expect(backend.requests.at(-1)).toMatchObject({
    method: 'POST',
    path: '/attendee-tickets/app/api/v1/claims',
    data: { from: 'a b' },
    headers: { 'x-client': 'app', 'content-type': 'application/json' },
  });
});
