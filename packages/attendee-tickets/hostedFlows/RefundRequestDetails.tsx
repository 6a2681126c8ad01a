import { IntegrableRefundRequestDetails, type RefundDetails } from 'refunds';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { isRecord } from './isRecord';
import { MissingRecord } from './MissingRecord';

/** Hosts the details of a request that the refund service has taken. */
export function RefundRequestDetails({ route }: Pick<TicketsScreenProps<'RefundRequestDetails'>, 'route'>) {
  const { params } = route;
  return isDetails(params) ? <IntegrableRefundRequestDetails {...params} /> : <MissingRecord />;
}

const isDetails = (params: unknown): params is RefundDetails => isRecord(params) && isRecord(params.payment);
