/*
 * Checks that tickets appear on a network that works but takes 20 seconds for each platform
 * response. One mounted pair of hooks goes through loading the list, refreshing it when the tab
 * regains focus, and opening a ticket. After each step a single response time passes, so a request
 * that was cancelled and sent again would come too late.
 */
import { renderHook } from '@testing-library/react-native';
import { pause } from 'attendee-common';
import { pass, sendFocus, signIn } from 'attendee-common/testing';
import { backend, buildOrder, eventTimes, people } from 'simulator/services';
import { chooseOfflineAccess, TicketsScreen } from '../../testing';
import { useOrderDetails } from './useOrderDetails';
import { useOrders } from './useOrders';

jest.spyOn(console, 'log').mockImplementation();

const RESPONSE_MS = 20_000;

/**
 * Kept from before the spy, so that the delayed mock can still reach the real answer.
 */
const respond = backend.platform;
jest.spyOn(backend, 'platform').mockImplementation(async (...request) => {
  await pause(RESPONSE_MS);
  return respond(...request);
});

async function passResponse() {
  // The request is sent first.
  await pass();
  await pass(RESPONSE_MS);
}

function buy(id: string) {
  // The id doubles as the day, so later purchases start later and the list's order is predictable.
  const event = eventTimes({ zone: 'UTC', day: Number(id), at: '12:00', hours: 2 });
  backend.orders.add(people.noor.id, buildOrder({ id, event }));
}

it.each([true, false])(
  'shows tickets although each response takes 20 seconds, with offline access: %s',
  async offlineAccess => {
    chooseOfflineAccess(offlineAccess);
    await signIn(people.noor);
    buy('1');
    const { result, rerender } = renderHook(
      ({ opened }: { opened?: string }) => ({
        upcoming: useOrders({ isPulling: false }),
        ticket: useOrderDetails({ order: opened ?? '', skip: !opened }),
      }),
      { wrapper: TicketsScreen, initialProps: {} },
    );
    const listed = () => result.current.upcoming.orders.map(({ id }) => id);
    await passResponse();
    expect(listed()).toEqual(['1']);

    buy('2');
    sendFocus('tickets', false);
    await pass();
    sendFocus('tickets', true);
    await passResponse();
    expect(listed()).toEqual(['1', '2']);

    buy('3');
    rerender({ opened: '3' });
    await passResponse();
    expect(result.current.ticket.orderDetail?.id).toBe('3');
  },
);
