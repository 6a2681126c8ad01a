import type { OrderInfo } from '../../refundRecords';
import { useLookup } from '../useLookup';
import { getOrderStatus } from './getOrderStatus';

/** Whether the refund flow serves this order, and which of its tickets. */
export const useOrderStatus = (order = '') =>
  useLookup<OrderInfo>(['orderStatus', order], former => getOrderStatus(order, former), Boolean(order));
