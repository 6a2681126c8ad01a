import type { OrderInfo } from '../refundRecords';

interface OrderStatus {
  response?: OrderInfo;
  loading: boolean;
  error?: { message: string };
  retry: () => void;
}

/** Nobody asks the refund service yet: no order is eligible, and callers keep to the form that they have. */
export const useOrderStatus = (_orderId: string): OrderStatus => ({ loading: false, retry() {} });
