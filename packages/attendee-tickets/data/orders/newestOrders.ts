import { replaceEqualDeep } from '@tanstack/react-query';
import { asText } from 'attendee-common';
import type { ClientOrder } from './ClientOrder';
import { completeOrder } from './completeOrder';
import type { OrderResponse } from './OrderResponse';
import { parseDate } from './parseDate';

/**
 * The newest copy of each order, with the parts that only an older one has. Of two that are equally new, the later one in
 * the list wins. One that changes nothing leaves the former object, so that no screen takes it for news.
 */
export function newestOrders(copies: readonly ClientOrder[]): ClientOrder[] {
  const newest = new Map<string, ClientOrder>();
  for (const copy of copies) {
    const other = newest.get(copy.id);
    const newer =
      other && isOlder(versionOf(copy), versionOf(other))
        ? completeOrder(other, copy)
        : completeOrder(copy, other);
    // If both are equal, `replaceEqualDeep` returns its first argument.
    newest.set(copy.id, other && replaceEqualDeep(other, newer) === other ? other : newer);
  }
  return [...newest.values()];
}

interface Version {
  changed: number;
  withdrawn: number;
  refundRequests: number;
}

/** What tells which of two copies is older. A response may lack its attendees. */
export const versionOf = (order: ClientOrder | OrderResponse): Version => ({
  changed: parseDate(asText(order.changed)) ?? Number.NaN,
  withdrawn: order.attendees?.filter(({ cancelled, refunded }) => cancelled || refunded).length ?? 0,
  refundRequests: ('refundRequests' in order ? order.refundRequests : order.refund_requests)?.length ?? 0,
});

/**
 * `changed` counts whole seconds and may be missing. A cancellation, a refund or a request for one is never undone, so it
 * breaks a tie.
 */
export const isOlder = (one: Version, other: Version): boolean =>
  (one.changed - other.changed ||
    one.withdrawn - other.withdrawn ||
    one.refundRequests - other.refundRequests) < 0;
