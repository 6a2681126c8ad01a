import type { ClientOrder } from '../../data/orders/ClientOrder';
import { daysUntillDate } from '../../formatting/ticketDates';

/** Whether the organizer's policy still lets the buyer ask for a refund. */
export function isRefundAllowed(order: ClientOrder | undefined): boolean {
  const policy = order?.event.refundPolicy;
  if (!policy?.isRefundRequestAllowed || policy.refundPolicy === 'no_refunds') return false;
  if (policy.refundPolicy === 'not_defined') return true;
  const validity = Number(policy.validityDays);
  return validity > 0 && validity <= daysUntillDate(order?.event.start);
}
