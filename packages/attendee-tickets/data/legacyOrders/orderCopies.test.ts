/*
 * Checks which copies of an order survive when a list, another user or an older response arrives.
 * The table writes keys straight to storage and compares what removal leaves; the other tests save
 * through the module's own functions, because these remember versions and tie copies to the
 * session.
 */
import { storage } from 'attendee-common';
import { pass, signIn, signOut } from 'attendee-common/testing';
import { buildOrder, eventTimes, people } from 'simulator/services';
import { removeWithdrawnCopies, setOrdersToStore, setOrderToStore, updateListCopies } from './orderCopies';

const [UPCOMING, PAST, DETAILS] = ['order_upcoming_1', 'order_past_1', 'Tickets.Order.1'];

// The columns are the list that arrived, the time of the event, the keys before and the keys
// after. An ended order with only an upcoming copy keeps everything, but once a past copy exists
// the upcoming one goes, and the past one keeps the details.
it.each([
  ['upcoming', 'to come', [UPCOMING, DETAILS], []],
  ['upcoming', 'to come', [DETAILS], []],
  // It goes on to the past list.
  ['upcoming', 'over', [UPCOMING, DETAILS], [UPCOMING, DETAILS]],
  ['upcoming', 'over', [UPCOMING, PAST, DETAILS], [PAST, DETAILS]],
  ['upcoming', 'over', [DETAILS], [DETAILS]],
  ['past', 'over', [PAST, DETAILS], []],
  ['past', 'over', [UPCOMING, PAST, DETAILS], [UPCOMING, DETAILS]],
  ['past', 'to come', [UPCOMING, DETAILS], [UPCOMING, DETAILS]],
  ['past', 'over', [DETAILS], [DETAILS]],
] as const)(
  'a complete %s list that lacks an order, whose event is %s, leaves of %j only %j',
  async (orderType, event, saved, left) => {
    const day = event === 'over' ? -2 : 2;
    const order = buildOrder({ id: '1', event: eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 }) });
    // None of these may go: 11 is listed, though its keys begin like those of order 1, and the
    // last key has another form.
    const others = ['order_past_11', 'order_upcoming_11', 'Tickets.Order.11', 'offlineTickets:v1:7:1'];
    await storage.multiSet([...saved, ...others].map(key => [key as string, JSON.stringify(order)]));
    await removeWithdrawnCopies(orderType, ['11'], () => false);
    expect((await storage.getAllKeys()).sort()).toEqual([...left, ...others].sort());
  },
);

it.each(['getAllKeys', 'multiRemove', 'multiSet'] as const)(
  "leaves nothing to the next user, who comes while the phone renews an order's copies (%s)",
  async step => {
    const order = (day: number) =>
      buildOrder({ id: '1', event: eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 }) });
    await signIn(people.noor);
    await setOrdersToStore([order(1)], 'upcoming');
    const work = storage[step] as (...request: unknown[]) => Promise<never>;
    // Set up after the first save, so it catches the update's own call: the real work is done,
    // then the user changes before the result returns.
    jest.spyOn(storage, step).mockImplementationOnce(async (...request) => {
      const result = await work(...request);
      await signIn(people.jonas);
      return result;
    });
    await updateListCopies(order(2));
    await pass();
    expect(await storage.getAllKeys()).toEqual([]);
  },
);

describe('an older response that comes last', () => {
  const event = eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 });
  const order = (changed: string, cancelled = false) =>
    buildOrder({ id: '1', event, changed, attendees: [{ cancelled }] });
  // A change of session also clears the remembered versions. Otherwise the 03:00 version from the
  // first test would make the second refuse its 01:00 orders.
  beforeEach(() => signIn(people.noor));
  afterEach(signOut);

  it('replaces no newer list, which came while the phone looked for the copies', async () => {
    await setOrdersToStore([order('2026-06-10T01:00:00Z')], 'upcoming');
    // Not awaited: it is still reading the keys when the 03:00 list is remembered, and so finds
    // itself older.
    const update = updateListCopies(order('2026-06-10T02:00:00Z'));
    await setOrdersToStore([order('2026-06-10T03:00:00Z')], 'upcoming');
    await update;
    expect(await storage.get(UPCOMING)).toContain('"changed":"2026-06-10T03:00:00Z"');
  });

  it('replaces no cancelled order of the same second', async () => {
    await setOrderToStore(order('2026-06-10T01:00:00Z', true));
    // The times are equal, so the cancellation alone makes the saved version the newer one.
    await setOrderToStore(order('2026-06-10T01:00:00Z'));
    expect(await storage.get(DETAILS)).toContain('"cancelled":true');
  });
});
