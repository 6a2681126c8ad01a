import type { RefundItem } from '../refundRecords';

export interface OrderItemRow {
  id: string;
  icon: 'ticket' | 'addon' | 'unknown';
  designation: string;
  attendee: string;
  cost: string;
}

/** The rows by item id. A record lists whole-number ids first, ascending, and that is the order on screen. */
export const toOrderItemViews = (items: readonly RefundItem[]): Record<string, OrderItemRow> =>
  Object.fromEntries(shownItems(items).map(item => [item.id, toOrderItemView(item)]));

/** No donations, and one item per id: a later one takes the place of an earlier one. */
export function shownItems(items: readonly RefundItem[]): RefundItem[] {
  const tickets = items.filter(item => !item.class.toLowerCase().includes('donation'));
  return [...new Map(tickets.map(item => [item.id, item])).values()];
}

const toOrderItemView = ({ id, name, attendeeName, unit, costs }: RefundItem): OrderItemRow => ({
  id,
  icon: 'ticket',
  designation: name,
  attendee: unit ? `${attendeeName} · ${unit}` : attendeeName,
  cost: costs.basePrice.display,
});
