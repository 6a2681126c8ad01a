/*
 * Turns an order's items into rows for display, leaving out those that can't be changed.
 */
import type { OrderItemViewProps } from '../choices/OrderItemView';
import type { ChangesItem } from '../data/order/ChangesOrder';

/** The tickets that can be changed, keyed by id. */
export const toOrderItemViews = (items: ChangesItem[]): Record<string, OrderItemViewProps> =>
  Object.fromEntries(items.filter(isChangeable).map(item => [item.id, toOrderItemView(item)]));

/**
 * All three conditions must hold; "Donation" and "donation" are treated alike.
 */
const isChangeable = ({ seat, gross, type }: ChangesItem) =>
  !seat && gross.value > 0 && !type.toLowerCase().includes('donation');

/**
 * Doesn't filter, so it takes seated tickets too: "Guest" in seat "B12" becomes "Guest · B12".
 */
export const toOrderItemView = ({ id, name, attendee, seat, gross }: ChangesItem): OrderItemViewProps => ({
  id,
  icon: 'ticket',
  designation: name,
  attendee: seat ? `${attendee} · ${seat}` : attendee,
  cost: gross.display,
});
