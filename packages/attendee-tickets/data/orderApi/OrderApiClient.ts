import { getErrorLogAction, getSuccessLogAction, logAction } from '../../telemetry/devTracker';
import { LogActions } from '../../telemetry/LogActions';
import type { OrderResponse } from '../orders/OrderResponse';
import type { OrderListResponse, OrderPagination, OrderType } from '../orders/orderTypes';
import { ORDER_EXPANSIONS, requestOrder, requestOrders } from './requestOrders';

/** The signed-in user's orders from the platform API. */
export class OrderApiClient {
  async getAllOrders({
    orderType,
    pagination,
  }: {
    orderType: OrderType;
    pagination?: OrderPagination;
  }): Promise<OrderListResponse> {
    try {
      const page = await requestOrders(orderType, pagination);
      logAction(getSuccessLogAction(LogActions.FetchOrders));
      return page;
    } catch (error) {
      logAction(getErrorLogAction(LogActions.FetchOrders), { error });
      throw error;
    }
  }

  async getOrder(orderId: string): Promise<OrderResponse> {
    try {
      return await requestOrder(orderId, { expand: ORDER_EXPANSIONS });
    } catch (error) {
      logAction(getErrorLogAction(LogActions.FetchOrder), { error, order_id: orderId });
      throw error;
    }
  }
}

/** Where the ticket repository gets orders from. */
export interface OrderSource {
  /** Without a pagination: the first page. */
  getAllOrders(orderType: OrderType, pagination?: OrderPagination): Promise<OrderListResponse>;
  getOrder(orderId: string): Promise<OrderResponse>;
}

export function createTicketApiClientAdapter(): OrderSource {
  const client = new OrderApiClient();
  return {
    getAllOrders: (orderType, pagination) => client.getAllOrders({ orderType, pagination }),
    getOrder: orderId => client.getOrder(orderId),
  };
}
