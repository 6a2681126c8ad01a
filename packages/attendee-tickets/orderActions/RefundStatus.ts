/** Where a refund request stands, as the platform names it in an order. */
export const RefundStatus = {
  COMPLETED: 'completed',
  DENIED: 'denied',
  DISPUTED: 'disputed',
  PENDING: 'pending',
} as const;
