import type { RefundItem } from '../refundRecords';

export interface OrderItemRow {
  id: string;
  icon: 'ticket' | 'addon' | 'unknown';
  designation: string;
  attendee: string;
  cost: string;
}

/**
 * The rows by item id; donations have none. A record lists whole-number ids first, ascending, and that is the order on
 * screen.
 */
export const toOrderItemViews = (items: readonly RefundItem[]): Record<string, OrderItemRow> =>
  Object.fromEntries(items.filter(isTicket).map(item => [item.id, toOrderItemView(item)]));

const isTicket = (item: RefundItem) => !item.class.toLowerCase().includes('donation');

const toOrderItemView = ({ id, name, attendeeName, unit, costs }: RefundItem): OrderItemRow => ({
  id,
  icon: 'ticket',
  designation: name,
  attendee: unit ? `${attendeeName} · ${unit}` : attendeeName,
  cost: costs.basePrice.display,
});
