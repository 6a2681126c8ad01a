import { asRecord, getFeatureFlag, pathSegment } from 'attendee-common';
import type { OrderInfo } from '../../refundRecords';
import { type Failure, handleError } from '../refundService/handleError';
import { acceptLanguage, get } from '../refundService/requests';
import { fromOrderInfoDto } from './fromOrderInfoDto';

const SINGLE_TICKET_REQUEST = 'enable_refund_requests';
const MULTI_REFUND_REQUEST = 'enable_multi_refund_requests';

/** Where the host doesn't tell the feature flag, what the former response says still counts. */
export async function getOrderStatus(order: string, former?: OrderInfo): Promise<OrderInfo | Failure> {
  try {
    // The ticket's refund policy waits for it, and "Request refund" can lead to the tickets' own form.
    const response = await get(`/orders/${pathSegment(order)}`, { ...acceptLanguage(), hasFallback: true });
    const items = asRecord(response)?.items;
    const isFlagOn = await getRefundRequestFlagStatusInfo(
      Array.isArray(items) ? items.length : 0,
      former?.eligible,
    );
    return fromOrderInfoDto(response, isFlagOn);
  } catch (error) {
    return handleError(error);
  }
}

async function getRefundRequestFlagStatusInfo(itemCount: number, defaultValue = false): Promise<boolean> {
  if (itemCount <= 0) return false;
  return getFeatureFlag(itemCount > 1 ? MULTI_REFUND_REQUEST : SINGLE_TICKET_REQUEST, defaultValue);
}
