/**
 * Lists the request statuses by their raw strings, with approval spelled 'completed', and maps
 * unchecked input onto them.
 */
export const RefundRequestStatus = {
  PENDING: 'pending',
  APPROVED: 'completed',
  DECLINED: 'denied',
  DISPUTED: 'disputed',
  UNKNOWN: 'unknown',
} as const;

export type RefundRequestStatus = (typeof RefundRequestStatus)[keyof typeof RefundRequestStatus];

/**
 * Without this split, a raw 'unknown' would count as a recognised status.
 */
const { UNKNOWN, ...KNOWN } = RefundRequestStatus;

export const fromTicketRefundRequestStatus = (status: unknown): RefundRequestStatus =>
  toRefundRequestStatusFromMyTickets(status) ?? UNKNOWN;

export const toRefundRequestStatusFromMyTickets = (status: unknown) =>
  Object.values(KNOWN).find(known => known === status);
