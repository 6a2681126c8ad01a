/*
 * Runs the repository against a simulated platform to pin down whether phone or platform answers a
 * read, what is saved and what is removed. A usual test adds orders to the backend, reads them
 * once so that they are saved, then changes the backend or makes it fail and reads again. A read
 * doesn't wait for its background refresh, so pass(100) gives that time to finish. The cache is
 * shared, and each test starts with a fresh sign-in of Noor.
 */
import { platformApi, storage } from 'attendee-common';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildBarcode, buildOrder, eventTimes, people } from 'simulator/services';
import { fetchOrdersFromNetwork } from '../legacyOrders/fetchOrdersFromNetwork';
import { fetchOrderFromStore, setOrderToStore } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { createTicketApiClientAdapter, type OrderApiClient } from '../orderApi/OrderApiClient';
import { mapOrderResponseToClientData } from '../orders/mapOrderResponseToClientData';
import type { OrderListResponse } from '../orders/orderTypes';
import { TicketRepository } from './TicketRepository';

const { noor, jonas } = people;
const LIST = 'GET /users/me/orders';
const cache = new AsyncTicketStorage();
/**
 * Its record of the latest listed ids lives as long as the instance, so it carries over from test
 * to test. Tests that need another source or a second root build their own.
 */
const repository = new TicketRepository(createTicketApiClientAdapter(), cache);

jest.spyOn(console, 'log').mockImplementation();

beforeEach(async () => {
  // What the last test could not write leaves with its user.
  host.signOut();
  host.signIn(noor);
  await pass(100);
  host.calls = [];
});

/** An order of Noor for an event that starts so many days from now. */
function addOrder(id: string, day: number) {
  // Two hours from noon UTC: day 2 is upcoming, day -3 is past.
  const event = eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });
  backend.orders.add(noor.id, buildOrder({ id, event }));
}

async function idsOf(list: Promise<{ orders: { id: string }[] }>) {
  return (await list).orders.map(({ id }) => id);
}
const upcoming = (options = {}) => idsOf(repository.getOrders(noor.id, 'upcoming', undefined, options));
const past = () => idsOf(repository.getOrders(noor.id, 'past'));
const savedIds = async () => (await cache.getAllOrders(noor.id)).map(({ id }) => id).sort();

const reports = () =>
  host.callsOf('DevTrackerBridge', 'logAction').flatMap(([action]) => {
    const { label, attributes } = action as { label: string; attributes: object };
    return label.startsWith('ticketRepository') ? [{ [label]: attributes }] : [];
  });

it('answers from the phone while the network hangs, and has the news for the next time', async () => {
  addOrder('later', 9);
  addOrder('sooner', 2);
  expect(await upcoming()).toEqual(['sooner', 'later']);

  addOrder('new', 5);
  backend.orders.withdraw(noor.id, 'later');
  backend.faults.set(LIST, 'hang');
  // The answer is the old list, with the withdrawn order and without the new one, because the
  // refresh behind it hangs. Once the fault is cleared that refresh saves 'new' and prunes
  // 'later', and the third read shows both changes.
  expect(await upcoming()).toEqual(['sooner', 'later']);
  backend.faults.clear();
  await pass(100);
  expect(await upcoming()).toEqual(['sooner', 'new']);
});

it('asks the platform first when forced, and falls back to the phone', async () => {
  addOrder('1', 2);
  await upcoming();
  addOrder('2', 3);
  expect(await upcoming({ forceFetch: true })).toEqual(['1', '2']);
  backend.faults.set(LIST, 'network');
  expect(await upcoming({ forceFetch: true })).toEqual(['1', '2']);
});

it.each([false, true])(
  'fails when nothing is saved and the platform refuses (forced: %s)',
  async forceFetch => {
    backend.faults.set(LIST, { statusCode: 503 });
    await expect(upcoming({ forceFetch })).rejects.toMatchObject({ status: 503 });
  },
);

describe('an order that the platform no longer lists', () => {
  beforeEach(async () => {
    for (const [id, day] of [
      ['1', 2],
      ['2', 3],
      ['3', 4],
      ['over', -3],
    ] as const)
      addOrder(id, day);
    await upcoming();
    await past();
    backend.orders.withdraw(noor.id, '2');
    backend.orders.withdraw(noor.id, 'over');
  });

  it('leaves the phone once a complete list lacks it', async () => {
    await upcoming({ forceFetch: true });
    // Order 'over' is withdrawn too, but stays: only the upcoming list was fetched again, and its
    // pruning removes no past order.
    expect(await savedIds()).toEqual(['1', '3', 'over']);
  });

  it('stays while more pages follow', async () => {
    backend.orders.pageSize = 1;
    expect(await upcoming({ forceFetch: true })).toEqual(['1']);
    // With one order on the page, '2' and '3' are both missing from it, and nothing tells the
    // withdrawn one from the one that follows on a later page.
    expect(await savedIds()).toEqual(['1', '2', '3', 'over']);
  });

  it('stays when the list does not say whether more pages follow', async () => {
    const get = platformApi.get;
    jest.spyOn(platformApi, 'get').mockImplementationOnce(async (...request) => {
      // Drops the pagination from this one response. A missing statement must count as incomplete,
      // or a cut response would delete tickets.
      const { pagination, ...page } = await get<OrderListResponse>(...request);
      return page;
    });
    expect(await upcoming({ forceFetch: true })).toEqual(['1', '3']);
    expect(await savedIds()).toEqual(['1', '2', '3', 'over']);
  });
});

it('reads no order from the phone that the platform has just listed', async () => {
  for (const [id, day] of [
    ['1', 2],
    ['over', -3],
  ] as const)
    addOrder(id, day);
  await upcoming();
  await past();
  const reading = jest.spyOn(storage, 'multiGet');
  await upcoming({ forceFetch: true });
  // The ids of both lists are passed to the pruning read as ones to leave out, so no entry remains
  // to be read.
  expect(reading).not.toHaveBeenCalled();
  reading.mockRestore();
});

it("keeps tonight's ticket on a phone whose clock says tomorrow", async () => {
  const tonight = buildOrder({
    id: 'tonight',
    event: eventTimes({ zone: 'UTC', day: -1, at: '12:00', hours: 2 }),
  });
  const ofPlatform = new TicketRepository(
    {
      getAllOrders: async orderType => ({
        orders: orderType === 'upcoming' ? [tonight] : [],
        pagination: { has_more_items: false },
      }),
      getOrder: async () => tonight,
    },
    cache,
  );
  await ofPlatform.getOrders(noor.id, 'upcoming');
  // By this phone's clock the event ended yesterday, so pruning by the past list considers it.
  // That list is empty and complete; the ids remembered from the upcoming list are what keeps the
  // ticket.
  await ofPlatform.getOrders(noor.id, 'past', undefined, { forceFetch: true });
  expect(await savedIds()).toEqual(['tonight']);
});

it('fetches and keeps a further page', async () => {
  for (const day of [1, 2, 3]) addOrder(`${day}`, day);
  backend.orders.pageSize = 2;
  const first = await repository.getOrders(noor.id, 'upcoming');
  // first.pagination has to carry a continuation, or getOrders would answer with the first page
  // again. A further page adds to the cache and prunes nothing, so '1' and '2' stay beside '3'.
  const next = await repository.getOrders(noor.id, 'upcoming', first.pagination);
  expect(next).toMatchObject({ orders: [{ id: '3' }], pagination: { has_more_items: false } });
  expect(await savedIds()).toEqual(['1', '2', '3']);
});

it('opens with the next tickets of many, in whichever order the platform lists them', async () => {
  // Counts down from 15 to 1, so the platform lists the farthest event first. The listed ids are
  // sorted before they are saved, and the opening read takes the first of them: unsorted, it would
  // get the farthest events.
  const days = Array.from({ length: 15 }, (_, index) => 15 - index);
  const orders = days.map(day =>
    buildOrder({ id: `${day}`, event: eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 }) }),
  );
  const ofPlatform = new TicketRepository(
    {
      getAllOrders: async () => ({ orders, pagination: { has_more_items: false } }),
      getOrder: () => Promise.reject(new Error('not asked')),
    },
    cache,
  );
  await ofPlatform.getOrders(noor.id, 'upcoming');
  const next = await ofPlatform.getNextOrders(noor.id);
  expect(next.map(({ id }) => id).slice(0, 3)).toEqual(['1', '2', '3']);
});

it('keeps and shows a saved ticket whose refresh came damaged', async () => {
  addOrder('1', 2);
  addOrder('2', 3);
  await upcoming();
  const [broken] = backend.orders.ofUser(noor.id);
  // Changes the backend's own order, so the next response brings it without costs. The saved copy
  // has to fill in, in the list as well as in the opening read.
  Reflect.deleteProperty(broken as object, 'costs');
  expect(await upcoming({ forceFetch: true })).toEqual(['1', '2']);
  expect(await savedIds()).toEqual(['1', '2']);
  expect((await repository.getNextOrders(noor.id)).map(({ id }) => id)).toEqual(['1', '2']);
});

it('keeps fetched tickets at hand on a phone that has no space left, until they are withdrawn', async () => {
  addOrder('1', 2);
  const write = jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('disk full'));
  expect(await upcoming()).toEqual(['1']);
  // With writes refused and the backend offline, both reads depend on what the running app still
  // holds.
  backend.online = false;
  expect(await upcoming()).toEqual(['1']);
  expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({ order: { id: '1' } });
  await pass(100);

  backend.online = true;
  backend.orders.withdraw(noor.id, '1');
  await upcoming({ forceFetch: true });
  write.mockRestore();
  expect(await upcoming()).toEqual([]);
});

describe('a copy of the legacy flow', () => {
  // Versions differ in the day of `changed`, and the name shows which one has won. On equal days
  // the legacy copy wins, unless the cached version has a cancellation that the copy lacks.
  const version = (name: string, day: number, cancelled = false) =>
    buildOrder({ id: '1', name, changed: `2026-05-0${day}T10:00:00Z`, attendees: [{ cancelled }] });

  it.each([
    ['older', version('Copy', 1), version('Cached', 2), 'Cached'],
    ['newer', version('Copy', 3), version('Cached', 2), 'Copy'],
    ['equally new', version('Copy', 2), version('Cached', 2), 'Copy'],
    ['from before a cancellation', version('Copy', 2), version('Cached', 2, true), 'Cached'],
  ])('that is %s leaves the newest version in the cache', async (_age, copy, cached, name) => {
    await cache.saveOrder(noor.id, mapOrderResponseToClientData(cached));
    await setOrderToStore(copy);
    backend.faults.set('GET /orders', 'network');
    expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({ order: { name } });
    // The copy goes in all four cases, also when it has lost; left there, it would have to be
    // compared again at the next read.
    expect(await fetchOrderFromStore('1')).toBeNull();
  });

  it('is kept and shown while the cache cannot be written, until its order is withdrawn', async () => {
    addOrder('1', 2);
    await fetchOrdersFromNetwork('upcoming');
    await pass(100);
    const write = jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('disk full'));
    await upcoming({ forceFetch: true });
    backend.online = false;
    expect(await upcoming()).toEqual(['1']);
    expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({ order: { id: '1' } });
    await pass(100);

    backend.online = true;
    backend.orders.withdraw(noor.id, '1');
    await upcoming({ forceFetch: true });
    // From here copies can be moved to the cache again, so one that had been left behind would
    // bring the withdrawn order back.
    write.mockRestore();
    expect(await upcoming()).toEqual([]);
  });

  it('is kept while the cache cannot be written, if its order may follow on a further page', async () => {
    addOrder('1', 2);
    addOrder('2', 3);
    await fetchOrdersFromNetwork('upcoming');
    await pass(100);
    const write = jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('disk full'));
    // The page then lists '1' alone and says that more follow. The cache can't be written, so
    // removing the copy of '2' would lose the ticket from the phone.
    backend.orders.pageSize = 1;
    await upcoming({ forceFetch: true });
    write.mockRestore();
    expect(await fetchOrderFromStore('2')).toMatchObject({ id: '2' });
  });
});

it('prunes nothing by a list with an order that has not even an id', async () => {
  addOrder('1', 2);
  await upcoming();
  const source = createTicketApiClientAdapter();
  // Parsed from text, because the types allow no null in the list. The page claims to be complete,
  // yet one entry can't be named, and it might be the saved '1'.
  source.getAllOrders = async () => JSON.parse('{"orders":[null],"pagination":{"has_more_items":false}}');
  await new TicketRepository(source, cache).getOrders(noor.id, 'upcoming', undefined, { forceFetch: true });
  expect(await savedIds()).toEqual(['1']);
});

it('shows saved tickets whose paging record is damaged', async () => {
  addOrder('1', 2);
  await upcoming();
  // The JSON breaks off in the middle. The paging then counts as absent, which gives
  // has_more_items: false, and the tickets are read regardless.
  await storage.set(`offlineTickets:v1:${noor.id}:orders_pagination:upcoming`, '{"has_more');
  backend.faults.set(LIST, 'network');
  expect(await repository.getOrders(noor.id, 'upcoming')).toMatchObject({
    orders: [{ id: '1' }],
    pagination: { has_more_items: false },
  });
});

it('opens one order from the phone, and refreshes it for the next time', async () => {
  addOrder('1', 2);
  expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({
    order: { id: '1', isPendingOrderForm: false },
    storageResult: 'miss',
    networkResult: 'success',
  });
  backend.orders.add(noor.id, buildOrder({ id: '1', is_pending_order_form: true }));
  expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({
    order: { isPendingOrderForm: false },
    storageResult: 'hit',
    networkResult: 'skipped',
  });
  await pass(100);
  backend.faults.set('GET /orders', 'network');
  expect(await repository.getOrderDetail(noor.id, '1')).toMatchObject({
    order: { isPendingOrderForm: true },
  });
  await expect(repository.getOrderDetail(noor.id, '2')).rejects.toThrow('Network request failed');
});

it("drops a former user's late answers", async () => {
  addOrder('1', 2);
  await upcoming();
  backend.faults.set(LIST, 'hang');
  await upcoming();
  const waiting = expect(upcoming({ forceFetch: true })).rejects.toThrow('The user has changed');
  host.signIn(jonas);
  await pass(100);
  await cache.clearUserCache(noor.id);
  backend.faults.clear();
  await waiting;
  await pass(100);
  expect(await storage.getAllKeys()).toEqual([]);
});

it.each([
  ['looks for copies of the legacy flow', 10],
  ['reads its cache', 60],
])("saves nothing of the next user as the former's, who left while the phone %s", async (_reading, after) => {
  backend.orders.add(jonas.id, buildOrder({ id: 'of Jonas' }));
  // Each call takes 50 ms: the first, for the legacy copies, runs from 0 to 50 and the second, for
  // the cache, from 50 to 100. Leaving after 10 or 60 ms hits one or the other.
  const slow = jest
    .spyOn(storage, 'getAllKeys')
    .mockImplementation(() => new Promise(resolve => setTimeout(resolve, 50, [])));
  const reading = expect(upcoming()).rejects.toThrow('The user has changed');
  await pass(after);
  host.signIn(jonas);
  await pass(500);
  slow.mockRestore();
  expect(await savedIds()).toEqual([]);
  await reading;
});

it.each([
  ['comes', false],
  ['is completed from the phone', true],
])('saves no former code when an older list %s after the order itself', async (_what, hasCome) => {
  const order = (changed: string, code: string) =>
    buildOrder({ id: 'reissued', changed, attendees: [{ barcodes: [buildBarcode(code)] }] });
  // The list holds the older version of 'reissued' and an order without an event, which must be
  // completed from the phone. That reading, slowed by 100 ms below, holds up the whole list.
  const formerList = {
    orders: [order('2026-06-10T01:00:00Z', 'old'), { ...buildOrder({ id: 'lacking' }), event: undefined }],
    pagination: { has_more_items: false },
  };
  const read = storage.multiGet;
  const reading = jest.spyOn(storage, 'multiGet').mockImplementation(async keys => {
    if (keys[0]?.endsWith(':lacking')) await new Promise<void>(resolve => setTimeout(resolve, 100));
    return read(keys);
  });
  let answerList = (_page: OrderListResponse) => {};
  const source: OrderApiClient = {
    getAllOrders: () => new Promise(resolve => (answerList = resolve)),
    getOrder: async () => order('2026-06-10T02:00:00Z', 'new'),
  };
  // Each root has its own.
  const [tab, link] = [new TicketRepository(source, cache), new TicketRepository(source, cache)];
  const list = tab.getOrders(noor.id, 'upcoming');
  await pass(100);
  // In the second case the list has come and waits for the slowed reading when, 50 ms later, the
  // detail brings the newer version. In the first it comes only after that. Either way the version
  // of 02:00 must beat the one of 01:00.
  if (hasCome) answerList(formerList);
  await pass(50);
  await link.getOrderDetail(noor.id, 'reissued');
  // Without effect in the second case, as a promise resolves only once.
  answerList(formerList);
  await pass(500);
  await list;
  reading.mockRestore();
  const saved = await cache.getOrder(noor.id, 'reissued');
  expect(saved?.attendees[0]?.barcodes?.[0]?.barcode).toBe('new');
});

it('reports each step with the connection as far as it is known', async () => {
  addOrder('1', 2);
  // An unknown connection leaves no isConnected in the first report below. A cache miss reports no
  // refresh either: its request is the read itself.
  await upcoming({ isConnected: null });
  backend.faults.set(LIST, { status: 403 });
  await upcoming({ isConnected: true });
  // The background failure has to be logged before the forced request starts, or the order of the
  // reports would change.
  await pass(100);
  await upcoming({ forceFetch: true, isConnected: false });
  const failure = { result: 'failure', errorType: 'auth' };
  const background = { trigger: 'cache_hit', target: 'list', orderType: 'upcoming', isConnected: true };
  const forced = { trigger: 'force_fetch', orderType: 'upcoming', isConnected: false };
  expect(reports()).toEqual([
    { ticketRepositoryOrdersCacheMiss: { orderType: 'upcoming' } },
    { ticketRepositoryOrdersCacheHit: { orderType: 'upcoming', ordersCount: 1, isConnected: true } },
    { ticketRepositoryOrdersRefreshStarted: background },
    { ticketRepositoryOrdersRefreshFailure: { ...background, ...failure, durationMs: expect.any(Number) } },
    { ticketRepositoryOrdersRefreshStarted: forced },
    { ticketRepositoryOrdersRefreshFailure: { ...forced, ...failure } },
  ]);
});
