export { AttendeeCancellation, CancellationStatus } from './banners/AttendeeCancellation';
export { RefundRequestTicketAccessBanner } from './banners/RefundRequestTicketAccessBanner';
export { useOrderStatus } from './eligibility/useOrderStatus';
export { Refunds } from './Refunds';
export type {
  IntegrableRefundProps,
  OrderInfo,
  RefundDetails,
  RefundInfo,
  RefundItem,
} from './refundRecords';
