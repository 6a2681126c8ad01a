import { pathSegment, platformApi } from 'attendee-common';
import type { OrderResponse } from '../orders/OrderResponse';
import { type OrderListResponse, type OrderPagination, OrderType } from '../orders/orderTypes';
import { readPagination } from '../orders/readPagination';

/** The parts of an order that the platform sends only to those who name them. */
export const ORDER_EXPANSIONS = [
  'refund_requests',
  'attendees',
  'attendees.assigned_unit',
  'event',
  'event.venue',
  'event.organizer',
  'event.logo',
  'event.refund_policy',
  'event.has_digital_content',
].join(',');

/** One page of a list. */
export async function requestOrders(
  orderType: OrderType,
  pagination?: OrderPagination,
): Promise<OrderListResponse> {
  const page = await platformApi.get<OrderListResponse>('/users/me/orders/', {
    expand: ORDER_EXPANSIONS,
    time_filter: orderType === OrderType.PAST ? 'past' : 'current_future',
    ...getPaginationParams(pagination),
  });
  if (!Array.isArray(page?.orders)) throw new Error('The platform answered without orders');
  // A list that doesn't say where it ends is not complete, so nothing is pruned by it.
  return { ...page, pagination: readPagination(page.pagination) ?? { has_more_items: true } };
}

export const requestOrder = (orderId: string, params: Record<string, string>): Promise<OrderResponse> =>
  platformApi.get<OrderResponse>(`/orders/${pathSegment(orderId)}/`, params);

const getPaginationParams = (pagination?: OrderPagination): { continuation?: string } =>
  pagination?.has_more_items && pagination.continuation ? { continuation: pagination.continuation } : {};
