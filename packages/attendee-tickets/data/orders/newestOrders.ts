import type { ClientOrder } from './ClientOrder';
import { completeOrder } from './completeOrder';
import { parseDate } from './parseDate';

/**
 * The newest copy of each order, with the parts that only an older one has. Of two that are equally new, the later one in
 * the list wins.
 */
export function newestOrders(copies: readonly ClientOrder[]): ClientOrder[] {
  const newest = new Map<string, ClientOrder>();
  for (const copy of copies) {
    const other = newest.get(copy.id);
    newest.set(
      copy.id,
      other && isOlder(copy, other) ? completeOrder(other, copy) : completeOrder(copy, other),
    );
  }
  return [...newest.values()];
}

/** `changed` counts whole seconds and may be missing. A cancellation or a refund is never undone, so it breaks a tie. */
function isOlder(one: ClientOrder, other: ClientOrder): boolean {
  const difference = (parseDate(one.changed) ?? Number.NaN) - (parseDate(other.changed) ?? Number.NaN);
  return (difference || countWithdrawn(one) - countWithdrawn(other)) < 0;
}

const countWithdrawn = ({ attendees }: ClientOrder) =>
  attendees.filter(({ cancelled, refunded }) => cancelled || refunded).length;
