import { signIn } from 'attendee-common/testing';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { fetchOrdersFromNetwork } from '../legacyOrders/fetchOrdersFromNetwork';
import { readLegacyCopies } from '../legacyOrders/orderCopies';
import { AsyncTicketStorage } from '../offlineCache/AsyncTicketStorage';
import { createTicketApiClientAdapter } from '../orderApi/OrderApiClient';
import { TicketRepository } from '../ticketRepository/TicketRepository';
import type { OrderListResponse } from './orderTypes';

const { noor } = people;
const order = (id: string) =>
  buildOrder({ id, event: eventTimes({ zone: 'UTC', day: 2, at: '12:00', hours: 2 }) });
const cache = new AsyncTicketStorage();
const source = createTicketApiClientAdapter();

it.each([
  ['v1', () => fetchOrdersFromNetwork('upcoming')],
  ['v2', () => new TicketRepository(source, cache).getOrders(noor.id, 'upcoming')],
])(
  'keeps what a refresh in %s saved when an earlier request is answered after it',
  async (_flow, refresh) => {
    await signIn(noor);
    let respond = (_page: OrderListResponse) => {};
    const getAllOrders = () =>
      new Promise<OrderListResponse>(resolve => {
        respond = resolve;
      });
    const earlier = new TicketRepository({ ...source, getAllOrders }, cache).getOrders(noor.id, 'upcoming');
    await jest.advanceTimersByTimeAsync(50);

    backend.orders.add(noor.id, order('2'));
    await Promise.all([refresh(), jest.advanceTimersByTimeAsync(500)]);
    respond({ orders: [order('1')], pagination: { has_more_items: false } });
    await earlier;

    const saved = [...(await readLegacyCopies()), ...(await cache.getAllOrders(noor.id))];
    expect([...new Set(saved.map(({ id }) => id))]).toEqual(['2']);
  },
);
