import { renderHook } from '@testing-library/react-native';
import { buildOrder } from 'simulator/services';
import { mapOrderResponseToClientData } from './mapOrderResponseToClientData';
import { rememberOpenedOrder, updateOpenedOrder, useOpenedOrders } from './openedOrders';

it('updates the newest form of an order, also when the screen has shown an older one', () => {
  const order = (name: string, changed: string) =>
    mapOrderResponseToClientData(buildOrder({ name, changed }));
  rememberOpenedOrder(order('New', '2026-06-10T02:00:00Z'));
  updateOpenedOrder(order('Old', '2026-06-10T01:00:00Z'), latest => ({ ...latest, status: 'cancelled' }));
  expect(renderHook(useOpenedOrders).result.current).toMatchObject([{ name: 'New', status: 'cancelled' }]);
});
