import { replaceEqualDeep } from '@tanstack/react-query';
import { asRecord, storage, whileSameAccount } from 'attendee-common';
import type { RefundDetails, ReviewedRefund } from '../../refundRecords';
import { fromReviewRefundRequest } from './fromReviewRefundRequest';
import { readStoredRequest } from './readStoredRequest';

export const PERSISTENCE_VERSION = 1;

export const getKey = (order: string) => `refund-request-${order}`;

export type OrderRefundDetails = RefundDetails & { order: string };

/** Keeps the last request that was submitted for an order, until sign-out. */
export const saveRefundRequestDetails = (id: string | number, props: ReviewedRefund, method: string) =>
  write(props.order, fromReviewRefundRequest(id, props, method));

export async function getRefundDetails(order: string): Promise<RefundDetails | undefined> {
  try {
    const text = await storage.get(getKey(order));
    if (text === null) return undefined;
    const envelope = asRecord(JSON.parse(text));
    if (envelope?.v === PERSISTENCE_VERSION) return readStoredRequest(envelope.data);
    await storage.remove(getKey(order));
  } catch {
    // An unreadable record counts as absent.
  }
  return undefined;
}

/** Rejects only if the user changes meanwhile: the merged record must not be stored as the next user's. */
export async function updateRefundRequestDetails(changes: OrderRefundDetails): Promise<RefundDetails> {
  const stored = await whileSameAccount(getRefundDetails(changes.order));
  const merged = { ...stored, ...changes };
  // Absent fields are not stored. If both are equal, `replaceEqualDeep` returns its first argument.
  const isUnchanged = replaceEqualDeep(stored, JSON.parse(JSON.stringify(merged))) === stored;
  if (!isUnchanged) await write(changes.order, merged);
  return merged;
}

async function write(order: string, data: RefundDetails): Promise<void> {
  const envelope = { v: PERSISTENCE_VERSION, savedAt: new Date().toISOString(), data };
  try {
    await storage.setForSession(getKey(order), JSON.stringify(envelope));
  } catch {
    // The service has the request; this copy is only a convenience.
  }
}
