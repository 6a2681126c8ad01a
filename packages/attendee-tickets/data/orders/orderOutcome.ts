import type { ClientOrder } from './ClientOrder';

/** What has become of a whole order; nothing while one of its tickets is valid. Gifted orders have no attendees. */
export function orderOutcome({ attendees }: ClientOrder): 'refunded' | 'cancelled' | undefined {
  const isWithdrawn = attendees.every(({ cancelled, refunded }) => cancelled || refunded);
  if (attendees.length === 0 || !isWithdrawn) return undefined;
  return attendees.every(({ refunded }) => refunded) ? 'refunded' : 'cancelled';
}

/**
 * Whether an order that was opened belongs in the list that lacks it. Nobody can go with a cancelled one, and one without
 * attendees would pass for a gift.
 */
export const isTicket = ({ attendees }: ClientOrder): boolean =>
  attendees.some(({ cancelled, refunded }) => !cancelled && !refunded);
