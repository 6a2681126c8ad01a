/*
 * Runs the store of opened orders through its exported functions, with orders mapped from
 * simulated responses, and reads the result back through the hook or the ids.
 */
import { renderHook } from '@testing-library/react-native';
import { buildOrder, eventTimes } from 'simulator/services';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import {
  beforeUpcomingList,
  openedIds,
  rememberOpenedOrder,
  updateOpenedOrder,
  useOpenedOrders,
} from './openedOrders';
import { readOrderPage } from './readOrderPage';

it('updates the newest form of an order, also when the screen has shown an older one', () => {
  const order = (name: string, changed: string) =>
    mapOrderResponseToClientData(buildOrder({ name, changed }));
  rememberOpenedOrder(order('New', '2026-06-10T02:00:00Z'));
  // The callback gets the order changed at 02:00, not the one passed in from 01:00, so the name
  // stays New.
  updateOpenedOrder(order('Old', '2026-06-10T01:00:00Z'), latest => ({ ...latest, status: 'cancelled' }));
  expect(renderHook(useOpenedOrders).result.current).toMatchObject([{ name: 'New', status: 'cancelled' }]);
});

it('forgets an order that the upcoming list lacks, unless its event has ended', () => {
  for (const [id, day] of Object.entries({ ended: -2, withdrawn: 2 })) {
    const event = eventTimes({ zone: 'UTC', day, at: '12:00', hours: 2 });
    rememberOpenedOrder(mapOrderResponseToClientData(buildOrder({ id, event })));
  }
  // No more pages follow and nothing is damaged, so a missing order counts as gone. Calling
  // beforeUpcomingList any earlier would spare both orders, as arrivals after its count are left
  // alone.
  beforeUpcomingList()(readOrderPage({ orders: [], pagination: { has_more_items: false } }));
  expect(openedIds()).toEqual(['ended']);
});
