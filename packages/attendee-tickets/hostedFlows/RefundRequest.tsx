import { type IntegrableRefundProps, IntegrableRefundRequest } from 'refunds';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { isRecord } from './isRecord';
import { MissingRecord } from './MissingRecord';

/** Hosts the flow that asks the refund service for a refund. */
export function RefundRequest({ route }: Pick<TicketsScreenProps<'RefundRequest'>, 'route'>) {
  const { params } = route;
  return isRefund(params) ? <IntegrableRefundRequest {...params} /> : <MissingRecord />;
}

const isRefund = (params: unknown): params is IntegrableRefundProps =>
  isRecord(params) && isRecord(params.event) && isRecord(params.payment) && Array.isArray(params.items);
