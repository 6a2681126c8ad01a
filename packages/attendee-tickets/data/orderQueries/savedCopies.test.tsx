/*
 * Checks what survives in the saved copy of an order when lists, tickets and incomplete responses
 * overwrite one another. Each test saves a first state of order 1, changes it on the simulated
 * backend, loads it again and compares what the list and the ticket show. Going offline before the
 * last look makes the result come from what the phone kept, not from a new response. Data
 * therefore passes from `backend.orders` through both hooks into storage and back.
 */
import { renderHook } from '@testing-library/react-native';
import { platformApi, storage } from 'attendee-common';
import { pass, setConnected, signIn } from 'attendee-common/testing';
import { backend, buildBarcode, buildOrder, eventTimes, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

jest.spyOn(console, 'log').mockImplementation();

function putOrder(title: string, code: string) {
  const times = eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 });
  const event = { ...times, name: { text: title } };
  backend.orders.add(
    people.noor.id,
    buildOrder({ id: '1', event, attendees: [{ barcodes: [buildBarcode(code)] }] }),
  );
}

/** The order in the upcoming list, and opened. */
async function look() {
  // One render runs both hooks, so index 0 is the list's order and index 1 the opened one. The
  // tests expect both to agree.
  const { result, unmount } = renderHook(
    () => [useOrders({ isPulling: false }).orders[0], useOrderDetails({ order: '1' }).orderDetail],
    { wrapper: TicketsScreen },
  );
  await pass(500);
  unmount();
  return result.current.map(order => ({
    title: order?.event.title,
    code: order?.attendees[0]?.barcodes?.[0]?.barcode,
    isGifted: order?.isGiftedTicket,
    count: order?.event.numberOfBarcodes,
  }));
}

describe('the time at which the doors open, which no list tells', () => {
  const DOORS = '2026-05-02T10:30:00Z';
  const put = (day: number, title: string) => {
    const times = eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });
    const music = { door_time: DOORS, age_restriction: null, presented_by: null, resource_uri: null };
    const event = { ...times, name: { text: title }, music_properties: music };
    backend.orders.add(people.noor.id, buildOrder({ id: '1', event }));
  };
  const useTicket = () => useOrderDetails({ order: '1' });
  const useList = () => useOrders({ isPulling: false });

  async function open(use: typeof useTicket | typeof useList) {
    const { unmount } = renderHook(use as () => unknown, { wrapper: TicketsScreen });
    await pass(500);
    unmount();
  }

  beforeEach(async () => {
    chooseOfflineAccess(false);
    put(2, 'Before');
    await signIn(people.noor);
  });

  it.each([
    ['stays when a list comes', 2, () => open(useList), DOORS],
    [
      'stays when a list comes that was asked for before the ticket was opened',
      2,
      async () => {
        // The list's request goes out first but hangs until the fault is cleared, after the ticket
        // has been opened. Its late answer must not wipe out the door time that the ticket
        // brought.
        backend.faults.set('GET /users/me/orders', 'hang');
        const list = renderHook(useList, { wrapper: TicketsScreen });
        await pass();
        await open(useTicket);
        backend.faults.clear();
        await pass(500);
        list.unmount();
      },
      DOORS,
    ],
    ['goes when the event has been moved', 3, () => open(useList), null],
  ])('%s', async (_what, day, refresh, doorTime) => {
    // This first opening saves the door time. On day 2 the event keeps its start, so the time
    // stays; on day 3 the start has moved, so the saved time no longer fits and null is expected.
    await open(useTicket);
    put(day, 'After');
    await refresh();
    await setConnected(false);
    const { result } = renderHook(() => [useTicket().orderDetail, useList().orders[0]], {
      wrapper: TicketsScreen,
    });
    await pass(500);
    const shown = { event: { title: 'After', musicProperties: { doorTime } } };
    expect(result.current).toMatchObject([shown, shown]);
  });
});

describe.each([true, false])('with offline access: %s', offlineAccess => {
  beforeEach(async () => {
    chooseOfflineAccess(offlineAccess);
    putOrder('Before', 'old');
    await signIn(people.noor);
    // Saves "Before" with code "old". The change after it exists on the backend alone until the
    // next look.
    await look();
    putOrder('After', 'new');
  });

  // The last column is the switch during the second look. The third row flips it, so the attendees
  // must also be found when the other flow saved them.
  it.each([
    ['event', { title: 'Before', code: 'new' }, offlineAccess],
    ['attendees', { title: 'After', code: 'old' }, offlineAccess],
    ['attendees', { title: 'After', code: 'old' }, !offlineAccess],
  ])(
    'keeps the %s that a response lacks from the saved ticket, and only that',
    async (part, expected, now) => {
      chooseOfflineAccess(now);
      // Taken before the spy replaces it; calling `platformApi.get` inside the mock would call the
      // mock again.
      const get = platformApi.get;
      const lacking = jest.spyOn(platformApi, 'get').mockImplementation(async (...request) => {
        const response = await get<{ orders?: object[] }>(...request);
        // A list response holds its orders in `orders`, while a single order is the response
        // itself, so both kinds lose the part.
        for (const order of response.orders ?? [response]) Reflect.deleteProperty(order, part);
        return response;
      });
      const kept = { ...expected, isGifted: false, count: 1 };
      expect(await look()).toEqual([kept, kept]);
      lacking.mockRestore();
      // The second look has no network, which proves that the completed order was saved and not
      // merely shown.
      await setConnected(false);
      expect(await look()).toEqual([kept, kept]);
    },
  );

  it('brings no former code back when a refresh fails on a full phone', async () => {
    // The mock stays in place for both looks, so the new code cannot reach storage through
    // `multiSet`. Offline, "old" must still not return.
    const write = jest.spyOn(storage, 'multiSet').mockRejectedValue(new Error('disk full'));
    await look();
    await setConnected(false);
    expect(await look()).toMatchObject([{ code: 'new' }, { code: 'new' }]);
    write.mockRestore();
  });
});
