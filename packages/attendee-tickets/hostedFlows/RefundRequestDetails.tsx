import { asRecord } from 'attendee-common';
import { IntegrableRefundRequestDetails, type RefundDetails } from 'refunds';
import type { TicketsScreenProps } from '../TicketsRoutes';
import { MissingRecord } from './MissingRecord';

/** Hosts the details of a request that the refund service has taken. */
export function RefundRequestDetails({ route }: Pick<TicketsScreenProps<'RefundRequestDetails'>, 'route'>) {
  const { params } = route;
  return isDetails(params) ? <IntegrableRefundRequestDetails {...params} /> : <MissingRecord />;
}

const isDetails = (params: unknown): params is RefundDetails =>
  asRecord(asRecord(params)?.payment) !== undefined;
