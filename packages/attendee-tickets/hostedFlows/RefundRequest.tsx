/*
 * Opens the refund flow only when the route brings the records it needs, and an error screen
 * otherwise.
 */
import { asRecord } from 'attendee-common';
import { type IntegrableRefundProps, IntegrableRefundRequest } from 'refunds';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { MissingRecord } from './MissingRecord';

/** Hosts the flow that asks the refund service for a refund. */
export function RefundRequest({ route }: Pick<TicketsScreenProps<'RefundRequest'>, 'route'>) {
  const { params } = route;
  return isRefund(params) ? <IntegrableRefundRequest {...params} /> : <MissingRecord />;
}

function isRefund(params: unknown): params is IntegrableRefundProps {
  // Params that are no record become an empty one and fail the checks below; an empty `items`
  // array passes.
  const { event, payment, items } = asRecord(params) ?? {};
  return asRecord(event) !== undefined && asRecord(payment) !== undefined && Array.isArray(items);
}
