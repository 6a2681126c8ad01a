/*
 * Lets two refreshes of the upcoming list overlap, in each pairing of the two flows, and changes
 * the user's orders between them. The later refresh finishes first, then the held answer of the
 * earlier one arrives, and neither flow's store may take the withdrawn order back from it.
 */
import { pass, signIn } from 'attendee-common/testing';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { holdResponse } from '../../testing';
import { fetchOrdersFromNetwork } from '../legacyOrders/fetchOrdersFromNetwork';
import { readLegacyCopies } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { createTicketApiClientAdapter } from '../orderApi/OrderApiClient';
import { TicketRepository } from '../ticketRepository/TicketRepository';

const { noor } = people;
const order = (id: string) =>
  buildOrder({ id, event: eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 }) });
const cache = new AsyncTicketStorage();

const refreshes = {
  v1: () => fetchOrdersFromNetwork('upcoming'),
  v2: () =>
    new TicketRepository(createTicketApiClientAdapter(), cache).getOrders(noor.id, 'upcoming', undefined, {
      forceFetch: true,
    }),
};

it.each([
  ['v1', 'v1'],
  ['v1', 'v2'],
  ['v2', 'v1'],
  ['v2', 'v2'],
] as const)(
  'saves no withdrawn ticket again when an earlier request in %s is answered after one in %s',
  async (earlierFlow, laterFlow) => {
    await signIn(noor);
    backend.orders.add(noor.id, order('1'));
    const release = holdResponse();
    const earlier = refreshes[earlierFlow]();
    // Gives the earlier refresh time to send its request before order 1 is withdrawn.
    await pass(50);

    backend.orders.withdraw(noor.id, '1');
    backend.orders.add(noor.id, order('2'));
    await Promise.all([refreshes[laterFlow](), pass(500)]);
    // Released only after the later refresh is done; otherwise the answers could come in the order
    // of their requests.
    release();
    await Promise.all([earlier, pass(500)]);

    // Reads both stores, as each flow has its own; the set merges an order that is in both.
    const saved = [...(await readLegacyCopies()), ...(await cache.getAllOrders(noor.id))];
    expect([...new Set(saved.map(({ id }) => id))]).toEqual(['2']);
  },
);
