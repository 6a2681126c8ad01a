/*
 * Checks how a ticket is opened, refreshed and taken away by `useOrderDetails`. The first group
 * runs in both flows, the second covers what is particular to the legacy one. A typical test opens
 * an order to save it, unmounts, then sets a fault, cuts the network or changes the user, and
 * opens it again. The simulated backend, the storage and the signed-in user are shared by the
 * steps of a test, so their order matters.
 */
import { act, renderHook } from '@testing-library/react-native';
import { storage } from 'attendee-common';
import { leaveApp, pass, returnToApp, sendFocus, setConnected, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, buildBarcode, buildOrder, orderIds, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

const { maya, jonas } = people;
const ORDER = 'GET /orders';
/**
 * Milliseconds that the tests let pass before they expect a failing request to have come to its
 * end.
 */
const RETRIES = 8000;

jest.spyOn(console, 'log').mockImplementation();

async function open(order: string, skip?: boolean) {
  const hook = renderHook(() => useOrderDetails({ order, skip }), { wrapper: TicketsScreen });
  await pass();
  return hook;
}

async function comeBack() {
  leaveApp();
  // 11,000 ms away is more than the query's `staleTime` of 10,000, so the data has grown old and
  // the return causes a refetch. A shorter absence would leave the data fresh and ask nothing.
  await returnToApp(11_000);
  await pass(RETRIES);
}

describe.each(['v1', 'v2'] as const)('in flow %s', flow => {
  beforeEach(async () => {
    chooseOfflineAccess(flow === 'v2');
    await signIn(maya);
  });

  it('fetches an order, and opens it again without a network', async () => {
    const first = await open(orderIds.free);
    expect(first.result.current).toMatchObject({
      orderDetail: { id: orderIds.free },
      free: true,
      flow,
      loading: false,
      error: null,
    });
    first.unmount();

    await setConnected(false);
    const { result } = await open(orderIds.free);
    expect(result.current).toMatchObject({
      orderDetail: { id: orderIds.free },
      storageResult: 'hit',
      networkResult: 'skipped',
    });
  });

  // Together with the outer groups this makes four cases: saved in either flow, then opened in the
  // same flow or the other.
  it.each([true, false])(
    'opens a saved order soon on a network that hangs, also where the switch now says %s',
    async offlineAccess => {
      (await open(orderIds.free)).unmount();
      chooseOfflineAccess(offlineAccess);
      backend.faults.set(ORDER, 'hang');
      const { result } = await open(orderIds.free);
      await pass(1000);
      expect(result.current).toMatchObject({
        orderDetail: { id: orderIds.free },
        flow: offlineAccess ? 'v2' : 'v1',
        loading: false,
      });
    },
  );

  it('asks past what is saved after something was done to the order, and keeps that if it gets no answer', async () => {
    (await open(orderIds.free)).unmount();
    // This opening may start from the saved copy. The order changes on the backend only
    // afterwards, so the new name can come from nothing but the refresh.
    const { result } = await open(orderIds.free);
    backend.orders.add(maya.id, buildOrder({ id: orderIds.free, name: 'Maya Moore' }));
    // `void` drops the promise, so `act` stays synchronous and the test itself decides when time
    // passes.
    act(() => void result.current.refresh());
    await pass();
    expect(result.current.orderDetail?.name).toBe('Maya Moore');

    backend.faults.set(ORDER, 'network');
    act(() => void result.current.refresh());
    await pass(RETRIES);
    expect(result.current.orderDetail?.name).toBe('Maya Moore');
  });

  // The saved ticket carries the former code and may be shown first. Within the second that
  // passes, the platform's answer has to replace it, or the user would stand at the door with a
  // code that is out of date.
  it('takes over a code that was issued anew since the ticket was saved', async () => {
    (await open(orderIds.free)).unmount();
    backend.orders.add(
      maya.id,
      buildOrder({ id: orderIds.free, attendees: [{ barcodes: [buildBarcode('reissued')] }] }),
    );
    const { result } = await open(orderIds.free);
    await pass(1000);
    expect(result.current.orderDetail?.attendees[0]?.barcodes?.[0]?.barcode).toBe('reissued');
  });

  it('has nothing for the next user, whose phone is offline', async () => {
    const { result } = await open(orderIds.threeTickets);
    expect(result.current).toMatchObject({ orderDetail: { id: orderIds.threeTickets }, free: false });
    await setConnected(false);
    await signIn(jonas);
    // Checked before any time passes: the user's id is part of the query key, and
    // `keepInOtherFlow` hands on no data from another user, so the former ticket must not be seen
    // even briefly.
    expect(result.current.orderDetail).toBeUndefined();
    await pass(RETRIES);
    expect(result.current).toMatchObject({ loading: false, error: expect.any(String) });
    expect((await storage.getAllKeys()).filter(key => key.includes(orderIds.threeTickets))).toEqual([]);
  });

  it('fetches an order at last when the network is back', async () => {
    await setConnected(false);
    const { result } = await open(orderIds.free);
    await pass(RETRIES);
    expect(result.current).toMatchObject({ loading: false, error: expect.any(String) });
    // Nothing calls `refresh` here; the step from offline to online has to start the fetch by
    // itself.
    await setConnected(true);
    expect(result.current).toMatchObject({ orderDetail: { id: orderIds.free }, error: null });
  });

  it('fetches an order that has failed again when the user comes back to the tab', async () => {
    backend.faults.set(ORDER, { status: 500 });
    const { result } = await open(orderIds.free);
    await pass(RETRIES);
    expect(result.current).toMatchObject({ loading: false, error: expect.any(String) });
    backend.faults.clear();
    // Time passes after each change, so the hook sees the tab leave before it sees it return.
    for (const hasFocus of [false, true]) {
      sendFocus('tickets', hasFocus);
      await pass();
    }
    expect(result.current).toMatchObject({ orderDetail: { id: orderIds.free }, error: null });
  });

  it('keeps an order in sight while the phone cannot tell whether it is connected, and while the flow changes', async () => {
    const { result } = await open(orderIds.free);
    // Null makes the flow undecided and turns the query off, but its data remains on show.
    await setConnected(null);
    expect(result.current).toMatchObject({ orderDetail: { id: orderIds.free }, loading: false });

    // The other flow has its own query key and so begins without data. As its request hangs, the
    // order on show must be the one carried over from the former flow.
    backend.faults.set(ORDER, 'hang');
    chooseOfflineAccess(flow !== 'v2');
    await setConnected(true);
    expect(result.current).toMatchObject({ orderDetail: { id: orderIds.free }, loading: false });
    expect(result.current.flow).not.toBe(flow);
  });

  // The second value is what is left on show at the end: nothing after a 403 or 404, the ticket
  // after a 401.
  it.each([
    [403, undefined],
    [404, undefined],
    // The token may have expired, which says nothing about the order.
    [401, { id: orderIds.free }],
  ])(
    'takes a ticket away only when it is refused (%d) and a list lacks it, too',
    async (status, orderDetail) => {
      const { result } = await open(orderIds.free);
      backend.faults.set(ORDER, { status });
      await comeBack();
      // A refusal by itself changes nothing, because the saved copy stands in for the answer and
      // there is no error.
      expect(result.current).toMatchObject({ orderDetail: { id: orderIds.free }, error: null });

      backend.orders.withdraw(maya.id, orderIds.free);
      // The list no longer contains the withdrawn order, which removes the saved copy. With
      // nothing to fall back on, the next refusal reaches the hook as an error, and `isRefusal`
      // hides the order for 403 and 404.
      const list = renderHook(() => useOrders({ isPulling: false }), { wrapper: TicketsScreen });
      await pass();
      list.unmount();
      await comeBack();
      expect(result.current).toMatchObject({ orderDetail, error: expect.any(String) });
    },
  );

  it('is loading while it is open where to look, and asks nothing when it is skipped', async () => {
    host.override('AuthenticationBridge', 'getAuthenticationToken', () => new Promise(() => {}));
    // Loading is true even for a skipped order, since waiting for the sign-in counts regardless of
    // `skip`.
    expect((await open(orderIds.gifted, true)).result.current.loading).toBe(true);
    host.restore('AuthenticationBridge', 'getAuthenticationToken');
    // Now the sign-in is known but the connection is not. That keeps an ordinary order loading,
    // while a skipped one is done, as `isUndecided` does not count for it.
    await setConnected(null);
    expect((await open(orderIds.free)).result.current.loading).toBe(true);
    expect((await open(orderIds.gifted, true)).result.current).toMatchObject({ loading: false, error: null });
    expect(backend.requestsTo(ORDER)).toEqual([]);
  });
});

describe('in the legacy flow', () => {
  beforeEach(async () => {
    chooseOfflineAccess(false);
    await signIn(maya);
  });

  it.each(['network', { status: 503 }, { status: 429 }, { statusCode: 500 }] as const)(
    'opens a saved order while the platform answers %j',
    async fault => {
      (await open(orderIds.free)).unmount();
      backend.faults.set(ORDER, fault);
      // Only the short pass in `open` goes by, not `RETRIES`, so the saved order has to show that
      // soon. The results tell both halves: found in storage, failed on the network.
      expect((await open(orderIds.free)).result.current).toMatchObject({
        orderDetail: { id: orderIds.free },
        storageResult: 'hit',
        networkResult: 'error',
      });
    },
  );

  it('shows the saved order for a response that cannot be read, and keeps it', async () => {
    (await open(orderIds.free)).unmount();
    // Without `costs` the backend's order can no longer be turned into a ticket. The offline
    // opening at the end proves that the unreadable response did not overwrite the good copy.
    Reflect.deleteProperty(backend.orders.find(orderIds.free) as object, 'costs');
    const online = await open(orderIds.free);
    expect(online.result.current.orderDetail?.id).toBe(orderIds.free);
    online.unmount();
    await setConnected(false);
    expect((await open(orderIds.free)).result.current.orderDetail?.id).toBe(orderIds.free);
  });

  it('saves nothing for the next user, who comes while the phone looks for what a response lacks', async () => {
    // Without attendees in the response, the loader turns to the saved tickets to fill them in,
    // and that read is where the test holds it up.
    Reflect.deleteProperty(backend.orders.find(orderIds.free) as object, 'attendees');
    const read = storage.multiGet;
    // Does nothing until a held read replaces it with its own `resolve`.
    let answer = () => {};
    const reading = jest.spyOn(storage, 'multiGet').mockImplementation(async keys => {
      if (keys[0]?.startsWith('offlineTickets:')) await new Promise<void>(resolve => (answer = resolve));
      return read(keys);
    });
    (await open(orderIds.free)).unmount();
    await signIn(jonas);
    // Lets the first user's read go on when the next user is already signed in. What it was
    // loading must then be dropped instead of being saved.
    answer();
    await pass();
    reading.mockRestore();
    expect((await storage.getAllKeys()).filter(key => key.includes(orderIds.free))).toEqual([]);
  });

  // The request itself succeeded, so the query holds a result without an order and `error` stays
  // null. Screens have to allow for this third outcome besides a ticket and a failure.
  it('has neither an order nor an error for an answer that cannot be read', async () => {
    const { result } = await open(orderIds.unmappable);
    expect(result.current).toMatchObject({ orderDetail: undefined, loading: false, error: null });
  });

  it('asks the tickets service when that is switched on', async () => {
    host.state.featureFlags.enable_attendee_tickets_mobile_bff = true;
    backend.orders.add(maya.id, buildOrder({ id: '5' }));
    const { result } = await open('5');
    expect(result.current.orderDetail?.id).toBe('5');
    // The exact path and the count of one show that the order came from this service, in a single
    // request.
    expect(backend.requestsTo('GET /attendee-tickets/app/api/v1/orders/5/tickets')).toHaveLength(1);
  });
});
