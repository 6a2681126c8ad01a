import type { ClientOrder } from './ClientOrder';
import { parseDate } from './parseDate';

/** The newest copy of each order. Of two that are equally new, the later one in the list wins. */
export function newestOrders(copies: readonly ClientOrder[]): ClientOrder[] {
  const newest = new Map<string, ClientOrder>();
  for (const copy of copies) {
    const other = newest.get(copy.id);
    if (!other || !isOlder(copy, other)) newest.set(copy.id, copy);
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
