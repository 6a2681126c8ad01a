export { AttendeeCancellation, CancellationStatus } from './banners/AttendeeCancellation';
export { RefundRequestTicketAccessBanner } from './banners/RefundRequestTicketAccessBanner';
export { useOrderStatus } from './data/eligibility/useOrderStatus';
export {
  refundRequestById,
  refundRequestFull,
  useReviewRefundRequest,
} from './data/storedRequest/useReviewRefundRequest';
export { useIsSubmittingRefund } from './data/useIsSubmittingRefund';
export { useRequestedRefund } from './data/useRequestedRefund';
export { IntegrableRefundRequest } from './IntegrableRefundRequest';
export { IntegrableRefundRequestDetails } from './IntegrableRefundRequestDetails';
export { Refunds } from './Refunds';
export type {
  IntegrableRefundProps,
  OrderInfo,
  RefundDetails,
  RefundInfo,
  RefundItem,
} from './refundRecords';
