import type { ClientOrder } from './ClientOrder';
import { eventEnd } from './eventEnd';
import { OrderType } from './orderTypes';
import { parseDate } from './parseDate';

/**
 * The orders of one list in its order: what has ended, latest start first, or what has not, soonest start first.
 * An order without any readable time counts as upcoming: its ticket may be needed.
 */
export function filterAndSortOrders(orders: readonly ClientOrder[], orderType: OrderType, now = Date.now()) {
  const listed = orders.filter(
    order => (parseEventBoundaryDate(order) ?? now) < now === (orderType === OrderType.PAST),
  );
  return sortOrders(listed, orderType);
}

export function sortOrders(orders: readonly ClientOrder[], orderType: OrderType): ClientOrder[] {
  const direction = orderType === OrderType.PAST ? -1 : 1;
  return orders
    .map(order => ({ order, start: parseEventStartDate(order) ?? 0 }))
    .sort((one, other) => direction * (one.start - other.start))
    .map(({ order }) => order);
}

/** When the event is over; without an end, its start decides. */
const parseEventBoundaryDate = (order: ClientOrder): number | undefined =>
  parseDate(eventEnd(order.event)?.utc) ?? parseEventStartDate(order);

const parseEventStartDate = ({ event }: ClientOrder): number | undefined => parseDate(event.start.utc);
