import { storage } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { buildOrder, eventTimes, people } from 'simulator/services';
import { removeWithdrawnCopies, setOrdersToStore, updateListCopies } from './orderCopies';

const [UPCOMING, PAST, DETAILS] = ['order_upcoming_1', 'order_past_1', 'Tickets.Order.1'];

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
