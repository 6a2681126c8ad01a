import type { ClientOrder } from '../data/orders/ClientOrder';

/** What has become of a whole order; nothing while one of its tickets is valid. Gifted orders have no attendees. */
export function orderOutcome({ attendees }: ClientOrder): 'refunded' | 'cancelled' | undefined {
  const isWithdrawn = attendees.every(({ cancelled, refunded }) => cancelled || refunded);
  if (attendees.length === 0 || !isWithdrawn) return undefined;
  return attendees.every(({ refunded }) => refunded) ? 'refunded' : 'cancelled';
}
