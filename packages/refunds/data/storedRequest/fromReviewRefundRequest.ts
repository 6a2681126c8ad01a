import type { RefundDetails, ReviewedRefund } from '../../refundRecords';
import { RefundRequestStatus } from '../RefundRequestStatus';

export const fromReviewRefundRequest = (
  id: string | number,
  props: ReviewedRefund,
  method: string,
): RefundDetails => ({
  id,
  order: props.order,
  total: props.items.length,
  number: props.selected.length,
  status: RefundRequestStatus.PENDING,
  reason: props.reason.name,
  message: props.reason.details,
  payment: props.payment,
  method,
  processedDate: new Date().toISOString().slice(0, 10),
  displaySummary: props.displaySummary,
  summary: props.refund,
});
