import {
  asList,
  asNumber,
  asRecord,
  asText,
  isOutcomeUnknown,
  pathSegment,
  platformApi,
  required,
} from 'attendee-common';
import type { Reason, ReasonId } from '../../refundRecords';
import { type Failure, handleError } from './handleError';
import { acceptLanguage, get, post } from './requests';

// Unless they say so, these calls never reject: callers tell a failure by the shape of the result.

export interface RefundRequestBody {
  orderId: string;
  reason: ReasonId;
  message?: string;
  items: { attendeeId: string }[];
}

export async function getRefundReasons(): Promise<{ reasons: Reason[] } | Failure> {
  try {
    const response = asRecord(await get('/reasons', acceptLanguage()));
    const reasons = asList(response?.reasons, readReason) ?? [];
    // Without a reason to choose, only the error view's retry leads on.
    return reasons.length > 0 ? { reasons } : { message: 'The response has no reasons' };
  } catch (error) {
    return handleError(error);
  }
}

export async function getPaymentMethod(order: string): Promise<string | Failure> {
  try {
    const response = asRecord(await get(`/payments/${pathSegment(order)}`));
    return required(asText(response?.methodDescription), 'methodDescription');
  } catch (error) {
    return handleError(error);
  }
}

/** The service may refuse with a status of success, so the result is for the caller to judge. */
export const confirmRequest = (body: RefundRequestBody): Promise<unknown> =>
  post('/requests', body).catch(error => ({
    ...handleError(error),
    mayHaveGoneThrough: isOutcomeUnknown(error),
  }));

/** The id of the request that the platform knows for the order, if there is one. This call can reject. */
export async function findRequest(order: string): Promise<string | number | undefined> {
  const response = await platformApi.get(
    `/orders/${pathSegment(order)}/`,
    { expand: 'refund_requests' },
    { hasFallback: true },
  );
  const requests = asList(required(asRecord(response), 'order').refund_requests, asRecord) ?? [];
  return requests.map(({ id }) => asText(id) || asNumber(id)).find(id => id !== undefined);
}

/** After a failure the result holds only the two ids. */
export async function getRefundDetails(
  order: string | undefined,
  request: string | number | undefined,
): Promise<unknown> {
  try {
    const path = `/orders/${pathSegment(order ?? '')}/requests/${pathSegment(request ?? '')}`;
    return await get(path, acceptLanguage());
  } catch {
    return { order, request };
  }
}

function readReason(value: unknown): Reason | undefined {
  const reason = asRecord<Reason>(value);
  const id = asText(reason?.id) ?? asNumber(reason?.id);
  const description = asText(reason?.description);
  return id === undefined || !description ? undefined : { id, description };
}
