/*
 * Puts telemetry around the platform's order requests. `requestOrders` and `requestOrder` do the
 * asking, and their answers are returned unchanged. A failure is logged and the same error thrown
 * again, so each caller still has to handle it.
 */
import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import type { OrderResponse } from '../orders/OrderResponse';
import type { OrderListResponse, OrderPagination, OrderType } from '../orders/orderTypes';
import { ORDER_EXPANSIONS, requestOrder, requestOrders } from './requestOrders';

/** The signed-in user's orders from the platform API. */
export class OrderApiClient {
  /** Without a pagination: the first page. */
  async getAllOrders(orderType: OrderType, pagination?: OrderPagination): Promise<OrderListResponse> {
    try {
      const page = await requestOrders(orderType, pagination);
      logAction(getSuccessLogAction(LogActions.FetchOrders));
      return page;
    } catch (error) {
      // `requestOrders` also throws when the answer holds no list of orders, so that is logged as
      // a failure too.
      logAction(getErrorLogAction(LogActions.FetchOrders), { error });
      throw error;
    }
  }

  async getOrder(orderId: string): Promise<OrderResponse> {
    try {
      // The `await` lets the `catch` see a rejection. Unlike a page, a single order is logged only
      // when it fails.
      return await requestOrder(orderId, { expand: ORDER_EXPANSIONS });
    } catch (error) {
      logAction(getErrorLogAction(LogActions.FetchOrder), { error, order_id: orderId });
      throw error;
    }
  }
}

export const createTicketApiClientAdapter = () => new OrderApiClient();
