import { beforeUpcomingList } from './openedOrders';
import { type OrderListResponse, type OrderPagination, OrderType } from './orderTypes';
import { type OrderPage, readOrderPage } from './readOrderPage';

export interface RequestedOrderPage extends OrderPage {
  pagination: OrderPagination;
  /** A later request for the list has been answered, in either flow. This page must not change the stores any more. */
  isOutdated(): boolean;
}

let requestCount = 0;
const latestAnswered = new Map<OrderType, number>();
const requestedAt = new Map<OrderType, number>();

/** Refreshes of a list overlap, and may end in any order. */
export async function requestOrderPage(
  orderType: OrderType,
  request: () => Promise<OrderListResponse>,
): Promise<RequestedOrderPage> {
  const number = ++requestCount;
  requestedAt.set(orderType, Date.now());
  const updateOpened = beforeUpcomingList();
  const response = await request();
  const isOutdated = () => (latestAnswered.get(orderType) ?? 0) > number;
  const page = readOrderPage(response);
  if (!isOutdated()) {
    latestAnswered.set(orderType, number);
    if (orderType === OrderType.UPCOMING) updateOpened(page);
  }
  return { ...page, pagination: response.pagination, isOutdated };
}

/** When a list was last asked for, in either flow. It may lack what happened after that, however late it came. */
export const listRequestedAt = (orderType: OrderType): number => requestedAt.get(orderType) ?? 0;

/** Changes with each response that brings a newer list, in either flow. */
export const latestList = (orderType: OrderType) => latestAnswered.get(orderType);
