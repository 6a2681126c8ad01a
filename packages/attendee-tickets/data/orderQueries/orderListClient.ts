import { createAccountQueryClient, onUserReturn } from 'attendee-common';
import { OrderType } from '../orders/orderTypes';
import { moveEndedOrders } from './divideOrders';

/** One for the app's run, so that a user who comes back to My Tickets finds it filled. */
export const orderListClient = createAccountQueryClient();

onUserReturn(() => {
  // Nobody joins a request from before: its response may lack what the user has bought in the meantime.
  orderListClient.cancelQueries({ queryKey: ['orders', OrderType.UPCOMING] });
  // Now, and not while the user looks at the list: a finger may be on its way.
  moveEndedOrders(orderListClient);
});
