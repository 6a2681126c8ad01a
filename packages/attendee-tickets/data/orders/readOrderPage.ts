import type { ClientOrder } from './ClientOrder';
import { idOfResponse, tryMapOrder } from './mapOrderResponses';
import type { OrderResponse } from './OrderResponse';
import type { OrderListResponse } from './orderTypes';

export interface OrderPage {
  orders: ClientOrder[];
  /** The responses behind `orders`; only these may be saved. */
  responses: OrderResponse[];
  /** Orders that are listed but could not be mapped: their saved copies stand in. */
  damagedIds: string[];
  /** Of both kinds, in the platform's order. */
  listedIds: string[];
  hasDamaged: boolean;
  /** For a first page: whether an order that it lacks has left the list. */
  isComplete: boolean;
}

export function readOrderPage(page: OrderListResponse): OrderPage {
  const results = page.orders.map(response => ({ response, order: tryMapOrder(response) }));
  const orders = results.flatMap(({ order }) => order ?? []);
  const damagedIds = results.flatMap(({ response, order }) => (order ? [] : (idOfResponse(response) ?? [])));
  const listedIds = results.flatMap(({ response, order }) => order?.id ?? idOfResponse(response) ?? []);
  return {
    orders,
    responses: results.filter(({ order }) => order).map(({ response }) => response),
    damagedIds,
    listedIds,
    hasDamaged: orders.length < page.orders.length,
    // A damaged order without an id could be any of the saved ones.
    isComplete: !page.pagination.has_more_items && listedIds.length === page.orders.length,
  };
}

/** Throws if nothing is left of a list that has orders: an empty one would tell the user that there are no tickets. */
export function requireReadable(orders: ClientOrder[], { hasDamaged }: OrderPage): ClientOrder[] {
  if (orders.length === 0 && hasDamaged) throw new Error('None of the orders can be read');
  return orders;
}
